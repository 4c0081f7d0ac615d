import { expect, test } from 'vitest';
import { isViewable, stepped } from './viewingDate';

test.each([
  ['a month on', 'monthly', '2025-01-31', 1, '2025-02-28'],
  ['a day back', 'daily', '2024-03-01', -1, '2024-02-29'],
  ['a year on', 'yearly', '2024-02-29', 1, '2025-02-28'],
  ['a decade back', 'decadal', '2025-10-06', -1, '2015-10-06'],
  // 31 January 2025 lies in the new lunar year, 31 January 2024 in the one before the last.
  ['a year back, when the year has just begun', 'yearly', '2025-01-31', -1, '2024-02-21'],
] as const)('%s', (_, scope, from, by, to) => {
  expect(stepped(from, { year: Number(from.slice(0, 4)) }, scope, by)).toBe(to);
});

test.each([
  ['daily', '9999-12-31', 1],
  ['yearly', '1583-10-10', -1],
] as const)('a %s step from %s leaves the calendar', (scope, from, by) => {
  expect(isViewable(stepped(from, { year: Number(from.slice(0, 4)) }, scope, by))).toBe(false);
});
