import {
  type DateText,
  later,
  type Moment,
  parseDate,
  parseTime,
  type TimeText,
} from '@/base/dates';
import { type ShichenRow, shichenOf } from '@/daily/calendar/hours/shichen';
import { trueSolarCorrectionMinutes } from '@/daily/calendar/hours/solarTime';
import {
  type ClockPlace,
  type ClockShift,
  clockShiftAt,
} from '@/daily/calendar/hours/standardTime';
import {
  type AnniversaryMoment,
  type ChartInput,
  dateProblem,
  gregorianDateOf,
  NOON,
} from './birth';

/** The moment of a birth by the sun, for which its chart is cast. */
export interface BirthMoment extends Moment {
  /** By how many minutes the sun was ahead of the standard time. */
  correctionMinutes: number;
  /** What was taken off the clock to have that time. */
  clockShift: ClockShift;
}

/** The double-hour of a birth. */
export interface BirthHour {
  /** By the clock, as is the first double-hour. */
  time: TimeText;
  shichen: ShichenRow;
  /** Null without the date or the longitude. */
  trueSolar: TrueSolarBirth | null;
}

/** The birth hour by the sun over the birthplace. */
export interface TrueSolarBirth {
  time: TimeText;
  date: DateText;
  shichen: ShichenRow;
  /** From the clock, summer time included. */
  correctionMinutes: number;
  clockShift: ClockShift;
  placeName: string | null;
  placeFromRecord: boolean;
  /** The sun's double-hour isn't the clock's. */
  shiftsShichen: boolean;
}

/** Throws for a lunar date that its year doesn't have. */
export function resolveBirthMoment(birth: Omit<ChartInput, 'gender'>): BirthMoment {
  const { hourKnown, assumedTime = NOON, utcOffset } = birth;
  const clock = { date: gregorianDateOf(birth), time: hourKnown ? birth.time : assumedTime };
  const { year, month, day } = parseDate(clock.date);
  const clockShift = clockShiftAt(birth, clock);
  const correctionMinutes = goesBySun(birth)
    ? Math.round(trueSolarCorrectionMinutes(birth.longitude, utcOffset, year, month, day))
    : 0;
  const minutes = correctionMinutes - clockShift.minutes;
  return { ...later(clock, minutes), correctionMinutes, clockShift };
}

/** Whether the sun over the birthplace tells the hour, and not the clock alone. */
export function goesBySun<Input extends Pick<ChartInput, 'trueSolarTime' | 'longitude'>>(
  birth: Input,
): birth is Input & { longitude: number } {
  return birth.trueSolarTime && birth.longitude !== null;
}

/** Null when it isn't known. */
export function birthHourOf(birth: AnniversaryMoment): BirthHour | null {
  const { date, time, hourKnown, longitude, placeName, placeFromRecord } = birth;
  if (!hourKnown) return null;
  const shichen = shichenOf(parseTime(time).hour);
  const dated = { ...birth, date: date ?? '', trueSolarTime: true };
  if (!date || longitude === null || dateProblem(dated)) return { time, shichen, trueSolar: null };
  const sun = resolveBirthMoment(dated);
  const bySun = shichenOf(parseTime(sun.time).hour);
  return {
    time,
    shichen,
    trueSolar: {
      time: sun.time,
      date: sun.date,
      shichen: bySun,
      correctionMinutes: sun.correctionMinutes - sun.clockShift.minutes,
      clockShift: sun.clockShift,
      placeName,
      placeFromRecord,
      shiftsShichen: bySun.branch !== shichen.branch,
    },
  };
}

/** By how many hours the clocks of a place were ahead of UTC, summer time included. */
export function utcOffsetAt(place: ClockPlace, clock: Moment): number {
  return place.utcOffset + clockShiftAt(place, clock).minutes / 60;
}
