/*
 * Checks which normalized texts name a lot.
 */
import { expect, it } from 'vitest';
import { normalize } from '../words/normalize';
import { lotNumberOf } from './lotNumber';

// 三号 gives null because 号 needs digits, and 33 because nothing marks it as a lot.
it.each([
  ['第033签', 33],
  ['33號', 33],
  ['關帝靈籤33', 33],
  ['求签8', 8],
  ['关帝签57', 57],
  ['第五十七签讲什么', 57],
  ['抽到第八签', 8],
  ['lot 33', 33],
  ['三号', null],
  ['三签约', null],
  ['第0签', null],
  ['第101签', null],
  ['33', null],
])('“%s” names lot %s', (text, number) => {
  expect(lotNumberOf(normalize(text))).toBe(number);
});
