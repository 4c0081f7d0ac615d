import { lateModule } from '@/base/lateModule';
import { reasonOf, textsOf } from '@/core/texts';
import { ask, notify } from '@/platform/dialog';
import { REMINDER_TEXTS } from './reminderState';

/**
 * The planner imports everything that can be planned. Other modules import it only through this one, so
 * that browsers don't fetch it at the start.
 */
export const latePlanner = lateModule(() => import('./planner'));

/** What the switches of the reminders do. Turning off asks first: it silences birthdays and pills alike. */
export async function toggleReminders(isOn: boolean): Promise<void> {
  const { silence, turnOff } = textsOf(REMINDER_TEXTS);
  if (!isOn || (await ask({ ...silence, yes: turnOff }))) await switchReminders(!isOn);
}

/** Turns reminders on or off, and tells the user if that fails. */
export async function switchReminders(on: boolean): Promise<void> {
  try {
    const { enableReminders, disableReminders } = await latePlanner.load();
    await (on ? enableReminders() : disableReminders());
  } catch (error) {
    const { title, notOn, notOff } = textsOf(REMINDER_TEXTS);
    notify(title, reasonOf(error, on ? notOn : notOff));
  }
}
