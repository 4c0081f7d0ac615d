import { lateModule } from '@/base/lateModule';
import { textsOf } from '@/core/texts';
import { notify } from '@/platform/dialog';
import { REMINDER_TEXTS } from './reminderState';

/**
 * The planner knows all that can be planned. It stays out of what is fetched at the start as long as
 * nobody imports it but through here.
 */
export const latePlanner = lateModule(() => import('./planner'));

/** Turns reminders on or off, and tells the user how that went. */
export async function switchReminders(on: boolean): Promise<void> {
  try {
    const { enableReminders, disableReminders } = await latePlanner.load();
    await (on ? enableReminders() : disableReminders());
  } catch {
    const { title, notOn, notOff } = textsOf(REMINDER_TEXTS);
    notify(title, on ? notOn : notOff);
  }
}
