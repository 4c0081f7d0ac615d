import { expect, test } from 'vitest';
import { fitted } from './characters';

test.each([
  ['🥟🥟🥟', '🥟🥟🥟🥟', '🥟🥟🥟'],
  ['', '一二三四', '一二三'],
  // Into a full box nothing goes in, also in its middle; what stood there stays whole.
  ['甲乙丙', '甲新乙丙', '甲乙丙'],
  ['甲乙丙', '甲一二三丙', '甲一丙'],
  ['甲乙丙', '甲丙', '甲丙'],
])('a box for three characters with %s, changed to %s, holds %s', (before, changed, held) => {
  expect(fitted(before, changed, 3)).toBe(held);
});
