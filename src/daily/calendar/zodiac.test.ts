/*
 * Checks the signs that zodiacOf finds for a date, the days on which the sun signs change, and the
 * years that yearsOfAnimal lists.
 */
import { expect, test } from 'vitest';
import { addDays } from '@/base/dates';
import { yearsOfAnimal, zodiacOf } from './zodiac';

// The unpadded 2025-1-5 must be padded before its sign is looked up, because the bounds are
// compared as "MM-DD" text.
test.each([
  ['2025-01-20', '龙', '辰', 2024, '甲辰', '水瓶'],
  ['2025-02-01', '蛇', '巳', 2025, '乙巳', '水瓶'],
  // After the start of spring, before the lunar new year.
  ['2024-02-05', '兔', '卯', 2023, '癸卯', '水瓶'],
  ['2025-1-5', '龙', '辰', 2024, '甲辰', '摩羯'],
  ['2025-12-22', '蛇', '巳', 2025, '乙巳', '摩羯'],
  ['2024-02-29', '龙', '辰', 2024, '甲辰', '双鱼'],
])('%s: year of the %s, branch %s, %i %s, sign %s', (date, ...signs) => {
  const { animal, branch, lunarYear, ganZhiYear, constellation } = zodiacOf(date);
  expect([animal, branch, lunarYear, ganZhiYear, constellation]).toEqual(signs);
});

test('the signs change on the days that people know', () => {
  const days = Array.from({ length: 365 }, (_, day) => addDays('2025-01-01', day));
  const signOf = (day: string) => zodiacOf(day).constellation;
  // A sign begins where the day before has another one. January 1 is compared with the last day of
  // 2024, which is 摩羯 too, so it doesn't count.
  const first = days.filter((day) => signOf(day) !== signOf(addDays(day, -1)));
  expect(first.map((day) => `${day.slice(5)} ${signOf(day)}`)).toEqual([
    ...['01-20 水瓶', '02-19 双鱼', '03-21 白羊', '04-20 金牛', '05-21 双子', '06-22 巨蟹'],
    ...['07-23 狮子', '08-23 处女', '09-23 天秤', '10-24 天蝎', '11-23 射手', '12-22 摩羯'],
  ]);
});

test.each(['2025-00-10', '2025-02-30', '20250105', ''])('%j has no signs', (date) => {
  expect(() => zodiacOf(date)).toThrow('YYYY-MM-DD');
});

// For the rat around 2025, half of 8 reaches back 48 years to 1977, a year of the snake; the next
// rat is 7 years on, in 1984.
test.each([
  ['蛇', 2025, 8, [1977, 1989, 2001, 2013, 2025, 2037, 2049, 2061]],
  ['鼠', 2025, 8, [1984, 1996, 2008, 2020, 2032, 2044, 2056, 2068]],
  ['鼠', 2030, 8, [1984, 1996, 2008, 2020, 2032, 2044, 2056, 2068]],
  ['猪', 2025, 3, [2007, 2019, 2031]],
  ['猫', 2025, 8, []],
])('the years of the %s around %i', (animal, year, count, years) => {
  expect(yearsOfAnimal(animal, year, count)).toEqual(years);
});
