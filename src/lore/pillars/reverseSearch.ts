import {
  dateOfDayNumber,
  dayNumber,
  type Moment,
  minutesOfTime,
  parseDate,
  timeOfMinutes,
} from '@/base/dates';
import { type ChartInput, NOON, type Sect } from '@/daily/birthdays/birth/birth';
import {
  GAN,
  hourPillarsFor,
  isStemBranch,
  monthPillarsFor,
  SIXTY,
  type StemBranch,
  stemAt,
  stemOf,
} from '@/daily/calendar/ganZhi';
import { trueSolarCorrectionMinutes } from '@/daily/calendar/hours/solarTime';
import { DEFAULT_UTC_OFFSET, inChinaDst } from '@/daily/calendar/hours/standardTime';
import { dayPillar, monthTerm, yearPillar } from './luck';

/** The years that are searched; each begins with its spring. */
export const DEFAULT_FROM = 1900;
export const DEFAULT_TO = 2100;

/** The assumed place of a birth of which only the pillars are known: the meridian of China's clocks. */
export const BEIJING = {
  calendar: 'solar',
  leapMonth: false,
  trueSolarTime: true,
  longitude: 120,
  utcOffset: DEFAULT_UTC_OFFSET,
} as const;

export interface ReverseQuery {
  year: StemBranch;
  month: StemBranch;
  day: StemBranch;
  /** Null when it isn't known. */
  hour: StemBranch | null;
}

/** What keeps four pillars from being anybody's. */
interface PillarError {
  code: 'badPillar' | 'monthMismatch' | 'hourMismatch';
  message: string;
}

/** The first and the last minute in which some pillars hold, by the sun. */
export interface ReverseWindow {
  start: Moment;
  end: Moment;
  /** How their days are counted. */
  sect: Sect;
}

export interface FoundBirth
  extends Pick<ChartInput, 'date' | 'time' | 'hourKnown' | 'assumedTime' | 'sect'> {
  /** The clocks stood an hour ahead. */
  dst: boolean;
}

const DAY_MINUTES = 1440;
const HOUR_MINUTES = 120;
/** The first double-hour begins at eleven in the evening. */
const BEFORE_MIDNIGHT = 60;

/** The first thing that is wrong with pillars as somebody has written them, or null. @public */
export function validate(
  query: Readonly<Record<'year' | 'month' | 'day', string> & { hour: string | null }>,
  { sect = 1 }: Pick<ChartInput, 'sect'> = {},
): PillarError | null {
  const { year, month, day, hour } = query;
  const bad = (label: string, value: string): PillarError => ({
    code: 'badPillar',
    message: `${label}「${value}」不是六十甲子之一`,
  });
  if (!isStemBranch(year)) return bad('年柱', year);
  if (!isStemBranch(month)) return bad('月柱', month);
  if (!isStemBranch(day)) return bad('日柱', day);
  if (hour && !isStemBranch(hour)) return bad('时柱', hour);
  const months = monthPillarsFor(stemOf(year));
  if (!months.some((each) => each === month)) {
    const message = `${stemOf(year)}年的月柱只能是 ${months.join('、')}（五虎遁），没有「${month}」`;
    return { code: 'monthMismatch', message };
  }
  const hours = hourPillarsOn(day, sect);
  if (hour && !hours.some((each) => each === hour)) {
    const message = `${stemOf(day)}日的时柱只能是 ${hours.join('、')}（五鼠遁），没有「${hour}」`;
    return { code: 'hourMismatch', message };
  }
  return null;
}

/**
 * Every window in which the pillars hold, the earliest first. Each pillar holds over a span of
 * minutes, and the window is what they share. Months are shorter than sixty days, so that a year has
 * one window at most.
 */
export function reverseBazi(
  { year, month, day, hour }: ReverseQuery,
  { sect = 1 }: Pick<ChartInput, 'sect'> = {},
): ReverseWindow[] {
  const monthPlace = monthPillarsFor(stemOf(year)).indexOf(month);
  if (monthPlace < 0) return [];
  const [hourStart, hourEnd] = hoursOf(day, hour, sect);
  return yearsOf(year).flatMap((each) => {
    const monthStart = startOfMonth(each, monthPlace);
    const monthEnd = startOfMonth(each, monthPlace + 1);
    const midnight = midnightOf(day, monthStart);
    const start = Math.max(monthStart, midnight + hourStart);
    const end = Math.min(monthEnd, midnight + hourEnd);
    return start < end ? [{ start: momentOf(start), end: momentOf(end - 1), sect }] : [];
  });
}

/** A birth whose chart has the pillars of a window: in its middle, by the clocks of Beijing. */
export function birthIn(window: ReverseWindow, hourKnown: boolean): FoundBirth {
  const middle = Math.floor((minuteOf(window.start) + minuteOf(window.end)) / 2);
  const clock = clockForPillarTime(momentOf(middle));
  // Without an hour, noon may lie on the other side of a solar term.
  const birth = { ...clock, hourKnown, sect: window.sect };
  return hourKnown ? birth : { ...birth, time: NOON, assumedTime: clock.time };
}

/** What the clocks of Beijing showed at a moment by the sun over their meridian. */
function clockForPillarTime(moment: Moment): Moment & { dst: boolean } {
  const sun = minuteOf(moment);
  const standard = sun - sunAheadAt(sun);
  const dst = inChinaDst(momentOf(standard));
  return { ...momentOf(standard + (dst ? 60 : 0)), dst };
}

function yearsOf(pillar: StemBranch): number[] {
  const all = Array.from({ length: DEFAULT_TO - DEFAULT_FROM + 1 }, (_, i) => DEFAULT_FROM + i);
  return all.filter((year) => yearPillar(year) === pillar);
}

/**
 * What the sun showed in the first minute that begins within a month of a year, the twelfth being followed by
 * the next spring.
 */
function startOfMonth(year: number, place: number): number {
  const term = place === 12 ? monthTerm(year + 1, 0) : monthTerm(year, place);
  const standard = minuteOf(term) + (term.second > 0 ? 1 : 0);
  return standard + sunAheadAt(standard);
}

/** By how many minutes the sun over the meridian was ahead of its standard time. */
function sunAheadAt(standard: number): number {
  const { year, month, day } = parseDate(momentOf(standard).date);
  const { longitude, utcOffset } = BEIJING;
  return Math.round(trueSolarCorrectionMinutes(longitude, utcOffset, year, month, day));
}

/**
 * From when to when an hour lasts, in minutes from the midnight of its day; the whole day without one. What
 * is no hour of the day ends before it begins.
 */
function hoursOf(day: StemBranch, hour: StemBranch | null, sect: Sect): [number, number] {
  const dayStart = sect === 2 ? 0 : -BEFORE_MIDNIGHT;
  const dayEnd = dayStart + DAY_MINUTES;
  if (!hour) return [dayStart, dayEnd];
  const start = hourPillarsOn(day, sect).indexOf(hour) * HOUR_MINUTES - BEFORE_MIDNIGHT;
  return [Math.max(dayStart, start), Math.min(dayEnd, start + HOUR_MINUTES)];
}

/** The double-hours of a day; one that ends at midnight has the first of the next day as well. */
function hourPillarsOn(day: StemBranch, sect: Sect): StemBranch[] {
  const stem = stemOf(day);
  const next = stemAt(GAN.indexOf(stem) + 1);
  return [...hourPillarsFor(stem), ...(sect === 2 ? hourPillarsFor(next).slice(0, 1) : [])];
}

/** The first midnight of a day with the given pillar, from the day of the given minute on. */
function midnightOf(pillar: StemBranch, from: number): number {
  const first = Math.floor(from / DAY_MINUTES);
  const place = SIXTY.indexOf(dayPillar(dateOfDayNumber(first)));
  const wait = (SIXTY.indexOf(pillar) - place + 60) % 60;
  return (first + wait) * DAY_MINUTES;
}

/** Minutes since 1970, on a clock that nobody moves. */
function minuteOf({ date, time }: Moment): number {
  return dayNumber(date) * DAY_MINUTES + minutesOfTime(time);
}

function momentOf(minute: number): Moment {
  return { date: dateOfDayNumber(Math.floor(minute / DAY_MINUTES)), time: timeOfMinutes(minute) };
}
