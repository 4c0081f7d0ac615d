import { type DateText, isDateText, isTimeText, type TimeText } from '@/dates';

/** What a calendar and a clock show; the time is null for a whole day. */
export interface Moment {
  date: DateText;
  time: TimeText | null;
}

/** Says what some clock shows at an instant. */
export type Clock = (instant: Date) => Moment;

export function clockAt(utcOffset: number): Clock {
  return (instant) => {
    const shown = new Date(instant.getTime() + utcOffset * 3_600_000).toISOString();
    return { date: shown.slice(0, 10), time: shown.slice(11, 16) };
  };
}

/** The clock of a named time zone, or the other one where the device doesn't know the zone. */
export function clockIn(timeZone: string, otherwise: Clock): Clock {
  return (instant) => {
    try {
      // Sweden writes dates and times as they are written here.
      const [date = '', time = ''] = instant.toLocaleString('sv-SE', { timeZone }).split(' ');
      return { date, time: time.slice(0, 5) };
    } catch {
      return otherwise(instant);
    }
  };
}

/** For whole days, midnight in UTC stands for the date, wherever the other clock is. */
export function clockOfDays(otherwise: Clock): Clock {
  const utc = clockAt(0);
  return (instant) => (utc(instant).time === '00:00' ? utc(instant) : otherwise(instant));
}

/**
 * Reads 20240501, 20240501T0900 or 20240501T090000, as written or, with a Z at the end, as the clock
 * shows it. Null for any other text; whether the day exists is left to the event's own check.
 */
export function parseMoment(text: string, clock: Clock): Moment | null {
  const match = /^(\d{4})(\d{2})(\d{2})(?:T(\d{2})(\d{2})(?:\d{2})?(Z)?)?$/.exec(text.trim());
  if (!match) return null;
  const [, year, month, day, hour, minute, utc] = match;
  const date = `${year}-${month}-${day}`;
  if (!hour) return { date, time: null };
  const time = `${hour}:${minute}`;
  return utc && isDateText(date) && isTimeText(time)
    ? clock(new Date(`${date}T${time}Z`))
    : { date, time };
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
