import { addDays, dateOf, dateText } from '@/base/dates';
import type { NotificationService } from '@/platform/notifications';
import { deviceIdOf, type PlannedNotification } from './plannedNotification';

/**
 * What this run of the app has put on the device, by its id. Android forgets its alarms when the user stops
 * an app, but goes on listing them: so each run puts all of them there once, and then only what differs.
 */
const given = new Map<string, string>();

/**
 * Makes the notifications that wait on the device match a plan. It schedules the new ones first, beginning
 * with the earliest, and only then cancels the old ones: if the app ends in between, one reminder too many
 * is better than one too few.
 */
export async function fillQueue(
  device: NotificationService,
  plan: readonly PlannedNotification[],
): Promise<void> {
  const planned = new Map(plan.map((item) => [deviceIdOf(item), timed(item)]));
  const waiting = new Set(await device.waiting());
  const gone = [...waiting].filter((id) => !planned.has(id) && !isDue(id));
  let room = device.places - waiting.size;
  for (const [id, item] of planned) {
    const isNew = !waiting.has(id);
    const content = JSON.stringify(item);
    if (isDue(id) || (!isNew && given.get(id) === content)) continue;
    // An iPhone silently drops notifications for which it has no room, so an old one is cancelled first.
    const old = isNew && room <= 0 && gone.pop();
    if (old) await device.cancel(old);
    else if (isNew) room -= 1;
    await device.schedule({ id, ...item });
    given.set(id, content);
  }
  for (const id of gone) await device.cancel(id);
}

function timed(item: PlannedNotification) {
  const { fireAt, countsAllDay, until, title, lateTitle, body, lateBody } = item;
  const midnight = dateOf(addDays(dateText(fireAt), 1));
  return { fireAt, title, lateTitle, body, lateBody, until: countsAllDay ? midnight : until };
}

/**
 * A phone at rest may be late with an alarm. Cancelling one that is due would keep it from showing at all.
 */
const isDue = (id: string) => id.slice(id.lastIndexOf('@') + 1) <= new Date().toISOString();
