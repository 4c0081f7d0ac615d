/** A stay in the background from which the app comes back locked. */
const RELOCK_AFTER_SECONDS = 60;

/** Whether an app that was left at one instant has to lock at another; both in milliseconds. */
export function shouldRelock(
  leftAt: number | null,
  now: number,
  seconds: number = RELOCK_AFTER_SECONDS,
): boolean {
  return leftAt !== null && now - leftAt >= seconds * 1000;
}
