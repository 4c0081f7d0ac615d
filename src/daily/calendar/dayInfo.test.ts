/*
 * Checks the description of a day in both calendars, the way back from a lunar date, and ISO
 * weeks. The cases sit mostly at edges, where a year, a count or a festival begins or ends.
 */
import { expect, test } from 'vitest';
import { addDays } from '@/base/dates';
import { dayInfo, isoWeek, lunarToSolar } from './dayInfo';

// The unpadded input comes back padded. With the solstice on 21 December, 5 January is day 16 of
// the count: 9 + 7, so the seventh of 二九.
test('a day is described in both calendars', () => {
  expect(dayInfo('2025-1-5')).toMatchObject({
    date: '2025-01-05',
    weekdayText: '日',
    lunar: { year: 2024, month: 12, day: 6, leap: false, monthText: '腊月', dayText: '初六' },
    jieQi: '小寒',
    shuJiu: { name: '二九', index: 7 },
    dayOff: null,
  });
});

test.each([
  // The year's pillar turns at the start of spring, the animal at the lunar new year.
  ['2025-01-29', '甲辰', '蛇'],
  ['2025-02-03', '乙巳', '蛇'],
  ['2024-02-04', '甲辰', '兔'],
])('%s lies in %s and in the year of the %s', (date, pillar, animal) => {
  expect(dayInfo(date)).toMatchObject({ ganZhi: { year: pillar }, lunar: { animal } });
});

// Gregorian festivals precede lunar ones when both fall on a day, and 龙头节 appears under its new
// name.
test.each([
  ['2025-07-25', ['闰六月', '初一'], []],
  ['2026-01-01', ['冬月', '十三'], ['元旦节']],
  ['2025-10-06', ['八月', '十五'], ['中秋节']],
  ['2020-10-01', ['八月', '十五'], ['国庆节', '中秋节']],
  ['2025-03-01', ['二月', '初二'], ['龙抬头']],
  ['2025-04-03', ['三月', '初六'], ['寒食节']],
  // The kitchen god leaves once, on the 23rd.
  ['2026-02-10', ['腊月', '廿三'], ['祭灶日']],
  ['2026-02-11', ['腊月', '廿四'], []],
])('%s is %s with %j', (date, lunar, festivals) => {
  const info = dayInfo(date);
  expect([info.lunar.monthText, info.lunar.dayText]).toEqual(lunar);
  expect(info.festivals).toEqual(festivals);
});

// The count covers 81 days, 21 December to 11 March with both ends included.
test.each([
  ['2024-12-20', null],
  ['2024-12-21', { name: '一九', index: 1 }],
  ['2024-12-30', { name: '二九', index: 1 }],
  ['2025-03-11', { name: '九九', index: 9 }],
  ['2025-03-12', null],
])('%s stands in the nine nines as %j', (date, count) => {
  expect(dayInfo(date).shuJiu).toEqual(count);
});

test.each([
  ['2025-07-19', null],
  ['2025-07-20', { name: '初伏', index: 1 }],
  ['2025-08-18', { name: '末伏', index: 10 }],
  ['2025-08-19', null],
  ['2028-07-14', { name: '初伏', index: 1 }],
])('%s stands in the dog days as %j', (date, count) => {
  expect(dayInfo(date).sanFu).toEqual(count);
});

test.each(['2025/01/05', '25-01-05', '2025-02-30'])('%s is no day', (date) => {
  expect(() => dayInfo(date)).toThrow(date);
});

// The last column holds either a date or an error code, since lunarToSolar returns errors instead
// of throwing them.
test.each([
  [2025, 6, 1, true, '2025-07-25'],
  [2024, 12, 29, false, '2025-01-28'],
  [2024, 12, 30, false, 'noSuchDay'],
  [2024, 6, 1, true, 'noLeapMonth'],
  [2033, 11, 1, true, '2033-12-22'],
  [1900, 1, 1, false, '1900-01-31'],
  [2100, 12, 1, false, '2100-12-31'],
])('lunar %i-%i-%i (leap: %s) is %s', (year, month, day, leap, expected) => {
  const found = lunarToSolar(year, month, day, leap);
  expect('error' in found ? found.error : found.date).toBe(expected);
});

// Padded dates compare correctly as text, which the loop relies on. It starts before the lunar new
// year of 1900-01-31, so the lunar year 1899 must be accepted too.
test('a day from 1900 to 2100 is found again by its lunar date', () => {
  for (let date = '1900-01-01'; date <= '2100-12-31'; date = addDays(date, 97)) {
    const { year, month, day, leap } = dayInfo(date).lunar;
    expect(lunarToSolar(year, month, day, leap)).toHaveProperty('date', date);
  }
});

// A week belongs to the year of its Thursday: for Friday 2027-01-01 that is 2026-12-31, hence week
// 53 of 2026.
test.each([
  ['2026-01-01', 2026, 1],
  ['2027-01-01', 2026, 53],
  ['2024-12-30', 2025, 1],
])('%s lies in the ISO week %i-%i', (date, year, week) => {
  expect(isoWeek(date)).toEqual({ year, week });
});
