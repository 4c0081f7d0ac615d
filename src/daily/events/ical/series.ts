import { type Clock, deviceClock, instantOn } from '@/base/clocks';
import {
  addDays,
  type DateText,
  dayNumber,
  daysBetween,
  minutesOfTime,
  timeOfMinutes,
  weekdayOf,
} from '@/base/dates';
import { type Event, normalizeEvent, type RawEvent, type Repeat, safeNormalize } from '../event';
import { yearsLater } from '../recurrence';
import { dateOn, ruleDays } from '../ruleDays';
import type { NoteKind } from './importNotes';
import { DAY_CODES } from './recurrenceRule';

/** How far ahead to look for the last time of a series that ends after a number of times. */
const COUNTED_YEARS = 200;
/** Two series count as the same when so many of their first days are equal. */
const COMPARED_DAYS = 100;
/** How often these come in a week: two clocks that change on different days differ for so long at least. */
const IN_A_WEEK: Partial<Record<Repeat, number>> = { daily: 7, weekdays: 5 };
/** A year of weeks, which is enough to meet all changes of the clocks. */
const COMPARED_TIMES = 53;
/** Phones don't know on which days the clocks change after 2037, and show those of another year. */
const COMPARED_YEARS = 10;

/** Ends a series after so many times. The days that it leaves out count, too. */
export function endedAfter(event: Event, count: number): Event {
  const last = lastDayOf(event, count);
  const isFar = last === undefined || last > dayNumber(yearsLater(event.date, COUNTED_YEARS));
  return isFar ? event : normalizeEvent({ ...event, repeatUntil: dateOn(last) });
}

/** One weekly series for each of several days a week. A number of times counts all of them together. */
export function onEach(weekdays: readonly number[], event: Event, count?: number): Event[] {
  const { id, date, interval = 1, repeatUntil, exDates } = event;
  const begin = weekdays.indexOf(weekdayOf(date));
  // Days of the week before that of the first date come in the next week of the rule.
  const days = [...weekdays.slice(begin), ...weekdays.slice(0, begin)];
  const firsts = days.map((weekday, place) => {
    const ahead = (weekday - weekdayOf(date) + 7) % 7;
    const isInNext = place >= weekdays.length - begin;
    return addDays(date, ahead + (isInNext ? 7 * (interval - 1) : 0));
  });
  const rounds = count ? Math.floor((count - 1) / days.length) : 0;
  const last = count
    ? addDays(firsts[(count - 1) % days.length] ?? date, 7 * interval * rounds)
    : repeatUntil;
  // The first day from Monday on keeps the plain id, also when a later file begins with another day.
  const [plain] = [...weekdays].sort((a, b) => ((a + 6) % 7) - ((b + 6) % 7));
  return days.flatMap((weekday, place) => {
    const first = firsts[place] ?? date;
    if (last && first > last) return [];
    return normalizeEvent({
      ...event,
      id: weekday === plain ? id : `${id}_${DAY_CODES[weekday]}`,
      repeat: 'weekly',
      date: first,
      repeatUntil: last,
      exDates: exDates?.filter((day) => weekdayOf(day) === weekday),
    });
  });
}

/** Whether an event falls on another day here than at its home. */
export function changesDay({ date, start }: Event, home: Clock): boolean {
  return start !== undefined && deviceClock(instantOn(home, date, start)).date !== date;
}

/**
 * Moves an event from the clock of its home to this device's clock. The instants stay the same, so the
 * days change where midnight lies between. If no repeat falls on the new days, only the first time of
 * the series is kept, or null if the series leaves that out.
 */
export function onDevice(event: Event, home: Clock, notes: Set<NoteKind>): Event | null {
  const { date, start, repeat, exDates } = event;
  if (!start || home === deviceClock) return event;
  const shownOn = (day: DateText) => deviceClock(instantOn(home, day, start));
  const first = shownOn(date);
  const moved = { ...event, ...movedTo(first, event) };
  if (repeat === 'none') return normalizeEvent(moved);

  const daysOff = daysBetween(date, first.date);
  const days = firstDays(event, COMPARED_DAYS).map((day) => day + daysOff);
  const series = fallingOn(days, moved);
  if (!series) {
    const isFirstOut = exDates?.includes(date);
    notes.add(isFirstOut ? 'noRepeat' : 'repeat');
    if (isFirstOut) return null;
    return normalizeEvent({ ...moved, repeat: 'none', interval: undefined, exDates: undefined });
  }
  if (someTimes(event).some((day) => shownOn(day).time !== first.time)) notes.add('clockChange');
  return series;
}

/**
 * An event that comes once, on this device's clock, with the end that this shows: clocks may be changed while the event
 * goes on, here or there.
 *
 * @param there the event on the clock of its home
 */
export function withEndHere(event: Event, there: Event, home: Clock): Event {
  const { date, start, end } = there;
  if (!start || !end || home === deviceClock) return event;
  const length = (minutesOfTime(end) - minutesOfTime(start) + 1440) % 1440 || 1440;
  const after = (minutes: number) =>
    new Date(instantOn(home, date, start).getTime() + minutes * 60_000);
  const lengths = [length, length - 60, length + 60];
  const shown = deviceClock(
    after(lengths.find((each) => home(after(each)).time === end) ?? length),
  );
  // Two times can't tell of an end more than a day later, or before the start, as when an hour comes twice.
  const isNextDay = shown.date > event.date;
  return isNextDay === shown.time > (event.start ?? '') ? event : { ...event, end: shown.time };
}

/** The days on which the clocks are compared: all of a series, but only one a week of a daily one, and its last. */
function someTimes(event: Event): DateText[] {
  const step = IN_A_WEEK[event.repeat] ?? 1;
  const end = dayNumber(yearsLater(event.date, COMPARED_YEARS));
  return firstDays(event, COMPARED_TIMES * step)
    .filter((day, place, { length }) => day < end && (place % step === 0 || place === length - 1))
    .map(dateOn);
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

/** The day on which an event comes for the last of so many times. */
function lastDayOf(event: Event, count: number): number | undefined {
  const { date, repeat, interval = 1 } = event;
  const first = dayNumber(date);
  // Computed, because a file may have thousands of such series with thousands of times each.
  switch (repeat) {
    case 'daily':
      return first + interval * (count - 1);
    case 'weekly':
      return first + 7 * interval * (count - 1);
    case 'weekdays': {
      const monday = first - weekdayOf(date) + 1;
      const times = weekdayOf(date) - 1 + count - 1;
      return monday + 7 * Math.floor(times / 5) + (times % 5);
    }
    default:
      return firstDays(event, count)[count - 1];
  }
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
