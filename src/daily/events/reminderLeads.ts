import { type DateText, dateText, parseDate, parseTime, timeOfMinutes } from '@/base/dates';
import { counted } from '@/base/language/counted';
import type { Lang } from '@/base/language/lang';
import type { Event } from './event';
import { isDaysLong } from './seriesParts';

/** All reminders of whole days come at this hour. */
export const NOTIFY_HOUR = 9;

const DAY_MINUTES = 1440;

const UNITS = [
  { minutes: DAY_MINUTES, zh: '天', en: 'day' },
  { minutes: 60, zh: '小时', en: 'hour' },
  { minutes: 1, zh: '分钟', en: 'minute' },
];

type Series = Pick<Event, 'allDay' | 'repeat' | 'interval' | 'repeatUntil'>;

/** How many minutes ahead each reminder of an event comes, the main one first. */
export function leadsOf({
  remind,
  remindMore = [],
}: Pick<Event, 'remind' | 'remindMore'>): number[] {
  return remind === null ? [] : [remind, ...remindMore];
}

/**
 * The instant that lies so many minutes before the start, or before the morning of an all-day event. Where
 * clocks change, days ahead keep the hour of the start, and hours ahead are as long as ever. A whole day is
 * announced at a time that clocks show: at 19:00 on the day before.
 */
export function reminderTime(
  date: DateText,
  { allDay, start }: Pick<Event, 'allDay' | 'start'>,
  lead: number,
): Date {
  const { year, month, day } = parseDate(date);
  if (allDay || !start) return new Date(year, month - 1, day, NOTIFY_HOUR, -lead);
  const { hour, minute } = parseTime(start);
  const passing = lead % DAY_MINUTES;
  const sameHour = new Date(year, month - 1, day, hour, minute - lead + passing);
  return new Date(Number(sameHour) - passing * 60_000);
}

/**
 * Whether a reminder comes once, and not for each day of a series. A camp of five days is announced the day
 * before it begins: on its first day, nobody is told that it is tomorrow.
 */
export function comesOnce(event: Series, lead: number): boolean {
  const isDaysAhead = lead >= (event.allDay ? NOTIFY_HOUR * 60 + 1 : DAY_MINUTES);
  return event.repeat === 'none' || (isDaysAhead && isDaysLong(event));
}

/** The reminders that come too late for an event, or for the first day of a series. */
export function lateLeads(
  event: Pick<Event, 'date' | 'allDay' | 'start' | 'repeat' | 'remind' | 'remindMore'> & {
    /** The first day, where `date` is a later one. */
    since?: DateText;
  },
  now: Date,
): number[] {
  const { date, since = date, repeat } = event;
  if (repeat !== 'none' && since < dateText(now)) return [];
  return leadsOf(event).filter((lead) => reminderTime(date, event, lead) <= now);
}

/** Whether a reminder is still to come; a series has other days. */
export function isReminded(
  event: Series & Pick<Event, 'date' | 'start' | 'remind' | 'remindMore'>,
  now: Date,
): boolean {
  return leadsOf(event).some(
    (lead) => !comesOnce(event, lead) || reminderTime(event.date, event, lead) > now,
  );
}

/**
 * The reminders as other calendars count them: in minutes after the start of the event, negative before it.
 * An all-day event begins at midnight, but its reminders count back from the morning.
 */
export function alarmsOf({
  allDay,
  ...reminders
}: Pick<Event, 'allDay' | 'remind' | 'remindMore'>): number[] {
  const base = allDay ? NOTIFY_HOUR * 60 : 0;
  return leadsOf(reminders).map((lead) => base - lead);
}

/**
 * "提前 3 天" or "3 days before". A reminder of a whole day that comes at another hour than the others is
 * "前一天 19:00" or "day before at 19:00".
 */
export function aheadText(minutes: number, allDay: boolean, lang: Lang): string {
  const isChinese = lang === 'zh';
  if (!allDay || minutes % DAY_MINUTES === 0) {
    return isChinese ? `提前 ${leadText(minutes, lang)}` : `${leadText(minutes, lang)} before`;
  }
  const morning = NOTIFY_HOUR * 60;
  const days = Math.ceil((minutes - morning) / DAY_MINUTES);
  const time = timeOfMinutes(morning - minutes).replace(/^0/, '');
  if (isChinese) return `${['当天', '前一天', '前两天'][days] ?? `前 ${days} 天`} ${time}`;
  return `${['same day', 'day before'][days] ?? `${days} days before`} at ${time}`;
}

/** 90 is "1 小时 30 分钟" or "1 hour 30 minutes"; 0 is nothing. */
export function leadText(minutes: number, lang: Lang): string {
  let rest = minutes;
  const parts: string[] = [];
  for (const unit of UNITS) {
    const count = Math.floor(rest / unit.minutes);
    rest %= unit.minutes;
    if (count === 0) continue;
    parts.push(lang === 'zh' ? `${count} ${unit.zh}` : counted(count, unit.en));
  }
  return parts.join(' ');
}
