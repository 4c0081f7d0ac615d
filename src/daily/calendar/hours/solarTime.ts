import {
  addDays,
  type DateText,
  daysBetween,
  hm,
  parseDate,
  parseTime,
  type TimeText,
  timeOfMinutes,
  ymd,
} from '@/base/dates';
import { type ShichenRow, shichenOf } from './shichen';
import {
  type ClockPlace,
  type ClockShift,
  clockShiftAt,
  DEFAULT_UTC_OFFSET,
  NO_SHIFT,
} from './standardTime';

const MINUTES_A_DAY = 1440;

/** What a sundial shows when the clock shows this, and why. */
export interface SolarTimeResult {
  clock: TimeText;
  date: DateText;
  /** Degrees east. */
  longitude: number;
  utcOffset: number;
  /** The zone's own longitude, in degrees. */
  meridian: number;
  /** Minutes to one decimal, as are the next two. */
  longitudeMinutes: number;
  eotMinutes: number;
  totalMinutes: number;
  /** What has been taken off the clock to have it in standard time. */
  clockShift: ClockShift;
  trueSolar: TimeText;
  /** By how many minutes `trueSolar` reads later than `clock`. */
  minutesAhead: number;
  trueSolarDate: DateText;
  /** -1, 0 or 1: the sundial's day against the clock's. */
  dayShift: number;
  shichen: ShichenRow;
  clockShichen: ShichenRow;
}

export interface ClockReading extends Partial<ClockPlace> {
  date: DateText;
  time: TimeText;
  longitude?: number | null;
  /** Whether to take off the hour of daylight saving; yes unless said otherwise. */
  dstAdjust?: boolean;
}

/** How many minutes the sundial is ahead of an even clock on a day of the year. */
export function equationOfTimeMinutes(year: number, month: number, day: number): number {
  const dayOfYear = daysBetween(ymd(year, 1, 1), ymd(year, month, day)) + 1;
  const angle = (2 * Math.PI * (dayOfYear - 81)) / 364;
  return 9.87 * Math.sin(2 * angle) - 7.53 * Math.cos(angle) - 1.5 * Math.sin(angle);
}

/** What to add to a clock for true solar time, in unrounded minutes and without daylight saving. */
export function trueSolarCorrectionMinutes(
  longitude: number,
  utcOffset: number,
  year: number,
  month: number,
  day: number,
): number {
  return longitudeMinutes(longitude, utcOffset) + equationOfTimeMinutes(year, month, day);
}

/** Turns a clock reading at a longitude into true solar time, with the breakdown of the difference. */
export function solarTime({
  date,
  time,
  longitude,
  utcOffset = DEFAULT_UTC_OFFSET,
  placeName,
  dstAdjust = true,
}: ClockReading): SolarTimeResult {
  const { year, month, day } = parseDate(date);
  const { hour, minute } = parseTime(time);
  if (typeof longitude !== 'number' || !Number.isFinite(longitude)) {
    throw new Error('longitude is required');
  }
  const clockShift = dstAdjust ? clockShiftAt({ utcOffset, placeName }, { date, time }) : NO_SHIFT;
  const correction = trueSolarCorrectionMinutes(longitude, utcOffset, year, month, day);
  const total = correction - clockShift.minutes;

  const clockDate = ymd(year, month, day);
  const minutesAhead = Math.round(total);
  const sundial = hour * 60 + minute + minutesAhead;
  const dayShift = Math.floor(sundial / MINUTES_A_DAY);
  const trueSolar = timeOfMinutes(sundial);
  return {
    clock: hm(hour, minute),
    date: clockDate,
    longitude,
    utcOffset,
    meridian: utcOffset * 15,
    longitudeMinutes: round1(longitudeMinutes(longitude, utcOffset)),
    eotMinutes: round1(equationOfTimeMinutes(year, month, day)),
    totalMinutes: round1(total),
    clockShift,
    trueSolar,
    minutesAhead,
    trueSolarDate: addDays(clockDate, dayShift),
    dayShift,
    shichen: shichenOf(parseTime(trueSolar).hour),
    clockShichen: shichenOf(hour),
  };
}

/** The shorter way round: clocks of UTC+13 and UTC+14 also hang in places beyond the 180th degree. */
function longitudeMinutes(longitude: number, utcOffset: number): number {
  const degrees = longitude - utcOffset * 15;
  return 4 * (degrees - 360 * Math.round(degrees / 360));
}

function round1(value: number): number {
  return Math.round(value * 10) / 10;
}
