import { type DateText, parseDate, weekdayOf } from '@/base/dates';
import type { Lang } from './lang';
import { SHORT_MONTHS } from './months';
import { shortWeekday } from './weekday';

/** "2025-10-01" gives "10/1 周三" or "Wed, Oct 1"; with its year when that isn't the present one. */
export function shortDate(lang: Lang, date: DateText, today = date): string {
  if (date.slice(0, 4) !== today.slice(0, 4)) return date;
  const weekday = shortWeekday(lang, weekdayOf(date));
  if (lang === 'en') return `${weekday}, ${monthDay(lang, date)}`;
  const { month, day } = parseDate(date);
  return `${month}/${day} ${weekday}`;
}

/** "2025-10-01", or "10-01" of any year, gives "10-01" or "Oct 1". */
export function monthDay(lang: Lang, date: string): string {
  const figures = date.slice(-5);
  const [month, day] = figures.split('-').map(Number);
  return lang === 'zh' ? figures : `${SHORT_MONTHS[Number(month) - 1]} ${day}`;
}
