import { type DateText, dateText, type TimeText, timeText } from './dates';

/** Says what some clock shows at an instant. */
export type Clock = (instant: Date) => { date: DateText; time: TimeText };

/** The app is younger. A clock that shows an earlier time has lost the right one with an empty battery. */
export const EARLIEST = new Date(2025, 0, 1);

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
      const [date = '', time = ''] = format.format(instant).match(/[\d-]{8,}|\d\d:\d\d/g) ?? [];
      // The first thousand years are written without their zeros.
      return { date: date.padStart(10, '0'), time };
    };
  } catch {
    return null;
  }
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

/** The instant at which UTC has a date and a time. */
export function utcInstant(date: DateText, time: TimeText): number {
  return Date.parse(`${date}T${time}Z`);
}
