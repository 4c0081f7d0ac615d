/*
 * Checks what holidayPlan offers for a year as seen from a given day: each holiday's span and
 * make-up workdays, the leave that prolongs it, and the year's totals. The day is passed in, so
 * the results don't depend on the clock.
 */
import { expect, test } from 'vitest';
import { holidayPlan } from './holidayPlan';

/**
 * Gives undefined when the year has no holiday of that name.
 */
const holiday = (year: number, name: string, today: string) =>
  holidayPlan(year, today).holidays.find((entry) => entry.name === name);

// Both ends of a span count: 2026-02-15 to 2026-03-01 is 15 days. Where there are two plans, the
// one with less leave comes first.
test.each([
  [2026, '元旦', '2025-12-01', ['3 days of leave: 2025-12-27 to 2026-01-03, 8 days']],
  [2026, '春节', '2025-12-01', ['5 days of leave: 2026-02-15 to 2026-03-01, 15 days']],
  [
    2027,
    '劳动节',
    '2026-06-01',
    [
      '3 days of leave: 2027-05-01 to 2027-05-09, 9 days',
      '5 days of leave: 2027-04-24 to 2027-05-05, 12 days',
    ],
  ],
  [
    2027,
    '端午节',
    '2026-06-01',
    [
      '2 days of leave: 2027-06-09 to 2027-06-13, 5 days',
      '4 days of leave: 2027-06-05 to 2027-06-13, 9 days',
    ],
  ],
  // Leave before today can't be taken any more.
  [2026, '劳动节', '2026-05-03', ['4 days of leave: 2026-05-01 to 2026-05-10, 10 days']],
  [2026, '劳动节', '2026-05-06', []],
])('in %i, %s seen on %s is worth prolonging so', (year, name, today, plans) => {
  // A missing holiday would give undefined here and fail, so the empty list in the last row means
  // a holiday that is there but has no plan left.
  expect(
    holiday(year, name, today)?.plans.map(
      (plan) => `${plan.leave} days of leave: ${plan.from} to ${plan.to}, ${plan.days} days`,
    ),
  ).toEqual(plans);
});

test('a make-up Saturday costs leave too, and leave dates come in order', () => {
  // 2026-02-28 is both a make-up workday and the fifth leave date. The lists must match in length
  // too, so there is exactly one plan.
  expect(holiday(2026, '春节', '2025-12-01')).toMatchObject({
    spanFrom: '2026-02-15',
    spanTo: '2026-02-23',
    makeupWorkdays: ['2026-02-14', '2026-02-28'],
    plans: [{ leaveDates: ['2026-02-24', '2026-02-25', '2026-02-26', '2026-02-27', '2026-02-28'] }],
  });
  // The leave lies on both sides of 2027-06-09, so the dates before and after it have to be merged
  // in order.
  expect(holiday(2027, '端午节', '2026-06-01')?.plans[1]?.leaveDates).toEqual([
    '2027-06-07',
    '2027-06-08',
    '2027-06-10',
    '2027-06-11',
  ]);
});

test('the days worked for a holiday stand under that one, however near another lies', () => {
  expect(holiday(2026, '中秋节', '2025-12-01')?.makeupWorkdays).toEqual([]);
  // 2026-09-20 is only five days before 中秋节 begins, yet it belongs to 国庆节.
  expect(holiday(2026, '国庆节', '2025-12-01')?.makeupWorkdays).toEqual([
    '2026-09-20',
    '2026-10-10',
  ]);
});

test('the year counts its holidays and what is left of them', () => {
  expect(holidayPlan(2026, '2026-05-03')).toMatchObject({ totalDays: 33, remainingDays: 16 });
  expect(holiday(2026, '劳动节', '2026-05-03')).toMatchObject({ status: 'ongoing', daysLeft: 0 });
  expect(holiday(2026, '中秋节', '2026-09-20')).toMatchObject({ status: 'upcoming', daysLeft: 5 });
  // A year without announced holidays gives an empty plan with zero totals, not an error.
  expect(holidayPlan(2099, '2099-01-01')).toEqual({
    year: 2099,
    announced: false,
    source: null,
    holidays: [],
    totalDays: 0,
    remainingDays: 0,
  });
});
