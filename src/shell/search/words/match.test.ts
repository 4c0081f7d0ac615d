/*
 * Pins the rounded scores of `scoreText` for one fixed set of names.
 */
import { expect, it } from 'vitest';
import { scoreText } from './match';
import { normalize } from './normalize';

// 日期计算作业 has 4 of 6 characters known: 90 × 4/6, less 2/6, less 1 for its ending, gives 58.67.
it.each([
  ['日期计算', 100],
  ['日期', 80],
  ['計算', 60],
  ['date', 72],
  ['请问日期计算怎么用', 89],
  ['日期计算作业', 59],
  ['ate', 0],
  ['距离', 0],
])('“%s” fits the date calculator by %i', (query, score) => {
  const names = ['日期计算', 'Date calculator', ''].map(normalize);
  expect(Math.round(scoreText(normalize(query), names))).toBe(score);
});
