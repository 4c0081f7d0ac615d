import {
  addDays,
  compareDates,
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
  Partial<Pick<Anniversary, 'leapMonth' | 'kind' | 'startYear'>>;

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

/**
 * The records with their next dates, the soonest first, as many as asked; one that never comes again is
 * left out. To describe a date takes long, so that is done only for these.
 */
export function withNextDates(
  records: readonly Anniversary[],
  today: DateText,
  most = records.length,
): AnniversaryWithNext[] {
  return records
    .flatMap((record) => {
      const found = findNext(record, today);
      return found ? { record, found } : [];
    })
    .sort(
      (a, b) =>
        compareDates(a.found.date, b.found.date) || compareNames(a.record.name, b.record.name),
    )
    .slice(0, most)
    .map(({ record, found }) => {
      const next = described(found, today);
      return { ...record, next, ordinal: ordinalOn(record, next) };
    });
}

/** When a yearly date comes next, that very day included; null when it stays away for years. */
export function nextAnniversary(date: YearlyDate, from: DateText): AnniversaryNextDate | null {
  const found = findNext(date, from);
  return found && described(found, from);
}

/** All dates of an anniversary between two days, both included. */
export function anniversaryDates(yearly: YearlyDate, from: DateText, to: DateText): DateText[] {
  const dates: DateText[] = [];
  for (const { date } of returnsOf(yearly, from)) {
    if (date > to) break;
    dates.push(date);
  }
  return dates;
}

/** When an anniversary returns, from a date on. */
export function* returnsOf(yearly: YearlyDate, from: DateText): Generator<Found> {
  let found = findNext(yearly, from);
  while (found) {
    yield found;
    found = findNext(yearly, addDays(found.date, 1));
  }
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

function findNext(
  { calendar, month, day, leapMonth = false, kind, startYear }: YearlyDate,
  from: DateText,
): Found | null {
  const start = parseDate(from);
  const today = ymd(start.year, start.month, start.day);
  // A birthday whose year lies ahead was mistyped, and comes every year all the same.
  const first = (kind === 'anniversary' && startYear) || 0;
  return calendar === 'solar'
    ? nextSolar(month, day, today, Math.max(start.year, first))
    : // The last lunar months fall in the next Gregorian year.
      nextLunar({ month, day, leap: leapMonth }, today, Math.max(start.year - 1, first));
}

function described(found: Found, today: DateText): AnniversaryNextDate {
  const { date } = found;
  return { ...found, daysLeft: daysBetween(today, date), lunar: dayInfo(date).lunar };
}

/** 29 February waits for a leap year; no date is moved. */
function nextSolar(month: number, day: number, today: DateText, year: number): Found | null {
  for (let each = year; each <= year + 4; each += 1) {
    const date = ymd(each, month, day);
    if (day <= daysInMonth(each, month) && date >= today) return { date, adjusted: null };
  }
  return null;
}

function nextLunar(date: LunarMonthDay, today: DateText, year: number): Found | null {
  for (let each = year; each <= year + 5; each += 1) {
    const found = lunarDateInYear(each, date);
    if (found && found.day >= dayNumber(today)) {
      return { date: dateOfDayNumber(found.day), adjusted: found.adjusted ?? null };
    }
  }
  return null;
}
