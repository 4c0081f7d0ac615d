import type { Settings } from '@/core/settings';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { Event } from '@/daily/events/event';
import type { Notes } from '@/daily/notes/notes';
import { planMilestoneReminders, planReminders } from './anniversaryReminders';
import { planBackupReminder } from './backupReminder';
import { planDailyBriefs } from './dailyBriefs';
import { planEventNotifications } from './eventReminders';
import { planFestivalAlerts } from './festivalAlertPlan';
import { MAX_SCHEDULED } from './limits';
import { planHabitNotifications, planTodoNotifications } from './noteReminders';
import type { PlannedNotification } from './plannedNotification';

/** Everything that the app may have to remind its user of. */
interface ReminderSources {
  anniversaries: readonly Anniversary[];
  events: readonly Event[];
  notes: Notes;
  settings: Settings;
}

/**
 * All notifications that should wait from this moment on, the earliest first. Daily briefs and festival
 * alerts have places of their own; the user's own reminders share the others.
 */
export function planAll(sources: ReminderSources, now: Date): PlannedNotification[] {
  const { anniversaries, events, notes, settings } = sources;
  const { lang, dailyBrief, festivalAlerts } = settings;
  // At the same instant they keep this order.
  const own = byTime([
    ...planReminders(anniversaries, now, lang),
    ...planMilestoneReminders(anniversaries, now, lang),
    ...planEventNotifications(events, now, lang),
    ...planTodoNotifications(notes.todos, now, lang),
    ...planHabitNotifications(notes.habits, now, lang),
    ...planBackupReminder(settings, now, hasData(sources), lang),
  ]);
  const reserved = [
    ...(dailyBrief ? planDailyBriefs(now, { events, anniversaries, lang }) : []),
    ...planFestivalAlerts(now, festivalAlerts, { lang, briefOn: dailyBrief }),
  ];
  return byTime([...own.slice(0, MAX_SCHEDULED - reserved.length), ...reserved]);
}

const byTime = (plan: PlannedNotification[]): PlannedNotification[] =>
  plan.sort((a, b) => Number(a.fireAt) - Number(b.fireAt));

function hasData({ anniversaries, events, notes }: ReminderSources): boolean {
  const { todos, memos, habits } = notes;
  return [anniversaries, events, todos, memos, habits].some((list) => list.length > 0);
}
