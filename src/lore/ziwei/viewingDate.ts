import {
  addDays,
  addMonths,
  type DateText,
  daysInMonth,
  isDateText,
  parseDate,
  ymd,
} from '@/base/dates';
import type { ZiweiDay, ZiweiScope } from './board';

/** In October 1582 the calendar left out ten days, so that not every step back would find its day. */
const FIRST_DATE: DateText = '1583-01-01';

/** Whether a step has stayed within the calendar. */
export const isViewable = (date: DateText): boolean => isDateText(date) && date >= FIRST_DATE;

/** One decade, year, month or day on or back, perhaps beyond what is viewable. */
export function stepped(
  date: DateText,
  { year }: Pick<ZiweiDay, 'year'>,
  scope: ZiweiScope,
  by: 1 | -1,
): DateText {
  switch (scope) {
    case 'decadal':
      return dayInYear(date, year + 10 * by);
    case 'yearly':
      return dayInYear(date, year + by);
    case 'monthly':
      return addMonths(date, by);
    case 'daily':
      return addDays(date, by);
  }
}

/**
 * The same day in a year of the board. Such a year begins between 21 January and 20 February, so earlier
 * days belong to the year before, and are skipped.
 */
export function dayInYear(date: DateText, year: number): DateText {
  const { month, day } = parseDate(date);
  if (month === 1 || (month === 2 && day <= 20)) return ymd(year, 2, 21);
  return ymd(year, month, Math.min(day, daysInMonth(year, month)));
}
