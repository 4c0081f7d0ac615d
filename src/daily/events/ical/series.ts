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

/** How far a series is followed that ends after so many times. */
const COUNTED_YEARS = 200;
/** How many days of two series have to be alike for both to be the same. */
const COMPARED_DAYS = 100;
/** Neither summer time nor winter time is shorter anywhere. */
const QUARTER_DAYS = 91;

/** The series with the day of its last time as its end, days that it leaves out counted too. */
export function endedAfter(event: Event, count: number): Event {
  const last = firstDays(event, count)[count - 1];
  return last === undefined ? event : normalizeEvent({ ...event, repeatUntil: dateOn(last) });
}

/**
 * An event that was read as its home clock shows it, on this device's clock: the same instants, and
 * with them other days where midnight lies between. A series whose days no repeat has comes as its
 * first time alone, or as null when it leaves that out.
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

/** The dates and times of an event that starts at another moment, all moved alike. */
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

/** The series with the repeat that begins with these days, if there is one. */
function fallingOn(days: number[], series: RawEvent): Event | null {
  // The eve of every first is the last of a month, and the other way round.
  for (const repeat of [series.repeat, 'monthly', 'monthlyLast']) {
    const event = safeNormalize({ ...series, repeat });
    if (event && firstDays(event, COMPARED_DAYS).join() === days.join()) return event;
  }
  return null;
}

/** The first so many days on which the repeat of an event falls. */
function firstDays(event: Event, count: number): number[] {
  const { date, repeatUntil = yearsLater(date, COUNTED_YEARS) } = event;
  const found: number[] = [];
  for (const { day } of ruleDays(event, dayNumber(date), dayNumber(repeatUntil))) {
    found.push(day);
    if (found.length === count) break;
  }
  return found;
}
