/*
 * Checks which decade and year shownLuck picks for a fixed birth. The day counted as today is
 * passed in, so the results don't depend on the clock.
 */
import { expect, test } from 'vitest';
import type { DateText } from '@/base/dates';
import { born } from '@/daily/birthdays/birth/testBirth';
import { luckDetail } from '@/lore/pillars/luck';
import { natal } from '@/lore/pillars/natal';
import { CHILDHOOD, type LuckPick, NOTHING_PICKED, shownLuck } from './luckPick';

/** Decades from 25 November 1997, 2007, 2017 … */
const LUCK = luckDetail(natal(born('1990-06-15', '10:30', { longitude: 116.4 })));

// Each case gives today, the picks laid over NOTHING_PICKED, and what is shown. With step 1 picked
// in 2025, no year is picked and 2025 lies outside that decade, so its first year, 2007, is shown.
test.each<[string, DateText, Partial<LuckPick>, { step: number; year: number }]>([
  ['the present', '2025-07-01', {}, { step: 2, year: 2025 }],
  ['the present before the first decade', '1993-07-01', {}, { step: CHILDHOOD, year: 1993 }],
  ['the old year until spring', '2027-01-10', {}, { step: 2, year: 2026 }],
  ['the old decade', '2027-11-24', {}, { step: 2, year: 2027 }],
  ['the new one from its first day', '2027-11-25', {}, { step: 3, year: 2027 }],
  ['childhood until that ends', '1997-11-24', {}, { step: CHILDHOOD, year: 1997 }],
  ['childhood to the grown', '2025-07-01', { step: CHILDHOOD }, { step: CHILDHOOD, year: 1990 }],
  ['the last decade beyond its end', '2100-07-01', {}, { step: 9, year: 2087 }],
  ['a year of this decade', '2025-07-01', { year: 2019 }, { step: 2, year: 2019 }],
  ['another decade from its beginning', '2025-07-01', { step: 1 }, { step: 1, year: 2007 }],
  // The other way of counting the start can move the decades from under a year.
  [
    'the present for a year out of reach',
    '2025-07-01',
    { step: 2, year: 2016 },
    { step: 2, year: 2025 },
  ],
])('the luck shows %s', (_, today, pick, shown) => {
  expect(shownLuck(LUCK, { ...NOTHING_PICKED, ...pick }, today)).toEqual(shown);
});

// On 20 January 2008 the decade has begun, but the reckoned year is still 2007. yearsOf must count
// 2007 among the years of step 1, or shownLuck would fall back to another.
test('a decade that begins in January has the old year until spring', () => {
  const luck = luckDetail(natal(born('1990-06-15', '02:30', { longitude: 116.4 })));
  // Makes sure that the birth still gives a start in January, without which the next check would
  // prove nothing.
  expect(luck.steps[1]?.begins).toBe('2008-01-04');
  expect(shownLuck(luck, NOTHING_PICKED, '2008-01-20')).toEqual({ step: 1, year: 2007 });
});
