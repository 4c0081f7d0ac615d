import { calendarFile, wholeDays } from '@/daily/events/ical/calendarFile';
import { escapeText } from '@/daily/events/ical/text';
import type { AlmanacItem } from './almanacItems';

/** The almanac as an iCalendar file: whole days that block no time and ring no alarm. */
export function almanacIcs(items: readonly AlmanacItem[], name: string, now: Date): string {
  return calendarFile({
    product: 'Lanshu Almanac',
    domain: 'lanshu-almanac',
    name,
    now,
    entries: items.map(({ id, kind, from, to, title, note }) => ({
      id,
      lines: [
        ...wholeDays(from, to),
        `SUMMARY:${escapeText(title)}`,
        `DESCRIPTION:${escapeText(note)}`,
        `CATEGORIES:${kind.toUpperCase()}`,
        'TRANSP:TRANSPARENT',
      ],
    })),
  });
}
