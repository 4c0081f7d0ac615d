/**
 * Dates as texts. A day is "YYYY-MM-DD" and a time "HH:mm"; arithmetic runs on day numbers in UTC,
 * so that no time zone and no clock change can move a day.
 */

/** A calendar date, written "YYYY-MM-DD". */
export type DateText = string;
/** A time of day, written "HH:mm". */
export type TimeText = string;

/** A day and a time of day, as calendars and clocks show them. */
export interface Moment {
  date: DateText;
  time: TimeText;
}

export interface DateParts {
  year: number;
  month: number;
  day: number;
}

const DAY_MS = 86_400_000;
const DAY_MINUTES = 1440;
/** The Gregorian calendar repeats itself after so many days, which are 400 years. */
const CYCLE_DAYS = 146_097;

/** At least two digits: 7 gives "07". */
export function pad2(value: number | string): string {
  return String(value).padStart(2, '0');
}

/** 2025, 1, 5 gives "2025-01-05". */
export function ymd(year: number, month: number, day: number): DateText {
  return `${String(year).padStart(4, '0')}-${pad2(month)}-${pad2(day)}`;
}

/** 9, 5 gives "09:05". */
export function hm(hour: number, minute: number): TimeText {
  return `${pad2(hour)}:${pad2(minute)}`;
}

const MONTH_LENGTHS = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

/** How many days a Gregorian month has. */
export function daysInMonth(year: number, month: number): number {
  const isLeapYear = year % 4 === 0 && (year % 100 !== 0 || year % 400 === 0);
  return month === 2 && isLeapYear ? 29 : (MONTH_LENGTHS[month - 1] ?? 0);
}

export function isRealDay(year: number, month: number, day: number): boolean {
  return month >= 1 && month <= 12 && day >= 1 && day <= daysInMonth(year, month);
}

/** Reads a date, also with one-digit months and days; throws when the day does not exist. */
export function parseDate(date: unknown, complaint?: string): DateParts {
  const match = /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(String(date).trim());
  const parts = { year: Number(match?.[1]), month: Number(match?.[2]), day: Number(match?.[3]) };
  if (!isRealDay(parts.year, parts.month, parts.day)) {
    throw new Error(complaint ?? `invalid date: ${date} (expected YYYY-MM-DD)`);
  }
  return parts;
}

/** Whether a value is the text of an existing day in its normal form, "YYYY-MM-DD"; no year is 0. */
export function isDateText(value: unknown): value is DateText {
  if (typeof value !== 'string' || !/^(?!0000)\d{4}-\d{2}-\d{2}$/.test(value)) return false;
  return isRealDay(Number(value.slice(0, 4)), Number(value.slice(5, 7)), Number(value.slice(8)));
}

/** The day's place on the line of days: whole days since 1970-01-01. */
export function dayNumber(date: DateText): number {
  const { year, month, day } = parseDate(date);
  // A cycle later, because years below 100 would be taken for those of the twentieth century.
  return Date.UTC(year + 400, month - 1, day) / DAY_MS - CYCLE_DAYS;
}

export function dateOfDayNumber(number: number): DateText {
  return new Date(number * DAY_MS).toISOString().slice(0, 10);
}

/** "2024-02-28" and 2 give "2024-03-01". */
export function addDays(date: DateText, days: number): DateText {
  return dateOfDayNumber(dayNumber(date) + days);
}

/** Whole days from one date to another; negative when the second comes first. */
export function daysBetween(from: DateText, to: DateText): number {
  return dayNumber(to) - dayNumber(from);
}

/** A moment some minutes later, or earlier where they are negative. */
export function later({ date, time }: Moment, minutes: number): Moment {
  const total = minutesOfTime(time) + minutes;
  return { date: addDays(date, Math.floor(total / DAY_MINUTES)), time: timeOfMinutes(total) };
}

/** Sorts dates, times and instants: as texts they stand in their order, too. */
export function compareDates(a: string, b: string): number {
  return Number(a > b) - Number(a < b);
}

/** The month's place on the line of months, so that December and January are neighbours. */
export function monthNumber(year: number, month: number): number {
  return year * 12 + month - 1;
}

export function monthOfNumber(number: number): Pick<DateParts, 'year' | 'month'> {
  const year = Math.floor(number / 12);
  return { year, month: number - 12 * year + 1 };
}

/** The same day so many months on, or that month's last: 31 January gives 28 February. */
export function addMonths(date: DateText, months: number): DateText {
  const from = parseDate(date);
  const { year, month } = monthOfNumber(monthNumber(from.year, from.month) + months);
  return ymd(year, month, Math.min(from.day, daysInMonth(year, month)));
}

export function lastOfMonth(date: DateText): DateText {
  const { year, month } = parseDate(date);
  return ymd(year, month, daysInMonth(year, month));
}

/** 0 for Sunday to 6 for Saturday. */
export function weekdayOf(date: DateText): number {
  return (((dayNumber(date) + 4) % 7) + 7) % 7;
}

/** The Monday of a date's week, which ends with its Sunday. */
export function mondayOf(date: DateText): DateText {
  return addDays(date, -((weekdayOf(date) + 6) % 7));
}

/** The second Monday (1, 2) or the last Friday (5, -1) of a month; null when the month has none. */
export function nthWeekdayOf(
  year: number,
  month: number,
  weekday: number,
  nth: number,
): DateText | null {
  const length = daysInMonth(year, month);
  if (nth === -1) {
    const back = (weekdayOf(ymd(year, month, length)) - weekday + 7) % 7;
    return ymd(year, month, length - back);
  }
  const ahead = (weekday - weekdayOf(ymd(year, month, 1)) + 7) % 7;
  const day = 1 + ahead + (nth - 1) * 7;
  return day > length ? null : ymd(year, month, day);
}

/** Reads a time, also with a one-digit hour; throws on anything that no clock shows. */
export function parseTime(time: unknown): { hour: number; minute: number } {
  const match = /^(\d{1,2}):(\d{2})$/.exec(String(time).trim());
  if (!match) throw new Error(`invalid time: ${time} (expected HH:mm)`);
  const hour = Number(match[1]);
  const minute = Number(match[2]);
  if (hour > 23 || minute > 59) throw new Error(`invalid time: ${time}`);
  return { hour, minute };
}

/** Whether a value is the text of a time of day in its normal form, "HH:mm". */
export function isTimeText(value: unknown): value is TimeText {
  return typeof value === 'string' && /^([01]\d|2[0-3]):[0-5]\d$/.test(value);
}

/** "09:30" gives 570, the minutes since midnight. */
export function minutesOfTime(time: TimeText): number {
  const { hour, minute } = parseTime(time);
  return hour * 60 + minute;
}

/** 570 gives "09:30". The clock goes round: 1500 gives "01:00". */
export function timeOfMinutes(minutes: number): TimeText {
  const inDay = ((minutes % DAY_MINUTES) + DAY_MINUTES) % DAY_MINUTES;
  return hm(Math.floor(inDay / 60), inDay % 60);
}

/** The device's local date at an instant. */
export function dateText(instant: Date): DateText {
  return ymd(instant.getFullYear(), instant.getMonth() + 1, instant.getDate());
}

/** The device's local time of day at an instant. */
export function timeText(instant: Date): TimeText {
  return hm(instant.getHours(), instant.getMinutes());
}

/** The day and the time that the device shows. */
export function localMoment(date: Date): Moment {
  return { date: dateText(date), time: timeText(date) };
}

/** The local instant at which a day's clocks show a time; without one, at which the day begins. */
export function dateOf(date: DateText, time: TimeText = '00:00'): Date {
  const [year = 0, month = 1, day = 1] = date.split('-').map(Number);
  const [hour, minute] = time.split(':').map(Number);
  return new Date(year, month - 1, day, hour, minute);
}

/**
 * Turns a time into an instant for a picker, on a day whose clocks don't change and skip a time.
 */
export const dateOfTime = (time: TimeText): Date => dateOf('2000-01-01', time);
