import type { Anniversary } from '@/birthdays/anniversary';
import type { Event } from '@/events/event';
import { planEventNotifications } from '@/events/reminderPlan';
import type { Notes } from '@/notes/notes';
import type { Settings } from '@/settings/settings';
import type { PlannedNotification } from './plannedNotification';

/** Everything that the app may have to remind its user of. */
export interface ReminderSources {
  anniversaries: readonly Anniversary[];
  events: readonly Event[];
  notes: Notes;
  settings: Settings;
}

/** All notifications that should wait from this moment on, the earliest first. */
export function planAll({ events, settings }: ReminderSources, now: Date): PlannedNotification[] {
  return planEventNotifications(events, now, settings.lang);
}
