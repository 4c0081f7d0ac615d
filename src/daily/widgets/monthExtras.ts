import { addDays, type DateText, daysBetween, lastOfMonth } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { anniversaryMarks } from '@/daily/birthdays/anniversaryMarks';
import type { WeekStart } from '@/daily/calendar/grids';
import type { Event } from '@/daily/events/event';
import { occurrencesBetween } from '@/daily/events/recurrence';

/** What a month widget shows beside the calendar itself: the user's own days. */
export interface WidgetExtras {
  version: typeof EXTRAS_VERSION;
  builtFor: DateText;
  /** Only days that have any lines. */
  days: Record<DateText, DayLines>;
  /** The day on which weeks begin; without it the widget follows the device. */
  ws?: WeekStart;
}

interface DayLines {
  /** Events. */
  e?: string[];
  /** Birthdays and anniversaries. */
  b?: string[];
}

export const EXTRAS_VERSION = 1;
export const MAX_EVENTS = 4;
export const MAX_BIRTHDAYS = 3;
/** In characters. */
export const TEXT_MAX = 16;

const DAYS_AHEAD = 14;

/** Tells of the whole month, and of two weeks ahead where these reach into the next one. @public */
export function buildWidgetExtras(
  builtFor: DateText,
  events: readonly Event[] = [],
  anniversaries: readonly Anniversary[] = [],
  span = DAYS_AHEAD,
  { weekStart }: { weekStart?: WeekStart } = {},
): WidgetExtras {
  const from = `${builtFor.slice(0, 8)}01`;
  const to = addDays(builtFor, Math.max(span - 1, daysBetween(builtFor, lastOfMonth(builtFor))));
  const days: WidgetExtras['days'] = {};
  const add = (date: DateText, kind: keyof DayLines, line: string, most: number) => {
    days[date] ??= {};
    days[date][kind] ??= [];
    const lines = days[date][kind];
    if (lines.length < most) lines.push(shortened(line, TEXT_MAX));
  };
  for (const { date, event } of occurrencesBetween(events, from, to)) {
    add(date, 'e', event.start ? `${event.start} ${event.title}` : event.title, MAX_EVENTS);
  }
  for (const [date, marks] of Object.entries(anniversaryMarks(anniversaries, from, to))) {
    for (const { label } of marks) add(date, 'b', label, MAX_BIRTHDAYS);
  }
  const extras: WidgetExtras = { version: EXTRAS_VERSION, builtFor, days };
  return weekStart === undefined ? extras : { ...extras, ws: weekStart };
}
