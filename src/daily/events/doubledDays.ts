import { addDays, compareDates, type DateText } from '@/base/dates';
import type { Event } from './event';
import {
  eventOccurrences,
  nextOccurrence,
  type Occurrence,
  occurrencesBetween,
} from './recurrence';
import { goesWith, seriesOf, withoutDay, withoutDays } from './seriesParts';

/**
 * The events without those days of cut parts and moved days that others bring back with their series, on which
 * each would stand twice.
 *
 * @param back events that take the place of the ones with their ids
 */
export function withoutDoubled(events: readonly Event[], back: readonly Event[]): Event[] {
  const taken = new Set(back.map(({ id }) => id));
  const bySeries = new Map<string, Event[]>();
  for (const event of back) {
    // A moved day is no day of the series.
    if (event.seriesDay) continue;
    const others = bySeries.get(seriesOf(event));
    if (others) others.push(event);
    else bySeries.set(seriesOf(event), [event]);
  }
  return events.flatMap((event) => {
    const series = event.series && !taken.has(event.id) && bySeries.get(event.series);
    return series ? (remainderOf(event, series) ?? []) : event;
  });
}

/**
 * The events after a series was moved from one of its days to an earlier one: until there, its other parts leave
 * out the days on which it stands by now, and keep all others.
 */
export function withoutOvertaken(events: readonly Event[], moved: Event, from: DateText): Event[] {
  return events.flatMap((event) => {
    const isPart = event.id !== moved.id && seriesOf(event) === seriesOf(moved);
    // A single day stands where the user has put it.
    if (!isPart || event.repeat === 'none') return event;
    // A part that has the tapped day, too, was set beside this one.
    if (nextOccurrence(event, from)?.date === from) return event;
    return besides([moved], event, addDays(from, -1)) ?? [];
  });
}

/** A series that was moved, without the days for which a single one stands that only says something else. */
export function withoutSingles(moved: Event, from: DateText, events: readonly Event[]): Event {
  return events
    .filter(({ date, seriesDay }) => date === seriesDay && (date > moved.date || date > from))
    .filter((event) => goesWith(moved, event))
    .reduce((rest, { date }) => withoutDay(rest, date), moved);
}

/**
 * A part that was moved to an earlier day, without the days that later parts of its series have. With another end,
 * it was set beside them.
 *
 * @param before the part as it was
 */
export function withoutLater(moved: Event, before: Event, events: readonly Event[]): Event {
  if (moved.repeatUntil !== before.repeatUntil) return moved;
  const later = events.filter(({ date }) => !nextOccurrence(before, date));
  const [rest = moved] = withoutDoubled([moved], later);
  return rest;
}

/**
 * Where the later parts of a series begin that a part would run into with its new end, the earliest first.
 *
 * @param before the part as it was
 */
export function partsRunInto(
  part: Event,
  before: Event,
  events: readonly Event[],
): readonly Occurrence[] {
  return events
    .filter(({ id, repeat }) => id !== part.id && repeat !== 'none')
    .filter((event) => goesWith(part, event))
    .flatMap((event) => nextOccurrence(event, event.date) ?? [])
    .filter(({ date }) => !nextOccurrence(before, date) && nextOccurrence(part, date))
    .sort((one, other) => compareDates(one.date, other.date));
}

/** Whether a part of a series that ran on would have a day of a later one once more, at the same hour. */
export function isTwice(part: Event, { event, date }: Occurrence): boolean {
  const endless = { ...part, repeatUntil: undefined };
  return event.start === part.start && nextOccurrence(endless, date)?.date === date;
}

/** A part without the days that its series has again; null if there are no others. */
function remainderOf(part: Event, series: readonly Event[]): Event | null {
  const { repeat, date, seriesDay = date, repeatUntil } = part;
  if (repeat === 'none') return occurrencesBetween(series, seriesDay, seriesDay)[0] ? null : part;
  // Without an end, the user has made another series of it.
  return repeatUntil ? besides(series, part, repeatUntil) : part;
}

/** A part without those of its days until a date that others have, too; null if there are no others. */
function besides(others: readonly Event[], part: Event, until: DateText): Event | null {
  const taken = new Set(occurrencesBetween(others, part.date, until).map(({ date }) => date));
  const days = Array.from(eventOccurrences(part, part.date, until), ({ date }) => date);
  const doubled = days.filter((day) => taken.has(day));
  return doubled.length > 0 ? withoutDays(part, doubled) : part;
}
