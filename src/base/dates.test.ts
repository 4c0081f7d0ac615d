/*
 * Checks date arithmetic where it breaks most easily, and which texts the readers take or refuse.
 * The parsers throw, while the matching type checks return false.
 */
import { describe, expect, test } from 'vitest';
import {
  addDays,
  daysBetween,
  isDateText,
  isTimeText,
  parseDate,
  parseTime,
  weekdayOf,
} from './dates';

// Each row is tested both ways. The year 99 is there because Date.UTC takes years below 100 for
// 19xx.
test.each([
  ['2024-02-28', '2024-03-01', 2],
  ['2024-03-01', '2024-02-28', -2],
  ['2011-12-29', '2011-12-31', 2], // Samoa skipped 30 December; the calendar did not
  ['0099-12-31', '0100-01-01', 1],
])('%s to %s is %i days', (from, to, days) => {
  expect(daysBetween(from, to)).toBe(days);
  expect(addDays(from, days)).toBe(to);
});

// The first date is day -4, before the count begins at 1970-01-01.
test.each([
  ['1969-12-28', 0],
  ['2026-01-01', 4],
])('%s falls on weekday %i', (date, weekday) => {
  expect(weekdayOf(date)).toBe(weekday);
});

describe('reading', () => {
  test('accepts short months and days and surrounding space', () => {
    expect(parseDate(' 2025-1-5 ')).toEqual({ year: 2025, month: 1, day: 5 });
    // The parser is lenient, but the normal form needs both digits.
    expect(isDateText('2025-1-5')).toBe(false);
  });

  test.each(['2025/01/05', '25-01-05', '2025-001-05', '2025-02-30', '2025-13-01', null])(
    'refuses %s',
    (date) => {
      expect(() => parseDate(date)).toThrow(`invalid date: ${date} (expected YYYY-MM-DD)`);
      expect(isDateText(date)).toBe(false);
    },
  );

  test.each(['24:00', '12:60', '12', '12:5'])('refuses the time %s', (time) => {
    expect(() => parseTime(time)).toThrow('invalid time');
    expect(isTimeText(time)).toBe(false);
  });
});
