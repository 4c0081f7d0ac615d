import {
  addDays,
  addMonths,
  type DateParts,
  type DateText,
  daysBetween,
  isDateText,
  monthNumber,
  parseDate,
  weekdayOf,
} from '@/base/dates';
import { dayInfo } from './dayInfo';
import { type DayOff, holidayYearAnnounced, isOffDay } from './festivals/holidays';

/** How far two dates lie apart, in every way that people count it. */
export interface DateSpan {
  from: DateText;
  to: DateText;
  /** Negative when the second comes first. */
  days: number;
  absDays: number;
  /** Both ends counted. */
  inclusiveDays: number;
  weeks: { weeks: number; days: number };
  ymd: { years: number; months: number; days: number };
  /** Mondays to Fridays, and Saturdays and Sundays, both ends counted. */
  weekdays: number;
  weekend: number;
  /** The same under the statutory holidays; null when a year of them isn't announced. */
  statutory: { workdays: number; offdays: number } | null;
}

export interface ShiftAmounts {
  years?: number;
  months?: number;
  weeks?: number;
  days?: number;
}

export interface ShiftedDate {
  date: DateText;
  /** The month reached lacks the day, so its last one was taken. */
  clamped: boolean;
  weekdayText: string;
  lunarText: string;
  ganZhiDay: string;
  jieQi: string | null;
  festivals: readonly string[];
  dayOff: DayOff | null;
  daysFromBase: number;
}

export function between(from: DateText, to: DateText): DateSpan {
  const days = diffDays(from, to);
  const absDays = Math.abs(days);
  const [first, last] = days < 0 ? [to, from] : [from, to];
  return {
    from,
    to,
    days,
    absDays,
    inclusiveDays: absDays + 1,
    weeks: { weeks: Math.floor(absDays / 7), days: absDays % 7 },
    ymd: breakdown(first, last),
    ...workdaysIn(first, last),
  };
}

/** The date so far from another: first by years and months, then by weeks and days. */
export function shift(base: DateText, amounts: ShiftAmounts): ShiftedDate {
  const { years = 0, months = 0, weeks = 0, days = 0 } = amounts;
  const { day } = strictDate(base);
  const reached = addMonths(base, Math.trunc(years) * 12 + Math.trunc(months));
  const date = addDays(reached, Math.trunc(days) + 7 * Math.trunc(weeks));
  const { weekdayText, lunar, ganZhi, jieQi, festivals, dayOff } = dayInfo(date);
  return {
    date,
    clamped: parseDate(reached).day < day,
    weekdayText,
    lunarText: lunar.monthText + lunar.dayText,
    ganZhiDay: ganZhi.day,
    jieQi,
    festivals,
    dayOff,
    daysFromBase: daysBetween(base, date),
  };
}

/** Whole days from one date to another, both of them checked. */
export function diffDays(from: DateText, to: DateText): number {
  strictDate(from);
  strictDate(to);
  return daysBetween(from, to);
}

/** The calculator takes dates only in the form in which it writes them, and complains in Chinese. */
function strictDate(date: DateText): DateParts {
  if (isDateText(date)) return parseDate(date);
  const wellFormed = /^\d{4}-\d{2}-\d{2}$/.test(date ?? '');
  throw new Error(`${wellFormed ? '没有这一天' : '日期格式应为 YYYY-MM-DD'}：${date ?? ''}`);
}

/** Years, months and days, month by month: 31 January to 1 March is one month and one day. */
function breakdown(first: DateText, last: DateText): DateSpan['ymd'] {
  const [from, to] = [parseDate(first), parseDate(last)];
  const calendarMonths = monthNumber(to.year, to.month) - monthNumber(from.year, from.month);
  const months = addMonths(first, calendarMonths) > last ? calendarMonths - 1 : calendarMonths;
  return {
    years: Math.floor(months / 12),
    months: months % 12,
    days: daysBetween(addMonths(first, months), last),
  };
}

function workdaysIn(
  first: DateText,
  last: DateText,
): Pick<DateSpan, 'weekdays' | 'weekend' | 'statutory'> {
  const days = daysBetween(first, last) + 1;
  const sinceSaturday = (weekdayOf(first) + 1) % 7;
  const weekend = weekendDays(sinceSaturday + days) - weekendDays(sinceSaturday);
  return {
    weekdays: days - weekend,
    weekend,
    statutory: isAnnounced(first, last) ? statutoryDays(first, last) : null,
  };
}

/** Counts the Saturdays and Sundays among so many days, of which the first is a Saturday. */
function weekendDays(days: number): number {
  return 2 * Math.floor(days / 7) + Math.min(days % 7, 2);
}

function statutoryDays(first: DateText, last: DateText): { workdays: number; offdays: number } {
  const count = { workdays: 0, offdays: 0 };
  for (let date = first; date <= last; date = addDays(date, 1)) {
    count[isOffDay(date) ? 'offdays' : 'workdays'] += 1;
  }
  return count;
}

function isAnnounced(first: DateText, last: DateText): boolean {
  for (let year = Number(first.slice(0, 4)); year <= Number(last.slice(0, 4)); year += 1) {
    if (!holidayYearAnnounced(year)) return false;
  }
  return true;
}
