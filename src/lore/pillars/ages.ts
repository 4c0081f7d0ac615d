import { type DateText, parseDate } from '@/base/dates';
import { lunarMoment } from '@/daily/calendar/lunarLibrary';
import type { NatalPillars } from './natal';

/** Up to this age, as the Chinese count, a child has neither work nor a partner. */
export const LAST_CHILD_AGE = 15;
/** From this age on few still go to work. */
export const FIRST_OLD_AGE = 70;

/** One is a year old at birth, and a year older with each lunar new year. */
export function nominalAgeOn({ moment }: NatalPillars, date: DateText): number {
  return lunarYearOf(date) - lunarYearOf(moment.date) + 1;
}

/** The same, for what one is at the end of a Gregorian year. */
export function nominalAgesOf({ moment }: NatalPillars): (year: number) => number {
  const born = lunarYearOf(moment.date);
  return (year) => year - born + 1;
}

export const isChildOn = (natal: NatalPillars, date: DateText) =>
  nominalAgeOn(natal, date) <= LAST_CHILD_AGE;

function lunarYearOf(date: DateText): number {
  const { year, month, day } = parseDate(date);
  return lunarMoment(year, month, day).getYear();
}
