import type { DateText } from '@/base/dates';
import type { SystemOccurrence } from './device/systemOccurrence';
import type { Event } from './event';
import { type Occurrence, occurrencesBetween } from './recurrence';

/** A day on which something happens. */
export interface AgendaDay {
  date: DateText;
  occurrences: (Occurrence | SystemOccurrence)[];
}

/**
 * The days between two dates, both included, with the user's own events and those of the device's
 * other calendars. A day begins with its all-day events. Of two that start together, the user's own
 * comes first.
 */
export function agendaBetween(
  events: readonly Event[],
  systemOccurrences: readonly SystemOccurrence[],
  from: DateText,
  to: DateText,
): AgendaDay[] {
  const byDate = new Map<DateText, AgendaDay['occurrences']>();
  const others = systemOccurrences.filter(({ date }) => from <= date && date <= to);
  for (const occurrence of [...occurrencesBetween(events, from, to), ...others]) {
    const sameDay = byDate.get(occurrence.date);
    if (sameDay) sameDay.push(occurrence);
    else byDate.set(occurrence.date, [occurrence]);
  }
  return [...byDate]
    .map(([date, occurrences]) => ({ date, occurrences: occurrences.sort(inDayOrder) }))
    .sort((a, b) => (a.date < b.date ? -1 : 1));
}

function inDayOrder(a: AgendaDay['occurrences'][number], b: typeof a): number {
  const [start, other] = [a.event.start ?? '', b.event.start ?? ''];
  return (
    Number(b.event.allDay) - Number(a.event.allDay) || Number(start > other) - Number(start < other)
  );
}
