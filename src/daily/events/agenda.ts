import {
  addDays,
  compareDates,
  type DateText,
  dateText,
  type TimeText,
  timeText,
} from '@/base/dates';
import { groupedBy } from '@/base/recordLists';
import type { SystemOccurrence } from './device/systemOccurrence';
import type { Event } from './event';
import { nextOccurrence, type Occurrence, occurrencesBetween } from './recurrence';

/** A day on which something happens. */
export interface AgendaDay {
  date: DateText;
  occurrences: AnyOccurrence[];
}

/** The user's own, or one of the device's other calendars. */
export type AnyOccurrence = Occurrence | RestOfOccurrence | SystemOccurrence;

/**
 * What falls on the next day of an own event that runs past midnight. Its event starts at 00:00, while
 * its date stays the one by which the series knows it.
 */
interface RestOfOccurrence extends Occurrence {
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
  const found: Dated[] = [];
  for (const occurrence of occurrencesBetween(events, addDays(from, -1), to)) {
    found.push([occurrence.date, occurrence]);
    const rest = restOf(occurrence);
    if (rest) found.push([addDays(occurrence.date, 1), rest]);
  }
  for (const occurrence of systemOccurrences) found.push([occurrence.date, occurrence]);
  return dayByDay(found.filter(([date]) => date >= from && date <= to));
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
  return dayByDay(
    events.flatMap((event): Dated[] => {
      const next = nextOccurrence(event, today);
      return next && next.date > last ? [[next.date, next]] : [];
    }),
  );
}

/** An occurrence with the day on which it is shown. */
type Dated = [date: DateText, occurrence: AnyOccurrence];

function dayByDay(found: readonly Dated[]): AgendaDay[] {
  return [...groupedBy(found, ([date]) => date)]
    .map(([date, sameDay]) => ({
      date,
      occurrences: sameDay.map(([, occurrence]) => occurrence).sort(inDayOrder),
    }))
    .sort((a, b) => compareDates(a.date, b.date));
}

function restOf(occurrence: Occurrence): RestOfOccurrence | null {
  const { start, end } = occurrence.event;
  if (!start || !end || end > start || end === MIDNIGHT) return null;
  return { ...occurrence, event: { ...occurrence.event, start: MIDNIGHT }, began: start };
}

/** All-day events come first, because only they have no start. */
function inDayOrder(a: AnyOccurrence, b: AnyOccurrence): number {
  return compareDates(a.event.start ?? '', b.event.start ?? '');
}
