import {
  type DateText,
  dateOfDayNumber,
  dayNumber,
  daysBetween,
  daysInMonth,
  parseDate,
  ymd,
} from '@/base/dates';
import { compareNames } from '@/base/language/nameOrder';
import { dayInfo, type LunarDateInfo } from '@/daily/calendar/dayInfo';
import {
  type LunarAdjustment,
  type LunarMonthDay,
  lunarDateInYear,
} from '@/daily/calendar/lunarDates';
import type { Anniversary } from './anniversary';

/** A date that returns every year, on either calendar. */
type YearlyDate = Pick<Anniversary, 'calendar' | 'month' | 'day'> &
  Partial<Pick<Anniversary, 'leapMonth'>>;

export interface AnniversaryNextDate {
  date: DateText;
  daysLeft: number;
  /** How a lunar date was moved in a year that lacks its leap month or its 30th day. */
  adjusted: LunarAdjustment | null;
  lunar: LunarDateInfo;
}

export interface AnniversaryWithNext extends Anniversary {
  next: AnniversaryNextDate;
  /** Which one the next is; null without a start year. */
  ordinal: number | null;
}

/** Each record with its next date, the soonest first; one that never comes again is left out. */
export function withNextDates(
  records: readonly Anniversary[],
  today: DateText,
): AnniversaryWithNext[] {
  return records
    .flatMap((record) => {
      const next = nextAnniversary(record, today);
      return next ? { ...record, next, ordinal: ordinalOn(record, next) } : [];
    })
    .sort((a, b) => a.next.daysLeft - b.next.daysLeft || compareNames(a.name, b.name));
}

/** When a yearly date comes next, that very day included; null when it stays away for years. */
export function nextAnniversary(
  { calendar, month, day, leapMonth = false }: YearlyDate,
  from: DateText,
): AnniversaryNextDate | null {
  const start = parseDate(from);
  const today = ymd(start.year, start.month, start.day);
  const found =
    calendar === 'solar'
      ? nextSolar(month, day, today, start.year)
      : nextLunar({ month, day, leap: leapMonth }, today, start.year);
  if (!found) return null;
  return {
    ...found,
    daysLeft: daysBetween(today, found.date),
    lunar: dayInfo(found.date).lunar,
  };
}

/**
 * Which one falls on a date; null without a start year. It counts years of the record's own calendar,
 * because the last lunar months fall in the next Gregorian year.
 */
export function ordinalOn(
  { calendar, startYear }: Pick<Anniversary, 'calendar' | 'startYear'>,
  { date, lunar }: Pick<AnniversaryNextDate, 'date' | 'lunar'>,
): number | null {
  if (!startYear) return null;
  return (calendar === 'lunar' ? lunar.year : parseDate(date).year) - startYear;
}

type Found = Pick<AnniversaryNextDate, 'date' | 'adjusted'>;

/** 29 February waits for a leap year; no date is moved. */
function nextSolar(month: number, day: number, today: DateText, year: number): Found | null {
  for (let each = year; each <= year + 4; each += 1) {
    const date = ymd(each, month, day);
    if (day <= daysInMonth(each, month) && date >= today) return { date, adjusted: null };
  }
  return null;
}

/** Begins a year early, because the last lunar months fall in the next Gregorian year. */
function nextLunar(date: LunarMonthDay, today: DateText, year: number): Found | null {
  for (let each = year - 1; each <= year + 4; each += 1) {
    const found = lunarDateInYear(each, date);
    if (found && found.day >= dayNumber(today)) {
      return { date: dateOfDayNumber(found.day), adjusted: found.adjusted ?? null };
    }
  }
  return null;
}
