/*
 * Checks the feasts and fasts of single days against known dates, then the searches and month
 * lists built on them. Each function tested here that takes a date gets its days from faithOfDay,
 * which keeps every day it has described, so later tests may read days that earlier ones worked
 * out.
 */
import { expect, test } from 'vitest';
import {
  FAITH_ALIASES,
  faithMonth,
  faithNames,
  faithOfDay,
  POPULAR_NAMES,
  upcoming,
} from './faithDays';

test('a day tells its feasts and who fasts on it', () => {
  expect(faithOfDay('2025-02-12')).toEqual({
    date: '2025-02-12',
    lunarText: '正月十五',
    buddhist: [],
    taoist: ['上元天官圣诞', '老祖天师圣诞', '人会'],
    sanYuan: '上元天官圣诞',
    wuLa: null,
    zhai: { shuowang: true, six: true, ten: true, guanyin: false },
    monthZhai: true,
  });
  expect(faithOfDay('2025-05-05').buddhist).toEqual(['释迦牟尼佛圣诞']);
  expect(faithOfDay('2025-01-29').wuLa).toBe('天腊之辰');
});

test('a leap month does not repeat the feasts, but keeps the fast days', () => {
  // 2025 has a second sixth month; the nineteenth of the first is a feast of Guanyin.
  expect(faithOfDay('2025-07-13').buddhist).toEqual(['观音菩萨成道']);
  expect(faithOfDay('2025-08-12')).toMatchObject({ lunarText: '闰六月十九', buddhist: [] });
  // This is the fifteenth of the leap month, one of the ten fast days.
  expect(faithOfDay('2025-08-08').zhai.ten).toBe(true);
});

test('a feast of the 30th is kept on the 29th in a month that ends there', () => {
  // The default horizon of 400 days would reach only the first of these dates; 1000 days run to
  // late September 2027.
  expect(upcoming('2025-01-01', '地藏菩萨圣诞', { horizon: 1000 }).map(({ date }) => date)).toEqual(
    ['2025-09-21', '2026-09-10', '2027-08-31'],
  );
});

// A horizon of 1 looks at the starting day alone, which shows that this day counts. 观世音 is matched
// as part of a name, so 观音菩萨成道 isn't among its results.
test.each([
  ['ten', { limit: 2 }, ['2025-01-29 十斋日', '2025-02-05 十斋日']],
  ['sanyuan', { limit: 1 }, ['2025-02-12 上元天官圣诞']],
  ['wula', { limit: 1 }, ['2025-01-29 天腊之辰']],
  ['观世音', {}, ['2025-03-18 观世音菩萨圣诞', '2025-11-08 观世音菩萨出家']],
  ['buddhist', { horizon: 1 }, ['2025-01-29 弥勒菩萨圣诞']],
  ['no such feast', {}, []],
])('the coming days of %s', (kindOrName, options, days) => {
  expect(
    upcoming('2025-01-29', kindOrName, options).map(({ date, names }) => `${date} ${names}`),
  ).toEqual(days);
});

test('popular names belong to feasts that are found', () => {
  const names = faithNames();
  const named = [...Object.values(FAITH_ALIASES), ...Object.keys(POPULAR_NAMES)];
  // Filtering for the missing names makes a failure show which ones they are.
  expect(named.filter((name) => !names.includes(name))).toEqual([]);
  expect(new Set(names).size).toBe(names.length);
});

test('a month leaves out the days without a feast or a fast', () => {
  const { days } = faithMonth(2024, 2);
  expect(days.slice(-3).map(({ date }) => date)).toEqual([
    '2024-02-26',
    '2024-02-27',
    '2024-02-28',
  ]);
});

// The first has the wrong form, the second the right form but no such day. The error has to quote
// the date.
test.each(['2025/01/01', '2025-02-30'])('%s is refused', (date) => {
  expect(() => faithOfDay(date)).toThrow(date);
  expect(() => upcoming(date, 'ten')).toThrow(date);
});
