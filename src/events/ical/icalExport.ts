import { type Anniversary, isAnniversary, normalizeAnniversary } from '@/birthdays/anniversary';
import { dayInfo } from '@/calendar/dayInfo';
import { lunarDateInYear } from '@/calendar/lunarDates';
import { addDays, type DateText, dateText, isRealDay, type TimeText, ymd } from '@/dates';
import { categoryOf } from '../categories';
import { cleanList, type Event, EXPANDED_REPEATS } from '../event';
import { eventOccurrences, yearsLater } from '../recurrence';
import { alarmsOf } from '../reminderPlan';
import { dateOn } from '../ruleDays';
import { ruleOf } from './recurrenceRule';
import { escapeText, foldLine, icsDuration } from './text';

export interface IcsOptions {
  /** When the file is written. */
  now?: Date;
  /** How many years are written out of a series that iCalendar has no rule for. */
  years?: number;
  /** Where these years begin; today unless given. */
  from?: DateText;
  calName?: string;
}

/** A VEVENT to be written. */
interface Entry {
  /** Unique among all entries. */
  id: string;
  lines: string[];
}

interface Span {
  from: DateText;
  to: DateText;
}

export const ICS_EXPAND_YEARS = 3;

/** The events and the coming anniversaries as an iCalendar file. */
export function toICS(events: unknown, anniversaries: unknown, options: IcsOptions = {}): string {
  const { now = new Date(), years = ICS_EXPAND_YEARS, calName = '岚书' } = options;
  const { from = dateText(now) } = options;
  const span = { from, to: addDays(yearsLater(from, years), -1) };
  const known = Array.isArray(anniversaries) ? anniversaries.filter(isAnniversary) : [];
  const entries = [
    ...cleanList(events).flatMap((event) => eventEntries(event, span)),
    ...known.map(normalizeAnniversary).flatMap((record) => anniversaryEntries(record, span)),
  ];
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Lanshu//Lanshu Calendar//ZH',
    'CALSCALE:GREGORIAN',
    'METHOD:PUBLISH',
    `X-WR-CALNAME:${escapeText(calName)}`,
    ...entries.flatMap((entry) => [
      'BEGIN:VEVENT',
      `UID:${entry.id}@lanshu`,
      `DTSTAMP:${stampOf(now)}`,
      ...entry.lines,
      'END:VEVENT',
    ]),
    'END:VCALENDAR',
  ];
  return lines.map((line) => `${foldLine(line)}\r\n`).join('');
}

/** One entry with its rule, or one a day for a series that iCalendar has no rule for. */
function eventEntries(event: Event, { from, to }: Span): Entry[] {
  const { id, date, repeat } = event;
  const texts = textLines(event);
  const alarms = alarmLines(event.title, alarmsOf(event));
  if (!EXPANDED_REPEATS.includes(repeat)) {
    const rule = repeat === 'none' ? [] : [`RRULE:${ruleOf(event)}`, ...exceptionLines(event)];
    return [{ id, lines: [...timeLines(event, date), ...rule, ...texts, ...alarms] }];
  }
  const series = [
    `X-LANSHU-SERIES:${escapeText(id)}`,
    `X-LANSHU-RULE:${escapeText(ownRuleOf(event))}`,
  ];
  return Array.from(eventOccurrences(event, from, to), (occurrence) => ({
    id: `${id}-${compact(occurrence.date)}`,
    lines: [...timeLines(event, occurrence.date), ...texts, ...series, ...alarms],
  }));
}

function anniversaryEntries(record: Anniversary, span: Span): Entry[] {
  const { id, name, remind, remindDaysBefore } = record;
  const alarms = alarmsOf({
    allDay: true,
    remind: remind ? 0 : null,
    remindMore: remindDaysBefore > 0 ? [remindDaysBefore * 1440] : [],
  });
  return anniversaryDates(record, span).map((date) => {
    const description = descriptionOf(record, date);
    return {
      id: `ann-${id}-${compact(date)}`,
      lines: [
        ...timeLines({ allDay: true }, date),
        `SUMMARY:${escapeText(name)}`,
        ...(description ? [`DESCRIPTION:${escapeText(description)}`] : []),
        'X-LANSHU-KIND:anniversary',
        ...alarmLines(name, alarms),
      ],
    };
  });
}

function anniversaryDates(record: Anniversary, { from, to }: Span): DateText[] {
  const dates: DateText[] = [];
  // The last months of a lunar year fall in the next Gregorian one.
  for (let year = yearOf(from) - 1; year <= yearOf(to); year += 1) {
    const date = anniversaryIn(year, record);
    if (date && from <= date && date <= to) dates.push(date);
  }
  return dates;
}

function anniversaryIn(year: number, record: Anniversary): DateText | null {
  const { calendar, month, day, leapMonth } = record;
  if (calendar === 'solar') return isRealDay(year, month, day) ? ymd(year, month, day) : null;
  const found = lunarDateInYear(year, { month, day, leap: leapMonth });
  return found && dateOn(found.day);
}

/** "农历八月十五 · 第 3 年", as far as it is known. */
function descriptionOf({ calendar, startYear }: Anniversary, date: DateText): string {
  const { lunar } = dayInfo(date);
  const years = startYear ? yearOf(date) - startYear : 0;
  return [
    ...(calendar === 'lunar' ? [`农历${lunar.monthText}${lunar.dayText}`] : []),
    ...(years > 0 ? [`第 ${years} 年`] : []),
  ].join(' · ');
}

/** Without an end, other calendars give the event a length of their own. */
function timeLines(
  { start, end }: Pick<Event, 'allDay' | 'start' | 'end'>,
  date: DateText,
): string[] {
  const nextDay = addDays(date, 1);
  if (!start) {
    return [`DTSTART;VALUE=DATE:${compact(date)}`, `DTEND;VALUE=DATE:${compact(nextDay)}`];
  }
  const begin = `DTSTART:${momentOf(date, start)}`;
  return end ? [begin, `DTEND:${momentOf(end > start ? date : nextDay, end)}`] : [begin];
}

function exceptionLines({ exDates = [], start }: Event): string[] {
  return exDates.map((date) =>
    start ? `EXDATE:${momentOf(date, start)}` : `EXDATE;VALUE=DATE:${compact(date)}`,
  );
}

function textLines({ createdAt, title, note, location, category }: Event): string[] {
  const created = new Date(createdAt);
  return [
    ...(Number.isNaN(created.getTime()) ? [] : [`CREATED:${stampOf(created)}`]),
    `SUMMARY:${escapeText(title)}`,
    ...(note ? [`DESCRIPTION:${escapeText(note)}`] : []),
    ...(location ? [`LOCATION:${escapeText(location)}`] : []),
    ...(category
      ? [`CATEGORIES:${categoryOf(category)?.zh}`, `X-LANSHU-CATEGORY:${category}`]
      : []),
  ];
}

function alarmLines(title: string, alarms: number[]): string[] {
  return alarms.flatMap((minutes) => [
    'BEGIN:VALARM',
    'ACTION:DISPLAY',
    `DESCRIPTION:${escapeText(title)}`,
    `TRIGGER:${icsDuration(minutes)}`,
    'END:VALARM',
  ]);
}

/** How this app finds the series again of which other calendars see only the days. */
function ownRuleOf({ repeat, date, repeatUntil, exDates }: Event): string {
  return [
    `REPEAT=${repeat}`,
    `ANCHOR=${compact(date)}`,
    ...(repeatUntil ? [`UNTIL=${compact(repeatUntil)}`] : []),
    ...(exDates ? [`EXDATE=${exDates.map(compact).join('/')}`] : []),
  ].join(';');
}

function yearOf(date: DateText): number {
  return Number(date.slice(0, 4));
}

/** "2024-05-01" is 20240501 in these files. */
function compact(date: DateText): string {
  return date.replaceAll('-', '');
}

/** Local time without a zone, so that 9:00 stays 9:00 wherever the file is read. */
function momentOf(date: DateText, time: TimeText): string {
  return `${compact(date)}T${time.replace(':', '')}00`;
}

/** An instant in UTC, as 20240501T080000Z. */
function stampOf(instant: Date): string {
  return instant.toISOString().replace(/[-:]|\.\d+/g, '');
}
