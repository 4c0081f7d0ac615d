import { expect, test } from 'vitest';
import { xiaoLiuRen, xiaoLiuRenByDate } from './xiaoLiuRen';

test.each([
  // The 15th of the seventh month, in the hour of 酉.
  ['2026-08-27', '18:00', '大安 速喜 空亡'],
  // At eleven in the evening of the 29th and last day, the new year begins.
  ['2026-02-16', '22:59', '空亡 赤口 速喜'],
  ['2026-02-16', '23:00', '大安 大安 大安'],
  // The first of a second sixth month.
  ['2025-07-25', '00:30', '空亡 空亡 空亡'],
])('%s %s counts %s', (date, time, positions) => {
  const { month, day, hour } = xiaoLiuRenByDate(date, time);
  expect([month, day, hour].map(({ name }) => name).join(' ')).toBe(positions);
});

test('a day that doesn’t exist is refused', () => {
  expect(() => xiaoLiuRenByDate('2026-02-30', '10:00')).toThrow();
  expect(() => xiaoLiuRen(1, 31, 0)).toThrow();
});
