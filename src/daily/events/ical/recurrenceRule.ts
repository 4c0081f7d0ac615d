import { type Clock, deviceClock, instantOn } from '@/base/clocks';
import { addDays, type DateText, parseDate, weekdayOf } from '@/base/dates';
import { type Event, MAX_INTERVAL } from '../event';
import { compact, stampOf } from './calendarFile';
import { type Moment, parseMoment } from './moment';

/** What a rule says of an event. */
type RuleReading = Pick<Event, 'repeat' | 'interval' | 'nth' | 'repeatUntil'> & {
  /** How often it occurs in all. */
  count?: number;
  /** The days of the week, if there are several, from the one on which the rule's weeks begin. */
  weekdays?: number[];
};

export const DAY_CODES = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'];
const WORKING_WEEK = 'MO,TU,WE,TH,FR';
const SELECTORS = ['BYMONTH', 'BYMONTHDAY', 'BYDAY', 'BYSETPOS'];
const KNOWN_KEYS = ['FREQ', 'INTERVAL', 'UNTIL', 'COUNT', 'WKST', ...SELECTORS];

/** The rule of a repeating event, for the repeats that iCalendar knows. */
export function ruleOf(event: Event): string {
  const { interval, repeatUntil, allDay } = event;
  // Beside a start in a time zone, the end has to be an instant.
  const untilOf = (date: DateText) =>
    allDay ? compact(date) : stampOf(instantOn(deviceClock, date, '23:59'));
  return [
    frequencyOf(event),
    ...(interval ? [`INTERVAL=${interval}`] : []),
    ...(repeatUntil ? [`UNTIL=${untilOf(repeatUntil)}`] : []),
  ].join(';');
}

/**
 * Reads the rule of an event with this start; null if no repeat means the same.
 *
 * @param clock turns an end that is given in UTC into a date
 */
export function readRule(rule: string, start: Moment, clock: Clock): RuleReading | null {
  const parts = ruleParts(rule);
  const interval = Number(parts.get('INTERVAL') || 1);
  if (!Number.isInteger(interval) || interval < 1) return null;
  if ([...parts.keys()].some((key) => !KNOWN_KEYS.includes(key))) return null;
  const reading = readFrequency(parts, start.date, interval);
  if (!reading || (reading.interval ?? 1) > MAX_INTERVAL) return null;
  return { ...reading, ...readEnd(parts, start, clock) };
}

/** The parts of a rule by their keys, all in capitals. */
export function ruleParts(rule: string): Map<string, string> {
  const pairs = rule
    .toUpperCase()
    .split(';')
    .map((piece) => piece.split('='));
  return new Map(
    pairs.flatMap(([key, value]) => (key && value !== undefined ? [[key, value]] : [])),
  );
}

function frequencyOf({ repeat, date, nth }: Event): string {
  switch (repeat) {
    case 'weekdays':
      return `FREQ=WEEKLY;BYDAY=${WORKING_WEEK}`;
    case 'monthlyNth':
      return `FREQ=MONTHLY;BYDAY=${nth}${DAY_CODES[weekdayOf(date)]}`;
    case 'monthlyLast':
      return 'FREQ=MONTHLY;BYMONTHDAY=-1';
    case 'daily':
    case 'weekly':
    case 'monthly':
    case 'yearly':
      return `FREQ=${repeat.toUpperCase()}`;
    case 'none':
    case 'workdays':
    case 'lunarMonthly':
    case 'lunarYearly':
      throw new Error(`iCalendar has no rule for ${repeat}`);
  }
}

/** The repeat that means the same as a rule's frequency and selection of days, or null. */
function readFrequency(
  parts: Map<string, string>,
  start: DateText,
  interval: number,
): Omit<RuleReading, 'repeatUntil' | 'count'> | null {
  const { month, day } = parseDate(start);
  const byMonthDay = Number(parts.get('BYMONTHDAY') ?? day);
  const isMonthOfStart = Number(parts.get('BYMONTH') ?? month) === month;
  const selectors = SELECTORS.filter((key) => parts.has(key));
  switch ([parts.get('FREQ'), ...selectors].join(' ')) {
    case 'DAILY':
      return { repeat: 'daily', interval };
    case 'DAILY BYDAY':
      return interval === 1 ? readWeekdays(parts, start, interval) : null;
    case 'WEEKLY':
      return { repeat: 'weekly', interval };
    case 'WEEKLY BYDAY':
      return readWeekdays(parts, start, interval);
    case 'MONTHLY':
    case 'MONTHLY BYMONTHDAY':
      if (byMonthDay === -1) return { repeat: 'monthlyLast', interval };
      return byMonthDay === day ? { repeat: 'monthly', interval } : null;
    case 'MONTHLY BYDAY':
    case 'MONTHLY BYDAY BYSETPOS':
      return readNthWeekday(parts, start, interval);
    case 'YEARLY BYMONTH BYDAY':
    case 'YEARLY BYMONTH BYDAY BYSETPOS':
      return isMonthOfStart ? readNthWeekday(parts, start, 12 * interval) : null;
    case 'YEARLY':
    case 'YEARLY BYMONTH':
    case 'YEARLY BYMONTHDAY':
    case 'YEARLY BYMONTH BYMONTHDAY':
      return isMonthOfStart && byMonthDay === day ? { repeat: 'yearly', interval } : null;
    default:
      return null;
  }
}

function readWeekdays(
  parts: Map<string, string>,
  start: DateText,
  interval: number,
): Pick<RuleReading, 'repeat' | 'interval' | 'weekdays'> | null {
  const codes = (parts.get('BYDAY') ?? '').split(',');
  const first = DAY_CODES.indexOf(parts.get('WKST') ?? 'MO');
  const weekdays = [0, 1, 2, 3, 4, 5, 6]
    .map((day) => (first + day + 7) % 7)
    .filter((day) => codes.includes(DAY_CODES[day] ?? ''));
  if (weekdays.length !== codes.length || !weekdays.includes(weekdayOf(start))) return null;
  const isWorkingWeek = [...codes].sort().join() === WORKING_WEEK.split(',').sort().join();
  if (isWorkingWeek && interval === 1) return { repeat: 'weekdays', weekdays };
  return { repeat: 'weekly', interval, ...(weekdays.length > 1 && { weekdays }) };
}

/** The second Tuesday is written 2TU, or TU with its position beside it. */
function readNthWeekday(
  parts: Map<string, string>,
  start: DateText,
  interval: number,
): Pick<Event, 'repeat' | 'nth' | 'interval'> | null {
  const which = `${parts.get('BYSETPOS') ?? ''}${parts.get('BYDAY')}`;
  const weekday = DAY_CODES[weekdayOf(start)];
  const nth = ([1, 2, 3, 4, -1] as const).find(
    (it) => which.replace('+', '') === `${it}${weekday}`,
  );
  return nth ? { repeat: 'monthlyNth', nth, interval } : null;
}

function readEnd(
  parts: Map<string, string>,
  start: Moment,
  clock: Clock,
): { repeatUntil?: DateText; count?: number } {
  const until = parts.get('UNTIL');
  if (until !== undefined) {
    const { date, time } = parseMoment(until, clock) ?? {};
    // Some programs write the year 9999 for a series without an end.
    if (!date || until > '9999') return {};
    if (date === start.date) return { repeatUntil: date };
    // When a series is cut short, many programs end it just before the first time that they drop.
    const isCut = time && start.time && time < start.time;
    return { repeatUntil: isCut ? addDays(date, -1) : date };
  }
  const count = Number(parts.get('COUNT'));
  return count >= 1 ? { count } : {};
}
