/*
 * Checks name scores, phrase scores and lot numbers, normalising each query first as the scorers
 * expect.
 */
import { expect, it } from 'vitest';
import { scoreName, scorePhrase } from './match';
import { normalize } from './normalize';
import { lotNumberOf } from './sources/lotNumber';

const CALCULATOR = ['日期计算', 'Date calculator', '天数', ''].map(normalize);

// "date" begins the second name, not the first: 80 × 0.9 = 72.
it.each([
  ['日期计算', 100],
  ['日期', 80],
  ['計算', 60],
  ['date', 72],
  ['ate', 0],
  ['距离', 0],
])('“%s” names the date calculator by %i', (query, score) => {
  expect(scoreName(normalize(query), CALCULATOR)).toBe(score);
});

// 4 of 11 characters give 50 × 4/11, about 18; 4 of 14 is under a third, so 0.
it.each([
  ['日期计算作业', 33],
  ['日期计算 天数', 50],
  ['日期计算是怎么得出来的', 18],
  ['今天的日期计算到底应该怎么用', 0],
  ['date calculators', 0],
])('“%s” speaks of the date calculator by %i', (query, score) => {
  expect(Math.round(scorePhrase(normalize(query), CALCULATOR))).toBe(score);
});

// A bare 33 lacks the 签 or 号 that marks a lot.
it.each([
  ['第033签', 33],
  ['33號', 33],
  ['關帝靈籤33', 33],
  ['求签8', 8],
  ['关帝签57', 57],
  ['第五十七签讲什么', 57],
  ['三号', null],
  ['三签约', null],
  ['第0签', null],
  ['第101签', null],
  ['33', null],
])('“%s” names lot %s', (text, number) => {
  expect(lotNumberOf(normalize(text))).toBe(number);
});
