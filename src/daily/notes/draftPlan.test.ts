/*
 * Checks when a to-do drafted on 6 October is due if it is taken up on the 8th.
 */
import { expect, test } from 'vitest';
import { planOn } from './draftPlan';
import type { DraftPlan } from './drafts';

test.each<[string, Partial<DraftPlan>, string]>([
  ['goes over to today', { due: '2025-10-07' }, '2025-10-08'],
  ['keeps its weekday', { due: '2025-10-07', repeat: 'weekly' }, '2025-10-14'],
  ['waits for a day to come', { due: '2025-10-09' }, '2025-10-09'],
  ['stays overdue if that was chosen today', { due: '2025-10-07', on: '2025-10-08' }, '2025-10-07'],
])('a to-do that was begun earlier %s', (_, chosen, due) => {
  // `chosen` comes last, so a row can replace `on`. The weekly one moves from the 7th to the 14th,
  // its first day from the 8th on.
  const plan = { due: null, time: null, repeat: 'none', priority: 0, list: null } as const;
  expect(planOn({ ...plan, on: '2025-10-06', ...chosen }, '2025-10-08').due).toBe(due);
});
