/*
 * Checks the distance between two dates and the shifting of one, above all at month ends.
 */
import { expect, test } from 'vitest';
import { between, shift } from './dateCalculator';

// Swapped ends change only the sign, because the breakdown runs from the earlier date.
test.each([
  ['2025-01-31', '2025-03-01', 29, [0, 1, 1]],
  ['2025-03-01', '2025-01-31', -29, [0, 1, 1]],
  ['2024-02-29', '2025-02-28', 365, [1, 0, 0]],
  ['2025-05-05', '2025-05-05', 0, [0, 0, 0]],
])('%s to %s is %i days', (from, to, days, [years, months, rest]) => {
  expect(between(from, to)).toMatchObject({ days, ymd: { years, months, days: rest } });
});

// One unannounced year in the span is enough to make the statutory count null.
test.each([
  ['2025-01-26', '2025-02-08', 10, 4, { workdays: 6, offdays: 8 }],
  ['2025-01-01', '2025-12-31', 261, 104, { workdays: 248, offdays: 117 }],
  ['2024-12-01', '2025-01-05', 25, 11, null],
])('%s to %s holds %i weekdays', (from, to, weekdays, weekend, statutory) => {
  expect(between(from, to)).toMatchObject({ weekdays, weekend, statutory });
});

// Months go first and clamp, then days: 31 January reaches 28 February, then 1 March. Fractions
// are cut towards zero, so -1 week and -1.9 days make -8 days.
test.each([
  ['2025-01-31', { months: 1 }, '2025-02-28', true],
  ['2025-01-31', { months: 1, days: 1 }, '2025-03-01', true],
  ['2025-03-31', { months: -1 }, '2025-02-28', true],
  ['2024-02-29', { years: 4 }, '2028-02-29', false],
  ['2025-01-01', { days: 1.9 }, '2025-01-02', false],
  ['2025-01-01', { weeks: -1, days: -1.9 }, '2024-12-24', false],
])('%s and %j is %s', (base, amounts, date, clamped) => {
  expect(shift(base, amounts)).toMatchObject({ date, clamped });
});

test.each(['2025-1-05', '2025-02-29'])('%s is refused', (date) => {
  expect(() => between(date, '2025-01-01')).toThrow(date);
});
