import type { DateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { HORIZON_DAYS } from '@/daily/birthdays/countUp';
import { planMilestoneReminders, planReminders } from './anniversaryReminders';
import { planBackupReminder } from './backupReminder';
import { planDailyBriefs } from './dailyBriefs';
import { planEventNotifications } from './eventReminders';
import { planFestivalAlerts } from './festivalAlertPlan';
import { planNotes } from './noteReminders';
import type { PlannedNotification } from './plannedNotification';
import { MAX_SCHEDULED, rankOf } from './ranks';
import type { ReminderSources } from './sources';

/** Said by the last reminder before one that found no place, and by all that come after it. */
const MORE: Record<Lang, string> = {
  zh: '后面还有提醒没排上，打开一次岚书就会接着排',
  en: 'More reminders follow. Open Lanshu once to set them',
};

/**
 * Plans all notifications from this moment on, the earliest first. Daily briefs and festival alerts have
 * places of their own; the user's own reminders share the others.
 */
export function planAll(
  sources: ReminderSources,
  now: Date,
  places = MAX_SCHEDULED,
): PlannedNotification[] {
  const { anniversaries, events, settings } = sources;
  const { lang, dailyBrief, festivalAlerts } = settings;
  const briefs = dailyBrief ? planDailyBriefs(now, { events, anniversaries, lang }) : [];
  const alerts = planFestivalAlerts(now, festivalAlerts, { lang, briefOn: dailyBrief });
  const reserved = [...briefs, ...alerts];
  const own = [
    ...planEntries(sources, now, places),
    ...planBackupReminder(settings, now, hasData(sources), lang),
  ];
  const ranked = byRank(own, now);
  const room = places - reserved.length;
  const planned = byTime([...ranked.slice(0, room), ...reserved]);
  // After the last brief and the last alert others would follow, which have no place either.
  const [gap] = byTime([...ranked.slice(room), ...briefs.slice(-1), ...alerts.slice(-1)]);
  if (!gap) return planned;
  const last = planned.findLastIndex(({ fireAt }) => fireAt <= gap.fireAt);
  return planned.map((item, index) =>
    index < last ? item : { ...item, body: `${item.body}\n${MORE[lang]}` },
  );
}

/** What the user's own entries remind of; more than there are places for, if there is so much. */
export function planEntries(
  { anniversaries, events, notes, settings: { lang } }: ReminderSources,
  now: Date,
  places: number,
): PlannedNotification[] {
  return [
    ...planReminders(anniversaries, now, lang),
    ...planMilestoneReminders(anniversaries, now, lang),
    ...planEventNotifications(events, now, lang, {
      most: places,
      seriesDays: HORIZON_DAYS,
      withGap: true,
    }),
    ...planNotes(notes, now, lang, places + 1),
  ];
}

/** At the same instant they keep their order. */
const byTime = (plan: PlannedNotification[]): PlannedNotification[] =>
  plan.sort((a, b) => Number(a.fireAt) - Number(b.fireAt));

function byRank(plan: PlannedNotification[], now: Date): PlannedNotification[] {
  const next = new Map<string, DateText>();
  for (const item of plan) {
    const day = next.get(thingOf(item));
    if (!day || item.date < day) next.set(thingOf(item), item.date);
  }
  return plan
    .map((item) => ({
      item,
      rank: rankOf(item.fireAt, now, {
        isNext: item.date === next.get(thingOf(item)),
        isHabit: item.kind === 'habit',
      }),
    }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ item }) => item);
}

/** What it reminds of: its id without the day and the minutes ahead. */
const thingOf = ({ id }: PlannedNotification): string => id.replace(/:\d{4}-\d\d-\d\d(:\d+)?$/, '');

function hasData({ anniversaries, events, notes }: ReminderSources): boolean {
  const { todos, memos, habits } = notes;
  return [anniversaries, events, todos, memos, habits].some((list) => list.length > 0);
}
