import type { NotificationService } from '@/platform/notifications';
import { IOS_PENDING_LIMIT } from './limits';
import type { PlannedNotification } from './plannedNotification';

/**
 * Makes what waits on the device equal to a plan. Nothing goes before all that is new has come, the
 * earliest first: when the app is ended in between, one reminder too many is better than one too few.
 * What waits already is scheduled again, because Android forgets its alarms when the user stops an
 * app, but goes on listing them.
 */
export async function fillQueue(
  device: NotificationService,
  plan: readonly PlannedNotification[],
): Promise<void> {
  const planned = new Map(plan.map((item) => [idOf(item), item]));
  const waiting = await device.waiting();
  const gone = waiting.filter((id) => !planned.has(id) && !isDue(id));
  let room = IOS_PENDING_LIMIT - waiting.length;
  for (const [id, { fireAt, title, body }] of planned) {
    if (isDue(id)) continue;
    const isNew = !waiting.includes(id);
    // An iPhone drops without a word what it has no room for.
    const old = isNew && room === 0 && gone.pop();
    if (old) await device.cancel(old);
    else if (isNew) room -= 1;
    await device.schedule({ id, fireAt, title, body });
  }
  for (const id of gone) await device.cancel(id);
}

/** The time belongs to it: of an anniversary, all reminders have the same id in the plan. */
const idOf = ({ id, fireAt }: PlannedNotification) => `${id}@${fireAt.toISOString()}`;

/** A phone at rest may be late with an alarm. One that is due is left to it, or it never shows. */
const isDue = (id: string) => id.slice(id.lastIndexOf('@') + 1) <= new Date().toISOString();
