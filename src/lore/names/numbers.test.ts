/*
 * Guards the pairing of ratings with their plain readings: both run from 1 to 81, with number n at
 * index n - 1.
 */
import { expect, test } from 'vitest';
import { numbers } from './numbers';
import { PLAIN_81 } from './plainReadings';

test('every number has its place, and one that frightens is told as an old opinion', () => {
  expect(numbers.map(({ n }) => n)).toEqual(Array.from({ length: 81 }, (_, index) => index + 1));
  expect(PLAIN_81).toHaveLength(81);
  for (const { n, luck } of numbers) {
    if (luck === '凶') expect(PLAIN_81[n - 1], `${n}`).toMatch(/旧说|旧书/);
  }
});
