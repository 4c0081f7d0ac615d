import { IOS_PENDING_LIMIT, MAX_SCHEDULED } from './limits';

/** The earliest of two plans; at the same instant the first plan goes before the second. */
export function mergeNotificationPlans<Item extends { fireAt: Date }>(
  first: readonly Item[] = [],
  second: readonly Item[] = [],
  cap = MAX_SCHEDULED,
): Item[] {
  return [...first, ...second]
    .sort((a, b) => Number(a.fireAt) - Number(b.fireAt))
    .slice(0, Math.min(cap, IOS_PENDING_LIMIT));
}
