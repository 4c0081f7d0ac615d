import { type DateText, daysBetween, daysInMonth, weekdayOf, ymd } from '@/base/dates';
import {
  HOLIDAYS,
  type HolidaySpan,
  type HolidayYear,
} from '@/daily/calendar/festivals/tables/holidays';

export type { HolidaySpan, HolidayYear };

/** The statutory mark of a day: off, or worked although it is a weekend. */
export type DayOff = Readonly<{ type: 'holiday'; name: string } | { type: 'workday'; name: null }>;

export interface UpcomingHoliday extends HolidaySpan {
  days: number;
  /** 0 while the holiday runs. */
  daysLeft: number;
}

const WORKDAY: DayOff = { type: 'workday', name: null };

/** The mark of a day written "YYYY-MM-DD"; null for ordinary days and for years not yet announced. */
export function dayOffType(date: DateText): DayOff | null {
  const year = yearOf(date);
  return markIn(HOLIDAYS[year], date) ?? markIn(HOLIDAYS[year + 1], date);
}

/** Whether a day is free: by the statutory table, else because it is a weekend. */
export function isOffDay(date: DateText): boolean {
  const mark = dayOffType(date);
  return mark ? mark.type === 'holiday' : weekdayOf(date) % 6 === 0;
}

/** A year of the table, as a copy of the caller's own; null when it is not announced. */
export function holidayTable(year: number): HolidayYear | null {
  const table = HOLIDAYS[year];
  if (!table) return null;
  const { source, holidays } = table;
  return { source, holidays: holidays.map((span) => ({ ...span, workdays: [...span.workdays] })) };
}

export function holidayYears(): number[] {
  return Object.keys(HOLIDAYS).map(Number);
}

export function holidayYearAnnounced(year: number): boolean {
  return HOLIDAYS[year] !== undefined;
}

export function holidaySource(year: number): string | null {
  return HOLIDAYS[year]?.source ?? null;
}

/** The marked days of a month, and only those. @public */
export function holidayMarksForMonth(year: number, month: number): Map<DateText, DayOff> {
  const marks = new Map<DateText, DayOff>();
  for (let day = 1; day <= daysInMonth(year, month); day += 1) {
    const date = ymd(year, month, day);
    const mark = dayOffType(date);
    if (mark) marks.set(date, mark);
  }
  return marks;
}

/** The holiday that runs on a day or comes next; null when none is announced. */
export function nextHoliday(date: DateText): UpcomingHoliday | null {
  const year = yearOf(date);
  const next = [year, year + 1]
    .flatMap((each) => HOLIDAYS[each]?.holidays ?? [])
    .find(({ to }) => to >= date);
  if (!next) return null;
  return {
    ...next,
    days: daysBetween(next.from, next.to) + 1,
    daysLeft: Math.max(0, daysBetween(date, next.from)),
  };
}

/** The year of the next days off, announced or not: after the last ones of a year it is the one after. */
export function yearOfNextHoliday(today: DateText): number {
  const year = yearOf(today);
  return HOLIDAYS[year]?.holidays.every(({ to }) => to < today) ? year + 1 : year;
}

function markIn(year: HolidayYear | undefined, date: DateText): DayOff | null {
  if (!year) return null;
  const span = year.holidays.find(({ from, to }) => from <= date && date <= to);
  if (span) return { type: 'holiday', name: span.name };
  return year.holidays.some(({ workdays }) => workdays.includes(date)) ? WORKDAY : null;
}

function yearOf(date: DateText): number {
  return Number(date.slice(0, 4));
}
