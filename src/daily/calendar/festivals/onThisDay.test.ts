/*
 * Checks how a date and an optional reference become a table key and a year to count from, what
 * input is refused, and how years before the common era are handled.
 */
import { expect, test } from 'vitest';
import { formatYear, onThisDay, yearsBetween } from './onThisDay';

// 2023-02-29 passes because only month and day are looked up; a NaN reference gives way to the
// date's own year.
test.each([
  ['2-5', undefined, '02-05', new Date().getFullYear()],
  [' 1990-2-5 ', undefined, '02-05', 1990],
  ['1990-02-05', 2000, '02-05', 2000],
  ['1990-02-05', { fromYear: 2000 }, '02-05', 2000],
  ['1990-02-05', { fromYear: Number.NaN }, '02-05', 1990],
  ['2023-02-29', undefined, '02-29', 2023],
])('%j with reference %j looks up %s and counts from %i', (date, reference, key, fromYear) => {
  expect(onThisDay(date, reference)).toMatchObject({ key, fromYear });
});

test('the highlights are among the events, and every entry tells how long ago it was', () => {
  const { events, highlights, births } = onThisDay('2025-01-01');
  expect(highlights).toHaveLength(3);
  expect(events).toEqual(expect.arrayContaining(highlights));
  for (const { year, yearsAgo } of [...events, ...births]) {
    expect(yearsAgo).toBe(yearsBetween(year, 2025));
  }
});

test.each([
  ['2024-02-30', '02-30'],
  ['02/05', '02/05'],
])('%s is refused', (date, refused) => {
  expect(() => onThisDay(date)).toThrow(refused);
});

test('years before the common era are written and counted without a year 0', () => {
  expect([formatYear(-106), formatYear(1949)]).toEqual(['前106', '1949']);
  // 2025 - (-106) is 2131, less one for the missing year 0.
  expect([yearsBetween(-106, 2025), yearsBetween(1949, 2025)]).toEqual([2130, 76]);
});
