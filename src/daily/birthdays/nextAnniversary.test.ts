/*
 * Checks the search for the next return of a yearly date on both calendars, then the listing and
 * sorting built on it. The expected dates sit at edges: leap days, leap months, short months and
 * lunar years that end in the next Gregorian year.
 */
import { expect, test } from 'vitest';
import { normalizeAnniversary } from './anniversary';
import { anniversaryDates, nextAnniversary, withNextDates } from './nextAnniversary';

const lunar = { calendar: 'lunar' } as const;
const ahead = { kind: 'anniversary', startYear: 2035, month: 12, day: 8 } as const;
// The search for 29 February tries the starting year and four more. From March 2097 that reaches
// 2101, and 2100 is no leap year, so nothing is found.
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
  // An anniversary that lies ahead begins then; the year of such a birthday is a slip.
  [{ ...ahead, calendar: 'solar' } as const, '2026-12-26', '2035-12-08', null],
  [{ ...ahead, ...lunar }, '2026-12-26', '2036-01-05', null],
  [{ ...ahead, ...lunar, kind: 'birthday' } as const, '2026-12-26', '2027-01-15', null],
])('%j from %s comes on %s (%s)', (record, from, date, adjusted) => {
  const next = nextAnniversary(record, from);
  // When there is no next date, both entries become undefined, whereas a date that was not moved
  // has null as its adjustment.
  expect([next?.date, next?.adjusted]).toEqual([date, adjusted]);
});

test('a lunar date may fall twice in a year, or not at all; the first and the last day count', () => {
  const date = { ...lunar, month: 12, day: 8 };
  // Lunar 2021 and 2022 both put this day in Gregorian 2022, and 2023 gets none. Both limits are
  // themselves returns, so an exclusive comparison at either end would lose one.
  expect(anniversaryDates(date, '2022-01-10', '2025-01-07')).toEqual([
    '2022-01-10',
    '2022-12-30',
    '2024-01-18',
    '2025-01-07',
  ]);
});

test('the soonest come first, and of one day’s those whose names do', () => {
  const record = (name: string, month: number, day: number) =>
    normalizeAnniversary({ id: name, name, calendar: 'solar', month, day, startYear: 1990 });
  // 周 stands before 白 here, so only the comparison of names can put 白 first on their shared day.
  const records = [
    record('周', 5, 1),
    record('陈', 4, 30),
    record('白', 5, 1),
    record('闰', 2, 29),
    record('李', 5, 2),
  ];
  // 陈 had his day on 30 April and waits until 2098, behind the three that are asked for. The
  // ordinal is 2097 - 1990 = 107.
  const soonest = withNextDates(records, '2097-05-01', 3);
  expect(soonest.map(({ name, next, ordinal }) => [name, next.daysLeft, ordinal])).toEqual([
    ['白', 0, 107],
    ['周', 0, 107],
    ['李', 1, 107],
  ]);
  // Without a limit 陈 is there too, but 闰 is left out because no 29 February comes within the
  // years searched.
  expect(withNextDates(records, '2097-05-01')).toHaveLength(4);
});
