import {
  addDays,
  type DateText,
  isDateText,
  type Moment,
  minutesOfTime,
  parseDate,
  type TimeText,
  timeOfMinutes,
} from '@/base/dates';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { AnniversaryMoment, DatedMoment, DefaultPlace } from '@/daily/birthdays/birthMoment';
import type { Element } from '@/daily/calendar/ganZhi';
import {
  type ClockPlace,
  DEFAULT_UTC_OFFSET,
  isSummerTime,
  trueSolarCorrectionMinutes,
} from '@/daily/calendar/hours/solarTime';
import { solarDateOf } from '@/daily/calendar/lunarLibrary';
import { type LunarDateError, validateLunarDate } from '@/daily/calendar/lunarMonths';

/** What a chart is cast from. */
export interface ChartInput extends ClockPlace {
  /** In the calendar that it names: a lunar date is written in the same form. */
  date: string;
  /** As the clock showed it. */
  time: TimeText;
  /** Without its hour a birth is cast for noon, and what rests on the hour is left out. */
  hourKnown: boolean;
  calendar: 'solar' | 'lunar';
  leapMonth: boolean;
  gender: 'male' | 'female';
  /** Whether the clock is set right by the sun over the birthplace. */
  trueSolarTime: boolean;
  /** Degrees east; null when it isn't known. */
  longitude: number | null;
  /** The elements that the user holds to be good for them, in place of those worked out. */
  customFavorable?: readonly Element[];
}

/** The moment of a birth by the sun, for which its chart is cast. */
export interface BirthMoment extends Moment {
  /** By how many minutes the sun was ahead of the clock, summer time left aside. */
  correctionMinutes: number;
  /** The hour by which China's clocks were ahead in the summers of 1986 to 1991. */
  dstMinutes: 0 | -60;
}

const NOON: TimeText = '12:00';
const DAY_MINUTES = 1440;
const TERMS_LONGITUDE = 15 * DEFAULT_UTC_OFFSET;

/** The birthdays that tell a year: without one there is no chart. */
export function datedBirthdays(anniversaries: readonly Anniversary[]): Anniversary[] {
  return anniversaries.filter(({ kind, startYear }) => kind === 'birthday' && startYear);
}

/** A birth at noon of a day, where the user lives: what forms begin with. */
export function birthAtNoon(date: DateText, home: DefaultPlace = {}): DatedMoment {
  return {
    date,
    time: NOON,
    calendar: 'solar',
    leapMonth: false,
    hourKnown: true,
    gender: null,
    placeName: home.placeName ?? null,
    longitude: home.longitude ?? null,
    utcOffset: home.utcOffset ?? DEFAULT_UTC_OFFSET,
    placeFromRecord: false,
  };
}

/** Of a saved birthday, taken for a man's where it doesn't say; null without the year. */
export function chartInputOf(birth: AnniversaryMoment): ChartInput | null {
  const { date, time, hourKnown, calendar, leapMonth, gender } = birth;
  const { longitude, utcOffset, placeName } = birth;
  if (!date) return null;
  return {
    ...{ date, time, hourKnown, calendar, leapMonth, longitude, utcOffset, placeName },
    gender: gender ?? 'male',
    trueSolarTime: true,
  };
}

/** What keeps a date from being one: its year may lack the day, or the leap month. */
export function dateProblem({
  calendar,
  date,
  leapMonth,
}: Pick<ChartInput, 'calendar' | 'date' | 'leapMonth'>): LunarDateError | null {
  if (calendar === 'solar') return isDateText(date) ? null : 'noSuchDay';
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
  return validateLunarDate(year, month, day, leapMonth);
}

/** Throws for a date that has such a problem. */
export function resolveBirthMoment({
  date,
  time,
  hourKnown,
  calendar,
  leapMonth,
  trueSolarTime,
  longitude,
  utcOffset,
  placeName,
}: Omit<ChartInput, 'gender'>): BirthMoment {
  const clockDate = calendar === 'lunar' ? solarOfLunar(date, leapMonth) : date;
  const clock = { date: clockDate, time: hourKnown ? time : NOON };
  const { year, month, day } = parseDate(clockDate);
  const dstMinutes = isSummerTime({ utcOffset, placeName }, clock) ? -60 : 0;
  const correctionMinutes =
    trueSolarTime && longitude !== null
      ? Math.round(trueSolarCorrectionMinutes(longitude, utcOffset, year, month, day))
      : 0;
  return { ...later(clock, dstMinutes + correctionMinutes), correctionMinutes, dstMinutes };
}

/**
 * By how many minutes the time of a birthplace is behind that of the meridian for which the solar
 * terms are timed: the sun's where the chart goes by the sun, else the clocks'.
 */
export function minutesBehindTerms({
  trueSolarTime,
  longitude,
  utcOffset,
}: Pick<ChartInput, 'trueSolarTime' | 'longitude' | 'utcOffset'>): number {
  return trueSolarTime && longitude !== null
    ? Math.round(4 * (TERMS_LONGITUDE - longitude))
    : 60 * (DEFAULT_UTC_OFFSET - utcOffset);
}

/** A moment some minutes later, or earlier where they are negative. */
export function later({ date, time }: Moment, minutes: number): Moment {
  const total = minutesOfTime(time) + minutes;
  return { date: addDays(date, Math.floor(total / DAY_MINUTES)), time: timeOfMinutes(total) };
}

/** Lunar dates can't be read as Gregorian ones: 二月三十 would be 30 February. */
function solarOfLunar(date: string, leapMonth: boolean): DateText {
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
  return solarDateOf(year, month, day, leapMonth);
}
