/*
 * Checks how a habit's checked days become streaks, month figures and recent days, with today
 * passed in as text so that no result depends on the clock.
 */
import { expect, test } from 'vitest';
import { habitMonth, habitStats, recentDays, streakOf, toggleCheck } from './habits';
import { normalizeHabit } from './notes';

/**
 * Half past midnight on May 10, local time, is still May 9 in the ISO text where clocks run ahead
 * of UTC, as in China, so reading the day from that text would begin too early.
 */
const habit = (checks: string[], created = new Date(2026, 4, 10, 0, 30)) =>
  normalizeHabit({ id: 'h', name: '早睡', checks, createdAt: created.toISOString() });

test.each([
  ['2026-05-04', { current: 3, doneToday: false }],
  ['2026-05-05', { current: 1, doneToday: true }],
  // A day that isn't over yet does not break a streak.
  ['2026-05-06', { current: 1, doneToday: false }],
  ['2026-05-07', { current: 0, doneToday: false }],
])('the streak on %s', (today, now) => {
  const checks = ['2026-05-01', '2026-05-02', '2026-05-03', '2026-05-05'];
  expect(streakOf(habit(checks), today)).toEqual({ ...now, longest: 3, total: 4 });
});

test('a month is counted from the local day on which the habit began', () => {
  const checks = ['2026-05-10', '2026-05-11', '2026-05-12', '2026-05-18', '2026-05-20'];
  const may = habitMonth(habit(checks), 2026, 5, '2026-05-20', 1);
  // May 10 to 20 are 11 days, and 5 of 11 is 45 percent; the 9 cells before the beginning are May
  // 1 to 9.
  expect(may).toMatchObject({ count: 5, days: 11, rate: 45 });
  expect(may.weeks).toHaveLength(5);
  expect(may.weeks.flat().filter((cell) => cell?.before)).toHaveLength(9);
  // A day checked later moves the beginning back.
  const earlier = toggleCheck([habit(checks)], 'h', '2026-05-08');
  expect(earlier.map((each) => habitMonth(each, 2026, 5, '2026-05-20'))).toMatchObject([
    { count: 6, days: 13, rate: 46 },
  ]);
  expect(toggleCheck(earlier, 'h', '2026-05-08')).toEqual([habit(checks)]);
  // Today lies before June 1, so the days stop at 0 and no rate is worked out.
  expect(habitMonth(habit(checks), 2026, 6, '2026-05-20')).toMatchObject({ days: 0, rate: null });
});

test('the year so far and the last days end today', () => {
  // The 30 days run from January 31 to March 1, so January 30 falls just outside.
  const { last30, months } = habitStats(habit(['2026-01-30', '2026-02-01']), '2026-03-01');
  expect(last30).toBe(1);
  expect(months.slice(0, 4)).toEqual([
    { ym: '2026-03', count: 0, days: 31 },
    { ym: '2026-02', count: 1, days: 28 },
    { ym: '2026-01', count: 1, days: 31 },
    { ym: '2025-12', count: 0, days: 31 },
  ]);
  const recent = recentDays(habit([]), '2026-03-01');
  expect([recent[0]?.date, recent.at(-1)?.date]).toEqual(['2026-02-02', '2026-03-01']);
});
