/*
 * Checks that 23 and 0 share 子, while 1 already belongs to 丑.
 */
import { expect, test } from 'vitest';
import { shichenOf } from './shichen';

test('the first double-hour runs over midnight', () => {
  expect([23, 0, 1, 12, 22].map((hour) => shichenOf(hour).branch)).toEqual([
    ...['子', '子', '丑', '午', '亥'],
  ]);
});
