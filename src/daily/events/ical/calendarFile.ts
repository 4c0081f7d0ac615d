import { addDays, type DateText, type TimeText } from '@/base/dates';
import { escapeText, foldLine } from './text';

/** A VEVENT to be written. */
export interface IcsEntry {
  /** Unique in the file, and the same in later files, so that importing those adds no second entry. */
  id: string;
  lines: readonly string[];
}

interface CalendarFile {
  /** Names the program that writes the file. */
  product: string;
  /** Keeps the ids of its entries apart from those of other files. */
  domain: string;
  /** What other programs call the calendar. */
  name: string;
  now: Date;
  /** Describes the time zone that its entries name, if any does. */
  zone?: readonly string[];
  entries: readonly IcsEntry[];
}

/** What files with the user's events name as their program. */
export const PRODUCT = 'Lanshu Calendar';

/** The text of an iCalendar file. */
export function calendarFile(file: CalendarFile): string {
  const { product, domain, name, now, zone = [], entries } = file;
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    `PRODID:-//Lanshu//${product}//ZH`,
    'CALSCALE:GREGORIAN',
    'METHOD:PUBLISH',
    `X-WR-CALNAME:${escapeText(name)}`,
    ...zone,
    ...entries.flatMap((entry) => [
      'BEGIN:VEVENT',
      `UID:${escapeText(entry.id)}@${domain}`,
      `DTSTAMP:${stampOf(now)}`,
      ...entry.lines,
      'END:VEVENT',
    ]),
    'END:VCALENDAR',
  ];
  return lines.map((line) => `${foldLine(line)}\r\n`).join('');
}

/** The lines of an entry that lasts whole days, both included: the end is the day after. */
export function wholeDays(from: DateText, to: DateText): string[] {
  return [`DTSTART;VALUE=DATE:${compact(from)}`, `DTEND;VALUE=DATE:${compact(addDays(to, 1))}`];
}

/** "2024-05-01" is 20240501 in these files. */
export function compact(date: DateText): string {
  return date.replaceAll('-', '');
}

/** What a clock shows, as 20240501T090000. */
export function momentOf(date: DateText, time: TimeText): string {
  return `${compact(date)}T${time.replace(':', '')}00`;
}

/** An instant in UTC, as 20240501T080000Z. */
export function stampOf(instant: Date): string {
  return instant.toISOString().replace(/[-:]|\.\d+/g, '');
}
