import {
  dateOfDayNumber,
  dayNumber,
  type Moment,
  minutesOfTime,
  parseDate,
  timeOfMinutes,
} from '@/base/dates';
import { type ChartInput, NOON } from '@/daily/birthdays/birth/birth';
import {
  hourPillarsFor,
  monthPillarsFor,
  SIXTY,
  type StemBranch,
  stemOf,
} from '@/daily/calendar/ganZhi';
import { trueSolarCorrectionMinutes } from '@/daily/calendar/hours/solarTime';
import { clockShiftAt, DEFAULT_UTC_OFFSET } from '@/daily/calendar/hours/standardTime';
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

/** The first and the last minute in which some pillars hold, by the sun. */
export interface ReverseWindow {
  start: Moment;
  end: Moment;
}

export interface FoundBirth
  extends Pick<ChartInput, 'date' | 'time' | 'hourKnown' | 'assumedTime'> {
  /** The clocks stood an hour ahead. */
  dst: boolean;
}

const DAY_MINUTES = 1440;
const HOUR_MINUTES = 120;
/** The day and its first double-hour begin at eleven in the evening. */
const BEFORE_MIDNIGHT = 60;

/**
 * Every window in which the pillars hold, the earliest first. Each pillar holds over a span of
 * minutes, and the window is what they share. Months are shorter than sixty days, so that a year has
 * one window at most.
 */
export function reverseBazi({ year, month, day, hour }: ReverseQuery): ReverseWindow[] {
  const monthPlace = monthPillarsFor(stemOf(year)).indexOf(month);
  const hourPlace = hour ? hourPillarsFor(stemOf(day)).indexOf(hour) : 0;
  if (monthPlace < 0 || hourPlace < 0) return [];
  return yearsOf(year).flatMap((each) => {
    const monthStart = startOfMonth(each, monthPlace);
    const monthEnd = startOfMonth(each, monthPlace + 1);
    const hourStart = startOfDay(day, monthStart) + hourPlace * HOUR_MINUTES;
    const hourEnd = hourStart + (hour ? HOUR_MINUTES : DAY_MINUTES);
    const start = Math.max(monthStart, hourStart);
    const end = Math.min(monthEnd, hourEnd);
    return start < end ? [{ start: momentOf(start), end: momentOf(end - 1) }] : [];
  });
}

/** A birth whose chart has the pillars of a window: in its middle, by the clocks of Beijing. */
export function birthIn(window: ReverseWindow, hourKnown: boolean): FoundBirth {
  const middle = Math.floor((minuteOf(window.start) + minuteOf(window.end)) / 2);
  const clock = clockForPillarTime(momentOf(middle));
  // Without an hour, noon may lie on the other side of a solar term.
  return hourKnown
    ? { ...clock, hourKnown }
    : { ...clock, hourKnown, time: NOON, assumedTime: clock.time };
}

/** What the clocks of Beijing showed at a moment by the sun over their meridian. */
function clockForPillarTime(moment: Moment): Moment & { dst: boolean } {
  const { year, month, day } = parseDate(moment.date);
  const { longitude, utcOffset } = BEIJING;
  const ahead = trueSolarCorrectionMinutes(longitude, utcOffset, year, month, day);
  const standard = minuteOf(moment) - Math.round(ahead);
  const { minutes } = clockShiftAt(BEIJING, momentOf(standard));
  return { ...momentOf(standard + minutes), dst: minutes !== 0 };
}

function yearsOf(pillar: StemBranch): number[] {
  const all = Array.from({ length: DEFAULT_TO - DEFAULT_FROM + 1 }, (_, i) => DEFAULT_FROM + i);
  return all.filter((year) => yearPillar(year) === pillar);
}

/** The first minute that begins within a month of a year, the twelfth being followed by the next spring. */
function startOfMonth(year: number, place: number): number {
  const term = place === 12 ? monthTerm(year + 1, 0) : monthTerm(year, place);
  return minuteOf(term) + (term.second > 0 ? 1 : 0);
}

/** The start of the first day with the given pillar that ends after the given minute. */
function startOfDay(pillar: StemBranch, from: number): number {
  const first = Math.floor((from + BEFORE_MIDNIGHT) / DAY_MINUTES);
  const place = SIXTY.indexOf(dayPillar(dateOfDayNumber(first)));
  const wait = (SIXTY.indexOf(pillar) - place + 60) % 60;
  return (first + wait) * DAY_MINUTES - BEFORE_MIDNIGHT;
}

/** Minutes since 1970, on a clock that nobody moves. */
function minuteOf({ date, time }: Moment): number {
  return dayNumber(date) * DAY_MINUTES + minutesOfTime(time);
}

function momentOf(minute: number): Moment {
  return { date: dateOfDayNumber(Math.floor(minute / DAY_MINUTES)), time: timeOfMinutes(minute) };
}
