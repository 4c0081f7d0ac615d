/** How many notifications are planned where nobody says how many the device has places for. */
export const MAX_SCHEDULED = 60;

const DAY_MS = 86_400_000;
const SOON_MS = 7 * DAY_MS;
const HABIT_SOON_MS = 3 * DAY_MS;
const NEXT_MS = 60 * DAY_MS;

/**
 * Places go to those with the lowest rank: first to all of the coming week, though of habits only to those
 * of three days, then to the next time of each thing within 60 days, then to the rest by their time. So
 * daily medicines leave a place for the visit to the hospital in ten days, and habits for both: who hasn't
 * opened the app for days had better miss a habit than an appointment.
 *
 * @param isNext it belongs to the next time of what it reminds of
 */
export function rankOf(
  fireAt: Date,
  now: Date,
  { isNext, isHabit = false }: { isNext: boolean; isHabit?: boolean },
): number {
  const wait = Number(fireAt) - Number(now);
  if (wait <= (isHabit ? HABIT_SOON_MS : SOON_MS)) return wait;
  return wait + SOON_MS + (isNext && wait <= NEXT_MS ? 0 : NEXT_MS);
}
