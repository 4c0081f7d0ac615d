/*
 * Builds the card for one day and minute. The date alone gives the day's own facts and the next
 * holiday; date and time together give the solar terms on either side and the pillar of the
 * double-hour. True solar time is added only when a longitude is known.
 */
import { daysBetween, hm, parseTime, type TimeText } from '@/dates';
import { type DayInfo, dayInfo } from './dayInfo';
import { nextHoliday, type UpcomingHoliday } from './festivals/holidays';
import { type ShichenRow, shichenOf } from './hours/shichen';
import { type ClockReading, type SolarTimeResult, solarTime } from './hours/solarTime';
import { dateTextOf, type JieQiEntry, lunarMoment, timeTextOf } from './lunarLibrary';

/** A day with what the hour adds to it. */
export interface TodayCardData extends DayInfo {
  time: TimeText;
  /** The double-hour with its pillar. */
  shichen: ShichenRow & { ganZhi: string };
  nextHoliday: UpcomingHoliday | null;
  /** The solar terms on either side of the minute. */
  jieQiFlow: {
    prev: JieQiEntry & { daysSince: number };
    /**
     * Counts calendar days, not spans of 24 hours: 0 when the term comes later on the same day.
     */
    next: JieQiEntry & { daysLeft: number };
  };
  /** Null without a longitude. */
  trueSolar: SolarTimeResult | null;
}

export function todayCard({
  date,
  time,
  longitude,
  utcOffset,
  dstAdjust,
  daylightSaving,
}: ClockReading): TodayCardData {
  const day = dayInfo(date);
  const { hour, minute } = parseTime(time);
  // The search starts from the minute, not from the day, so on a term's own date the term is next
  // before its time and prev after it.
  const moment = lunarMoment(day.year, day.month, day.day, hour, minute);
  const before = moment.getPrevJieQi();
  const after = moment.getNextJieQi();
  const prev = dateTextOf(before.getSolar());
  const next = dateTextOf(after.getSolar());
  const clock = hm(hour, minute);
  // The day is spread first, so the fields below win over equal names in it. The finite check on
  // the longitude accepts 0, which a plain truth test would drop, and turns undefined or NaN into
  // a null trueSolar.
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
      ? solarTime({ date: day.date, time: clock, longitude, utcOffset, dstAdjust, daylightSaving })
      : null,
  };
}
