import {
  addDays,
  addMonths,
  type DateText,
  dateOfDayNumber,
  dayNumber,
  isRealDay,
  mondayOf,
  parseDate,
  weekdayOf,
  ymd,
} from '@/base/dates';
import {
  type LunarMonthDay,
  lunarMonthDayOf,
  lunarMonthly,
  lunarYearly,
} from '@/daily/calendar/lunarDates';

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

/** The first such day of a lunar year on or after a date; null if no year has it. */
export function nextLunarDay(date: LunarMonthDay, from: DateText): DateText | null {
  const [next] = lunarYearly(date, dayNumber(from));
  return next ? dateOfDayNumber(next.day) : null;
}

/**
 * What 初六 means when nobody names its month: the next such day, but only while people speak of New Year,
 * from the last month to the Lantern Festival.
 */
export function nextNewYearDay(day: number | null, from: DateText): DateText | null {
  const today = lunarMonthDayOf(dayNumber(from));
  const isNewYear = today.month === 12 || (today.month === 1 && today.day <= 15);
  const [next] = day && isNewYear ? lunarMonthly(day, dayNumber(from)) : [];
  return next ? dateOfDayNumber(next.day) : null;
}

/** Of several days that a sentence names, the one that comes first. */
export function earliest(dates: readonly (DateText | null)[]): DateText | null {
  return dates.filter((date) => date !== null).sort()[0] ?? null;
}
