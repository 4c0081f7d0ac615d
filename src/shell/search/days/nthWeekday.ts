/*
 * Reads a text that is wholly a month and a counted weekday in it as a date, else gives null.
 */
import { addMonths, type DateText, nthWeekdayOf, parseDate } from '@/base/dates';
import { cnNum, weekday } from '@/daily/events/sentence/words';
import { withoutQuestion } from '../words/questions';

const MONTH = '(?:([\\d一二三四五六七八九十]{1,2})月份?|([这本下])个?月)';
const PLACE = '(?:第([一二三四五\\d])|最后一?)';
const NTH = new RegExp(`^(?:(\\d{4})年)?${MONTH}里?的?${PLACE}个?(周[一二三四五六日天])$`);

/** 三月第二个周一, 这个月最后一个周五: the next one, where no year is named. */
export function nthWeekday(text: string, today: DateText): DateText | null {
  const [, year, month, which, nth, day] = NTH.exec(withoutQuestion(text)) ?? [];
  if (!day) return null;
  // Year and month move together: 下个月 in December is January of the next year.
  const own = parseDate(which === '下' ? addMonths(today, 1) : today);
  // 最后 leaves nth unset, hence -1.
  const dateIn = (each: number) =>
    nthWeekdayOf(each, month ? (cnNum(month) ?? 0) : own.month, weekday(day), cnNum(nth) ?? -1);
  if (year) return dateIn(Number(year));
  const date = dateIn(own.year);
  // Only a numbered month rolls over; 这个月第一个周一 may be past.
  return month && date && date < today ? dateIn(own.year + 1) : date;
}
