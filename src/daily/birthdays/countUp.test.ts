/*
 * Checks how days since an origin are numbered and which milestone comes next. Dates are built
 * from day numbers with addDays, so each expectation follows from the number alone.
 */
import { expect, test } from 'vitest';
import { addDays } from '@/base/dates';
import type { Anniversary } from './anniversary';
import { createAnniversary, emptyAnniversaryDraft } from './anniversaryDraft';
import { countUp, milestonesBetween } from './countUp';

const born = (date: string, kind: Anniversary['kind'] = 'birthday') =>
  createAnniversary({ ...emptyAnniversaryDraft(), name: '小满', date, kind });

// Day 1 is the origin itself. A milestone counts on its own day, so 520 gives 520 while 521 moves
// on to 1000. Past the list, 10,001 rounds up to 11,000, which only an anniversary can reach.
test.each<[number, number, Anniversary['kind']?]>([
  [1, 100],
  [100, 100],
  [101, 200],
  [520, 520],
  [521, 1000],
  [10_000, 10_000],
  [10_001, 11_000, 'anniversary'],
])('on day %i the next to celebrate is day %i', (dayN, n, kind = 'birthday') => {
  const origin = '1990-05-04';
  const today = addDays(origin, dayN - 1);
  expect(countUp(born(origin, kind), today)).toEqual({
    origin,
    dayN,
    startsIn: 0,
    next: { n, date: addDays(origin, n - 1), daysLeft: n - dayN },
  });
});

test('a day to come is waited for; one that never was, and a life after 10,000 days, are not counted', () => {
  expect(countUp(born('2025-05-14'), '2025-05-04')).toEqual({
    origin: '2025-05-14',
    dayN: null,
    startsIn: 10,
    next: { n: 1, date: '2025-05-14', daysLeft: 10 },
  });
  expect(countUp(born('2023-02-29'), '2025-05-04')).toBeNull();
  expect(countUp(born('1990-05-04'), addDays('1990-05-04', 10_000))).toBeNull();
});

test('the days to celebrate are told as far ahead as asked', () => {
  // 11 August is day 100, so a horizon of 100 ends exactly on day 200, which is still included.
  expect(milestonesBetween(born('2024-05-04'), '2024-08-11', 100)).toEqual([
    { n: 100, date: '2024-08-11', daysLeft: 0 },
    { n: 200, date: '2024-11-19', daysLeft: 100 },
  ]);
});

// The last name contains 去世 across a word boundary but tells of no death, so it keeps 520.
test.each([
  ['爷爷忌日', 1000],
  ['外公去世', 1000],
  ['姥姥冥诞', 1000],
  ['去世界公园', 520],
])('after the 500th day of %s comes the %ith', (name, n) => {
  const record = { ...born('2024-05-04', 'anniversary'), name };
  expect(countUp(record, addDays('2024-05-04', 500))?.next.n).toBe(n);
});
