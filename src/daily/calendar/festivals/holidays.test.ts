/*
 * Checks the holiday lookups against entries of the table, dates in 2099, which has no entry, and
 * one made-up year. The expected values are literals, so changing the entries of 2025 or 2026 can
 * break a case here. The last test takes its years from the table itself and holds their spans to
 * the calendar.
 */
import { expect, onTestFinished, test } from 'vitest';
import { addDays, daysBetween, weekdayOf } from '@/base/dates';
import {
  dayOffType,
  holidayMarksForMonth,
  holidayTable,
  holidayYears,
  isOffDay,
  nextHoliday,
  yearOfNextHoliday,
} from './holidays';
import { HOLIDAYS, type HolidayYear } from './tables/holidays';

// 2025-03-01 is an ordinary Saturday: a plain weekend gets no mark.
test.each([
  ['2025-01-28', { type: 'holiday', name: '春节' }],
  ['2025-10-05', { type: 'holiday', name: '国庆节、中秋节' }],
  ['2025-01-26', { type: 'workday', name: null }],
  ['2025-03-01', null],
  ['2099-01-01', null],
])('%s is marked %j', (date, mark) => {
  expect(dayOffType(date)).toEqual(mark);
});

test.each([
  ['2026-01-04', 'a make-up Sunday', false],
  ['2026-02-18', 'a Wednesday in the holiday', true],
  ['2099-06-06', 'a Saturday in a year without a notice', true],
  ['2099-06-08', 'a Monday in a year without a notice', false],
])('%s, %s', (date, _, off) => {
  expect(isOffDay(date)).toBe(off);
});

// By 2025-12-01 every span of 2025 has ended, so the search runs on into 2026.
test.each([
  ['2025-01-02', '春节', 26],
  ['2025-02-01', '春节', 0],
  ['2025-12-01', '元旦', 31],
  ['2099-10-08', undefined, undefined],
])('after %s comes %s in %s days', (date, name, daysLeft) => {
  const next = nextHoliday(date);
  expect([next?.name, next?.daysLeft]).toEqual([name, daysLeft]);
});

// 10-08 is the last day off of 2025 and still counts; a year without a table is never passed over.
test.each([
  ['2025-10-08', 2025],
  ['2025-10-09', 2026],
  ['2026-01-01', 2026],
  ['2099-12-01', 2099],
])('on %s the next days off are those of %i', (date, year) => {
  expect(yearOfNextHoliday(date)).toBe(year);
});

test('a break over the new year is one, and has its marks in both years', () => {
  const years: Record<number, HolidayYear> = HOLIDAYS;
  // The table is shared by the whole module, so the extra year must go even when an expectation
  // fails.
  onTestFinished(() => void delete years[2091]);
  const newYear = { name: '元旦', from: '2090-12-30', to: '2091-01-01', workdays: ['2090-12-24'] };
  years[2091] = { source: '', holidays: [newYear] };
  expect(nextHoliday('2090-12-31')).toEqual({ ...newYear, days: 3, daysLeft: 0 });
  expect([...holidayMarksForMonth(2090, 12).keys()]).toEqual([
    '2090-12-24',
    '2090-12-30',
    '2090-12-31',
  ]);
  expect(isOffDay('2091-01-01')).toBe(true);
});

test('a month holds its own marks, and the table stays as it is', () => {
  expect([...holidayMarksForMonth(2025, 10).keys()].slice(-2)).toEqual([
    '2025-10-08',
    '2025-10-11',
  ]);
  const copy = holidayTable(2025);
  // Would leave one workday in the table if the inner arrays weren't copied too.
  copy?.holidays[1]?.workdays.pop();
  expect(holidayTable(2025)?.holidays[1]?.workdays).toHaveLength(2);
});

test.each(holidayYears())('the days of %i add up', (year) => {
  const isWeekend = (date: string) => weekdayOf(date) % 6 === 0;
  const { holidays = [] } = holidayTable(year) ?? {};
  const dates = holidays.flatMap(({ from, to, workdays }) => [from, to, ...workdays]);
  // The first break may begin in the December before, or be worked for there.
  expect(dates.filter((date) => date < `${year - 1}-12` || date > `${year}-12-31`)).toEqual([]);
  const worked = holidays.flatMap(({ workdays }) => workdays);
  expect(worked.filter((date) => !isWeekend(date))).toEqual([]);
  // For 2025 the spans hold 18 days from Monday to Friday: 13 plus the 5 worked weekend days.
  const off = holidays.flatMap(({ from, to }) =>
    Array.from({ length: daysBetween(from, to) + 1 }, (_, day) => addDays(from, day)),
  );
  // The law gives 13 days since 2025, and others for those on a weekend. Any more are worked for.
  expect(off.filter((date) => !isWeekend(date))).toHaveLength(13 + worked.length);
});
