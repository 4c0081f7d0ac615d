import { dateOfDayNumber, dayNumber } from '@/base/dates';
import { lunarDaysInMonth, solarDateOf } from './lunarLibrary';
import { lunarMonthsOfYear } from './lunarMonths';

/** How a lunar date was moved in a year that lacks its leap month, its 30th day or both. */
export type LunarAdjustment = 'noLeapMonth' | 'shortMonth' | 'noLeapMonthAndShortMonth';

/** A lunar date that returns; it falls on a day number. */
interface LunarReturn {
  day: number;
  adjusted?: LunarAdjustment;
}

export interface LunarMonthDay {
  month: number;
  day: number;
  leap: boolean;
}

interface LunarMonth {
  month: number;
  leap: boolean;
  /** The day number of its first day. */
  first: number;
  length: number;
}

/** The lunar years in which dates return. */
const FIRST_YEAR = 1901;
const LAST_YEAR = 2099;

const knownYears = new Map<number, readonly LunarMonth[]>();

export function lunarMonthDayOf(day: number): LunarMonthDay {
  const months = monthsOf(lunarYearOf(day));
  const found = months.findLast(({ first }) => first <= day);
  if (!found) throw new RangeError(`no lunar month holds ${dateOfDayNumber(day)}`);
  return { month: found.month, leap: found.leap, day: day - found.first + 1 };
}

/** A day of every lunar month, leap months included, from a day number on. */
export function* lunarMonthly(day: number, from: number): Generator<LunarReturn> {
  for (const year of yearsFrom(from)) {
    for (const month of monthsOf(year)) {
      const found = dayIn(month, day);
      if (found.day >= from) yield found;
    }
  }
}

/** A lunar date in every year, from a day number on. */
export function* lunarYearly(date: LunarMonthDay, from: number): Generator<LunarReturn> {
  for (const year of yearsFrom(from)) {
    const found = lunarDateInYear(year, date);
    if (found && found.day >= from) yield found;
  }
}

/**
 * Where a date falls in a lunar year. Without the leap month it is the ordinary month of that number,
 * and the 30th of a short month is its 29th. Null when there is no such month at all.
 */
export function lunarDateInYear(
  year: number,
  { month, day, leap }: LunarMonthDay,
): LunarReturn | null {
  const namesakes = monthsOf(year).filter((it) => it.month === month);
  const exact = namesakes.find((it) => it.leap === leap);
  if (exact) return dayIn(exact, day);
  const [ordinary] = namesakes;
  if (!ordinary) return null;
  const found = dayIn(ordinary, day);
  return { ...found, adjusted: found.adjusted ? 'noLeapMonthAndShortMonth' : 'noLeapMonth' };
}

function dayIn({ first, length }: LunarMonth, day: number): LunarReturn {
  if (day <= length) return { day: first + day - 1 };
  return { day: first + length - 1, adjusted: 'shortMonth' };
}

function* yearsFrom(day: number): Generator<number> {
  for (let year = Math.max(FIRST_YEAR, lunarYearOf(day)); year <= LAST_YEAR; year += 1) yield year;
}

/** The lunar year begins between 21 January and 21 February. */
function lunarYearOf(day: number): number {
  const year = Number(dateOfDayNumber(day).slice(0, 4));
  const newYear = monthsOf(year)[0];
  return newYear && newYear.first <= day ? year : year - 1;
}

function monthsOf(year: number): readonly LunarMonth[] {
  let months = knownYears.get(year);
  if (!months) {
    months = lunarMonthsOfYear(year).map(({ month, leap }) => ({
      month,
      leap,
      first: dayNumber(solarDateOf(year, month, 1, leap)),
      length: lunarDaysInMonth(year, month, leap),
    }));
    knownYears.set(year, months);
  }
  return months;
}
