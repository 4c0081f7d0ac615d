import {
  type DateText,
  dateText,
  isDateText,
  isTimeText,
  type TimeText,
  timeText,
} from '@/base/dates';

/** What a calendar and a clock show; the time is null for a whole day. */
export interface Moment {
  date: DateText;
  time: TimeText | null;
}

/** Says what some clock shows at an instant. */
export type Clock = (instant: Date) => { date: DateText; time: TimeText };

/** The clock that the user lives by. */
export const deviceClock: Clock = (instant) => ({
  date: dateText(instant),
  time: timeText(instant),
});

export const utcClock: Clock = (instant) => {
  const shown = instant.toISOString();
  return { date: shown.slice(0, 10), time: shown.slice(11, 16) };
};

/** The clock of a time zone such as Europe/Berlin, or null where the device doesn't know the name. */
export function clockIn(timeZone: string): Clock | null {
  try {
    // The Swedish format is 2024-05-01 09:00, as this app writes dates and times.
    const format = new Intl.DateTimeFormat('sv-SE', {
      timeZone,
      year: 'numeric',
      month: '2-digit',
      day: '2-digit',
      hour: '2-digit',
      minute: '2-digit',
      // A phone set to twelve hours would show these here, too.
      hourCycle: 'h23',
    });
    return (instant) => {
      const [date = '', time = ''] = format.format(instant).match(/[\d-]{10}|\d\d:\d\d/g) ?? [];
      return { date, time };
    };
  } catch {
    return null;
  }
}

/** For whole days, midnight in UTC stands for its date, whatever the other clock shows. */
export function clockOfDays(otherwise: Clock): Clock {
  return (instant) => (utcClock(instant).time === '00:00' ? utcClock(instant) : otherwise(instant));
}

/** The instant at which a clock shows a date and a time. */
export function instantOn(clock: Clock, date: DateText, time: TimeText): Date {
  const shown = utcInstant(date, time);
  const ahead = (instant: number) => {
    const there = clock(new Date(instant));
    return utcInstant(there.date, there.time) - instant;
  };
  // The first guess may lie on the other side of a clock change.
  return new Date(shown - ahead(shown - ahead(shown)));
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
  return utc ? clock(new Date(utcInstant(date, time))) : { date, time };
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

function utcInstant(date: DateText, time: TimeText): number {
  return Date.parse(`${date}T${time}Z`);
}
