import {
  type DateText,
  dayNumber,
  daysBetween,
  isDateText,
  minutesOfTime,
  type TimeText,
  timeOfMinutes,
} from '@/dates';
import {
  type Event,
  MAX_REMIND_MINUTES,
  MAX_REMINDS,
  normalizeEvent,
  type RawEvent,
} from '../event';
import { NOTIFY_HOUR } from '../reminderPlan';
import { dateOn, ruleDays } from '../ruleDays';
import { type IcsBlock, type IcsProperty, propertyIn, textIn, valueIn } from './block';
import { type Clock, clockIn, clockOfDays, type Moment, parseMoment, parseStamp } from './moment';
import { readRule } from './recurrenceRule';
import { parseDuration } from './text';

/** What an entry of a file amounts to. */
export interface Entry {
  /** Null for a day that was cancelled. */
  event: Event | null;
  /** The day of a series that the entry replaces. */
  replaces?: { seriesId: string; date: DateText | undefined };
}

/** Notes what can't be kept of the entry at hand. */
export type Warn = (message: string) => void;

export const UNTITLED = '（无标题）';

const OWN_UID = '@lanshu';
/** How far a series is followed that ends after so many times. */
const COUNTED_YEARS = 200;

/** Reads one entry; throws when it makes no event. */
export function readEntry(
  { properties, alarms }: IcsBlock,
  clock: Clock,
  warn: Warn,
): Entry | null {
  const start = startOf(properties, clock);
  if (!start) {
    warn('没有可识别的 DTSTART，已跳过');
    return null;
  }
  const summary = textIn(properties, 'SUMMARY');
  const uid = valueIn(properties, 'UID') || `${summary}|${valueIn(properties, 'DTSTART')}`;
  // Where a series names its zone, what it says in UTC is meant for the clocks of that zone.
  const zone = propertyIn(properties, 'DTSTART')?.params.TZID;
  const zoneClock = zone ? clockIn(zone, clock) : clock;
  const seriesClock = start.time === null ? clockOfDays(zoneClock) : zoneClock;

  const replaced = propertyIn(properties, 'RECURRENCE-ID');
  const date = replaced && parseMoment(replaced.value, seriesClock)?.date;
  const replaces = replaced && { seriesId: idOf(uid), date };
  if (replaces && valueIn(properties, 'STATUS').toUpperCase() === 'CANCELLED') {
    return { event: null, replaces };
  }

  const allDay = start.time === null;
  const [remind = null, ...remindMore] = readReminders(alarms, allDay, warn);
  const raw: RawEvent = {
    title: summary || UNTITLED,
    date: start.date,
    allDay,
    start: start.time,
    end: readEnd(properties, start, seriesClock, warn),
    note: textIn(properties, 'DESCRIPTION'),
    location: textIn(properties, 'LOCATION'),
    category: valueIn(properties, 'X-LANSHU-CATEGORY'),
    remind,
    remindMore,
    createdAt:
      parseStamp(valueIn(properties, 'CREATED')) ?? parseStamp(valueIn(properties, 'DTSTAMP')),
  };
  if (replaces) {
    return { event: normalizeEvent({ ...raw, id: foreignId(`${uid}|${date}`) }), replaces };
  }
  const series = ownSeriesId(properties);
  if (series) {
    return { event: normalizeEvent({ ...raw, ...readOwnRule(properties, clock), id: series }) };
  }
  const { count, ...repeat } = readRepeat(properties, start, seriesClock, warn);
  const event = normalizeEvent({ ...raw, ...repeat, id: idOf(uid) });
  return { event: count ? endedAfter(event, count) : event };
}

/** Some programs let a whole day run from midnight to midnight and say so beside it. */
function startOf(properties: IcsProperty[], clock: Clock): Moment | null {
  const start = parseMoment(valueIn(properties, 'DTSTART'), clock);
  const isWholeDay = valueIn(properties, 'X-MICROSOFT-CDO-ALLDAYEVENT').toUpperCase() === 'TRUE';
  return start && isWholeDay ? { ...start, time: null } : start;
}

/** The time at which an event ends, if it does so before the same time of the next day. */
function readEnd(
  properties: IcsProperty[],
  start: Moment,
  clock: Clock,
  warn: Warn,
): TimeText | null {
  const { days, time } = endOf(properties, start, clock);
  if (start.time === null) {
    if (days > 1) warn(`跨 ${days} 天的全天日程，只导入了第一天`);
    return null;
  }
  if (time === null || days < 0) return null;
  const isAfter = time > start.time;
  if (days === 0) return isAfter ? time : null;
  if (days === 1 && !isAfter) return time;
  warn('结束时间超过次日，只保留了开始时刻');
  return null;
}

/** The end as it is written or follows from the length: so many days after the start, at a time. */
function endOf(
  properties: IcsProperty[],
  start: Moment,
  clock: Clock,
): { days: number; time: TimeText | null } {
  const written = propertyIn(properties, 'DTEND');
  if (written) {
    const end = parseMoment(written.value, clock);
    if (!end || !isDateText(end.date)) return { days: 0, time: null };
    return { days: daysBetween(start.date, end.date), time: end.time };
  }
  const length = parseDuration(valueIn(properties, 'DURATION')) ?? 0;
  if (length <= 0) return { days: 0, time: null };
  const minutes = minutesOfTime(start.time ?? '00:00') + length;
  return {
    days: Math.floor(minutes / 1440),
    time: start.time && timeOfMinutes(minutes),
  };
}

/** The minutes ahead of each reminder that can be kept. */
function readReminders(alarms: IcsProperty[][], allDay: boolean, warn: Warn): number[] {
  // Some programs write an alarm that does nothing where there is none.
  const triggers = alarms
    .filter((alarm) => valueIn(alarm, 'ACTION').toUpperCase() !== 'NONE')
    .flatMap((alarm) => propertyIn(alarm, 'TRIGGER') ?? []);
  if (triggers.length > MAX_REMINDS) {
    warn(`有 ${triggers.length} 个提醒，只保留前 ${MAX_REMINDS} 个`);
  }
  return triggers.slice(0, MAX_REMINDS).flatMap(({ value, params }) => {
    const isRelative = params.VALUE !== 'DATE-TIME' && params.RELATED !== 'END';
    const minutes = isRelative ? parseDuration(value.trim()) : null;
    if (minutes === null) {
      warn(`提醒 TRIGGER:${value} 无法换算，未导入这个提醒`);
      return [];
    }
    const lead = (allDay ? NOTIFY_HOUR * 60 : 0) - minutes;
    if (lead < 0) warn('提醒在开始之后，改为准时提醒');
    return [Math.min(Math.max(lead, 0), MAX_REMIND_MINUTES)];
  });
}

function readRepeat(
  properties: IcsProperty[],
  start: Moment,
  clock: Clock,
  warn: Warn,
): RawEvent & { count?: number } {
  const rule = propertyIn(properties, 'RRULE')?.value;
  const reading = rule === undefined ? null : readRule(rule, start, clock);
  const isKept = reading !== null && !('unsupported' in reading);
  if (reading && !isKept) warn(`重复规则 ${rule} ${reading.unsupported}，只导入了第一次`);
  if (propertyIn(properties, 'RDATE')) warn('RDATE（额外日期）未导入');
  if (!isKept) return {};
  const exDates = properties
    .filter(({ name }) => name === 'EXDATE')
    .flatMap(({ value }) => value.split(','))
    .map((value) => parseMoment(value, clock)?.date);
  return { ...reading, exDates };
}

/** The series with the day of its last time as its end, days that it leaves out counted too. */
function endedAfter(event: Event, count: number): Event {
  const first = dayNumber(event.date);
  const lastYear = Math.min(Number(event.date.slice(0, 4)) + COUNTED_YEARS, 9999);
  const last = dayNumber(`${lastYear}-12-31`);
  let left = count;
  for (const { day } of ruleDays(event, first, last)) {
    left -= 1;
    if (left === 0) return normalizeEvent({ ...event, repeatUntil: dateOn(day) });
  }
  return event;
}

/** The id of a series that this app wrote out day by day, or nothing. */
export function ownSeriesId(properties: IcsProperty[]): string {
  return valueIn(properties, 'X-LANSHU-RULE') && textIn(properties, 'X-LANSHU-SERIES');
}

function readOwnRule(properties: IcsProperty[], clock: Clock): RawEvent {
  const pairs = textIn(properties, 'X-LANSHU-RULE')
    .split(';')
    .map((piece) => piece.split('='));
  const part = (key: string) => pairs.find(([name]) => name === key)?.[1] ?? '';
  const dateOf = (text: string) => parseMoment(text, clock)?.date;
  const anchor = dateOf(part('ANCHOR'));
  return {
    repeat: part('REPEAT'),
    ...(anchor && { date: anchor }),
    repeatUntil: dateOf(part('UNTIL')),
    exDates: part('EXDATE').split('/').map(dateOf),
  };
}

/** This app's events keep their id; those of other programs always get the same one. */
function idOf(uid: string): string {
  return uid.endsWith(OWN_UID) ? uid.slice(0, -OWN_UID.length) : foreignId(uid);
}

export function foreignId(name: string): string {
  return `ics_${hashId(name)}`;
}

/** A short text that stands for a longer one: "abc" gives "375fut". */
function hashId(text: string): string {
  let hash = 5381;
  for (let index = 0; index < text.length; index += 1) {
    hash = (Math.imul(hash, 33) ^ text.charCodeAt(index)) >>> 0;
  }
  return hash.toString(36);
}
