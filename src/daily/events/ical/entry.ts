import { type Clock, deviceClock, instantOn, utcClock } from '@/base/clocks';
import { addDays, daysBetween, minutesOfTime, type TimeText, timeOfMinutes } from '@/base/dates';
import {
  type Event,
  MAX_REMIND_MINUTES,
  MAX_REMINDS,
  normalizeEvent,
  type RawEvent,
  safeNormalize,
} from '../event';
import { NOTIFY_HOUR } from '../reminderLeads';
import { type IcsBlock, type IcsProperty, propertyIn, textIn, valueIn } from './block';
import { dayOf, idOf, type Place, placeOf } from './fileIds';
import type { NoteKind } from './importNotes';
import { clockOfDays, type Moment, parseMoment, parseStamp } from './moment';
import { readRule } from './recurrenceRule';
import { changesDay, endedAfter, onDevice, onEach, withEndHere } from './series';
import { parseDuration } from './text';
import type { TimeZones } from './timeZones';

/** What reading an entry needs from the rest of its file. */
interface Surroundings {
  timeZones: TimeZones;
  /** Days of its series that have an entry of their own, or were cancelled. */
  changedDays: readonly IcsProperty[];
  /** This app has written the file. */
  isExport: boolean;
}

/** The times of an entry on the clock that they were written for. */
interface HomeTimes {
  clock: Clock;
  start: Moment;
  read: (property: IcsProperty) => Moment | null;
}

const UNTITLED = '（无标题）';

/**
 * Reads an entry as an event on this device's clock, or as several if it recurs on several days a week;
 * none if nothing of it should come in. Leaves out what an event can't hold, and notes that. Throws when
 * the entry can't become an event.
 */
export function readEntry(
  { properties, parts }: IcsBlock,
  { timeZones, changedDays, isExport }: Surroundings,
  notes: Set<NoteKind>,
): Event[] {
  const home = homeTimesOf(properties, timeZones, notes);
  // What the user has entered for nine is at nine, wherever they are by now.
  const movedFrom = isExport ? deviceClock : home.clock;
  const { start } = home;
  const { days, time } = endOf(properties, home);
  const alarms = parts.filter(({ name }) => name === 'VALARM');
  const [remind = null, ...remindMore] = readReminders(alarms, start.time === null, notes);
  const ownSeries = ownSeriesId(properties);
  const raw: RawEvent = {
    ...placeOf(ownSeries || idOf(uidOf(properties))),
    title: textIn(properties, 'SUMMARY') || UNTITLED,
    date: start.date,
    allDay: start.time === null,
    start: start.time,
    end: start.time && readEnd(start.time, days, time, notes),
    note: textIn(properties, 'DESCRIPTION'),
    location: textIn(properties, 'LOCATION'),
    category: valueIn(properties, 'X-LANSHU-CATEGORY'),
    ...changedDayOf(properties, timeZones),
    remind,
    remindMore,
    createdAt:
      parseStamp(valueIn(properties, 'CREATED')) ?? parseStamp(valueIn(properties, 'DTSTAMP')),
  };
  if (ownSeries) {
    const series = safeNormalize({ ...raw, ...readOwnRule(properties) });
    if (!series) notes.add('repeat');
    return [series ?? normalizeEvent(raw)];
  }

  if (propertyIn(properties, 'RDATE')) notes.add('extraDates');
  const isSeries = hasRule(properties);
  const severalDays = start.time === null && days > 1;
  const exDates = isSeries ? exDatesOf(properties, changedDays, home) : [];
  const rule = valueIn(properties, 'RRULE');
  const series = isSeries && readSeries({ ...raw, exDates }, rule, home, movedFrom);
  if (series) {
    if (severalDays) notes.add('firstDays');
    return series.flatMap((each) => onDevice(each, movedFrom, notes) ?? []);
  }
  if (exDates.includes(start.date)) {
    notes.add('noRepeat');
    return [];
  }
  if (isSeries) notes.add('repeat');
  if (severalDays && remind !== null) notes.add('dailyReminder');
  const stretch = severalDays && { repeat: 'daily', repeatUntil: addDays(start.date, days - 1) };
  const once = normalizeEvent({ ...raw, ...stretch });
  const event = onDevice(once, movedFrom, notes);
  if (!event) return [];
  // With a DURATION in place of a DTEND, the event lasts as long on this clock, and the end is right already.
  return [propertyIn(properties, 'DTEND') ? withEndHere(event, once, movedFrom) : event];
}

/** The day of a series for which an entry stands; null if it stands for itself. */
export function changedDayOf(
  properties: IcsProperty[],
  timeZones: TimeZones,
): Required<Place> | null {
  const replaced = propertyIn(properties, 'RECURRENCE-ID');
  if (!replaced) return null;
  // An entry that calls the day off may lack a start.
  const withStart = [...properties, { ...replaced, name: 'DTSTART' }];
  const { clock, start, read } = homeTimesOf(withStart, timeZones, new Set());
  const { date, time } = read(replaced) ?? start;
  const { id, series = id } = placeOf(idOf(uidOf(properties)));
  return dayOf(series, start.time && time ? deviceClock(instantOn(clock, date, time)).date : date);
}

/** The title and the start stand in for a missing UID. */
export function uidOf(properties: IcsProperty[]): string {
  return (
    valueIn(properties, 'UID') ||
    `${textIn(properties, 'SUMMARY')}|${valueIn(properties, 'DTSTART')}`
  );
}

/** Whether an entry recurs. One that stands for a single day of a series doesn't, whatever it says. */
export function hasRule(properties: IcsProperty[]): boolean {
  return valueIn(properties, 'RRULE') !== '' && !propertyIn(properties, 'RECURRENCE-ID');
}

/** The id of a series that this app wrote out day by day, or nothing. */
export function ownSeriesId(properties: IcsProperty[]): string {
  return valueIn(properties, 'X-LANSHU-RULE') && textIn(properties, 'X-LANSHU-SERIES');
}

function homeTimesOf(
  properties: IcsProperty[],
  timeZones: TimeZones,
  notes: Set<NoteKind>,
): HomeTimes {
  const written = propertyIn(properties, 'DTSTART');
  if (!written) throw new Error('no start');
  const { value, params } = written;
  const zone = params.TZID ? timeZones(params.TZID) : null;
  // Some programs write a whole day as midnight to midnight, with a note that it is one.
  const isWholeDay =
    !value.includes('T') ||
    valueIn(properties, 'X-MICROSOFT-CDO-ALLDAYEVENT').toUpperCase() === 'TRUE';
  if (params.TZID && !zone && !isWholeDay) notes.add('timeZone');
  const clock = isWholeDay
    ? clockOfDays(zone ?? deviceClock)
    : (zone ?? (value.trim().endsWith('Z') ? utcClock : deviceClock));
  const read = (property: IcsProperty) =>
    isWholeDay ? parseMoment(property.value, clock) : readOn(clock, property, timeZones);
  const start = read(written);
  if (!start) throw new Error(`invalid start: ${value}`);
  return { clock, read, start: isWholeDay ? { date: start.date, time: null } : start };
}

/** Converts a time, which may be written for another zone, to what a clock shows then. */
function readOn(clock: Clock, { value, params }: IcsProperty, timeZones: TimeZones): Moment | null {
  const zone = params.TZID ? timeZones(params.TZID) : null;
  const moment = parseMoment(value, zone ?? clock);
  if (!zone || zone === clock || !moment?.time) return moment;
  return clock(instantOn(zone, moment.date, moment.time));
}

/** The end, from the entry or from its length: how many days after the start, and at what time. */
function endOf(
  properties: IcsProperty[],
  { start, read }: HomeTimes,
): { days: number; time: TimeText | null } {
  const written = propertyIn(properties, 'DTEND');
  if (written) {
    const end = read(written);
    if (!end) return { days: 0, time: null };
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

/** The time at which an event ends; null without one, or if the event lasts longer than a day. */
function readEnd(
  start: TimeText,
  days: number,
  end: TimeText | null,
  notes: Set<NoteKind>,
): TimeText | null {
  if (end === null || days < 0) return null;
  const isAfter = end > start;
  if (days === 0) return isAfter ? end : null;
  if (days === 1 && !isAfter) return end;
  notes.add('end');
  return null;
}

/** How many minutes ahead each reminder comes, without those that can't be kept. */
function readReminders(alarms: IcsBlock[], allDay: boolean, notes: Set<NoteKind>): number[] {
  // Some programs write an alarm with the action NONE where there is no reminder.
  const triggers = alarms
    .filter(({ properties }) => valueIn(properties, 'ACTION').toUpperCase() !== 'NONE')
    .flatMap(({ properties }) => propertyIn(properties, 'TRIGGER') ?? []);
  if (triggers.length > MAX_REMINDS) notes.add('reminders');
  return triggers.slice(0, MAX_REMINDS).flatMap(({ value, params }) => {
    const isRelative = params.VALUE !== 'DATE-TIME' && params.RELATED !== 'END';
    const minutes = isRelative ? parseDuration(value.trim()) : null;
    if (minutes === null) {
      notes.add('reminders');
      return [];
    }
    const lead = (allDay ? NOTIFY_HOUR * 60 : 0) - minutes;
    if (lead < 0) notes.add('lateReminder');
    return [Math.min(Math.max(lead, 0), MAX_REMIND_MINUTES)];
  });
}

/** The days that a series leaves out, with those that have entries of their own. */
function exDatesOf(
  properties: IcsProperty[],
  changedDays: readonly IcsProperty[],
  { read }: HomeTimes,
): string[] {
  const exceptions = properties
    .filter(({ name }) => name === 'EXDATE')
    .flatMap((property) => property.value.split(',').map((value) => ({ ...property, value })));
  return [...exceptions, ...changedDays].flatMap((property) => read(property)?.date ?? []);
}

/** The series of a rule, one for each of several days a week; null if no repeat means the same. */
function readSeries(
  raw: RawEvent,
  rule: string,
  { start, clock }: HomeTimes,
  movedFrom: Clock,
): Event[] | null {
  const reading = readRule(rule, start, clock);
  if (!reading) return null;
  const { count, weekdays, ...repeat } = reading;
  if (repeat.repeatUntil && repeat.repeatUntil < start.date) return [];
  // The rule may end before the first day on which the repeat falls.
  const event = safeNormalize({ ...raw, ...repeat });
  if (!event) return null;
  const isOne = !weekdays || (repeat.repeat === 'weekdays' && !changesDay(event, movedFrom));
  if (!isOne) return onEach(weekdays, event, count);
  return [count ? endedAfter(event, count) : event];
}

function readOwnRule(properties: IcsProperty[]): RawEvent {
  const pairs = textIn(properties, 'X-LANSHU-RULE')
    .split(';')
    .map((piece) => piece.split('='));
  const part = (key: string) => pairs.find(([name]) => name === key)?.[1] ?? '';
  const dateIn = (text: string) => parseMoment(text, deviceClock)?.date;
  const anchor = dateIn(part('ANCHOR'));
  return {
    repeat: part('REPEAT'),
    ...(anchor && { date: anchor }),
    repeatUntil: dateIn(part('UNTIL')),
    exDates: part('EXDATE').split('/').map(dateIn),
  };
}
