import { compareDates, type DateText, dayNumber, isDateText, parseDate, ymd } from '@/base/dates';
import { compareNames } from '@/base/language/nameOrder';
import { cleanList, type Event, safeNormalize } from './event';
import { dateOn, type RuleDay, ruleDays } from './ruleDays';

/** One day of an event. */
export interface Occurrence extends Omit<RuleDay, 'day'> {
  event: Event;
  date: DateText;
}

const YEARS_AHEAD = 30;

/** The occurrences of all valid events between two dates, both included, as each day lists them. */
export function occurrencesBetween(events: unknown, from: DateText, to: DateText): Occurrence[] {
  if (!isDateText(from) || !isDateText(to)) throw new Error(`invalid range: ${from} .. ${to}`);
  const first = dayNumber(from);
  const byDay: Occurrence[][] = [];
  // Sorting the events once takes less time than sorting the occurrences of every day.
  for (const { event, days } of occurring(events, from, to)) {
    for (const found of days) {
      const occurrences = byDay[found.day - first] ?? [];
      byDay[found.day - first] = occurrences;
      occurrences.push(occurrenceOn(event, found));
    }
  }
  return byDay.flat();
}

/** The first occurrence on or after a date within thirty years. */
export function nextOccurrence(raw: unknown, date: DateText): Occurrence | null {
  const event = safeNormalize(raw);
  if (!event || !isDateText(date)) return null;
  const [next = null] = eventOccurrences(event, date, yearsLater(date, YEARS_AHEAD));
  return next;
}

/** Whether a checked event occurs on a date. */
export function isOn(event: Event, date: DateText): boolean {
  return !eventOccurrences(event, date, date).next().done;
}

/** The occurrences of a checked event between two dates, one at a time. */
export function* eventOccurrences(
  event: Event,
  from: DateText,
  to: DateText,
): Generator<Occurrence> {
  for (const found of daysOf(event, from, to)) yield occurrenceOn(event, found);
}

/** The same day so many years later; 29 February becomes the 28th. */
export function yearsLater(date: DateText, years: number): DateText {
  const { year, month, day } = parseDate(date);
  return ymd(Math.min(year + years, 9999), month, month === 2 ? Math.min(day, 28) : day);
}

/** The days of an event between two dates, without those that it leaves out. */
function daysOf(event: Event, from: DateText, to: DateText): Iterable<RuleDay> {
  const { date, repeat, repeatUntil = to, exDates } = event;
  const end = repeat === 'none' ? date : repeatUntil;
  const last = end < to ? end : to;
  if (last < from || last < date) return [];
  const days = ruleDays(event, dayNumber(from), dayNumber(last));
  return exDates ? without(exDates, days) : days;
}

function* without(dates: DateText[], days: Iterable<RuleDay>): Generator<RuleDay> {
  for (const found of days) {
    if (!dates.includes(dateOn(found.day))) yield found;
  }
}

/** The events that occur between two dates, in the order in which a day shows them. */
function occurring(events: unknown, from: DateText, to: DateText) {
  return cleanList(events)
    .map((event) => ({ event, days: [...daysOf(event, from, to)] }))
    .filter(({ days }) => days.length > 0)
    .sort((a, b) => inDayOrder(a.event, b.event));
}

function occurrenceOn(event: Event, { day, estimated, adjusted }: RuleDay): Occurrence {
  return { event, date: dateOn(day), estimated, adjusted };
}

/** All-day events first, then by start, then by title. */
function inDayOrder(a: Event, b: Event): number {
  return compareDates(a.start ?? '', b.start ?? '') || compareNames(a.title, b.title);
}
