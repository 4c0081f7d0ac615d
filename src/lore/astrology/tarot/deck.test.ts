/*
 * Checks the built deck, not the tables behind it: unique ids, the cards at the seams, and the
 * single gap in the meanings.
 */
import { expect, test } from 'vitest';
import { TAROT } from './deck';

const { cards } = TAROT;

test('the deck keeps the order of the book', () => {
  expect(new Set(cards.map(({ id }) => id)).size).toBe(78);
  // Indexes 21 and 22 are the seam between the greater cards and the first suit; 77 is the last
  // card.
  expect([0, 8, 11, 21, 22, 77].map((i) => `${cards[i]?.id} ${cards[i]?.nameEn}`)).toEqual([
    'major-00 The Fool',
    'major-08 Fortitude',
    'major-11 Justice',
    'major-21 The World',
    'wands-01 Ace of Wands',
    'pentacles-14 King of Pentacles',
  ]);
});

test('only the Two of Cups has no reversed meaning, in either language', () => {
  // The negation catches empty strings as well as null, so a blank text in either language fails
  // too.
  const silent = cards.filter(({ reversedEn, reversedZh }) => !reversedEn || !reversedZh);
  expect(silent).toMatchObject([{ id: 'cups-02', reversedEn: null, reversedZh: null }]);
});
