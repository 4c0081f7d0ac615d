import {
  addDays,
  addMonths,
  type DateText,
  isDateText,
  isTimeText,
  lastOfMonth,
  nthWeekdayOf,
  parseDate,
  type TimeText,
  weekdayOf,
} from '@/base/dates';
import { newId } from '@/base/ids';
import { logFault } from '@/base/ownWork';
import { holidayYearAnnounced, isOffDay } from '@/daily/calendar/festivals/holidays';
import { type CategoryId, categoryOf } from './categories';

export const REPEATS = [
  'none',
  'daily',
  'weekly',
  /** Monday to Friday. */
  'weekdays',
  /** China's statutory working days, make-up days on a weekend included. */
  'workdays',
  'monthly',
  'yearly',
  'lunarMonthly',
  'lunarYearly',
  /** Such as every second Monday. */
  'monthlyNth',
  'monthlyLast',
] as const;

export type Repeat = (typeof REPEATS)[number];

/** An event that the user has entered. Fields without a value are left out, not stored as null. */
export interface Event {
  id: string;
  title: string;
  /** The first day on which it occurs; a repeating event counts from here. */
  date: DateText;
  allDay: boolean;
  repeat: Repeat;
  /** Minutes ahead of the start, or of 9:00 on an all-day event; null for no reminder at all. */
  remind: number | null;
  /** An ISO instant. */
  createdAt: string;
  note?: string;
  location?: string;
  category?: CategoryId;
  /** Timed events always have one. */
  start?: TimeText;
  /** An end that isn't after the start belongs to the next day. */
  end?: TimeText;
  /** The last day on which it may occur. */
  repeatUntil?: DateText;
  /** Days on which it doesn't occur, in order. */
  exDates?: DateText[];
  /** 2 is every second day, week, month or year. Always above 1. */
  interval?: number;
  /** For `monthlyNth`: 2 is the second such weekday of the month, -1 the last. */
  nth?: Nth;
  /** Further reminders, in rising order. */
  remindMore?: number[];
  /** Of a part or a single day: the id of its series, as seriesParts.ts shows. */
  series?: string;
  /** Of a single day: the day of the series in whose place it stands, wherever it has been moved since. */
  seriesDay?: DateText;
}

/** An event as a form, a file or the store gives it, not yet checked. */
export type RawEvent = { readonly [Field in keyof Event]?: unknown };

/** The code says what is wrong with an event; the message is for developers. */
export class EventError extends Error {
  override name = 'EventError';

  constructor(
    readonly code: 'title' | 'date' | 'time' | 'repeat' | 'range' | 'remind',
    message: string,
  ) {
    super(message);
  }
}

/** The repeats that can have an interval. */
export const INTERVAL_REPEATS: readonly Repeat[] = [
  'daily',
  'weekly',
  'monthly',
  'yearly',
  'monthlyNth',
  'monthlyLast',
];
/** The repeats that other calendars have no rule for. */
export const EXPANDED_REPEATS: readonly Repeat[] = ['workdays', 'lunarMonthly', 'lunarYearly'];
export const MAX_INTERVAL = 99;
/** `remind` and `remindMore` together. */
export const MAX_REMINDS = 3;
/** Four weeks. */
export const MAX_REMIND_MINUTES = 40320;

/** Begins the ids of events from other programs' calendar files. */
export const FOREIGN = 'ics_';

/** In the halves of characters that text boxes count. Files may bring longer ones, which are cut. */
export const MAX_TITLE = 500;
export const MAX_LOCATION = 120;
export const NTHS = [1, 2, 3, 4, -1] as const;
export type Nth = (typeof NTHS)[number];

/** Events that were checked. The app replaces events and never changes them, so once is enough. */
const checked = new WeakSet<object>();

/**
 * Checks an event, fills in what it lacks and drops fields that don't go together. Every event passes
 * through here. Throws an EventError for the first thing that is wrong.
 */
export function normalizeEvent(raw: unknown): Event {
  if (typeof raw !== 'object' || raw === null) {
    throw new EventError('title', 'event must be an object');
  }
  const given: RawEvent = raw;
  const title = cut(trimmed(given.title), MAX_TITLE);
  if (!title) throw new EventError('title', 'title is required');
  const { date } = given;
  if (!isDateText(date)) {
    throw new EventError('date', `invalid date: ${date} (expected YYYY-MM-DD)`);
  }
  const repeat = repeatOf(given);
  const { allDay, start, end } = timesOf(given);
  const repeatUntil = repeat === 'none' ? undefined : repeatUntilOf(given, date);
  const [remind = null, ...remindMore] = remindersOf(given);
  const interval = intervalOf(given, repeat);
  const nth = repeat === 'monthlyNth' ? nthOf(given, date) : undefined;
  const anchor = anchorOf(date, repeat, nth, interval);
  if (repeatUntil && repeatUntil < anchor) {
    throw new EventError('range', 'no matching day before repeatUntil');
  }
  const event: Event = {
    id: text(given.id) || newId('evt'),
    title,
    date: anchor,
    allDay,
    repeat,
    remind,
    createdAt: text(given.createdAt) || new Date().toISOString(),
  };
  const note = trimmed(given.note);
  const location = cut(trimmed(given.location), MAX_LOCATION);
  const category = categoryOf(given.category)?.id;
  // An event that comes once would vanish for good if it left out its only day.
  const exDates =
    repeat !== 'none' && Array.isArray(given.exDates)
      ? [...new Set(given.exDates.filter(isDateText))].sort()
      : [];
  // A single day that repeats has become a series of its own.
  const series = given.seriesDay && repeat !== 'none' ? '' : text(given.series);
  if (note) event.note = note;
  if (location) event.location = location;
  if (category) event.category = category;
  if (start) event.start = start;
  if (end) event.end = end;
  if (repeatUntil) event.repeatUntil = repeatUntil;
  if (exDates.length > 0) event.exDates = exDates;
  if (interval > 1) event.interval = interval;
  if (nth) event.nth = nth;
  if (remindMore.length > 0) event.remindMore = remindMore;
  if (series) event.series = series;
  if (series && isDateText(given.seriesDay)) event.seriesDay = given.seriesDay;
  checked.add(event);
  return event;
}

/** The code of the first thing that keeps events from being made, or null. A fault is left to who saves them. */
export function problemOf(make: () => unknown): EventError['code'] | null {
  try {
    make();
    return null;
  } catch (error) {
    return error instanceof EventError ? error.code : null;
  }
}

/** The checked event, or null for an invalid one. */
export function safeNormalize(raw: unknown): Event | null {
  if (isChecked(raw)) return raw;
  try {
    return normalizeEvent(raw);
  } catch (error) {
    if (!(error instanceof EventError)) logFault(error);
    return null;
  }
}

/** The valid events of a list, checked. */
export function cleanList(list: unknown): Event[] {
  if (!Array.isArray(list)) return [];
  return list.map(safeNormalize).filter((event) => event !== null);
}

/** Whether people in China work on a day; estimated while that year's holidays aren't announced. */
export function workdayInfo(date: DateText): { workday: boolean; estimated: boolean } {
  return { workday: !isOffDay(date), estimated: !holidayYearAnnounced(Number(date.slice(0, 4))) };
}

function isChecked(raw: unknown): raw is Event {
  return typeof raw === 'object' && raw !== null && checked.has(raw);
}

function isWeekday(date: DateText): boolean {
  const weekday = weekdayOf(date);
  return weekday >= 1 && weekday <= 5;
}

function repeatOf({ repeat }: RawEvent): Repeat {
  if (isAbsent(repeat)) return 'none';
  const known = REPEATS.find((it) => it === repeat);
  if (!known) throw new EventError('repeat', `unknown repeat: ${repeat}`);
  return known;
}

function timesOf({ allDay, start, end }: RawEvent): Pick<Event, 'allDay' | 'start' | 'end'> {
  if (typeof allDay === 'boolean' ? allDay : isAbsent(start)) return { allDay: true };
  if (!isTimeText(start)) {
    throw new EventError('time', `invalid start: ${start} (expected HH:mm)`);
  }
  if (isAbsent(end)) return { allDay: false, start };
  if (!isTimeText(end)) throw new EventError('time', `invalid end: ${end} (expected HH:mm)`);
  return { allDay: false, start, end };
}

function repeatUntilOf({ repeatUntil }: RawEvent, date: DateText): DateText | undefined {
  if (isAbsent(repeatUntil)) return undefined;
  if (!isDateText(repeatUntil)) {
    throw new EventError('date', `invalid repeatUntil: ${repeatUntil}`);
  }
  if (repeatUntil < date) throw new EventError('range', 'repeatUntil is before date');
  return repeatUntil;
}

/** The first reminder, then the further ones in rising order; empty when none is wanted. */
function remindersOf({ remind, remindMore }: RawEvent): number[] {
  if (remind === undefined || remind === null || remind === false) return [];
  const first = minutesAhead(remind);
  if (first === null) {
    throw new EventError(
      'remind',
      `invalid remind: ${remind} (minutes before, 0..${MAX_REMIND_MINUTES})`,
    );
  }
  if (!Array.isArray(remindMore)) return [first];
  const reminders = new Set([first]);
  for (const value of remindMore) {
    const minutes = minutesAhead(value);
    if (minutes === null) throw new EventError('remind', `invalid remindMore: ${value}`);
    if (reminders.size < MAX_REMINDS) reminders.add(minutes);
  }
  return [first, ...[...reminders].slice(1).sort((a, b) => a - b)];
}

function minutesAhead(value: unknown): number | null {
  const minutes = Number(value);
  return minutes >= 0 && minutes <= MAX_REMIND_MINUTES ? Math.round(minutes) : null;
}

function intervalOf({ interval }: RawEvent, repeat: Repeat): number {
  if (isAbsent(interval) || Number(interval) === 1) return 1;
  const count = Number(interval);
  const allowed = INTERVAL_REPEATS.includes(repeat) && count >= 1 && count <= MAX_INTERVAL;
  if (!allowed || !Number.isInteger(count)) {
    throw new EventError('repeat', `invalid interval: ${interval} for ${repeat}`);
  }
  return count;
}

/** If it isn't given, it follows from the date. A fifth weekday of a month counts as the last. */
function nthOf({ nth }: RawEvent, date: DateText): Nth {
  const known = isAbsent(nth)
    ? NTHS[Math.ceil(parseDate(date).day / 7) - 1]
    : NTHS.find((it) => it === Number(nth));
  if (!known) throw new EventError('repeat', `invalid nth: ${nth}`);
  return known;
}

/** The first day on or after a date on which the repeat falls. */
function anchorOf(date: DateText, repeat: Repeat, nth = 1, interval = 1): DateText {
  switch (repeat) {
    case 'weekdays':
      return firstDayFrom(date, isWeekday);
    case 'workdays':
      return firstDayFrom(date, (day) => workdayInfo(day).workday);
    case 'monthlyNth': {
      const { year, month } = parseDate(date);
      const weekday = weekdayOf(date);
      const inMonth = nthWeekdayOf(year, month, weekday, nth);
      if (inMonth && inMonth >= date) return inMonth;
      const next = parseDate(addMonths(date, interval));
      return nthWeekdayOf(next.year, next.month, weekday, nth) ?? date;
    }
    case 'monthlyLast':
      return lastOfMonth(date);
    case 'none':
    case 'daily':
    case 'weekly':
    case 'monthly':
    case 'yearly':
    case 'lunarMonthly':
    case 'lunarYearly':
      return date;
  }
}

function firstDayFrom(date: DateText, fits: (day: DateText) => boolean): DateText {
  let day = date;
  while (!fits(day)) day = addDays(day, 1);
  return day;
}

function isAbsent(value: unknown): value is undefined | null | '' {
  return value === undefined || value === null || value === '';
}

function text(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

function trimmed(value: unknown): string {
  return text(value).trim();
}

/** Cuts a text to a length, but never through the middle of a character. */
function cut(value: string, length: number): string {
  if (value.length <= length) return value;
  return value
    .slice(0, length)
    .replace(/[\uD800-\uDBFF]$/, '')
    .trimEnd();
}
