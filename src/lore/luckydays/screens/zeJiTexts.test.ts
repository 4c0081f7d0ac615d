/*
 * Pins the Chinese and English wording of a day's distance for past days, today, tomorrow and
 * later days.
 */
import { expect, test } from 'vitest';
import { TEXTS } from './zeJiTexts';

test.each([
  [-3, '3 天前', '3 days ago'],
  [-1, '1 天前', '1 day ago'],
  [0, '今天', 'Today'],
  [1, '明天', 'Tomorrow'],
  [9, '9 天后', 'In 9 days'],
])('a day that lies %i days ahead is called %s', (days, zh, en) => {
  expect([TEXTS.zh.inDays(days), TEXTS.en.inDays(days)]).toEqual([zh, en]);
});
