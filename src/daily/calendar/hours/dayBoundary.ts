import { addDays, type DateText, type Moment } from '@/base/dates';

/** When a day begins: with its first double-hour, at eleven in the evening, or at midnight. */
export type DayBoundary = '23' | '00';

/** The date of the day that a moment belongs to. */
export function dayAt({ date, time }: Moment, dayBoundary: DayBoundary): DateText {
  return dayBoundary === '23' && time >= '23:00' ? addDays(date, 1) : date;
}
