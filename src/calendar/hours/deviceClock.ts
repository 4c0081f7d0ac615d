import { type DateText, parseDate, parseTime, type TimeText } from '@/dates';

/**
 * Whether the device's clock, when it shows this, runs an hour ahead of a standard time because of
 * daylight saving. A clock of another zone doesn't count: Tokyo's is ahead of Beijing's for good.
 */
export function keepsDaylightSaving(utcOffset: number, date: DateText, time: TimeText): boolean {
  const { year, month, day } = parseDate(date);
  const { hour, minute } = parseTime(time);
  // Of a year past, because some zones have since stayed ahead, as Vancouver's has.
  const standard = Math.min(offsetAt(2025, 1), offsetAt(2025, 7));
  return standard === utcOffset && offsetAt(year, month, day, hour, minute) === utcOffset + 1;
}

/** The device's hours ahead of UTC. */
function offsetAt(year: number, month: number, day = 1, hour = 0, minute = 0): number {
  return -new Date(year, month - 1, day, hour, minute).getTimezoneOffset() / 60;
}
