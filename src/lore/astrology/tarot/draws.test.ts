/*
 * Checks drawing, laying out and reading against the real deck, so a change to the card order or
 * to a meaning can break these tests too. A fixed number in place of the random source makes a
 * draw repeatable. The later tests call meaningOf directly, without a draw.
 */
import { describe, expect, it } from 'vitest';
import { TAROT } from './deck';
import { draw, meaningOf, reading, SPREADS, type TarotSpread } from './draws';
import type { TarotCard } from './types';

describe('drawing', () => {
  // Folds the card and the way it lies into one string, so a single comparison covers both numbers
  // that a draw takes.
  const ids = (count: number, random: () => number): string[] =>
    draw(count, random).map(({ card, reversed }) => `${card.id}${reversed ? ' reversed' : ''}`);

  it('takes each card once', () => {
    expect(new Set(draw(78).map(({ card }) => card.id)).size).toBe(78);
  });

  // With 0.5 the first place is 39 of 78, which is cups-04. major-00 moves into the gap and the
  // top is dropped, so it now sits at 38, just where the second draw lands in 77 cards. The third
  // takes 38 of 76, by then cups-05. None is reversed, as 0.5 is not below 0.5. The last two rows
  // show bad sources: 1 is capped just below 1 and takes the end of the deck, while NaN counts as
  // 0.
  it.each([
    [0, ['major-00 reversed', 'major-01 reversed', 'major-02 reversed']],
    [0.5, ['cups-04', 'major-00', 'cups-05']],
    [0.999999999, ['pentacles-14', 'major-00', 'major-01']],
    [1, ['pentacles-14', 'major-00', 'major-01']],
    [Number.NaN, ['major-00 reversed', 'major-01 reversed', 'major-02 reversed']],
  ])('with numbers that are all %d', (number, expected) => {
    expect(ids(3, () => number)).toEqual(expected);
  });

  // One value for each part of the guard: below the range, above the 78 cards, and not a whole
  // number.
  it.each([0, 79, 2.5])('refuses %d cards', (count) => {
    expect(() => draw(count)).toThrow(RangeError);
  });

  it('lays one card on each place of a spread', () => {
    for (const spread of SPREADS) {
      const { cards } = reading(spread);
      expect(cards.map(({ position }) => position)).toEqual(spread.positions);
    }
    // Relies on the Celtic layout being third in SPREADS; a spread put in before it would break
    // this line.
    expect((SPREADS[2] as TarotSpread).positions).toHaveLength(10);
  });
});

it.each([
  [false, '犯傻', 'Folly'],
  [true, '疏忽', 'Negligence'],
])('reads the Fool by the way it lies: reversed %s', (reversed, zh, en) => {
  // Index 0 is the Fool. The patterns look for one word from each text, so the rest of the wording
  // may change.
  const { meaningZh, meaningEn } = meaningOf(TAROT.cards[0] as TarotCard, reversed);
  expect([meaningZh, meaningEn]).toEqual([expect.stringMatching(zh), expect.stringMatching(en)]);
});

it('says so where the book is silent', () => {
  const silent = TAROT.cards.filter((card) => meaningOf(card, true).note);
  expect(silent.map(({ id }) => id)).toEqual(['cups-02']);
  // Both languages must be null, while any string will do as the note, which leaves its wording
  // free.
  expect(meaningOf(silent[0] as (typeof silent)[0], true)).toEqual({
    meaningEn: null,
    meaningZh: null,
    note: expect.any(String),
  });
});
