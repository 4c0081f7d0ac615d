import {
  type DateText,
  dateOfDayNumber,
  dayNumber,
  daysInMonth,
  isRealDay,
  monthNumber,
  monthOfNumber,
  nthWeekdayOf,
  parseDate,
  weekdayOf,
  ymd,
} from '@/base/dates';
import {
  type LunarAdjustment,
  lunarMonthDayOf,
  lunarMonthly,
  lunarYearly,
} from '@/daily/calendar/lunarDates';
import { type Event, workdayInfo } from './event';

/** A day on which a repeat falls. */
export interface RuleDay {
  /** Its day number. */
  day: number;
  /** The year's holidays aren't announced yet, so it may still become a day off. */
  estimated?: true;
  /** How a lunar date was moved to fit the year. */
  adjusted?: LunarAdjustment;
}

const LAST_MONTH = monthNumber(9999, 12);

/**
 * The days on which an event's repeat falls between two day numbers, both included, in order. The
 * caller has to apply the end of the series and the days that it leaves out.
 */
export function* ruleDays(event: Event, from: number, to: number): Generator<RuleDay> {
  const anchor = dayNumber(event.date);
  for (const found of seriesFrom(Math.max(from, anchor), event, anchor)) {
    if (found.day > to) return;
    yield found;
  }
}

const knownDates = new Map<number, DateText>();

/** Writing a date takes longer than finding its day, and many events fall on the same day. */
export function dateOn(day: number): DateText {
  let date = knownDates.get(day);
  if (!date) {
    date = dateOfDayNumber(day);
    knownDates.set(day, date);
  }
  return date;
}

/** The days of a series without an end, from a day that isn't before its anchor. */
function seriesFrom(from: number, event: Event, anchor: number): Iterable<RuleDay> {
  const { repeat, interval = 1 } = event;
  switch (repeat) {
    case 'none':
      return from === anchor ? [{ day: anchor }] : [];
    case 'daily':
      return everySoManyDays(from, anchor, interval);
    case 'weekly':
      return everySoManyDays(from, anchor, 7 * interval);
    case 'weekdays':
      return weekdays(from);
    case 'workdays':
      return workdays(from);
    case 'monthly':
    case 'monthlyNth':
    case 'monthlyLast':
      return everySoManyMonths(from, event, interval);
    case 'yearly':
      return everySoManyMonths(from, event, 12 * interval);
    case 'lunarMonthly':
      return lunarMonthly(lunarMonthDayOf(anchor).day, from);
    case 'lunarYearly':
      return lunarYearly(lunarMonthDayOf(anchor), from);
  }
}

function* everySoManyDays(from: number, anchor: number, step: number): Generator<RuleDay> {
  const steps = Math.ceil((from - anchor) / step);
  for (let day = anchor + steps * step; ; day += step) yield { day };
}

function* weekdays(from: number): Generator<RuleDay> {
  let weekday = weekdayOf(dateOn(from));
  for (let day = from; ; day += 1) {
    if (weekday >= 1 && weekday <= 5) yield { day };
    weekday = (weekday + 1) % 7;
  }
}

function* workdays(from: number): Generator<RuleDay> {
  for (let day = from; ; day += 1) {
    const { workday, estimated } = workdayInfo(dateOn(day));
    if (workday) yield estimated ? { day, estimated } : { day };
  }
}

/** Skips the months that lack the day. */
function* everySoManyMonths(from: number, event: Event, step: number): Generator<RuleDay> {
  const anchor = monthOf(event.date);
  const steps = Math.ceil((monthOf(dateOn(from)) - anchor) / step);
  for (let number = anchor + steps * step; number <= LAST_MONTH; number += step) {
    const { year, month } = monthOfNumber(number);
    const date = dateInMonth(event, year, month);
    const day = date === null ? Number.NEGATIVE_INFINITY : dayNumber(date);
    if (day >= from) yield { day };
  }
}

function monthOf(date: DateText): number {
  const { year, month } = parseDate(date);
  return monthNumber(year, month);
}

function dateInMonth(
  { repeat, date, nth = 1 }: Event,
  year: number,
  month: number,
): DateText | null {
  if (repeat === 'monthlyNth') return nthWeekdayOf(year, month, weekdayOf(date), nth);
  if (repeat === 'monthlyLast') return ymd(year, month, daysInMonth(year, month));
  const { day } = parseDate(date);
  return isRealDay(year, month, day) ? ymd(year, month, day) : null;
}
