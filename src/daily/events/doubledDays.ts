import { type Event, normalizeEvent } from './event';
import { eventOccurrences, occurrencesBetween } from './recurrence';
import { seriesOf } from './seriesParts';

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

/** A part without the days that its series has again; null if there are no others. */
function remainderOf(part: Event, series: readonly Event[]): Event | null {
  const { repeat, date, seriesDay = date, repeatUntil } = part;
  if (repeat === 'none') return occurrencesBetween(series, seriesDay, seriesDay)[0] ? null : part;
  // The user has made another series of it.
  if (!repeatUntil) return part;
  const days = occurrencesBetween(series, date, repeatUntil).map((occurrence) => occurrence.date);
  if (days.length === 0) return part;
  const rest = normalizeEvent({ ...part, exDates: [...(part.exDates ?? []), ...days] });
  const [first] = eventOccurrences(rest, date, repeatUntil);
  return first ? rest : null;
}
