import { type DateText, parseDate, weekdayOf } from '@/base/dates';
import type { Lang } from './lang';
import { shortWeekday } from './weekday';

/** "2025-10-01" gives "10/1 周三" or "10/1 Wed"; with its year when that isn't the present one. */
export function shortDate(lang: Lang, date: DateText, today = date): string {
  if (date.slice(0, 4) !== today.slice(0, 4)) return date;
  const { month, day } = parseDate(date);
  return `${month}/${day} ${shortWeekday(lang, weekdayOf(date))}`;
}
