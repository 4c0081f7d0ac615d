import { addDays, type DateText, dayNumber } from '@/base/dates';
import { type Event, normalizeEvent } from './event';
import { eventOccurrences, nextOccurrence, type Occurrence } from './recurrence';
import { dateOn, ruleDays } from './ruleDays';

/** What the parts of an event call their series. Parts of parts belong to the same one. */
export function seriesOf({ id, series = id }: Event): string {
  return series;
}

/** Whether an event goes when another is deleted: a series takes all its parts and moved days along. */
export function goesWith(deleted: Event, event: Event): boolean {
  if (deleted.repeat === 'none') return event.id === deleted.id;
  return seriesOf(event) === seriesOf(deleted);
}

/** The first of the days after the end of a series that each of its moved days and cut parts still has. */
export function othersAfter(end: DateText, series: Event, events: readonly Event[]): Occurrence[] {
  return events
    .filter((event) => event.id !== series.id && goesWith(series, event))
    .flatMap((event) => nextOccurrence(event, addDays(end, 1)) ?? []);
}

/** The events after the moved days and cut parts of a series have ended with it. */
export function withOthersEnded(end: DateText, series: Event, events: readonly Event[]): Event[] {
  return events.flatMap((event) =>
    event.id !== series.id && goesWith(series, event)
      ? (partBefore(event, addDays(end, 1)) ?? [])
      : event,
  );
}

/** Leaves one day out of a series. */
export function withoutDay(series: Event, day: DateText): Event {
  return normalizeEvent({ ...series, exDates: [...(series.exDates ?? []), day] });
}

/**
 * Leaves several days out of a series; null if it has no others. One that ends does so on the last day that is
 * left, so that it needs no list of those after it.
 */
export function withoutDays(series: Event, days: readonly DateText[]): Event | null {
  const rest = normalizeEvent({ ...series, exDates: [...(series.exDates ?? []), ...days] });
  const { date, repeatUntil } = rest;
  if (!repeatUntil) return rest;
  const last = [...eventOccurrences(rest, date, repeatUntil)].at(-1);
  return last ? partBefore(rest, addDays(last.date, 1)) : null;
}

/** The same series without its days from a date on; null if there are no others. */
export function partBefore(series: Event, date: DateText): Event | null {
  const last = addDays(date, -1);
  const [first] = eventOccurrences(series, series.date, last);
  if (!first) return null;
  const { repeatUntil, exDates } = series;
  return normalizeEvent({
    ...series,
    repeatUntil: repeatUntil && repeatUntil < date ? repeatUntil : last,
    exDates: exDates?.filter((day) => day <= last),
  });
}

/** The same series without its days before a date; null if there are no others. */
export function partFrom(series: Event, date: DateText): Event | null {
  const first = nextOccurrence(series, date)?.date;
  if (!first) return null;
  const days = [...ruleDays(series, dayNumber(series.date), dayNumber(first))];
  // Where the 30th of a lunar month was moved to the 29th, a series that counts from there would stay with
  // the 29th. So it counts from the last day that didn't have to be moved.
  const anchor = days.findLastIndex(({ adjusted }) => !adjusted);
  const early = days.slice(anchor, -1).map(({ day }) => dateOn(day));
  const later = series.exDates?.filter((day) => day > first) ?? [];
  return normalizeEvent({ ...series, date: early[0] ?? first, exDates: [...early, ...later] });
}

/**
 * What a series has to leave out when it goes on from one of its days in another way: the same days as
 * before. Where it repeats as before but no longer falls on one of them, the day that takes its place.
 */
export function exDatesMoved(series: Event, from: DateText, moved: Event): DateText[] {
  const left = series.exDates?.filter((day) => day > from) ?? [];
  if (moved.repeat !== series.repeat || moved.interval !== series.interval) return left;
  const places = ruleDays(moved, dayNumber(moved.date), Number.POSITIVE_INFINITY);
  const found: DateText[] = [];
  for (const { day } of ruleDays(series, dayNumber(from), dayNumber(left.at(-1) ?? from))) {
    const date = dateOn(day);
    const place = places.next().value;
    if (!left.includes(date)) continue;
    const staysOut = !place || nextOccurrence(moved, date)?.date === date;
    found.push(staysOut ? date : dateOn(place.day));
  }
  return found;
}
