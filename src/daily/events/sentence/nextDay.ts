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
  lunarDateInYear,
  lunarMonthDayOf,
  lunarMonthly,
  lunarYearly,
} from '@/daily/calendar/lunarDates';

/** 29 February comes back after eight years at the latest. */
const YEARS_TO_LEAP_DAY = 8;
/** Most leap months come back within as many. */
const YEARS_TO_LEAP_MONTH = 60;

/** The day with these numbers, or null if there is no such day. */
export function realDay(year: number, month: number, day: number): DateText | null {
  return isRealDay(year, month, day) ? ymd(year, month, day) : null;
}

/** The first such day of a year on or after a date; null if no year has it. */
export function nextMonthDay(month: number, day: number, from: DateText): DateText | null {
  const { year: first } = parseDate(from);
  for (let year = first; year <= first + YEARS_TO_LEAP_DAY; year += 1) {
    const date = realDay(year, month, day);
    if (date && date >= from) return date;
  }
  return null;
}

/** The first such day of a month on or after a date; null if no month has it. */
export function nextDayOfMonth(day: number, from: DateText): DateText | null {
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

/** Of several days that a sentence names, the one that comes first. */
export function earliest(dates: readonly (DateText | null)[]): DateText | null {
  return dates.filter((date) => date !== null).sort()[0] ?? null;
}

/**
 * The next such day of a lunar year, or the one in the year that is named; null for one that no lunar year
 * has. The days of its yearly series follow from the first one, which has to be exact: if the next year lacks
 * the 30th or the leap month, it is the last such day before.
 */
export function nextLunarDay(date: LunarMonthDay, year: number | null, today: DateText) {
  if (!date.month || date.month > 12 || !date.day || date.day > 30) return null;
  const newYear = year && lunarDateInYear(year, { month: 1, day: 1, leap: false });
  const from = newYear ? dateOfDayNumber(newYear.day) : today;
  const [next] = lunarYearly(date, dayNumber(from));
  if (!next) return null;
  let first = next;
  for (let years = 0; first.adjusted && years < YEARS_TO_LEAP_MONTH; years += 1) {
    const earlier = lunarDateInYear(parseDate(from).year - years, date);
    if (earlier && !earlier.adjusted && earlier.day < next.day) first = earlier;
  }
  const yearly = { repeat: 'lunarYearly' as const, date: dateOfDayNumber(first.day) };
  return { date: dateOfDayNumber(next.day), lunar: true as const, yearly };
}

/** The next such day of a lunar month. A short month has no 30th, and a series that began there would lose it. */
export function nextLunarMonthDay(day: number, from: DateText): DateText | null {
  for (const found of lunarMonthly(day, dayNumber(from))) {
    if (!found.adjusted) return dateOfDayNumber(found.day);
  }
  return null;
}

/**
 * What 初六 means when nobody names its month: the next such day, but only while people speak of New Year,
 * from the last month to the Lantern Festival.
 */
export function nextNewYearDay(day: number, from: DateText): DateText | null {
  const today = lunarMonthDayOf(dayNumber(from));
  const isNewYear = today.month === 12 || (today.month === 1 && today.day <= 15);
  return isNewYear ? nextLunarMonthDay(day, from) : null;
}
