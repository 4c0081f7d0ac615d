import {
  addDays,
  type DateText,
  dayNumber,
  daysBetween,
  minutesOfTime,
  timeOfMinutes,
} from '@/base/dates';
import { type Event, normalizeEvent, type RawEvent, safeNormalize } from '../event';
import { yearsLater } from '../recurrence';
import { dateOn, ruleDays } from '../ruleDays';
import type { NoteKind } from './importNotes';
import { type Clock, deviceClock, instantOn } from './moment';

/** How far ahead to look for the last time of a series that ends after a number of times. */
const COUNTED_YEARS = 200;
/** Two series count as the same when so many of their first days are equal. */
const COMPARED_DAYS = 100;
/** Summer time and winter time last longer than this everywhere. */
const QUARTER_DAYS = 91;

/** Ends a series after so many times. The days that it leaves out count, too. */
export function endedAfter(event: Event, count: number): Event {
  const last = firstDays(event, count)[count - 1];
  return last === undefined ? event : normalizeEvent({ ...event, repeatUntil: dateOn(last) });
}

/**
 * Moves an event from the clock of its home to this device's clock. The instants stay the same, so the
 * days change where midnight lies between. If no repeat falls on the new days, only the first time of
 * the series is kept, or null if the series leaves that out.
 */
export function onDevice(event: Event, home: Clock, notes: Set<NoteKind>): Event | null {
  const { date, start, repeat, repeatUntil, exDates } = event;
  if (!start || home === deviceClock) return event;
  const shownOn = (day: DateText) => deviceClock(instantOn(home, day, start));
  const first = shownOn(date);
  const moved = { ...event, ...movedTo(first, event) };
  if (repeat === 'none') return normalizeEvent(moved);

  const daysOff = daysBetween(date, first.date);
  const days = firstDays(event, COMPARED_DAYS).map((day) => day + daysOff);
  const series = fallingOn(days, moved);
  if (!series) {
    notes.add('repeat');
    if (exDates?.includes(date)) return null;
    return normalizeEvent({ ...moved, repeat: 'none', interval: undefined, exDates: undefined });
  }
  const later = [1, 2, 3].map((quarter) => addDays(date, quarter * QUARTER_DAYS));
  const within = later.filter((day) => !repeatUntil || day <= repeatUntil);
  if (within.some((day) => shownOn(day).time !== first.time)) notes.add('clockChange');
  return series;
}

/** Moves the other dates and times of an event by as much as its start. */
function movedTo({ date, time }: ReturnType<Clock>, event: Event): RawEvent {
  const { start = time, end, repeatUntil, exDates } = event;
  const days = daysBetween(event.date, date);
  const minutes = minutesOfTime(time) - minutesOfTime(start);
  return {
    date,
    start: time,
    end: end && timeOfMinutes(minutesOfTime(end) + minutes),
    repeatUntil: repeatUntil && addDays(repeatUntil, days),
    exDates: exDates?.map((day) => addDays(day, days)),
  };
}

/** The series with the repeat that falls on these days, or null if no repeat does. */
function fallingOn(days: number[], series: RawEvent): Event | null {
  // The day before the first of a month is the last of another, and the other way round.
  for (const repeat of [series.repeat, 'monthly', 'monthlyLast']) {
    const event = safeNormalize({ ...series, repeat });
    if (event && firstDays(event, COMPARED_DAYS).join() === days.join()) return event;
  }
  return null;
}

/** The first days on which the repeat of an event falls. */
function firstDays(event: Event, count: number): number[] {
  const { date, repeatUntil = yearsLater(date, COUNTED_YEARS) } = event;
  const found: number[] = [];
  for (const { day } of ruleDays(event, dayNumber(date), dayNumber(repeatUntil))) {
    found.push(day);
    if (found.length === count) break;
  }
  return found;
}
