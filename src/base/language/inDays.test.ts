/*
 * Each row checks both languages at once, since 2 and -2 have their own word in Chinese but are
 * counted in English.
 */
import { expect, test } from 'vitest';
import { inDays } from './inDays';

test.each([
  [-3, '3 天前', '3 days ago'],
  [-2, '前天', '2 days ago'],
  [-1, '昨天', 'yesterday'],
  [0, '今天', 'today'],
  [1, '明天', 'tomorrow'],
  [2, '后天', 'in 2 days'],
  [9, '9 天后', 'in 9 days'],
])('a day that lies %i days ahead is called %s', (days, zh, en) => {
  expect([inDays(days, 'zh'), inDays(days, 'en')]).toEqual([zh, en]);
});
