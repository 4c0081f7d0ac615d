import { addDays, addMonths, type DateText, parseDate, weekdayOf } from '@/base/dates';
import {
  dayOfWeek,
  lastOfMonth,
  nextDayOfMonth,
  nextMonthDay,
  nextWeekday,
  realDay,
} from './nextDay';
import type { Sentence, Words } from './sentence';
import { COUNTED, cnNum, DIGITS, isUntil, NUMBER, WEEK, WEEKDAY, weekday } from './words';

const DAY_WORDS: Record<string, number> = { 今: 0, 明: 1, 后: 2, 大后: 3 };
/** How many weeks or months ahead. */
const COMING: Record<string, number> = { 下: 1, 下下: 2 };
const WHICH = '(?<which>下下|下|这|本)个?';
const YEAR_WORDS: Record<string, number> = { 今年: 0, 明年: 1, 后年: 2 };

/** A past date tells what an event is about, not when it is: 上周五的纪要, 去年5月1日的照片. */
const NOT_LAST = '(?<!上个?)';
export const YEAR = `(?<!(?:去年|前年)的?${NUMBER}?)(?:(?<year>今年|明年|后年|(?:\\d{2}|\\d{4})年)的?)?`;

/**
 * Places that have numbers: 3号楼. The signs after (?! make another word, and then the number is a day:
 * 5号房租 is due on the 5th.
 */
const NUMBERED =
  '[楼厅桌馆柜码仓]|线(?![上下])|门(?!诊)|院(?!庆)|店(?!庆)|机房|房(?![租贷东])|会议室|教室|诊室|病房|宿舍|公寓|航站|站台|窗口|[出入]口|登机口|包[厢间]|车厢|球场';
const DAY_SIGN = `(?:号(?!${NUMBERED})|日(?![游本内]))`;
/** A day without 号 or 日 must not be followed by these, which make it a count or a longer number. */
export const BARE_DAY = `(?!${COUNTED}|[起周${DIGITS}]|天(?!津))`;
/** Of several days, only the last needs the sign: 5-7号. */
const DAY = `(?<day>${NUMBER})(?:${DAY_SIGN}|(?=[到至~、-]${NUMBER}${DAY_SIGN}))`;

/** Dates in numbers: 下个月16号, 5月1日, and 16号 alone. */
const DAY_OF_MONTH = `${WHICH}月的?${DAY}`;
const MONTH_DAY = `${YEAR}(?<month>${NUMBER})月(?<day>${NUMBER})(?:[日号]|${BARE_DAY})`;
const DAY_ALONE = `(?<!(?:[上下这本]个?|[${DIGITS}])月的?|[${DIGITS}])${DAY}`;

/** The weekday that people add to a date, after it or before it. */
const ITS_WEEKDAY = `[\\s,(]*(?<its>${WEEKDAY})\\)?`;
const WEEKDAY_OF = `(?:下|这|本)?个?(?<its>${WEEKDAY})[\\s,(]*`;

/** Follows the first of several days. An event can't last for days, so the title keeps them all. */
const MORE_DAYS = new RegExp(
  `^\\s*(?:[到至~—–、-]+|或者?|[和跟])\\s*(?:[明后]天|下?${WEEKDAY}|${NUMBER}(?:月|${DAY_SIGN})|\\d{1,2}/\\d)|^后天`,
);
/** Marks the date before it as the beginning of a series: 明天起每周五. */
const FROM_HERE = /^\s*(?:起|开始|[之以]后)/;
/** A date with its month, like 5月1日 and 5/1, also begins a series: 5月1日每周五. */
const WITH_MONTH = /月|\d\D\d/;

/** The ways to name a day; the first one found in a sentence counts. */
const DATES: [pattern: string, read: (words: Words, today: DateText) => DateText | null][] = [
  // 2025-05-01, 2025年5月1日（周四）
  [
    `(?<!\\d)(?<year>\\d{4})[-/年.](?<month>\\d{1,2})[-/月.](?<day>\\d{1,2})(?!\\d)[日号]?(?:${ITS_WEEKDAY})?`,
    ({ year, month, day }) => realDay(Number(year), cnNum(month), cnNum(day)),
  ],
  // 三天后, 两个星期以后
  [
    `(?<count>${NUMBER})(?<unit>天|个?${WEEK}|个月)(?:以后|之后|后)`,
    ({ count, unit }, today) => later(today, cnNum(count), unit),
  ],
  // 明天（周四）, 明天, 明早, and the first day of 明后天
  [
    `(?<word>大?后|今|明)天${ITS_WEEKDAY}`,
    (words, today) => ifOnWeekday(words, dayAhead(words, today)),
  ],
  ['(?<word>大?后(?=天)|[今明](?=[天日早晚]|后天))[天日早晚]?', dayAhead],
  // 12月25日（周四）, and 周四（12月25日）
  [`${MONTH_DAY}${ITS_WEEKDAY}`, monthAndDay],
  [`${DAY_OF_MONTH}${ITS_WEEKDAY}`, dayOfMonth],
  [`${DAY_ALONE}${ITS_WEEKDAY}`, dayAlone],
  [
    `${WEEKDAY_OF}${MONTH_DAY}\\)?`,
    (words, today) => ifOnWeekday(words, monthAndDay(words, today)),
  ],
  [`${WEEKDAY_OF}${DAY}\\)?`, (words, today) => ifOnWeekday(words, dayAlone(words, today))],
  // 下周五, 周五
  [
    `${NOT_LAST}(?:${WHICH})?(?<day>${WEEKDAY})`,
    ({ which, day }, today) =>
      which ? dayOfWeek(today, COMING[which] ?? 0, weekday(day)) : nextWeekday(weekday(day), today),
  ],
  // 下周末, 周末
  [
    `${NOT_LAST}(?:${WHICH})?周末`,
    ({ which = '' }, today) => {
      const weeks = COMING[which];
      return weeks ? dayOfWeek(today, weeks, 6) : nextWeekday(6, today);
    },
  ],
  // 6月底, 下个月底, 月底
  [`${YEAR}(?<month>${NUMBER})月份?[底末]`, endOfMonth],
  [
    `${NOT_LAST}(?<![${DIGITS}])(?:${WHICH})?月[底末]`,
    ({ which = '' }, today) => lastOfMonth(addMonths(today, COMING[which] ?? 0)),
  ],
  // 下个月16号, 5月1日, 5/1, 16号
  [DAY_OF_MONTH, dayOfMonth],
  [MONTH_DAY, monthAndDay],
  ['(?<![\\d:/.])(?<month>\\d{1,2})/(?<day>\\d{1,2})(?![\\d:/])', monthAndDay],
  [DAY_ALONE, dayAlone],
];

const DATE_RULES = DATES.map(([pattern, read]) => ({ pattern: new RegExp(pattern), read }));

/**
 * The day that a sentence names on the Gregorian calendar, or null.
 *
 * @param hasDays the event is a series that names its days. Another date then only counts as its
 *   beginning: 每周五交周日的菜单 has none.
 */
export function readDate(sentence: Sentence, today: DateText, hasDays: boolean): DateText | null {
  for (const { pattern, read } of DATE_RULES) {
    let first: DateText | null = null;
    const date = sentence.take(pattern, ({ words, typed, before, after }) => {
      const found = isUntil(before) ? null : read(words, today);
      if (!found || (hasDays && !WITH_MONTH.test(typed) && !FROM_HERE.test(after))) return null;
      if (!MORE_DAYS.test(after)) return found;
      first = found;
      return null;
    });
    if (date ?? first) return date ?? first;
  }
  return null;
}

/** 28年 means 2028. Null when no year is named. */
export function yearOf(name: string | undefined, thisYear: number): number | null {
  if (!name) return null;
  const ahead = YEAR_WORDS[name];
  if (ahead !== undefined) return thisYear + ahead;
  const number = Number.parseInt(name, 10);
  if (number >= 100) return number;
  return number + (2000 + number > thisYear + 50 ? 1900 : 2000);
}

function later(today: DateText, count: number | null, unit?: string): DateText | null {
  if (!count) return null;
  if (unit === '天') return addDays(today, count);
  return unit === '个月' ? addMonths(today, count) : addDays(today, 7 * count);
}

function dayAhead({ word = '' }: Words, today: DateText): DateText {
  return addDays(today, DAY_WORDS[word] ?? 0);
}

function dayOfMonth({ which = '', day }: Words, today: DateText): DateText | null {
  const { year, month } = parseDate(addMonths(today, COMING[which] ?? 0));
  return realDay(year, month, cnNum(day));
}

function monthAndDay({ year, month, day }: Words, today: DateText): DateText | null {
  const named = yearOf(year, parseDate(today).year);
  return named
    ? realDay(named, cnNum(month), cnNum(day))
    : nextMonthDay(cnNum(month), cnNum(day), today);
}

function dayAlone({ day }: Words, today: DateText): DateText | null {
  return nextDayOfMonth(cnNum(day), today);
}

/** The end of a month in the named year, or else the next one to come. */
function endOfMonth({ year, month }: Words, today: DateText): DateText | null {
  const { year: thisYear } = parseDate(today);
  const named = yearOf(year, thisYear);
  const first = realDay(named ?? thisYear, cnNum(month), 1);
  const last = first && lastOfMonth(first);
  return last && !named && last < today ? lastOfMonth(addMonths(last, 12)) : last;
}

/** If the weekday doesn't fit, there are two days: on Friday people talk about 5月1日的安排. */
function ifOnWeekday({ its }: Words, date: DateText | null): DateText | null {
  return date && weekdayOf(date) === weekday(its) ? date : null;
}
