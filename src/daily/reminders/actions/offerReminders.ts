import { mayComeUp } from '@/core/navigation';
import { loadRecord } from '@/core/records';
import { app } from '@/core/state';
import { textsOf } from '@/core/texts';
import { ask } from '@/platform/dialog';
import { notifications } from '@/platform/notifications';
import { remindersSwitch } from '../remindersSwitch';
import { switchReminders } from './latePlanner';
import { REMINDER_TEXTS } from './reminderState';

/**
 * Asks whoever has just saved something with a reminder whether reminders may come at all, unless they have
 * decided that before. To be called once the form has closed.
 */
export async function offerReminders(): Promise<void> {
  if (notifications.reach === 'never' || (await loadRecord(remindersSwitch)) !== null) return;
  if (!mayComeUp()) return;
  const { title, off, turnOn, notNow } = textsOf(REMINDER_TEXTS);
  const yes = await ask({ title, message: off, yes: turnOn, no: notNow, harmless: true });
  // A lock takes the question away, which decides nothing.
  if (!app().locked) await switchReminders(yes);
}
