import { type DateText, dateText } from '@/base/dates';
import { planMilestoneReminders, planReminders } from './anniversaryReminders';
import { planBackupReminder } from './backupReminder';
import { planDailyBriefs } from './dailyBriefs';
import { MOST_PLANNED, planEventNotifications } from './eventReminders';
import { planFestivalAlerts } from './festivalAlertPlan';
import { MAX_SCHEDULED } from './limits';
import { planHabitNotifications, planMonthOfNotes, planTodoNotifications } from './noteReminders';
import { deviceIdOf, type PlannedNotification } from './plannedNotification';
import type { ReminderSources } from './sources';

export interface ReminderPlan {
  /** What should wait on the device, the earliest first. */
  planned: PlannedNotification[];
  /** The first day whose reminders didn't all find a place; null when there is room for more. */
  fullBy: DateText | null;
}

/**
 * Plans all notifications from this moment on. Daily briefs and festival alerts have places of their
 * own; the user's own reminders share the others. Places that these leave free go to further days of
 * to-dos and habits, so that a medicine isn't forgotten while the app stays closed.
 */
export function planAll(sources: ReminderSources, now: Date): ReminderPlan {
  const { anniversaries, events, notes, settings } = sources;
  const { lang, dailyBrief, festivalAlerts } = settings;
  const ofEvents = planEventNotifications(events, now, lang);
  // At the same instant they keep this order.
  const own = byTime([
    ...planReminders(anniversaries, now, lang),
    ...planMilestoneReminders(anniversaries, now, lang),
    ...ofEvents,
    ...planTodoNotifications(notes.todos, now, lang),
    ...planHabitNotifications(notes.habits, now, lang),
    ...planBackupReminder(settings, now, hasData(sources), lang),
  ]);
  const further = byTime(planMonthOfNotes(notes, now, lang));
  const wanted = [
    ...new Map([...own, ...further].map((item) => [deviceIdOf(item), item])).values(),
  ];
  const reserved = [
    ...(dailyBrief ? planDailyBriefs(now, { events, anniversaries, lang }) : []),
    ...planFestivalAlerts(now, festivalAlerts, { lang, briefOn: dailyBrief }),
  ];
  const places = MAX_SCHEDULED - reserved.length;
  // Where events fill all their places, some may be left out behind the last one.
  const lastOfEvents = ofEvents.slice(MOST_PLANNED - 1);
  const [firstLeft] = byTime([...wanted.slice(places), ...lastOfEvents]);
  return {
    planned: byTime([...wanted.slice(0, places), ...reserved]),
    fullBy: firstLeft ? dateText(firstLeft.fireAt) : null,
  };
}

const byTime = (plan: PlannedNotification[]): PlannedNotification[] =>
  plan.sort((a, b) => Number(a.fireAt) - Number(b.fireAt));

function hasData({ anniversaries, events, notes }: ReminderSources): boolean {
  const { todos, memos, habits } = notes;
  return [anniversaries, events, todos, memos, habits].some((list) => list.length > 0);
}
