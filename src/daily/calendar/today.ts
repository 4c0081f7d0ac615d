import { daysBetween, hm, type Moment, parseTime, type TimeText } from '@/base/dates';
import { type DayInfo, dayInfo } from './dayInfo';
import { nextHoliday, type UpcomingHoliday } from './festivals/holidays';
import { type ShichenRow, shichenOf } from './hours/shichen';
import { type ClockReading, type SolarTimeResult, solarTime } from './hours/solarTime';
import { type JieQiEntry, lunarMoment, termsAround } from './lunarLibrary';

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

/** @param placeClock what the clocks at the longitude show, if they differ from the device's */
export function todayCard({
  date,
  time,
  placeClock,
  ...place
}: ClockReading & { placeClock?: Moment }): TodayCardData {
  const day = dayInfo(date);
  const { hour, minute } = parseTime(time);
  const moment = lunarMoment(day.year, day.month, day.day, hour, minute);
  const { prev, next } = termsAround(moment);
  const clock = hm(hour, minute);
  return {
    ...day,
    time: clock,
    shichen: { ...shichenOf(hour), ganZhi: moment.getTimeInGanZhi() },
    nextHoliday: nextHoliday(day.date),
    jieQiFlow: {
      prev: { ...prev, daysSince: daysBetween(prev.date, day.date) },
      next: { ...next, daysLeft: daysBetween(day.date, next.date) },
    },
    trueSolar: Number.isFinite(place.longitude)
      ? solarTime({ ...place, date: day.date, time: clock, ...placeClock })
      : null,
  };
}
