import {
  addDays,
  addMonths,
  type DateText,
  isRealDay,
  mondayOf,
  parseDate,
  weekdayOf,
  ymd,
} from '@/base/dates';

/** 29 February comes back after eight years at the latest. */
const YEARS_TO_LEAP_DAY = 8;

/** The day with these numbers, or null if one is missing or there is no such day. */
export function realDay(year: number, month: number | null, day: number | null): DateText | null {
  return month && day && isRealDay(year, month, day) ? ymd(year, month, day) : null;
}

/** The first such day of a year on or after a date; null if no year has it. */
export function nextMonthDay(
  month: number | null,
  day: number | null,
  from: DateText,
): DateText | null {
  const { year: first } = parseDate(from);
  for (let year = first; year <= first + YEARS_TO_LEAP_DAY; year += 1) {
    const date = realDay(year, month, day);
    if (date && date >= from) return date;
  }
  return null;
}

/** The first such day of a month on or after a date; null if no month has it. */
export function nextDayOfMonth(day: number | null, from: DateText): DateText | null {
  for (let months = 0; months <= 12; months += 1) {
    const { year, month } = parseDate(addMonths(from, months));
    const date = realDay(year, month, day);
    if (date && date >= from) return date;
  }
  return null;
}

/** The first such weekday on or after a date. */
export function nextWeekday(weekday: number, from: DateText): DateText {
  return addDays(from, (weekday - weekdayOf(from) + 7) % 7);
}

/** A day of this week or one of the next; weeks run from Monday to Sunday. */
export function dayOfWeek(today: DateText, weeks: number, weekday: number): DateText {
  return addDays(mondayOf(today), 7 * weeks + ((weekday + 6) % 7));
}
