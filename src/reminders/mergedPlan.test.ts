/*
 * Checks that merging interleaves two plans by time and cuts the result to a limit.
 */
import { expect, test } from 'vitest';
import { mergeNotificationPlans } from './mergedPlan';

test('two plans become one within what the platform keeps', () => {
  const plan = (name: string, count: number) =>
    Array.from({ length: count }, (_, hour) => ({ name, fireAt: new Date(2024, 4, 1, hour) }));
  const merged = mergeNotificationPlans(plan('first', 50), plan('second', 30));
  expect(merged).toHaveLength(60);
  expect(merged.slice(0, 3).map(({ name }) => name)).toEqual(['first', 'second', 'first']);
  // Eighty items and a cap of 100 still give 64, because the platform's limit holds against a
  // larger cap.
  expect(mergeNotificationPlans(plan('first', 50), plan('second', 30), 100)).toHaveLength(64);
});
