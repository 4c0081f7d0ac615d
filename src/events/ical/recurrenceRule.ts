/*
 * Translates between an event's repeat and the text of an iCalendar RRULE. Writing joins a
 * frequency, an interval and an end; reading splits the rule into a map, refuses what it doesn't
 * know, matches the rest against the event's start and then works out the end. A rule that no
 * repeat can express is returned as a reason in Chinese, not thrown, so the caller can keep the
 * first occurrence and warn.
 */
import { addDays, type DateText, isDateText, parseDate, weekdayOf } from '@/dates';
import { type Event, INTERVAL_REPEATS, MAX_INTERVAL } from '../event';
import { type Clock, type Moment, parseMoment } from './moment';

/** What a rule says of an event, or why an event can't say it. */
export type RuleReading =
  | (Pick<Event, 'repeat' | 'interval' | 'nth' | 'repeatUntil'> & {
      /** How often it occurs in all. */
      count?: number;
    })
  | { unsupported: string };

/**
 * Indexed by weekdayOf, so Sunday has to stay first.
 */
const DAY_CODES = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'];
const WORKING_WEEK = 'MO,TU,WE,TH,FR';
/**
 * The order matters: readFrequency joins the keys in this order to form its case labels.
 */
const SELECTORS = ['BYMONTH', 'BYMONTHDAY', 'BYDAY'];
/**
 * WKST is accepted but not read, since the weekly rules that pass either name one weekday or have
 * no interval, and then the first day of the week changes nothing.
 */
const KNOWN_KEYS = ['FREQ', 'INTERVAL', 'UNTIL', 'COUNT', 'WKST', ...SELECTORS];

/** The rule of a repeating event, for the repeats that iCalendar knows. */
export function ruleOf(event: Event): string {
  const { interval, repeatUntil, allDay } = event;
  const until = repeatUntil?.replaceAll('-', '');
  // A timed series ends at the last second of its final day, so that day's occurrence still
  // counts: 2025-12-31 becomes UNTIL=20251231T235959.
  return [
    frequencyOf(event),
    ...(interval ? [`INTERVAL=${interval}`] : []),
    ...(until ? [`UNTIL=${until}${allDay ? '' : 'T235959'}`] : []),
  ].join(';');
}

/**
 * Reads the rule of an event with this start.
 *
 * @param clock shows when a series ends whose end is given in UTC
 */
export function readRule(rule: string, start: Moment, clock: Clock): RuleReading {
  const parts = partsOf(rule);
  const interval = Number(parts.get('INTERVAL') || 1);
  if (!Number.isInteger(interval) || interval < 1 || interval > MAX_INTERVAL) {
    return { unsupported: '间隔不合法' };
  }
  // Ignoring an unknown part such as BYSETPOS would put the event on wrong days, so the whole rule
  // is refused.
  const unknown = [...parts.keys()].filter((key) => !KNOWN_KEYS.includes(key));
  if (unknown.length > 0) return { unsupported: `含不支持的 ${unknown.join('/')}` };
  const reading = readFrequency(parts, start.date);
  if (!reading) return { unsupported: '本 App 表达不了' };
  if (interval > 1) {
    if (!INTERVAL_REPEATS.includes(reading.repeat)) return { unsupported: '间隔大于 1' };
    reading.interval = interval;
  }
  return { ...reading, ...readEnd(parts, start, clock) };
}

function frequencyOf({ repeat, date, nth }: Event): string {
  switch (repeat) {
    case 'weekdays':
      return `FREQ=WEEKLY;BYDAY=${WORKING_WEEK}`;
    case 'monthlyNth':
      // An nth of -1 on a Friday gives BYDAY=-1FR, the last Friday of the month.
      return `FREQ=MONTHLY;BYDAY=${nth}${DAY_CODES[weekdayOf(date)]}`;
    case 'monthlyLast':
      return 'FREQ=MONTHLY;BYMONTHDAY=-1';
    default:
      return `FREQ=${repeat.toUpperCase()}`;
  }
}

function partsOf(rule: string): Map<string, string> {
  const pairs = rule
    .toUpperCase()
    .split(';')
    .map((piece) => piece.split('='));
  // Pieces without a key or an equals sign are dropped; an empty value is kept as an empty string.
  return new Map(
    pairs.flatMap(([key, value]) => (key && value !== undefined ? [[key, value]] : [])),
  );
}

/** The repeat that a rule's frequency and its selection of days amount to, or null. */
function readFrequency(
  parts: Map<string, string>,
  start: DateText,
): Pick<Event, 'repeat' | 'nth' | 'interval'> | null {
  const { month, day } = parseDate(start);
  const weekday = DAY_CODES[weekdayOf(start)];
  const byDay = parts.get('BYDAY') ?? '';
  // A missing selector falls back to the start's own day or month, so the comparisons below hold
  // without it.
  const byMonthDay = Number(parts.get('BYMONTHDAY') ?? day);
  const byMonth = Number(parts.get('BYMONTH') ?? month);
  const selectors = SELECTORS.filter((key) => parts.has(key));
  // Both "BYMONTHDAY=1;BYMONTH=5" and the reverse order give "YEARLY BYMONTH BYMONTHDAY".
  // Combinations not listed, such as DAILY with BYDAY, end in null.
  switch ([parts.get('FREQ'), ...selectors].join(' ')) {
    case 'DAILY':
      return { repeat: 'daily' };
    case 'WEEKLY':
      return { repeat: 'weekly' };
    case 'WEEKLY BYDAY': {
      if (byDay === weekday) return { repeat: 'weekly' };
      const isWorkingWeek =
        byDay.split(',').sort().join() === WORKING_WEEK.split(',').sort().join();
      return isWorkingWeek ? { repeat: 'weekdays' } : null;
    }
    case 'MONTHLY':
    case 'MONTHLY BYMONTHDAY':
      if (byMonthDay === -1) return { repeat: 'monthlyLast' };
      return byMonthDay === day ? { repeat: 'monthly' } : null;
    case 'MONTHLY BYDAY': {
      const [, which, of] = /^([+-]?\d)([A-Z]{2})$/.exec(byDay) ?? [];
      // "+1WE" gives 1; a fifth week, or a weekday without a number, finds nothing and the rule is
      // refused.
      const nth = ([1, 2, 3, 4, -1] as const).find((it) => it === Number(which));
      return nth && of === weekday ? { repeat: 'monthlyNth', nth } : null;
    }
    case 'YEARLY':
    case 'YEARLY BYMONTH':
    case 'YEARLY BYMONTHDAY':
    case 'YEARLY BYMONTH BYMONTHDAY':
      return byMonth === month && byMonthDay === day ? { repeat: 'yearly' } : null;
    default:
      return null;
  }
}

function readEnd(
  parts: Map<string, string>,
  start: Moment,
  clock: Clock,
): { repeatUntil?: DateText; count?: number } {
  const until = parts.get('UNTIL');
  if (until !== undefined) {
    const { date, time } = parseMoment(until, clock) ?? {};
    if (!isDateText(date)) return {};
    // An end before the start still leaves the first occurrence.
    if (date <= start.date) return { repeatUntil: start.date };
    // Where a series was cut, many programs end it just before the first time that is gone.
    const isCut = time && start.time && time < start.time;
    // With a start at 09:00, an end at 08:59 on the tenth excludes that day, so the ninth is the
    // last. Whole days have no time and skip this.
    return { repeatUntil: isCut ? addDays(date, -1) : date };
  }
  // UNTIL wins over COUNT. A missing or empty COUNT fails the comparison and leaves the series
  // without an end.
  const count = Number(parts.get('COUNT'));
  return count >= 1 ? { count } : {};
}
