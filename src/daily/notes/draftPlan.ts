import { addDays, type DateText } from '@/base/dates';
import type { DraftPlan } from './drafts';
import { nextDue } from './todos';

/**
 * A plan as it stands on a day. If the day for which it was made has passed since, the to-do would be overdue
 * from the start: it begins today instead, or on the next day of its repeat.
 */
export function planOn(plan: DraftPlan, today: DateText): DraftPlan {
  const { due, on } = plan;
  if (due === null || due >= today || on >= today) return { ...plan, on: today };
  const next = nextDue({ ...plan, anchor: due }, addDays(today, -1));
  return { ...plan, due: next ?? today, on: today };
}
