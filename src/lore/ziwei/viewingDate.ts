import {
  addDays,
  addMonths,
  type DateText,
  daysInMonth,
  isDateText,
  parseDate,
  ymd,
} from '@/base/dates';
import { pillarAt, SIXTY } from '@/daily/calendar/ganZhi';
import { monthPillarOn, type ZiweiBoard, type ZiweiScope } from './board';
import type { ZiweiSchool } from './schools';

/** In October 1582 the calendar left out ten days, so that not every step back would find its day. */
const FIRST_DATE: DateText = '1583-01-01';

/** Whether a step has stayed within the calendar. */
export const isViewable = (date: DateText): boolean => isDateText(date) && date >= FIRST_DATE;

/** One decade, year, month or day on or back, perhaps beyond what is viewable. */
export function stepped(
  date: DateText,
  { on: { year }, school }: Pick<ZiweiBoard, 'on' | 'school'>,
  scope: ZiweiScope,
  by: 1 | -1,
): DateText {
  switch (scope) {
    case 'decadal':
      return dayInYear(date, year + 10 * by);
    case 'yearly':
      return dayInYear(date, year + by);
    case 'monthly':
      return dayInNextMonth(date, school, by);
    case 'daily':
      return addDays(date, by);
  }
}

/** The same day a month on or back, or the nearest to it that lies in the neighbouring 流月. */
function dayInNextMonth(date: DateText, school: ZiweiSchool, by: 1 | -1): DateText {
  const own = monthPillarOn(date, school);
  const wanted = pillarAt(SIXTY.indexOf(own) + by);
  let day = addMonths(date, by);
  while (isViewable(day)) {
    const found = monthPillarOn(day, school);
    if (found === wanted) break;
    day = addDays(day, found === own ? by : -by);
  }
  return day;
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
