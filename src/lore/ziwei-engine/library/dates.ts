import { type DateText, ymd } from '@/base/dates';
import { leapMonthOf, solarDateOf } from '@/daily/calendar/lunarLibrary';

/** Reads "2024-2-10", "2024/02/10" and "2024.2.10 23:30". */
export function readDate(text: string): { date: DateText; hour?: number } {
  const [year = 0, month = 0, day = 0, hour] = text
    .trim()
    .split(/[\s\-/.:]+/)
    .map(Number);
  return { date: ymd(year, month, day), hour };
}

/**
 * The Gregorian date of a lunar one, as "2024-2-10". A leap month is only meant where the year has it.
 */
export function solarDateFrom(lunarDate: string, isLeapMonth: boolean): string {
  const [year = 0, month = 0, day = 0] = readDate(lunarDate).date.split('-').map(Number);
  const date = solarDateOf(year, month, day, isLeapMonth && leapMonthOf(year) === month);
  return date.replaceAll('-0', '-');
}
