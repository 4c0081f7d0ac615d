import { expect, test } from 'vitest';
import type { DateText } from '@/base/dates';
import { boardOf } from './testBoard';
import { isViewable, stepped } from './viewingDate';

const from = (date: DateText) => boardOf('1990-06-15', '10:00', { on: date });

test.each([
  ['a month on', 'monthly', '2025-01-31', 1, '2025-02-28'],
  // A whole lunar month lies between the same days of two others, or none.
  ['to a month that begins later', 'monthly', '2025-02-28', 1, '2025-03-29'],
  ['to a month that ends earlier', 'monthly', '2024-01-10', 1, '2024-02-09'],
  // The first half of a leap month belongs to the month before it.
  ['over half a leap month', 'monthly', '2023-03-01', 1, '2023-04-06'],
  ['a month back', 'monthly', '2023-04-20', -1, '2023-03-20'],
  ['a day back', 'daily', '2024-03-01', -1, '2024-02-29'],
  ['a year on', 'yearly', '2024-02-29', 1, '2025-02-28'],
  ['a decade back', 'decadal', '2025-10-06', -1, '2015-10-06'],
  // 31 January 2025 lies in the new lunar year, 31 January 2024 in the one before the last.
  ['a year back, when the year has just begun', 'yearly', '2025-01-31', -1, '2024-02-21'],
] as const)('%s', (_, scope, date, by, to) => {
  expect(stepped(date, from(date), scope, by)).toBe(to);
});

test.each([
  ['daily', '9999-12-31', 1],
  ['monthly', '9999-12-31', 1],
  ['yearly', '1583-10-10', -1],
] as const)('a %s step from %s leaves the calendar', (scope, date, by) => {
  expect(isViewable(stepped(date, from(date), scope, by))).toBe(false);
});
