/*
 * Runs typed longitudes through typedNumber with the bounds -180 and 180.
 */
import { expect, test } from 'vitest';
import { typedNumber } from './typedNumbers';

// Only the first comma becomes a point: "1,164,000" turns into "1.164,000", which is no number.
test.each([
  ['116.41', 116.41],
  [' １１６．４ ', 116.4],
  ['116,4', 116.4],
  ['116，4', 116.4],
  ['116.4°', 116.4],
  ['116.4° E', 116.4],
  ['−0.13', -0.13],
  ['UTC+8', 8],
  ['0', 0],
  ['200', null],
  ['abc', null],
  ['1,164,000', null],
  ['°', null],
  [' ', null],
])('%j as a longitude is %s', (text, number) => {
  expect(typedNumber(text, -180, 180)).toBe(number);
});
