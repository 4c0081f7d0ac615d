import { addDays, type DateText, dateText, daysBetween } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { nearDay } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { HORIZON_DAYS } from '@/daily/birthdays/countUp';
import { cleanList, type Event } from '@/daily/events/event';
import { eventOccurrences } from '@/daily/events/recurrence';
import { leadsOf, leadText, reminderTime } from '@/daily/events/reminderLeads';
import type { PlannedNotification } from './plannedNotification';

/**
 * Later than this, a series gives only its next time: a weekly lesson needs no place for next spring, but
 * this month's medicines do.
 */
const SERIES_DAYS = 60;
export const MOST_PLANNED = 40;

/** A reminder without its texts: many events have thousands of them, and only few are planned. */
interface Reminder {
  event: Event;
  /** The day of the occurrence. */
  date: DateText;
  /** In minutes. */
  lead: number;
  fireAt: Date;
}

/** The coming reminders of all events, the earliest first. */
export function planEventNotifications(
  events: unknown,
  now: Date,
  lang: Lang,
): PlannedNotification[] {
  const today = dateText(now);
  const lastDay = addDays(today, HORIZON_DAYS);
  const seriesEnd = addDays(today, SERIES_DAYS);
  const earliest: Reminder[] = [];
  for (const event of cleanList(events)) {
    for (const { date } of eventOccurrences(event, today, lastDay)) {
      if (date > seriesEnd && earliest.some((other) => other.event === event)) break;
      const inTime = leadsOf(event).filter((lead) => {
        const fireAt = reminderTime(date, event, lead);
        return fireAt <= now || insert({ event, date, lead, fireAt }, earliest);
      });
      // If a day's reminders all come too late to be planned, those of later days do, too.
      if (inTime.length === 0) break;
    }
  }
  return earliest.map((reminder) => notificationOf(reminder, lang));
}

/** Adds a reminder to the earliest ones. Returns false if it is too late for them. */
function insert(reminder: Reminder, earliest: Reminder[]): boolean {
  const place = earliest.findLastIndex((other) => inOrder(other, reminder) < 0) + 1;
  if (place === MOST_PLANNED) return false;
  earliest.splice(place, 0, reminder);
  earliest.splice(MOST_PLANNED);
  return true;
}

function inOrder(a: Reminder, b: Reminder): number {
  return Number(a.fireAt) - Number(b.fireAt) || (idOf(a) < idOf(b) ? -1 : 1);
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
    title: event.title,
    body: `${countdownText(date, event, lead, fireAt, lang)}${when}`,
    lateBody: when,
  };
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
  if (allDay) {
    const near = nearDay(daysBetween(dateText(fireAt), date), lang);
    return near ? `${capitalized(near)} · ` : '';
  }
  if (lead === 0) return isChinese ? '现在开始 · ' : 'Starting now · ';
  const length = leadText(lead, lang);
  return isChinese ? `${length}后开始 · ` : `In ${length} · `;
}

function timesOf({ start, end }: Event, lang: Lang): string {
  if (!start) return lang === 'zh' ? '全天' : 'All day';
  return end ? `${start}–${end}` : start;
}
