/*
 * Checks which days a repeat falls on, by putting plain objects through occurrencesBetween and
 * nextOccurrence and comparing the date strings that come out. The tables cover the rules one by
 * one; the single tests cover lunar moves, estimated workdays, ends and exceptions, the order
 * within a day and bad ranges. The objects go in unchecked, so cleaning the raw events is tested
 * along with the rules.
 */
import { expect, test } from 'vitest';
import { nextOccurrence, occurrencesBetween } from './recurrence';

const series = (date: string, repeat: string, more = {}) => ({
  id: 'a',
  title: '事',
  date,
  repeat,
  ...more,
});
/**
 * Keeps only the dates, so a row of the table needn't spell out the event or its flags.
 */
const datesOf = (event: object, from: string, to: string) =>
  occurrencesBetween([event], from, to).map(({ date }) => date);

// Most ranges begin after the first day, since a repeat has to keep counting from its own date and
// not from the start of the range. Every 3 days from 1 May, asked from 5 May: four days have
// passed, ceil(4 / 3) is 2 steps, which gives 7 May. The yearly row with interval 3 tries 2027,
// 2030, 2033 and 2036, and only 2036 has a 29 February.
test.each([
  ['none', '2024-05-01', {}, '2024-05-01', '2024-05-02', ['2024-05-01']],
  [
    'daily',
    '2024-05-01',
    { interval: 3 },
    '2024-05-05',
    '2024-05-10',
    ['2024-05-07', '2024-05-10'],
  ],
  [
    'weekly',
    '2024-05-01',
    { interval: 2 },
    '2024-05-08',
    '2024-06-01',
    ['2024-05-15', '2024-05-29'],
  ],
  [
    'weekdays',
    '2024-05-03',
    {},
    '2024-05-01',
    '2024-05-07',
    ['2024-05-03', '2024-05-06', '2024-05-07'],
  ],
  // February, April and June have no 31st.
  [
    'monthly',
    '2024-01-31',
    {},
    '2024-01-01',
    '2024-06-30',
    ['2024-01-31', '2024-03-31', '2024-05-31'],
  ],
  [
    'monthly',
    '2024-11-15',
    { interval: 2 },
    '2024-12-01',
    '2025-03-31',
    ['2025-01-15', '2025-03-15'],
  ],
  ['yearly', '2024-02-29', { interval: 3 }, '2024-03-01', '2040-01-01', ['2036-02-29']],
  [
    'monthlyNth',
    '2024-05-31',
    { nth: -1, interval: 2 },
    '2024-06-01',
    '2024-09-30',
    ['2024-07-26', '2024-09-27'],
  ],
  ['monthlyLast', '2024-01-31', {}, '2024-02-01', '2024-03-31', ['2024-02-29', '2024-03-31']],
  // The holiday of National Day, and the Saturday on which people work in exchange.
  [
    'workdays',
    '2025-01-02',
    {},
    '2025-09-30',
    '2025-10-12',
    ['2025-09-30', '2025-10-09', '2025-10-10', '2025-10-11'],
  ],
])('%s from %s with %j', (repeat, date, more, from, to, dates) => {
  expect(datesOf(series(date, repeat, more), from, to)).toEqual(dates);
});

test('lunar repeats say how they were moved', () => {
  // Pairs each date with its adjustment; undefined means that the lunar day exists in that year
  // and was kept.
  const moved = (event: object, from: string, to: string) =>
    occurrencesBetween([event], from, to).map(({ date, adjusted }) => [date, adjusted]);
  // New Year's Eve of a long twelfth month; the following years have short ones until 2030.
  expect(moved(series('2024-02-09', 'lunarYearly'), '2029-01-01', '2030-12-31')).toEqual([
    ['2029-02-12', 'shortMonth'],
    ['2030-02-02', undefined],
  ]);
  // The first day of a leap sixth month, which comes again in 2036.
  expect(moved(series('2025-07-25', 'lunarYearly'), '2035-01-01', '2036-12-31')).toEqual([
    ['2035-07-05', 'noLeapMonth'],
    ['2036-07-23', undefined],
  ]);
  // The leap month counts as a month of its own.
  expect(moved(series('2025-05-26', 'lunarMonthly'), '2025-07-01', '2025-09-01')).toEqual([
    ['2025-07-23', undefined],
    ['2025-08-22', undefined],
  ]);
});

test('workdays of a year without announced holidays are estimated', () => {
  const date = '2050-05-02';
  // A range of one day works because both ends are included. Only the listed fields are compared,
  // so the event itself may have more.
  expect(occurrencesBetween([series('2025-01-02', 'workdays')], date, date)).toMatchObject([
    { date, estimated: true },
  ]);
});

test('a series leaves out its exceptions and includes its last day', () => {
  // The range reaches beyond the series on both sides: the days start at the event's own date, and
  // repeatUntil cuts them off before the end of the range does.
  const event = series('2024-05-01', 'daily', {
    repeatUntil: '2024-05-04',
    exDates: ['2024-05-02'],
  });
  expect(datesOf(event, '2024-04-01', '2024-06-01')).toEqual([
    '2024-05-01',
    '2024-05-03',
    '2024-05-04',
  ]);
});

test('a day shows all-day events first, then by time and title, and skips what is no event', () => {
  const date = '2024-05-01';
  // Both pairs that tie on their start stand here in the opposite order to the expected one, so
  // the title has to decide. An event without a start sorts as an empty string, which comes before
  // "09:00".
  const events = [
    { title: '晚饭', date, start: '18:00' },
    { title: '开会', date, start: '09:00' },
    { title: '', date },
    null,
    { title: '报到', date, start: '09:00' },
    { title: '中秋', date },
    { title: '爸爸生日', date },
  ];
  expect(occurrencesBetween(events, date, date).map(({ event }) => event.title)).toEqual([
    '爸爸生日',
    '中秋',
    '报到',
    '开会',
    '晚饭',
  ]);
});

test('a range of days has to be one', () => {
  expect(occurrencesBetween([series('2024-05-01', 'daily')], '2024-05-02', '2024-05-01')).toEqual(
    [],
  );
  // The dates are checked before the events are looked at, so even an empty list throws.
  expect(() => occurrencesBetween([], '2024-13-01', '2024-12-31')).toThrow(
    'invalid range: 2024-13-01 .. 2024-12-31',
  );
});

// The search covers thirty years from the given date. 2100 is no leap year, so after February 2096
// the next 29 February is in 2104, still within reach.
test.each([
  [series('2024-02-29', 'yearly'), '2096-03-01', '2104-02-29'],
  [series('2024-05-01', 'none'), '2024-05-02', undefined],
  // Some programs write the first day of all when a date is missing.
  [series('0001-01-01', 'monthlyLast'), '2025-02-01', '2025-02-28'],
  [series('0000-01-01', 'lunarYearly'), '2025-02-01', undefined],
  [series('2024-05-01', 'hourly'), '2024-05-01', undefined],
  [series('2024-05-01', 'daily'), 'today', undefined],
])('%j comes next from %s on at %s', (event, from, date) => {
  // nextOccurrence gives null when it finds nothing, and the optional chaining turns that into the
  // undefined of the table.
  expect(nextOccurrence(event, from)?.date).toBe(date);
});
