import {
  type DateText,
  dateOfDayNumber,
  dayNumber,
  daysBetween,
  daysInMonth,
  hm,
  parseDate,
  parseTime,
  type TimeText,
  ymd,
} from '@/dates';
import { type DayInfo, dayInfo, type LunarDateInfo, type ShichenRow, shichenOf } from './dayInfo';
import { nextHoliday, type UpcomingHoliday } from './festivals/holidays';
import { type ClockReading, type SolarTimeResult, solarTime } from './hours/solarTime';
import { type LunarAdjustment, type LunarMonthDay, lunarDateInYear } from './lunarDates';
import { dateTextOf, lunarMoment, type SolarTerm, solarTermsOf, timeTextOf } from './lunarLibrary';

export type JieQiEntry = SolarTerm;

/** A day with what the hour adds to it. */
export interface TodayCardData extends DayInfo {
  time: TimeText;
  /** The double-hour with its pillar. */
  shichen: ShichenRow & { ganZhi: string };
  nextHoliday: UpcomingHoliday | null;
  /** The solar terms on either side of the minute. */
  jieQiFlow: {
    prev: JieQiEntry & { daysSince: number };
    next: JieQiEntry & { daysLeft: number };
  };
  /** Null without a longitude. */
  trueSolar: SolarTimeResult | null;
}

/** A date that returns every year, on either calendar. */
export interface YearlyDate {
  calendar: 'solar' | 'lunar';
  month: number;
  day: number;
  leapMonth?: boolean;
}

export interface AnniversaryNextDate {
  date: DateText;
  daysLeft: number;
  /** How a lunar date was moved in a year that lacks its leap month or its 30th day. */
  adjusted: LunarAdjustment | null;
  lunar: LunarDateInfo;
}

export function todayCard({
  date,
  time,
  longitude,
  utcOffset,
  dstAdjust,
}: ClockReading): TodayCardData {
  const day = dayInfo(date);
  const { hour, minute } = parseTime(time);
  const moment = lunarMoment(day.year, day.month, day.day, hour, minute);
  const before = moment.getPrevJieQi();
  const after = moment.getNextJieQi();
  const prev = dateTextOf(before.getSolar());
  const next = dateTextOf(after.getSolar());
  const clock = hm(hour, minute);
  return {
    ...day,
    time: clock,
    shichen: { ...shichenOf(hour), ganZhi: moment.getTimeInGanZhi() },
    nextHoliday: nextHoliday(day.date),
    jieQiFlow: {
      prev: {
        name: before.getName(),
        date: prev,
        time: timeTextOf(before.getSolar()),
        daysSince: daysBetween(prev, day.date),
      },
      next: {
        name: after.getName(),
        date: next,
        time: timeTextOf(after.getSolar()),
        daysLeft: daysBetween(day.date, next),
      },
    },
    trueSolar: Number.isFinite(longitude)
      ? solarTime({ date: day.date, time: clock, longitude, utcOffset, dstAdjust })
      : null,
  };
}

/** The 24 solar terms of a Gregorian year, from 小寒 to 冬至, in China Standard Time. */
export function jieQiTable(year: number): JieQiEntry[] {
  return solarTermsOf(year).map((term) => ({ ...term }));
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
    daysLeft: dayNumber(found.date) - dayNumber(today),
    lunar: dayInfo(found.date).lunar,
  };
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

/** Begins a year early: the last lunar months fall in the next Gregorian year. */
function nextLunar(date: LunarMonthDay, today: DateText, year: number): Found | null {
  for (let each = year - 1; each <= year + 4; each += 1) {
    const found = lunarDateInYear(each, date);
    if (found && found.day >= dayNumber(today)) {
      return { date: dateOfDayNumber(found.day), adjusted: found.adjusted ?? null };
    }
  }
  return null;
}
