import { type DateText, dateOfDayNumber, dayNumber, parseDate } from '@/base/dates';
import { dayInfo } from '@/daily/calendar/dayInfo';
import {
  type LunarMonthDay,
  lunarDateInYear,
  lunarMonthDayOf,
  lunarYearly,
} from '@/daily/calendar/lunarDates';
import { BARE_DAY, newYearDay, withLast, YEAR, yearOf } from './date';
import { nextLunarDay } from './nextDay';
import type { SpokenDays } from './reading';
import type { Sentence, Words } from './sentence';
import {
  isUntil,
  LUNAR,
  LUNAR_DAY,
  LUNAR_FIRST_DAYS,
  LUNAR_MONTH,
  lunarDay,
  lunarMonth,
  NEW_YEAR_DAYS,
} from './words';

/** Most leap months come back within as many. */
const YEARS_TO_LEAP_MONTH = 60;

/** The third of the third is called 三月三, and other days of such twin numbers likewise. */
const MONTH_DAY = `(?<leap>闰?)(?<month>${LUNAR_MONTH})月(?<day>${LUNAR_DAY}|[一二三四五六七八九]${BARE_DAY})(?:号|日(?!本))?`;

/** The ways to name a lunar date; the first one found in a sentence counts. */
const LUNAR_DATES = [
  // 农历八月十五
  `${YEAR}${LUNAR}[的:\\s]*${MONTH_DAY}`,
  // 八月十五（农历）, 妈妈农历生日八月十五: the calendar is named elsewhere in the sentence.
  `(?:(?<=${LUNAR}.*)|(?=.*${LUNAR}))${YEAR}${MONTH_DAY}(?:[\\s(]*${LUNAR}\\)?)?`,
  // 大年初二
  `${YEAR}(?:大年|新年)(?<first>${LUNAR_FIRST_DAYS})`,
  // 腊月廿三, 闰六月十五, 八月初三: names that no other calendar has.
  `${YEAR}(?=[闰正冬腊]|${LUNAR_MONTH}月[初廿])${MONTH_DAY}`,
  // 初六, 初二、初三
  NEW_YEAR_DAYS,
].map((pattern) => new RegExp(pattern));

/** The next day on which a lunar date that a sentence names falls. */
export function readLunarDate(sentence: Sentence, today: DateText): SpokenDays | null {
  for (const pattern of LUNAR_DATES) {
    let place = '';
    const found = sentence.take(pattern, ({ words, before }) => {
      const date = isUntil(before) ? null : lunarDateOf(words, today);
      if (!date) return null;
      place = before;
      const from = lunarYearFrom(words.year, today);
      const next = nextLunarDay(date, from);
      if (!next) return null;
      const series = { repeat: 'lunarYearly', date: firstOfSeries(date, from) ?? next } as const;
      const several = words.more ? { several: true as const } : {};
      return { date: next, lunar: true as const, yearly: series, ...several };
    });
    if (found) return { ...found, ...withLast(sentence, { date: found.date, place, today }) };
  }
  return null;
}

/** Null for a date that no lunar year has. */
function lunarDateOf(words: Words, today: DateText): LunarMonthDay | null {
  if (!words.first && !words.month) {
    const next = newYearDay(words, today);
    return next ? lunarMonthDayOf(dayNumber(next)) : null;
  }
  const month = words.first ? 1 : lunarMonth(words.month);
  const day = lunarDay(words.first || words.day);
  if (!month || month > 12 || !day || day > 30) return null;
  return { month, day, leap: Boolean(words.leap) };
}

/** The first day of the lunar year that is named; for this year it is today. */
function lunarYearFrom(name: string | undefined, today: DateText): DateText {
  const named = name === '今年' ? null : yearOf(name, dayInfo(today).lunar.year);
  const newYear = named && lunarDateInYear(named, { month: 1, day: 1, leap: false });
  return newYear ? dateOfDayNumber(newYear.day) : today;
}

/**
 * Where the yearly series of a lunar date begins. Its days follow from the first one, which has to be
 * exact: if the next year lacks the 30th or the leap month, it is the last such day before.
 */
export function firstOfSeries(date: LunarMonthDay, from: DateText): DateText | null {
  const [next] = lunarYearly(date, dayNumber(from));
  if (!next) return null;
  const { year } = parseDate(from);
  for (let years = 0; next.adjusted && years < YEARS_TO_LEAP_MONTH; years += 1) {
    const earlier = lunarDateInYear(year - years, date);
    if (earlier && !earlier.adjusted && earlier.day < next.day) return dateOfDayNumber(earlier.day);
  }
  return dateOfDayNumber(next.day);
}
