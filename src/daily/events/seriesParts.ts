/**
 * How a series is stored that was changed on some of its days. Piano is on Mondays at nine, from 6 October on:
 *
 *     a   weekly from the 6th          9:00
 *
 * From the 20th on it is at ten. That cuts the series into two *parts*. The one that is still to come keeps the
 * id, since a countdown to the series goes on with it:
 *
 *     a          weekly from the 20th         10:00
 *     a.part_b   weekly from the 6th to 19th  9:00   series: a
 *
 * On the 13th it is in another room. That day becomes a *single day*, and its part leaves it out:
 *
 *     a.part_b   weekly from the 6th to 19th  9:00   series: a, exDates: the 13th
 *     a.day_c    on the 13th                  9:00   series: a, seriesDay: the 13th
 *
 * Then it is on the 15th instead of the 13th. Only the single day changes:
 *
 *     a.day_c    on the 15th                  9:00   series: a, seriesDay: the 13th
 *
 * The ids of both begin with that of their series: other calendars that keep a file of them keep little else.
 */
import { addDays, type DateText, dayNumber, daysBetween, mondayOf } from '@/base/dates';
import { newId } from '@/base/ids';
import { type Event, FOREIGN, normalizeEvent, type Repeat } from './event';
import { eventOccurrences, isOn, nextOccurrence, type Occurrence } from './recurrence';
import { dateOn, ruleDays } from './ruleDays';

/** When a series has no days: after its new end, or in a break until it goes on. */
export interface Rest {
  from: DateText;
  before?: DateText;
}

/** These have days in each week. Who moves one weeks ahead means a break until then. */
export const IN_EACH_WEEK: readonly Repeat[] = ['daily', 'weekly', 'weekdays', 'workdays'];

/** The id that a series shares with its parts and single days, also with the parts of parts. */
export function seriesOf({ id, series = id }: Event): string {
  return series;
}

/** Whether an event comes from another program's calendar file. A series that was made of one of its days doesn't. */
export function isForeign(event: Event): boolean {
  const series = seriesOf(event);
  return series.startsWith(FOREIGN) && !series.includes('.');
}

/** The id of a new part of a series, and of a new single day. */
export const newPartId = (series: Event): string => newId(`${seriesOf(series)}.part`);
export const newDayId = (series: Event): string => newId(`${seriesOf(series)}.day`);

/** Whether an event goes when another is deleted: a series takes all its parts and single days along. */
export function goesWith(deleted: Event, event: Event): boolean {
  if (deleted.repeat === 'none') return event.id === deleted.id;
  return seriesOf(event) === seriesOf(deleted);
}

/**
 * The parts and single days that would go on while their series rests, each on its first such day. In a break, these
 * are only single days.
 */
export function standingIn(
  { from, before }: Rest,
  series: Event,
  events: readonly Event[],
): Occurrence[] {
  return events
    .filter((event) => event.id !== series.id && goesWith(series, event))
    .filter((event) => !before || event.repeat === 'none')
    .flatMap((event) => nextOccurrence(event, from) ?? [])
    .filter(({ date }) => !before || date < before);
}

/**
 * The events after those parts and single days have ended, too. The series no longer leaves out the days for which
 * single days stood: should it come back, they are there again.
 */
export function withoutStandingIn(rest: Rest, series: Event, events: readonly Event[]): Event[] {
  const standing = standingIn(rest, series, events).map(({ event }) => event);
  const ended = new Set(standing.map(({ id }) => id));
  const back = standing.map(({ seriesDay }) => seriesDay).filter((day = '') => day >= rest.from);
  return events.flatMap((event) => {
    if (ended.has(event.id)) return partBefore(event, rest.from) ?? [];
    if (event.id !== series.id) return event;
    const exDates = event.exDates?.filter((day) => !back.includes(day));
    return normalizeEvent({ ...event, exDates });
  });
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
  const left = normalizeEvent({ ...series, exDates: [...(series.exDates ?? []), ...days] });
  const { date, repeatUntil } = left;
  if (!repeatUntil) return left;
  const last = [...eventOccurrences(left, date, repeatUntil)].at(-1);
  return last ? partBefore(left, addDays(last.date, 1)) : null;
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
 * What a series leaves out after it was moved, or given another repeat, from one of its days on: the same days as
 * before. Where it no longer has such a day, the one in its place: piano on Mondays was called off on the 27th; put on
 * Tuesdays from the 21st on, it is called off on the 28th. What was called off in a pause is forgotten, and the day on
 * which it goes on stands in any case.
 */
export function exDatesMoved(series: Event, from: DateText, moved: Event): DateText[] {
  const left = series.exDates?.filter((day) => day > from) ?? [];
  if (moved.repeat !== series.repeat || moved.interval !== series.interval) return left;
  const hasPause = IN_EACH_WEEK.includes(series.repeat) && !isJourney(series);
  return left.flatMap((day) => {
    const place = placeMoved(day, series, from, moved);
    if (!place || (hasPause && day < moved.date)) return [];
    const out = isOn(moved, day) ? day : place;
    return out > moved.date ? out : [];
  });
}

/**
 * Where a day of a series comes to stand when the series is moved from one of its days on. The third day from there
 * stays the third. But weekly lessons that are moved by a week or more keep their weeks: they end with the term all
 * the same.
 */
export function placeMoved(
  day: DateText,
  series: Event,
  from: DateText,
  moved: Event,
): DateText | null {
  const days = [...ruleDays(series, dayNumber(from), dayNumber(day))];
  if (days.at(-1)?.day !== dayNumber(day)) return null;
  const { date, repeat } = moved;
  if (repeat === 'weekly' && Math.abs(daysBetween(from, date)) >= 7 && days.length > 1) {
    const inSameWeek = addDays(mondayOf(day), daysBetween(mondayOf(date), date));
    if (inSameWeek >= date) return inSameWeek;
  }
  const places = ruleDays(moved, dayNumber(date), Number.POSITIVE_INFINITY);
  const place = days.map(() => places.next().value).at(-1);
  return place ? dateOn(place.day) : day;
}

/** Whole days in a row that end are one journey, and not a series of appointments. */
export function isJourney(event: Event): boolean {
  return event.allDay && isDaysLong(event);
}

/** Whether it is on day after day until its end, as a camp is. */
export function isDaysLong({
  repeat,
  interval = 1,
  repeatUntil,
}: Pick<Event, 'repeat' | 'interval' | 'repeatUntil'>): boolean {
  return repeat === 'daily' && interval === 1 && Boolean(repeatUntil);
}
