import { addDays, type DateText, dateText, parseDate, parseTime } from '@/dates';
import { NOTIFY_HOUR } from '@/reminders/limits';
import type { PlannedNotification } from '@/reminders/plannedNotification';
import { cleanList, type Event } from './event';
import { eventOccurrences } from './recurrence';

type Language = 'zh' | 'en';

/** How many days ahead events are looked through. */
export const EVENT_HORIZON_DAYS = 60;
export const EVENT_MAX_SCHEDULED = 40;

const UNITS = [
  { minutes: 1440, zh: '天', en: 'day' },
  { minutes: 60, zh: '小时', en: 'hour' },
  { minutes: 1, zh: '分钟', en: 'minute' },
];

/** The coming reminders of all events, the earliest first. */
export function planEventNotifications(
  events: unknown,
  now: Date,
  horizon = EVENT_HORIZON_DAYS,
  max = EVENT_MAX_SCHEDULED,
  lang: Language = 'zh',
): PlannedNotification[] {
  const today = dateText(now);
  const last = addDays(today, horizon);
  return cleanList(events)
    .filter(({ remind }) => remind !== null)
    .flatMap((event) =>
      Array.from(eventOccurrences(event, today, last), ({ date }) =>
        remindersOn(date, event, lang),
      ),
    )
    .flat()
    .filter(({ fireAt }) => fireAt > now)
    .sort((a, b) => Number(a.fireAt) - Number(b.fireAt) || (a.id < b.id ? -1 : 1))
    .slice(0, max);
}

/**
 * The reminders as other calendars count them: in minutes from the event's begin, negative before it.
 * An all-day event begins at midnight, but its reminders count back from the morning.
 */
export function alarmsOf({
  allDay,
  remind,
  remindMore = [],
}: Pick<Event, 'allDay' | 'remind' | 'remindMore'>): number[] {
  if (remind === null) return [];
  const base = allDay ? NOTIFY_HOUR * 60 : 0;
  return [remind, ...remindMore].map((lead) => base - lead);
}

/** 90 is "1 小时 30 分钟" or "1 hour 30 minutes"; 0 is nothing. */
export function leadText(minutes: number, lang: Language): string {
  let rest = minutes;
  const parts: string[] = [];
  for (const unit of UNITS) {
    const count = Math.floor(rest / unit.minutes);
    rest %= unit.minutes;
    if (count === 0) continue;
    parts.push(
      lang === 'zh' ? `${count} ${unit.zh}` : `${count} ${unit.en}${count > 1 ? 's' : ''}`,
    );
  }
  return parts.join(' ');
}

function remindersOn(date: DateText, event: Event, lang: Language): PlannedNotification[] {
  const { id, title, remind, remindMore = [] } = event;
  if (remind === null) return [];
  return [remind, ...remindMore].map((lead, index) => {
    const fireAt = instantBefore(date, event, lead);
    return {
      id: `evt:${id}:${date}${index > 0 ? `:${lead}` : ''}`,
      eventId: id,
      date,
      fireAt,
      title,
      body: `${countdownText(date, event, lead, fireAt, lang)}${timesOf(event, lang)} · ${date}`,
    };
  });
}

/** So many minutes before the start, or before the morning of an all-day event. */
function instantBefore(date: DateText, { start }: Event, lead: number): Date {
  const { year, month, day } = parseDate(date);
  const { hour, minute } = start ? parseTime(start) : { hour: NOTIFY_HOUR, minute: 0 };
  return new Date(year, month - 1, day, hour, minute - lead);
}

/** What the reminder says first: how near the event is. */
function countdownText(
  date: DateText,
  { allDay }: Event,
  lead: number,
  fireAt: Date,
  lang: Language,
): string {
  const isChinese = lang === 'zh';
  if (allDay) {
    if (dateText(fireAt) !== date) return '';
    return isChinese ? '今天 · ' : 'Today · ';
  }
  if (lead === 0) return isChinese ? '现在开始 · ' : 'Starting now · ';
  const length = leadText(lead, lang);
  return isChinese ? `${length}后开始 · ` : `In ${length} · `;
}

function timesOf({ start, end }: Event, lang: Language): string {
  if (!start) return lang === 'zh' ? '全天' : 'All day';
  return end ? `${start}–${end}` : start;
}
