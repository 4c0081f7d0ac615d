import { later, parseDate } from '@/base/dates';
import {
  type ClockPlace,
  clockShiftAt,
  DEFAULT_UTC_OFFSET,
} from '@/daily/calendar/hours/standardTime';
import { type JieQiEntry, jieQiTable } from '@/daily/calendar/lunarLibrary';
import { type BirthTime, gregorianDateOf } from './birth';

/** By how many minutes the standard time of a place is behind China's, in which the solar terms are timed. */
export function minutesBehindTerms({ utcOffset }: ClockPlace): number {
  return 60 * (DEFAULT_UTC_OFFSET - utcOffset);
}

/** The solar terms of the year of a birth, as the clocks there showed them. */
export function termsByClock(birth: BirthTime & ClockPlace): JieQiEntry[] {
  const date = gregorianDateOf(birth);
  const { minutes } = clockShiftAt(birth, { date, time: birth.time });
  const ahead = minutes - minutesBehindTerms(birth);
  return jieQiTable(parseDate(date).year).map((term) => ({ ...term, ...later(term, ahead) }));
}
