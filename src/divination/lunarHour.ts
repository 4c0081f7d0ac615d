import { type Branch, branchAt, ZHI } from '@/calendar/ganZhi';
import { shichenOf } from '@/calendar/hours/shichen';
import { lunarMoment } from '@/calendar/lunarLibrary';
import { addDays, type DateText, parseDate, parseTime, type TimeText } from '@/dates';

/** A double-hour of the lunar calendar, whose numbers some casts count with. */
export interface LunarHour {
  /** 二〇二六年正月初三 */
  lunarDate: string;
  /** 1 for a year of 子; it begins with the first month. */
  yearNumber: number;
  /** 1 to 12; a leap month counts as the one before it. */
  month: number;
  day: number;
  /** 1 for 子. */
  hourNumber: number;
  hourBranch: Branch;
}

/** At eleven in the evening the next day begins. Throws for a date that doesn't exist. */
export function lunarHourOf(date: DateText, time: TimeText): LunarHour {
  const { hour } = parseTime(time);
  const { year, month, day } = parseDate(hour === 23 ? addDays(date, 1) : date);
  const moment = lunarMoment(year, month, day);
  const { index } = shichenOf(hour);
  return {
    lunarDate: moment.toString(),
    yearNumber: ZHI.indexOf(moment.getYearZhi() as Branch) + 1,
    month: Math.abs(moment.getMonth()),
    day: moment.getDay(),
    hourNumber: index + 1,
    hourBranch: branchAt(index),
  };
}
