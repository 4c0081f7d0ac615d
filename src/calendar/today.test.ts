/*
 * Checks the day card, the yearly table of solar terms and the search for a next anniversary
 * against fixed dates, so the results don't depend on the day of the run.
 */
import { expect, test } from 'vitest';
import { jieQiTable, nextAnniversary, todayCard } from './today';

test('the hour, the terms around it and the next holiday join the day', () => {
  // 小寒 comes later on this same day, after 9:05, so it is still ahead with 0 days left, while 冬至
  // lies 15 days back, on 21 December.
  const card = todayCard({ date: '2025-01-05', time: '9:05', longitude: 116.41 });
  expect(card).toMatchObject({
    time: '09:05',
    shichen: { branch: '巳', ganZhi: '己巳' },
    nextHoliday: { name: '春节', days: 8, daysLeft: 23 },
    jieQiFlow: { prev: { name: '冬至', daysSince: 15 }, next: { name: '小寒', daysLeft: 0 } },
    trueSolar: { trueSolar: '08:45' },
  });
  expect(todayCard({ date: '2025-01-05', time: '23:30' }).trueSolar).toBeNull();
});

test('a year has its 24 solar terms, from 小寒 to 冬至', () => {
  const terms = jieQiTable(2026);
  expect(terms).toHaveLength(24);
  expect(terms[0]).toMatchObject({ name: '小寒', date: '2026-01-05' });
  expect(terms.at(-1)).toEqual({ name: '冬至', date: '2026-12-22', time: '04:50' });
  // Each map builds a new array, so sorting one in place leaves the other in its original order.
  expect(terms.map(({ date }) => date)).toEqual(terms.map(({ date }) => date).sort());
});

const lunar = { calendar: 'lunar' } as const;
// A row holds the record, the first day that counts, the expected date and the adjustment. Null
// means a date that needed no adjustment, undefined that none was found: after 2097-03-01 the next
// 29 February is in 2104, as 2100 is no leap year.
test.each([
  // 29 February waits for a leap year, and gives up when there is none.
  [{ calendar: 'solar', month: 2, day: 29 } as const, '2025-03-01', '2028-02-29', null],
  [{ calendar: 'solar', month: 2, day: 29 } as const, '2097-03-01', undefined, undefined],
  [{ calendar: 'solar', month: 5, day: 1 } as const, '2025-05-01', '2025-05-01', null],
  // The twelfth month falls in the next Gregorian year; its 30th is sometimes the 29th.
  [{ ...lunar, month: 12, day: 30 }, '2025-01-02', '2025-01-28', 'shortMonth'],
  [{ ...lunar, month: 6, day: 5, leapMonth: true }, '2025-07-01', '2025-07-29', null],
  [{ ...lunar, month: 6, day: 5, leapMonth: true }, '2025-08-01', '2026-07-18', 'noLeapMonth'],
  [{ ...lunar, month: 6, day: 5 }, '2025-07-01', '2026-07-18', null],
])('%j from %s comes on %s (%s)', (record, from, date, adjusted) => {
  const next = nextAnniversary(record, from);
  expect([next?.date, next?.adjusted]).toEqual([date, adjusted]);
});
