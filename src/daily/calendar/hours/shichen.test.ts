/*
 * Pins how `shichenOf` wraps: (23 + 1) % 24 = 0, so 23 is 子.
 */
import { expect, test } from 'vitest';
import { shichenOf } from './shichen';

test('the first double-hour runs over midnight', () => {
  const branches = [23, 0, 1, 12, 22].map((hour) => shichenOf(hour).branch);
  expect(branches.join(' ')).toBe('子 子 丑 午 亥');
});
