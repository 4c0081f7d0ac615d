import { clockIn, deviceClock, instantOn, utcInstant } from '@/base/clocks';
import { type DateText, dateText, type TimeText, timeText } from '@/base/dates';

const HOUR_MS = 3_600_000;

/** A place's clock at an instant. */
export interface PlaceClock {
  date: DateText;
  time: TimeText;
  /** It runs an hour ahead of the place's standard time. */
  daylightSaving: boolean;
}

/**
 * Whether the device's clock, when it shows this, runs an hour ahead of a standard time because of
 * daylight saving. A clock of another zone doesn't count: Tokyo's is ahead of Beijing's for good.
 */
export function keepsDaylightSaving(utcOffset: number, date: DateText, time: TimeText): boolean {
  const clock = clockIn() ?? deviceClock;
  const hoursAhead = (day: DateText, shown: TimeText = '00:00') =>
    (utcInstant(day, shown) - Number(instantOn(clock, day, shown))) / HOUR_MS;
  // Takes a past year, because some zones have since kept summer time for good, as Vancouver's has.
  const standard = Math.min(hoursAhead('2025-01-01'), hoursAhead('2025-07-01'));
  return standard === utcOffset && hoursAhead(date, time) === utcOffset + 1;
}

/**
 * What the clocks of a place show at an instant, wherever the device is. Only the device's own zone
 * tells of daylight saving; a place elsewhere is taken to keep its standard time.
 */
export function clockAt(instant: Date, utcOffset: number): PlaceClock {
  const daylightSaving = keepsDaylightSaving(utcOffset, dateText(instant), timeText(instant));
  const ahead = (utcOffset + (daylightSaving ? 1 : 0)) * HOUR_MS;
  const there = new Date(Number(instant) + ahead).toISOString();
  return { date: there.slice(0, 10), time: there.slice(11, 16), daylightSaving };
}
