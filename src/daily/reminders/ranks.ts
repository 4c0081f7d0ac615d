/** How many notifications are planned where nobody says how many the device has places for. */
export const MAX_SCHEDULED = 60;

const DAY_MS = 86_400_000;
const WEEK_MS = 7 * DAY_MS;
const NEXT_MS = 60 * DAY_MS;

/**
 * Places go to those with the lowest rank: first to all of the coming week, then to the next time of each
 * thing within 60 days, then to the rest by their time. So daily medicines leave a place for the visit to
 * the hospital in ten days.
 *
 * @param isNext it belongs to the next time of what it reminds of
 */
export function rankOf(fireAt: Date, isNext: boolean, now: Date): number {
  const wait = Number(fireAt) - Number(now);
  // Among themselves, the next times keep their order.
  return isNext && wait <= NEXT_MS ? Math.min(wait, WEEK_MS + wait / NEXT_MS) : wait;
}
