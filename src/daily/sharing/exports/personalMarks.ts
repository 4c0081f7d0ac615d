import type { DateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { anniversaryMarks } from '@/daily/birthdays/anniversaryMarks';
import type { Event } from '@/daily/events/event';
import { occurrencesBetween } from '@/daily/events/recurrence';

/** What the user has on a day, by its date. */
export type PersonalMarks = Readonly<Record<DateText, readonly string[]>>;

/** The user's anniversaries, then their events, between two dates, both included. */
export function personalMarks(
  events: readonly Event[],
  anniversaries: readonly Anniversary[],
  from: DateText,
  to: DateText,
  lang: Lang,
): PersonalMarks {
  const marks: Record<DateText, string[]> = {};
  const add = (date: DateText, text: string) => {
    marks[date] ??= [];
    marks[date].push(text);
  };
  for (const [date, found] of Object.entries(anniversaryMarks(anniversaries, from, to, lang))) {
    for (const { label } of found) add(date, label);
  }
  for (const { date, event } of occurrencesBetween(events, from, to)) add(date, event.title);
  return marks;
}
