import { type Clock, clockIn, instantOn, utcClock, utcInstant } from '@/base/clocks';
import { later, type Moment } from '@/base/dates';
import { timeZoneOf } from '@/base/places/timeZones';

/** Hours; China's offset, assumed when none is given. */
export const DEFAULT_UTC_OFFSET = 8;

/** The periods in which China's clocks stood an hour ahead: from the start, until before the end. */
const CHINA_DST_PERIODS = [
  ['1986-05-04 02:00', '1986-09-14 02:00'],
  ['1987-04-12 02:00', '1987-09-13 02:00'],
  ['1988-04-17 02:00', '1988-09-11 02:00'],
  ['1989-04-16 02:00', '1989-09-17 02:00'],
  ['1990-04-15 02:00', '1990-09-16 02:00'],
  ['1991-04-14 02:00', '1991-09-15 02:00'],
] as const;

/** A place as far as its clocks go. */
export interface ClockPlace {
  /** Hours, as they are there now without daylight saving. */
  utcOffset: number;
  /** As the city table has it. */
  placeName?: string | null;
}

/** How the clocks of a place stood to the standard time that it has now. */
export interface ClockShift {
  /** By how many minutes they were ahead; negative where they were behind. */
  minutes: number;
  /** They were because of daylight saving, and not because the place had another standard time. */
  isSummerTime: boolean;
  /** No clock there showed the moment: that night they were put forward beyond it. */
  isSkipped?: true;
}

export const NO_SHIFT: ClockShift = { minutes: 0, isSummerTime: false };
const SUMMER_TIME: ClockShift = { minutes: 60, isSummerTime: true };

const HOUR_MS = 3_600_000;
const MINUTE_MS = 60_000;
/** Before any change of a clock that left out the moment after them. */
const MINUTES_BEFORE_CHANGE = -180;

/** To make such a clock takes long on phones. */
const clocks = new Map<string, Clock | null>();

/** What the clocks of a place show at an instant: its standard time, where they aren't known. */
export function clockAt(instant: Date, place: ClockPlace): Moment {
  const there = clockOf(place)?.(instant);
  return there ?? utcClock(new Date(Number(instant) + place.utcOffset * HOUR_MS));
}

/** Whether it is known how the clocks of a place went. */
export function knowsClocksOf(place: ClockPlace): boolean {
  return clockOf(place) !== null || hasChinaClocks(place);
}

/**
 * What to take off when the clocks of a place showed a moment, to have it in standard time. A moment that they
 * left out is taken as it would have been, had they not been put forward.
 */
export function clockShiftAt(place: ClockPlace, shown: Moment): ClockShift {
  return wasLeftOut(place, shown)
    ? { ...shiftOf(place, later(shown, MINUTES_BEFORE_CHANGE)), isSkipped: true }
    : shiftOf(place, shown);
}

function wasLeftOut(place: ClockPlace, shown: Moment): boolean {
  const clock = clockOf(place);
  if (!clock) return hasChinaClocks(place) && inChinaDst(shown) && !inChinaDst(later(shown, -60));
  const nearest = clock(instantOn(clock, shown.date, shown.time));
  const missed = utcInstant(nearest.date, nearest.time) - utcInstant(shown.date, shown.time);
  // Clocks of long ago also had seconds, which don't show here.
  return Math.abs(missed) > MINUTE_MS;
}

function shiftOf(place: ClockPlace, shown: Moment): ClockShift {
  const clock = clockOf(place);
  if (!clock) return hasChinaClocks(place) && inChinaDst(shown) ? SUMMER_TIME : NO_SHIFT;
  const aheadAt = ({ date, time }: Moment) =>
    (utcInstant(date, time) - Number(instantOn(clock, date, time))) / MINUTE_MS -
    60 * place.utcOffset;
  const minutes = aheadAt(shown);
  if (minutes === 0) return NO_SHIFT;
  const [winter, summer] = ['01-01', '07-01'].map((day) =>
    aheadAt({ date: `${shown.date.slice(0, 4)}-${day}`, time: '12:00' }),
  ) as [number, number];
  return { minutes, isSummerTime: minutes > 0 && Math.min(winter, summer) === 0 };
}

/** Whether a clock in China showed this moment while it stood an hour ahead. */
export function inChinaDst({ date, time }: Moment): boolean {
  const reading = `${date} ${time}`;
  return CHINA_DST_PERIODS.some(([start, end]) => start <= reading && reading < end);
}

/** The periods as rows for a table. */
export function chinaDstWindows(): { year: number; start: string; end: string }[] {
  return CHINA_DST_PERIODS.map(([start, end]) => ({ year: Number(start.slice(0, 4)), start, end }));
}

/** A place with China's offset that has no clocks of its own counts as one in China. */
function hasChinaClocks(place: ClockPlace): boolean {
  return place.utcOffset === DEFAULT_UTC_OFFSET && !timeZoneOf(place.placeName ?? '');
}

/** Null for China, and for places whose time zone isn't known. */
function clockOf({ placeName }: ClockPlace): Clock | null {
  const zone = timeZoneOf(placeName ?? '');
  if (!zone) return null;
  let clock = clocks.get(zone);
  if (clock === undefined) {
    clock = clockIn(zone);
    clocks.set(zone, clock);
  }
  return clock;
}
