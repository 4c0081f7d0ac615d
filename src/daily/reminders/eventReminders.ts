import { addDays, type DateText, dateOf, dateText, daysBetween } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { inDays } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { HORIZON_DAYS } from '@/daily/birthdays/countUp';
import { cleanList, type Event } from '@/daily/events/event';
import { eventOccurrences, isOn } from '@/daily/events/recurrence';
import { comesOnce, leadsOf, leadText, reminderTime } from '@/daily/events/reminderLeads';
import type { PlannedNotification } from './plannedNotification';
import { rankOf } from './ranks';

const MOST_PLANNED = 40;
/** Later than this, a series gives only its next time. */
const SERIES_DAYS = 60;

/** A reminder without its texts: many events have thousands of them, and only few are planned. */
interface Reminder {
  event: Event;
  /** The day of the occurrence. */
  date: DateText;
  /** In minutes. */
  lead: number;
  fireAt: Date;
  rank: number;
}

/**
 * The coming reminders of all events, the earliest first; where they are too many, those of the lowest rank.
 *
 * @param withGap the earliest one that is left out goes along
 */
export function planEventNotifications(
  events: unknown,
  now: Date,
  lang: Lang,
  { most = MOST_PLANNED, seriesDays = SERIES_DAYS, withGap = false } = {},
): PlannedNotification[] {
  const today = dateText(now);
  const lastDay = addDays(today, HORIZON_DAYS);
  const seriesEnd = addDays(today, seriesDays);
  const chosen: Reminder[] = [];
  let gap: Reminder | undefined;
  for (const event of cleanList(events)) {
    let next: DateText | undefined;
    for (const { date } of eventOccurrences(event, today, lastDay)) {
      if (date > seriesEnd && next) break;
      const inTime = leadsOf(event).filter((lead) => {
        const fireAt = reminderTime(date, event, lead);
        const isTold =
          date > event.date && comesOnce(event, lead) && isOn(event, addDays(date, -1));
        if (fireAt <= now || isTold) return true;
        next ??= date;
        const rank = rankOf(fireAt, now, { isNext: date === next });
        const reminder = { event, date, lead, fireAt, rank };
        const left = insert(reminder, chosen, most);
        if (left && !(gap && gap.fireAt <= left.fireAt)) gap = left;
        return left !== reminder;
      });
      // If a day's reminders all come too late to be planned, those of later days do, too.
      if (inTime.length === 0) break;
    }
  }
  return [...chosen, ...(withGap && gap ? [gap] : [])]
    .sort((a, b) => compare('fireAt', a, b))
    .map((reminder) => notificationOf(reminder, lang));
}

/** Adds a reminder to the chosen ones. Returns the one that has to go if they are too many. */
function insert(reminder: Reminder, chosen: Reminder[], most: number): Reminder | undefined {
  const place = chosen.findLastIndex((other) => compare('rank', other, reminder) < 0) + 1;
  chosen.splice(place, 0, reminder);
  return chosen.splice(most)[0];
}

function compare(by: 'rank' | 'fireAt', a: Reminder, b: Reminder): number {
  return Number(a[by]) - Number(b[by]) || (idOf(a) < idOf(b) ? -1 : 1);
}

function idOf({ event, date, lead }: Reminder): string {
  const id = `evt:${event.id}:${date}`;
  return lead === event.remind ? id : `${id}:${lead}`;
}

function notificationOf(reminder: Reminder, lang: Lang): PlannedNotification {
  const { event, date, lead, fireAt } = reminder;
  const when = `${timesOf(event, lang)} · ${date}`;
  return {
    id: idOf(reminder),
    eventId: event.id,
    date,
    fireAt,
    until: untilOf(reminder),
    title: event.title,
    body: `${countdownText(date, event, lead, fireAt, lang)}${when}`,
    lateBody: when,
  };
}

/** Missed, it still counts until the next reminder of the event, or until that begins or its whole day ends. */
function untilOf({ event, date, lead }: Reminder): Date {
  const next = leadsOf(event).filter((other) => other < lead);
  if (event.allDay && next.length === 0) return dateOf(addDays(date, 1));
  return reminderTime(date, event, Math.max(0, ...next));
}

/** What the reminder says first: how near the event is. */
function countdownText(
  date: DateText,
  { allDay }: Event,
  lead: number,
  fireAt: Date,
  lang: Lang,
): string {
  const isChinese = lang === 'zh';
  if (allDay) return `${capitalized(inDays(daysBetween(dateText(fireAt), date), lang))} · `;
  if (lead === 0) return isChinese ? '现在开始 · ' : 'Starting now · ';
  const length = leadText(lead, lang);
  return isChinese ? `${length}后开始 · ` : `In ${length} · `;
}

function timesOf({ start, end }: Event, lang: Lang): string {
  if (!start) return lang === 'zh' ? '全天' : 'All day';
  return end ? `${start}–${end}` : start;
}
