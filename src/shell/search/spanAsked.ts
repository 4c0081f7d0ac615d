import { addDays, type DateText, daysInMonth, parseDate, ymd } from '@/base/dates';
import { SHORT_MONTHS } from '@/base/language/months';
import { readDate } from '@/daily/events/sentence/date';
import { readFestival } from '@/daily/events/sentence/festivalDate';
import { sentence } from '@/daily/events/sentence/sentence';
import { parseDateQuery } from './dateQuery';
import { datesInChinese } from './englishDates';
import { inFigures, withoutYear } from './inFigures';

/** Days among which somebody looks for one. */
export interface Span {
  from: DateText;
  days: number;
}

/** Two months have always been enough for the next few good days. */
const FARTHEST = 60;

/** When the days may be that somebody looks for: in a month, after a day, in another year, or soon. */
export function spanIn(text: string, today: DateText): Span {
  const month = monthIn(text, today);
  if (month) return month;
  const day = dayIn(text, today);
  const year = yearIn(text, today);
  const from = day ? addDays(day, 1) : ymd(year ?? 1, 1, 1);
  return { from: from < today ? today : from, days: FARTHEST };
}

/** The day that a question names, whatever it asks. */
export function dayIn(text: string, today: DateText): DateText | null {
  const words = sentence(inFigures(datesInChinese(text), today));
  const found = readDate(words, fromDay(today), ANY_DAY) ?? readFestival(words, fromDay(today));
  return found?.date ?? null;
}

const fromDay = (today: DateText) => ({ today, date: today, weekday: today });
const ANY_DAY = { hasDays: false, hasHour: false };

/** A whole month that a question names: 下个月, 一月份, 正月里. */
export function monthIn(text: string, today: DateText): Span | null {
  const [, lunar] = /([正冬腊]月)(?![初一二三廿十\d])/.exec(text) ?? [];
  if (lunar) {
    const from = parseDateQuery(`${lunar}初一`, today)?.date;
    return from ? { from, days: 29 } : null;
  }
  const [, word = ''] =
    /(?<![\d个])(1[0-2]|[1-9]|十[一二]?|[一二三四五六七八九])月份?(?![\d初一二三廿十])/.exec(
      text,
    ) ?? [];
  const { year, month } = parseDate(today);
  let asked = Number(word) || MONTHS.indexOf(word) + 1;
  const [, english] = /\bin ([a-z]{3})/.exec(text) ?? [];
  if (english) asked = SHORT_MONTHS.findIndex((name) => name.toLowerCase() === english) + 1;
  if (/[这本]个?月/.test(text)) asked = month;
  if (/下个?月|next month/.test(text)) asked = (month % 12) + 1;
  if (!asked) return null;
  const inYear = yearIn(text, today) ?? (asked < month ? year + 1 : year);
  const first = ymd(inYear, asked, 1);
  const from = first < today ? today : first;
  return { from, days: daysInMonth(inYear, asked) - parseDate(from).day + 1 };
}

/** The year that a question names: 2028年, 明年. */
const yearIn = (text: string, today: DateText): number | null =>
  withoutYear(inFigures(text, today)).year;

const MONTHS = '一 二 三 四 五 六 七 八 九 十 十一 十二'.split(' ');
