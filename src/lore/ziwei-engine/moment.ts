import { addDays, type DateText, parseDate } from '@/base/dates';
import { branchAt, GAN, type Stem, type StemBranch, stemAt, stemOf } from '@/daily/calendar/ganZhi';
import { lunarMoment } from '@/daily/calendar/lunarLibrary';
import type { AstroConfig } from './config';

/** The two-hour spans of a day by number. 子时 is two of them: 0 opens the day, 12 ends it. */
export type TimeIndex = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12;

/** What a clock shows in each of them. */
// biome-ignore format: a row for each half of the day
export const TIME_RANGE = [
  '00:00~01:00', '01:00~03:00', '03:00~05:00', '05:00~07:00', '07:00~09:00', '09:00~11:00',
  '11:00~13:00', '13:00~15:00', '15:00~17:00', '17:00~19:00', '19:00~21:00', '21:00~23:00',
  '23:00~00:00',
] as const;

export interface LunarDateRecord {
  lunarYear: number;
  /** A leap month has the number of the one before it. */
  lunarMonth: number;
  lunarDay: number;
  isLeap: boolean;
}

/** The four pillars. */
export interface GanZhiDate {
  yearly: StemBranch;
  monthly: StemBranch;
  daily: StemBranch;
  hourly: StemBranch;
}

/** A day and hour on the lunar calendar, as a school counts them. */
export interface Moment {
  lunarDate: LunarDateRecord;
  /** The year by either way of counting. */
  yearBy: (divide: AstroConfig['yearDivide']) => StemBranch;
  /** The month of the solar terms, which changes at the very minute. */
  termMonth: StemBranch;
  day: StemBranch;
  hour: StemBranch;
}

/** The span of a clock hour. */
export function timeToIndex(hour: number): TimeIndex {
  return Math.floor((hour + 1) / 2) as TimeIndex;
}

/**
 * The last hour of a day is the first of the next one. Where the day changes only at midnight, it counts as the
 * first of its own.
 */
export function momentAt(date: DateText, timeIndex: TimeIndex, { dayDivide }: AstroConfig): Moment {
  const isNextDay = timeIndex === 12 && dayDivide !== 'current';
  const { year, month, day } = parseDate(isNextDay ? addDays(date, 1) : date);
  const moment = lunarMoment(year, month, day, Math.max(2 * (timeIndex % 12) - 1, 0), 30);
  return {
    lunarDate: {
      lunarYear: moment.getYear(),
      lunarMonth: Math.abs(moment.getMonth()),
      lunarDay: moment.getDay(),
      isLeap: moment.getMonth() < 0,
    },
    yearBy: (divide) =>
      (divide === 'normal'
        ? moment.getYearInGanZhi()
        : moment.getYearInGanZhiByLiChun()) as StemBranch,
    termMonth: moment.getMonthInGanZhiExact() as StemBranch,
    day: moment.getDayInGanZhiExact() as StemBranch,
    hour: moment.getTimeInGanZhi() as StemBranch,
  };
}

/** What a date is called: "二〇二三年闰二月初一", with the sun sign "白羊座". */
export function namesOfDay(date: DateText): { lunarDate: string; sign: string } {
  const { year, month, day } = parseDate(date);
  const moment = lunarMoment(year, month, day);
  return { lunarDate: moment.toString(), sign: `${moment.getSolar().getXingZuo()}座` };
}

/** The pillars of a moment. The stem of a lunar month follows from that of the year. */
export function pillarsOf(
  { lunarDate, yearBy, termMonth, day, hour }: Moment,
  yearDivide: AstroConfig['yearDivide'],
  config: AstroConfig,
): GanZhiDate {
  const yearly = yearBy(yearDivide);
  const monthly =
    config.horoscopeDivide === 'exact'
      ? termMonth
      : pairAfterTiger(stemOf(yearly), countedMonth(lunarDate, config) - 1);
  return { yearly, monthly, daily: day, hourly: hour };
}

/** The number of a month. Where the halves of a leap month differ, the second one begins on day 16. */
export function countedMonth(
  { lunarMonth, lunarDay, isLeap }: LunarDateRecord,
  { leapMonth }: AstroConfig,
): number {
  const isNext = leapMonth === 'split' ? lunarDay > 15 : leapMonth === 'next';
  return isLeap && isNext ? lunarMonth + 1 : lunarMonth;
}

/**
 * The pairs that a year's stem gives to its months, and to the palaces of a chart: so many places
 * after 寅, which is 丙寅 in a year of 甲 or 己, 戊寅 in one of 乙 or 庚, and so on.
 */
export function pairAfterTiger(yearStem: Stem, places: number): StemBranch {
  const stem = stemAt(2 * GAN.indexOf(yearStem) + 2 + places);
  return `${stem}${branchAt(places + 2)}` as StemBranch;
}
