import { utcClock } from '@/base/clocks';
import {
  addDays,
  type DateText,
  parseDate,
  type TimeText,
  timeOfMinutes,
  weekdayOf,
} from '@/base/dates';
import { momentOf } from './calendarFile';
import { DAY_CODES } from './recurrenceRule';

/** A change of the device's clock. */
interface ClockChange {
  /** What it shows until then. */
  date: DateText;
  time: TimeText;
  /** How many minutes it is ahead of UTC, before and after. */
  before: number;
  after: number;
}

/** Phones don't know on which days the clocks change after this year. */
const LAST_YEAR = 2037;
const MINUTE_MS = 60_000;
/** No clock changes between the quarters of an hour. */
const QUARTER_MS = 15 * MINUTE_MS;
const DAY_MS = 96 * QUARTER_MS;

/** The name of the device's time zone. Some devices say UTC, or nothing, where they can't name theirs. */
export function deviceZoneName(): string {
  const name: string | undefined = Intl.DateTimeFormat().resolvedOptions().timeZone;
  return name?.includes('/') ? name : 'Local';
}

/** Tells programs that don't know the name of the device's time zone what its clocks show, from a date on. */
export function deviceZoneLines(name: string, from: DateText): string[] {
  const changes = changesFrom(Math.min(parseDate(from).year, LAST_YEAR) - 1);
  const known = new Set(changes.map((change) => inYear(yearOf(change), change)));
  /** Whether the clocks change like this in a year and in all that follow. */
  const isYearly = (year: number, change: ClockChange): boolean =>
    known.has(inYear(year, change)) && (year === LAST_YEAR || isYearly(year + 1, change));
  return [
    'BEGIN:VTIMEZONE',
    `TZID:${name}`,
    ...changes
      .filter((change) => !isYearly(yearOf(change) - 1, change))
      .flatMap((change) => changeLines(change, isYearly(yearOf(change), change))),
    'END:VTIMEZONE',
  ];
}

/** All changes from a year on, and the offset with which it begins if the clocks didn't change in it. */
function changesFrom(year: number): ClockChange[] {
  const changes: ClockChange[] = [];
  const begin = Date.UTC(year);
  for (let at = begin; at < Date.UTC(LAST_YEAR + 1); ) {
    at += aheadAt(at) === aheadAt(at + DAY_MS) ? DAY_MS : QUARTER_MS;
    if (aheadAt(at) !== aheadAt(at - QUARTER_MS)) changes.push(changeAt(at));
  }
  const hasFirst = changes[0] && yearOf(changes[0]) === year;
  return hasFirst ? changes : [changeAt(begin), ...changes];
}

function changeAt(instant: number): ClockChange {
  const before = aheadAt(instant - QUARTER_MS);
  const shown = utcClock(new Date(instant + before * MINUTE_MS));
  return { ...shown, before, after: aheadAt(instant) };
}

function changeLines(change: ClockChange, isYearly: boolean): string[] {
  const { date, time, before, after } = change;
  const name = after > before ? 'DAYLIGHT' : 'STANDARD';
  return [
    `BEGIN:${name}`,
    `DTSTART:${momentOf(date, time)}`,
    `TZOFFSETFROM:${offsetText(before)}`,
    `TZOFFSETTO:${offsetText(after)}`,
    ...(isYearly ? [`RRULE:${ruleOf(change)}`] : []),
    `END:${name}`,
  ];
}

/** The rule of a change that comes each year, such as on the last Sunday of March. */
function ruleOf({ date }: ClockChange): string {
  const { month, day } = parseDate(date);
  const isLast = parseDate(addDays(date, 7)).month !== month;
  const nth = isLast ? -1 : Math.ceil(day / 7);
  return `FREQ=YEARLY;BYMONTH=${month};BYDAY=${nth}${DAY_CODES[weekdayOf(date)]}`;
}

const yearOf = ({ date }: ClockChange) => parseDate(date).year;

/** Names what a change has in common with the one in another year. */
const inYear = (year: number, change: ClockChange) =>
  [year, ruleOf(change), change.time, change.before, change.after].join();

/** By how many minutes the device's clock is ahead of UTC, which was no whole number long ago. */
function aheadAt(instant: number): number {
  return -Math.round(new Date(instant).getTimezoneOffset());
}

/** -210 gives -0330. */
function offsetText(ahead: number): string {
  const time = timeOfMinutes(Math.abs(ahead)).replace(':', '');
  return `${ahead < 0 ? '-' : '+'}${time}`;
}
