import { addDays, type DateText, dateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import {
  type Anniversary,
  isAnniversary,
  labelOf,
  normalizeAnniversary,
} from '@/daily/birthdays/anniversary';
import { ordinalOn, returnsOf } from '@/daily/birthdays/nextAnniversary';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { lunarDateIn } from '@/daily/calendar/englishNames';
import { categoryOf } from '../categories';
import { cleanList, type Event, EXPANDED_REPEATS } from '../event';
import { eventOccurrences, yearsLater } from '../recurrence';
import { alarmsOf } from '../reminderLeads';
import {
  calendarFile,
  compact,
  type IcsEntry,
  momentOf,
  PRODUCT,
  stampOf,
  wholeDays,
} from './calendarFile';
import { deviceZoneLines, deviceZoneName } from './deviceZone';
import { fileIdOf } from './fileIds';
import { ruleOf } from './recurrenceRule';
import { escapeText, icsDuration } from './text';

/** How a file says what the app adds to the user's words. */
interface Wording {
  lang: Lang;
  /** Puts it into the characters that the user reads. */
  inScript: (text: string) => string;
}

interface IcsOptions extends Partial<Wording> {
  /** When the file is written. */
  now?: Date;
  /** How many years to write out of a series that iCalendar has no rule for. */
  years?: number;
  /** Where these years begin; today unless given. */
  from?: DateText;
  calName?: string;
  /** Is given the title of each record that the file can't hold. */
  onLeftOut?: (title: string) => void;
}

interface Span {
  from: DateText;
  to: DateText;
}

export const ICS_EXPAND_YEARS = 3;
const LAST_DATE = '9999-12-31';
/** All events and anniversaries as an iCalendar file. */
export function toICS(events: unknown, anniversaries: unknown, options: IcsOptions = {}): string {
  const { now = new Date(), years = ICS_EXPAND_YEARS, calName = '岚书', onLeftOut } = options;
  const { from = dateText(now), lang = 'zh', inScript = (text) => text } = options;
  const wording = { lang, inScript };
  const span = { from, to: addDays(yearsLater(from, years), -1) };
  const known = Array.isArray(anniversaries) ? anniversaries.filter(isAnniversary) : [];
  const written = (title: string, write: () => IcsEntry[]) => {
    const found = entriesOrNone(write);
    if (found.length === 0) onLeftOut?.(title);
    return found;
  };
  const list = cleanList(events);
  const [firstTimed] = list
    .filter(({ start }) => start)
    .map(({ date }) => date)
    .sort();
  const zone = deviceZoneName();
  const entries = [
    ...list.flatMap((event) =>
      written(event.title, () => eventEntries(event, span, zone, wording)),
    ),
    ...known
      .map(normalizeAnniversary)
      .flatMap((record) =>
        written(labelOf(record, lang), () => anniversaryEntries(record, span, wording)),
      ),
  ];
  return calendarFile({
    product: PRODUCT,
    domain: 'lanshu',
    name: inScript(calName),
    now,
    zone: firstTimed ? deviceZoneLines(zone, firstTimed) : [],
    entries,
  });
}

/** None for a series whose days lie beyond the last that a calendar has. */
function entriesOrNone(write: () => IcsEntry[]): IcsEntry[] {
  try {
    return write();
  } catch {
    return [];
  }
}

/** One entry with its rule, or one entry for each day of a series that iCalendar has no rule for. */
function eventEntries(event: Event, span: Span, zone: string, wording: Wording): IcsEntry[] {
  const { id, date, repeat } = event;
  const texts = textLines(event, wording);
  const alarms = alarmLines(event.title, alarmsOf(event));
  if (!EXPANDED_REPEATS.includes(repeat)) {
    const rule =
      repeat === 'none' ? [] : [`RRULE:${ruleOf(event)}`, ...exceptionLines(event, zone)];
    const lines = [...timeLines(event, date, zone), ...rule, ...texts, ...alarms];
    return [{ id: fileIdOf(event), lines }];
  }
  const series = [
    `X-LANSHU-SERIES:${escapeText(id)}`,
    `X-LANSHU-RULE:${escapeText(ownRuleOf(event))}`,
  ];
  return seriesDates(event, span).map((day) => ({
    id: `${id}-${compact(day)}`,
    lines: [...timeLines(event, day, zone), ...texts, ...series, ...alarms],
  }));
}

/** The coming days of a series, or all past ones when it is over. */
function seriesDates(event: Event, { from, to }: Span): DateText[] {
  const coming = until(to, eventOccurrences(event, from, LAST_DATE));
  const days = coming.length > 0 ? coming : [...eventOccurrences(event, event.date, from)];
  return days.map(({ date }) => date);
}

/** Takes days up to a date, and always the first one, however late it comes. */
function until<Day extends { date: DateText }>(to: DateText, days: Iterable<Day>): Day[] {
  const found: Day[] = [];
  for (const day of days) {
    if (found.length > 0 && day.date > to) break;
    found.push(day);
  }
  return found;
}

function anniversaryEntries(record: Anniversary, span: Span, wording: Wording): IcsEntry[] {
  const { id, remind, remindDaysBefore } = record;
  // Among other events, 妈妈 alone doesn't say what the day is.
  const name = labelOf(record, wording.lang);
  const alarms = alarmsOf({
    allDay: true,
    remind: remind ? 0 : null,
    remindMore: remindDaysBefore > 0 ? [remindDaysBefore * 1440] : [],
  });
  return until(span.to, returnsOf(record, span.from)).map(({ date }) => {
    const description = wording.inScript(descriptionOf(record, date, wording.lang));
    return {
      id: `ann-${id}-${compact(date)}`,
      lines: [
        ...wholeDays(date, date),
        `SUMMARY:${escapeText(name)}`,
        ...(description ? [`DESCRIPTION:${escapeText(description)}`] : []),
        'TRANSP:TRANSPARENT',
        'X-LANSHU-KIND:anniversary',
        ...alarmLines(name, alarms),
      ],
    };
  });
}

/** "农历八月十五 · 第 3 年", as far as it is known. */
function descriptionOf(record: Anniversary, date: DateText, lang: Lang): string {
  const day = dayInfo(date);
  const lunar = lunarDateIn(lang, day.lunar);
  const years = ordinalOn(record, day) ?? 0;
  return [
    ...(record.calendar === 'lunar' ? [lang === 'en' ? `Lunar ${lunar}` : `农历${lunar}`] : []),
    ...(years > 0 ? [lang === 'en' ? `Year ${years}` : `第 ${years} 年`] : []),
  ].join(' · ');
}

/** Without an end, other calendars give the event a length of their own. */
function timeLines({ start, end }: Event, date: DateText, zone: string): string[] {
  if (!start) return wholeDays(date, date);
  const begin = `DTSTART;TZID=${zone}:${momentOf(date, start)}`;
  if (!end) return [begin];
  return [begin, `DTEND;TZID=${zone}:${momentOf(end > start ? date : addDays(date, 1), end)}`];
}

function exceptionLines({ exDates = [], start }: Event, zone: string): string[] {
  return exDates.map((date) =>
    start ? `EXDATE;TZID=${zone}:${momentOf(date, start)}` : `EXDATE;VALUE=DATE:${compact(date)}`,
  );
}

function textLines(event: Event, { lang, inScript }: Wording): string[] {
  const { createdAt, title, note, location, category } = event;
  const created = new Date(createdAt);
  const kind = categoryOf(category);
  return [
    ...(Number.isNaN(created.getTime()) ? [] : [`CREATED:${stampOf(created)}`]),
    `SUMMARY:${escapeText(title)}`,
    ...(note ? [`DESCRIPTION:${escapeText(note)}`] : []),
    ...(location ? [`LOCATION:${escapeText(location)}`] : []),
    ...(kind ? [`CATEGORIES:${inScript(kind[lang])}`, `X-LANSHU-CATEGORY:${kind.id}`] : []),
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

/** Lets this app read a series again of which other calendars see only the days. */
function ownRuleOf({ repeat, date, repeatUntil, exDates }: Event): string {
  return [
    `REPEAT=${repeat}`,
    `ANCHOR=${compact(date)}`,
    ...(repeatUntil ? [`UNTIL=${compact(repeatUntil)}`] : []),
    ...(exDates ? [`EXDATE=${exDates.map(compact).join('/')}`] : []),
  ].join(';');
}
