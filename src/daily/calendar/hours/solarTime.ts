import {
  addDays,
  type DateText,
  daysBetween,
  hm,
  type Moment,
  parseDate,
  parseTime,
  type TimeText,
  timeOfMinutes,
  ymd,
} from '@/base/dates';
import { type ShichenRow, shichenOf } from './shichen';

/** Hours; China's offset, assumed when none is given. */
export const DEFAULT_UTC_OFFSET = 8;

/** The periods in which China's clocks stood an hour ahead: from the start, until before the end. */
export const CHINA_DST_PERIODS = [
  ['1986-05-04 02:00', '1986-09-14 02:00'],
  ['1987-04-12 02:00', '1987-09-13 02:00'],
  ['1988-04-10 02:00', '1988-09-11 02:00'],
  ['1989-04-16 02:00', '1989-09-17 02:00'],
  ['1990-04-15 02:00', '1990-09-16 02:00'],
  ['1991-04-14 02:00', '1991-09-15 02:00'],
] as const;

/** Cities with China's offset that went their own way with summer time. */
const CLOCKS_OF_THEIR_OWN: ReadonlySet<string> = new Set(
  '香港 澳门 台北 高雄 台中 台南 新加坡 吉隆坡 马尼拉 珀斯'.split(' '),
);

const MINUTES_A_DAY = 1440;

/** A place as far as its clocks go. */
export interface ClockPlace {
  utcOffset: number;
  /** As the city table has it. */
  placeName?: string | null;
}

/** What a sundial shows when the clock shows this, and why. */
export interface SolarTimeResult {
  clock: TimeText;
  date: DateText;
  /** Degrees east. */
  longitude: number;
  utcOffset: number;
  /** The zone's own longitude, in degrees. */
  meridian: number;
  /** Minutes to one decimal, as are the next three. */
  longitudeMinutes: number;
  eotMinutes: number;
  dstMinutes: 0 | -60;
  totalMinutes: number;
  dstApplied: boolean;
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
  /** Whether the clock runs an hour ahead of `utcOffset`. China's old summers are known without it. */
  daylightSaving?: boolean;
}

/** How many minutes the sundial is ahead of an even clock on a day of the year. */
export function equationOfTimeMinutes(year: number, month: number, day: number): number {
  const dayOfYear = daysBetween(ymd(year, 1, 1), ymd(year, month, day)) + 1;
  const angle = (2 * Math.PI * (dayOfYear - 81)) / 364;
  return 9.87 * Math.sin(2 * angle) - 7.53 * Math.cos(angle) - 1.5 * Math.sin(angle);
}

/**
 * Whether a place's clocks went with China's. A nameless place with the same offset counts as one of them.
 */
export function hasChinaClocks({ utcOffset, placeName }: ClockPlace): boolean {
  return utcOffset === DEFAULT_UTC_OFFSET && !CLOCKS_OF_THEIR_OWN.has(placeName ?? '');
}

/** Whether a place's clocks showed this moment while they stood an hour ahead with China's. */
export function isSummerTime(place: ClockPlace, { date, time }: Moment): boolean {
  const { year, month, day } = parseDate(date);
  const { hour, minute } = parseTime(time);
  return hasChinaClocks(place) && inChinaDst(year, month, day, hour, minute);
}

/** Whether a clock in China showed this time while it stood an hour ahead. */
export function inChinaDst(
  year: number,
  month: number,
  day: number,
  hour: number,
  minute: number,
): boolean {
  const reading = `${ymd(year, month, day)} ${hm(hour, minute)}`;
  return CHINA_DST_PERIODS.some(([start, end]) => start <= reading && reading < end);
}

/** The periods as rows for a table. */
export function chinaDstWindows(): { year: number; start: string; end: string }[] {
  return CHINA_DST_PERIODS.map(([start, end]) => ({ year: Number(start.slice(0, 4)), start, end }));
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
  daylightSaving = false,
}: ClockReading): SolarTimeResult {
  const { year, month, day } = parseDate(date);
  const { hour, minute } = parseTime(time);
  if (typeof longitude !== 'number' || !Number.isFinite(longitude)) {
    throw new Error('longitude is required');
  }
  const dstApplied =
    dstAdjust && (daylightSaving || isSummerTime({ utcOffset, placeName }, { date, time }));
  const dstMinutes = dstApplied ? -60 : 0;
  const total = trueSolarCorrectionMinutes(longitude, utcOffset, year, month, day) + dstMinutes;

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
    dstMinutes,
    totalMinutes: round1(total),
    dstApplied,
    trueSolar,
    minutesAhead,
    trueSolarDate: addDays(clockDate, dayShift),
    dayShift,
    shichen: shichenOf(parseTime(trueSolar).hour),
    clockShichen: shichenOf(hour),
  };
}

function longitudeMinutes(longitude: number, utcOffset: number): number {
  return 4 * (longitude - utcOffset * 15);
}

function round1(value: number): number {
  return Math.round(value * 10) / 10;
}
