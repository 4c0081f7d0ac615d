import { type DateText, parseDate, parseTime, type TimeText } from '@/base/dates';
import { type Branch, branchAt, ZHI } from '../ganZhi';
import { lunarMoment } from '../lunarLibrary';
import { type DayBoundary, dayAt } from './dayBoundary';
import { shichenOf } from './shichen';

/** A double-hour of the lunar calendar, as old methods count and look it up. */
export interface LunarHour {
  /** 二〇二六年正月初三 */
  lunarDate: string;
  /** 丙午; it begins with the first month. */
  yearPillar: string;
  /** 1 for a year of 子. */
  yearNumber: number;
  /** 1 to 12; a leap month counts as the one before it. */
  month: number;
  isLeapMonth: boolean;
  day: number;
  /** 1 for 子. */
  hourNumber: number;
  hourBranch: Branch;
}

/** Throws for a date that doesn't exist. */
export function lunarHourOf(
  date: DateText,
  time: TimeText,
  dayBoundary: DayBoundary = '23',
): LunarHour {
  const { hour } = parseTime(time);
  const { year, month, day } = parseDate(dayAt({ date, time }, dayBoundary));
  const moment = lunarMoment(year, month, day);
  const { index } = shichenOf(hour);
  return {
    lunarDate: moment.toString(),
    yearPillar: moment.getYearInGanZhi(),
    yearNumber: ZHI.indexOf(moment.getYearZhi() as Branch) + 1,
    month: Math.abs(moment.getMonth()),
    isLeapMonth: moment.getMonth() < 0,
    day: moment.getDay(),
    hourNumber: index + 1,
    hourBranch: branchAt(index),
  };
}
