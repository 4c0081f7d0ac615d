/**
 * Keeps a series from standing twice on a day. In the examples, piano is on Mondays, at nine until the 19th and at ten
 * from the 20th on.
 */
import { addDays, compareDates, type DateText } from '@/base/dates';
import { groupedBy } from '@/base/recordLists';
import type { Event } from './event';
import { eventOccurrences, isOn, nextOccurrence, type Occurrence } from './recurrence';
import { goesWith, isForeign, seriesOf, withoutDay, withoutDays } from './seriesParts';

/**
 * The events without what a backup has otherwise of a series: the parts and single days that were made since, and the
 * series itself where it has ended but for an earlier part. Only where the backup leaves a day out, the single one in its
 * place stays.
 *
 * @param back events that take the place of the ones with their ids
 */
export function withoutMadeSince(events: readonly Event[], back: readonly Event[]): Event[] {
  const taken = new Set(back.map(({ id }) => id));
  const bySeries = groupedBy(back, seriesOf);
  return events.filter((event) => {
    const { id, seriesDay = '' } = event;
    const others = bySeries.get(seriesOf(event));
    if (!others || taken.has(id)) return true;
    const isLeftOut = others.some(({ exDates }) => exDates?.includes(seriesDay));
    const dayIn = (other: Event) => other.seriesDay ?? nextOccurrence(other, seriesDay)?.date;
    const isThere = others.some((other) => dayIn(other) === seriesDay);
    // A mail may have brought a single day without its series.
    const isLone = isForeign(event) && others.every((other) => other.seriesDay);
    return isLone || (isLeftOut && !isThere);
  });
}

/**
 * The events after a part was moved from one of its days to an earlier one. The lessons at ten now begin on the 13th
 * in place of the 20th: those at nine leave out the 13th, and keep the 6th.
 */
export function withoutOvertaken(events: readonly Event[], moved: Event, from: DateText): Event[] {
  return events.flatMap((event) => {
    const isPart = event.id !== moved.id && seriesOf(event) === seriesOf(moved);
    // A single day stands where the user has put it.
    if (!isPart || event.repeat === 'none') return event;
    // A part that has the tapped day, too, was set beside this one.
    if (isOn(event, from)) return event;
    const days = [...eventOccurrences(event, event.date, addDays(from, -1))];
    const taken = days.map(({ date }) => date).filter((day) => isOn(moved, day));
    return taken.length > 0 ? (withoutDays(event, taken) ?? []) : event;
  });
}

/**
 * A part that was moved, without the days on which a single day stands that was reworded, not moved. The lesson on the
 * 13th is in another room: when those at ten begin on the 6th, they leave the 13th out. But the day to which the part
 * was moved stands in any case.
 */
export function withoutSingles(moved: Event, from: DateText, events: readonly Event[]): Event {
  return events
    .filter(({ date, seriesDay }) => date === seriesDay && (date > moved.date || date > from))
    .filter((event) => goesWith(moved, event))
    .reduce((left, { date }) => withoutDay(left, date), moved);
}

/**
 * Where the later parts begin that a part would run into with its new end, the earliest first. Should the lessons at
 * nine go on until December, they would run into those at ten on the 20th; also if these have ended on their first day,
 * and so no longer repeat.
 *
 * @param before the part as it was
 */
export function partsRunInto(
  part: Event,
  before: Event,
  events: readonly Event[],
): readonly Occurrence[] {
  return events
    .filter(({ id, seriesDay }) => id !== part.id && !seriesDay)
    .filter((event) => goesWith(part, event))
    .flatMap((event) => nextOccurrence(event, event.date) ?? [])
    .filter(({ date }) => !nextOccurrence(before, date) && nextOccurrence(part, date))
    .sort((one, other) => compareDates(one.date, other.date));
}

/** Whether a part that ran on would have a day of a later one once more. Lessons at nine and at ten are no double. */
export function isTwice(part: Event, { event, date }: Occurrence): boolean {
  const endless = { ...part, repeatUntil: undefined };
  return event.start === part.start && isOn(endless, date);
}
