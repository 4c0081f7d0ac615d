import { clockIn, deviceClock, instantOn, utcClock, utcInstant } from '@/base/clocks';
import { type DateText, dateText, type TimeText, timeText } from '@/base/dates';
import { type ClockPlace, clockOf, clockShiftAt } from './standardTime';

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
  // Only old dates need the other clock, and to make it takes a tenth of the app's start.
  const clock = (date < '1970' && clockIn()) || deviceClock;
  const hoursAhead = (day: DateText, shown: TimeText = '00:00') =>
    (utcInstant(day, shown) - Number(instantOn(clock, day, shown))) / HOUR_MS;
  // Takes a past year, because some zones have since kept summer time for good, as Vancouver's has.
  const standard = Math.min(hoursAhead('2025-01-01'), hoursAhead('2025-07-01'));
  return standard === utcOffset && hoursAhead(date, time) === utcOffset + 1;
}

/**
 * What the clocks of a place show at an instant, wherever the device is. Where the place's time zone
 * isn't known, only the device's own tells of daylight saving.
 */
export function clockAt(instant: Date, place: ClockPlace): PlaceClock {
  const there = clockOf(place)?.(instant);
  if (there) return { ...there, daylightSaving: clockShiftAt(place, there).isSummerTime };
  const { utcOffset } = place;
  const daylightSaving = keepsDaylightSaving(utcOffset, dateText(instant), timeText(instant));
  const ahead = (utcOffset + (daylightSaving ? 1 : 0)) * HOUR_MS;
  return { ...utcClock(new Date(Number(instant) + ahead)), daylightSaving };
}
