import {
  type DateText,
  dateText,
  parseDate,
  parseTime,
  type TimeText,
  timeText,
} from '@/base/dates';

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
  const { year, month, day } = parseDate(date);
  const { hour, minute } = parseTime(time);
  // Takes a past year, because some zones have since kept summer time for good, as Vancouver's has.
  const standard = Math.min(offsetAt(2025, 1), offsetAt(2025, 7));
  return standard === utcOffset && offsetAt(year, month, day, hour, minute) === utcOffset + 1;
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

/** The device's hours ahead of UTC. */
function offsetAt(year: number, month: number, day = 1, hour = 0, minute = 0): number {
  return -new Date(year, month - 1, day, hour, minute).getTimezoneOffset() / 60;
}
