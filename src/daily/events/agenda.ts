import { addDays, type DateText, dateText, type TimeText, timeText } from '@/base/dates';
import type { SystemOccurrence } from './device/systemOccurrence';
import type { Event } from './event';
import { nextOccurrence, type Occurrence, occurrencesBetween } from './recurrence';

/** A day on which something happens. */
export interface AgendaDay {
  date: DateText;
  occurrences: (Occurrence | RestOfOccurrence | SystemOccurrence)[];
}

/**
 * What falls on the next day of an own event that runs past midnight. Its event starts at 00:00, while
 * its date stays the one by which the series knows it.
 */
export interface RestOfOccurrence extends Occurrence {
  /** When it began on the day before. */
  began: TimeText;
}

/** How far ahead the list of events goes day by day. */
export const AGENDA_DAYS = 60;

const MIDNIGHT = '00:00';

/**
 * The days between two dates, both included, with the user's own events and those of the device's
 * other calendars. A day begins with its all-day events. Of two that start together, the user's own
 * comes first. An event past midnight stands on both its days, so this is for showing, not for counting.
 */
export function agendaBetween(
  events: readonly Event[],
  systemOccurrences: readonly SystemOccurrence[],
  from: DateText,
  to: DateText,
): AgendaDay[] {
  const byDate = new Map<DateText, AgendaDay['occurrences']>();
  const add = (date: DateText, occurrence: AgendaDay['occurrences'][number]) => {
    if (date < from || date > to) return;
    const sameDay = byDate.get(date);
    if (sameDay) sameDay.push(occurrence);
    else byDate.set(date, [occurrence]);
  };
  for (const occurrence of occurrencesBetween(events, addDays(from, -1), to)) {
    add(occurrence.date, occurrence);
    const rest = restOf(occurrence);
    if (rest) add(addDays(occurrence.date, 1), rest);
  }
  for (const occurrence of systemOccurrences) add(occurrence.date, occurrence);
  return [...byDate]
    .map(([date, occurrences]) => ({ date, occurrences: occurrences.sort(inDayOrder) }))
    .sort((a, b) => (a.date < b.date ? -1 : 1));
}

/** The agenda from now on, each event once: the night's are still on today's until they end. */
export function agendaAhead(
  events: readonly Event[],
  systemOccurrences: readonly SystemOccurrence[],
  now: Date,
  days = 0,
): AgendaDay[] {
  const today = dateText(now);
  const runs = ({ event: { end = MIDNIGHT } }: RestOfOccurrence) => end > timeText(now);
  return agendaBetween(events, systemOccurrences, today, addDays(today, days))
    .map(({ date, occurrences }) => ({
      date,
      occurrences: occurrences.filter(
        (each) => !('began' in each) || (date === today && runs(each)),
      ),
    }))
    .filter(({ occurrences }) => occurrences.length > 0);
}

/** The next day of each event that only comes after those of the agenda. */
export function agendaLater(events: readonly Event[], today: DateText): AgendaDay[] {
  const last = addDays(today, AGENDA_DAYS);
  const byDate = new Map<DateText, Occurrence[]>();
  for (const event of events) {
    const next = nextOccurrence(event, today);
    if (next && next.date > last) byDate.set(next.date, [...(byDate.get(next.date) ?? []), next]);
  }
  return [...byDate]
    .map(([date, occurrences]) => ({ date, occurrences: occurrences.sort(inDayOrder) }))
    .sort((a, b) => (a.date < b.date ? -1 : 1));
}

function restOf(occurrence: Occurrence): RestOfOccurrence | null {
  const { start, end } = occurrence.event;
  if (!start || !end || end > start || end === MIDNIGHT) return null;
  return { ...occurrence, event: { ...occurrence.event, start: MIDNIGHT }, began: start };
}

function inDayOrder(a: AgendaDay['occurrences'][number], b: typeof a): number {
  const [start, other] = [a.event.start ?? '', b.event.start ?? ''];
  return (
    Number(b.event.allDay) - Number(a.event.allDay) || Number(start > other) - Number(start < other)
  );
}
