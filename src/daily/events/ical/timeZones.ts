import { type Clock, clockIn, utcClock } from '@/base/clocks';
import { nthWeekdayOf, parseDate } from '@/base/dates';
import { type IcsBlock, textIn, valueIn } from './block';
import { parseMoment } from './moment';
import { DAY_CODES, ruleParts } from './recurrenceRule';
import { unescapeText } from './text';

/** Gives the clock of a time zone that a file names, or null when nothing tells what it shows. */
export type TimeZones = (name: string) => Clock | null;

const MINUTE_MS = 60_000;

/** The zones that the device knows, and those that only the file itself describes. */
export function timeZonesOf(blocks: IcsBlock[]): TimeZones {
  const zones = blocks.filter((block) => block.name === 'VTIMEZONE');
  const known = new Map<string, Clock | null>();
  return (name) => {
    let clock = known.get(name);
    if (clock === undefined) {
      // Outlook's names have commas, which are escaped in one place and not always in the other.
      const zone = zones.find((each) => textIn(each.properties, 'TZID') === unescapeText(name));
      const described = describedClock(zone?.parts ?? []) ?? clockOfOffset(name);
      // CST is China's time to one program and Chicago's to another; Asia/Shanghai is the same to all.
      clock = name.includes('/') ? (clockIn(name) ?? described) : (described ?? clockIn(name));
      known.set(name, clock);
    }
    return clock;
  };
}

/** A clock from the offsets that a VTIMEZONE lists. At any instant, the one that began last counts. */
function describedClock(parts: IcsBlock[]): Clock | null {
  const offsets = parts.flatMap((part) => {
    const ahead = minutesIn(valueIn(part.properties, 'TZOFFSETTO'));
    return ahead === null ? [] : { name: part.name, ahead, beginIn: beginsOf(part) };
  });
  // Standard time counts where none of them does.
  const first = offsets.find(({ name }) => name === 'STANDARD') ?? offsets[0];
  if (!first) return null;
  const known = new Map<number, { ahead: number; begin: number }[]>();
  /** All that may count for an instant of a year, the latest first. */
  const beginsFor = (year: number) => {
    const begins =
      known.get(year) ??
      offsets
        .flatMap(({ ahead, beginIn }) =>
          [year - 1, year].map((each) => ({ ahead, begin: beginIn(each) })),
        )
        .filter(({ begin }) => !Number.isNaN(begin))
        .sort((a, b) => b.begin - a.begin);
    known.set(year, begins);
    return begins;
  };
  return (instant) => {
    const begins = beginsFor(instant.getUTCFullYear());
    const { ahead } = begins.find(({ begin }) => begin <= instant.getTime()) ?? first;
    return clockAhead(ahead)(instant);
  };
}

/** The clock of a zone whose name tells what it shows, as "GMT+08:00" does. */
function clockOfOffset(name: string): Clock | null {
  const ahead = minutesIn(name.replace(/^(?:GMT|UTC)/, ''));
  return ahead === null ? null : clockAhead(ahead);
}

const clockAhead =
  (minutes: number): Clock =>
  (instant) =>
    utcClock(new Date(instant.getTime() + minutes * MINUTE_MS));

/** Gives the instant at which an offset begins in a year; NaN for a year in which it doesn't. */
function beginsOf(part: IcsBlock): (year: number) => number {
  const start = parseMoment(valueIn(part.properties, 'DTSTART'), utcClock);
  const rule = ruleParts(valueIn(part.properties, 'RRULE'));
  const [, nth, weekday = ''] = /^([+-]?\d)([A-Z]{2})$/.exec(rule.get('BYDAY') ?? '') ?? [];
  const until = rule.get('UNTIL');
  const before = minutesIn(valueIn(part.properties, 'TZOFFSETFROM')) ?? 0;
  return (year) => {
    // Without a rule of the usual form, the offset began only once.
    const date = nth
      ? nthWeekdayOf(year, Number(rule.get('BYMONTH')), DAY_CODES.indexOf(weekday), Number(nth))
      : start?.date;
    if (!start || !date || date < start.date) return Number.NaN;
    // Summer time ends within months, even if the file doesn't tell when.
    if (part.name === 'DAYLIGHT' && parseDate(date).year !== year) return Number.NaN;
    if (until && date.replaceAll('-', '') > until.slice(0, 8)) return Number.NaN;
    return Date.parse(`${date}T${start.time ?? '00:00'}Z`) - before * MINUTE_MS;
  };
}

/** -0330 gives -210, in minutes. */
function minutesIn(offset: string): number | null {
  const [, sign, hours, minutes] = /^([+-])(\d\d):?(\d\d)/.exec(offset) ?? [];
  if (!sign) return null;
  return (Number(hours) * 60 + Number(minutes)) * (sign === '-' ? -1 : 1);
}
