import { type Clock, utcClock, utcInstant } from '@/base/clocks';
import { type DateText, isDateText, isTimeText, type TimeText } from '@/base/dates';

/** What a calendar and a clock show; the time is null for a whole day. */
export interface Moment {
  date: DateText;
  time: TimeText | null;
}

/** For whole days, the first and last minute of a day in UTC stand for its date, whatever the other clock shows. */
export function clockOfDays(otherwise: Clock): Clock {
  return (instant) => {
    const inUtc = utcClock(instant);
    return ['00:00', '23:59'].includes(inUtc.time) ? inUtc : otherwise(instant);
  };
}

/**
 * Reads 20240501, 20240501T0900 or 20240501T090000, as written or, with a Z at the end, as the clock
 * shows it. Null for any other text, and for a day or a time that doesn't exist.
 */
export function parseMoment(text: string, clock: Clock): Moment | null {
  const match = /^(\d{4})(\d{2})(\d{2})(?:T(\d{2})(\d{2})(?:\d{2})?(Z)?)?$/.exec(text.trim());
  if (!match) return null;
  const [, year, month, day, hour, minute, utc] = match;
  const date = `${year}-${month}-${day}`;
  if (!isDateText(date)) return null;
  if (!hour) return { date, time: null };
  const time = `${hour}:${minute}`;
  if (!isTimeText(time)) return null;
  // These years stand for "ever", and other clocks may show one then that no date has.
  if (!utc || year === '0001' || year === '9999') return { date, time };
  return clock(new Date(utcInstant(date, time)));
}

/** An instant written as 20240501T080000Z in the form of JSON; nothing for any other text. */
export function parseStamp(text: string): string | undefined {
  const [, date, time] = /^(\d{8})T(\d{6})Z$/.exec(text) ?? [];
  if (!date || !time) return undefined;
  const instant = new Date(
    `${date.replace(/(..)(..)$/, '-$1-$2')}T${time.replace(/(..)(..)$/, ':$1:$2')}Z`,
  );
  return Number.isNaN(instant.getTime()) ? undefined : instant.toISOString();
}
