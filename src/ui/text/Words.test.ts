/*
 * Checks where `clausesOf` lets a line begin: signs stay with the clause before them, and a text
 * without Chinese stays whole.
 */
import { expect, test } from 'vitest';
import { clausesOf } from './Words';

test.each([
  ['请假：10/9 周四、10/10 周五', ['请假：10/9 周四、', '10/10 周五']],
  ['秋分 三候 · 水始涸', ['秋分 三候 ·\u00a0', '水始涸']],
  ['我欲乘风归去，高处不胜寒。', ['我欲乘风归去，', '高处不胜寒。']],
  ['「两人相合。」吉 3、平 5', ['「两人相合。」', '吉 3、', '平 5']],
  ['2025-10-20 · month 8, day 29', ['2025-10-20 · month 8, day 29']],
  ['', []],
])('%s breaks into %o', (text, clauses) => {
  expect(clausesOf(text)).toEqual(clauses);
});
