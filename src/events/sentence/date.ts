import { dayInfo } from '@/calendar/dayInfo';
import { type LunarMonthDay, lunarDateInYear, lunarYearly } from '@/calendar/lunarDates';
import {
  addDays,
  type DateText,
  dateOfDayNumber,
  dayNumber,
  daysInMonth,
  isRealDay,
  parseDate,
  weekdayOf,
  ymd,
} from '@/dates';
import type { Sentence, Words } from './sentence';
import {
  cnNum,
  LUNAR,
  LUNAR_ASIDE,
  LUNAR_DAY,
  LUNAR_MONTH,
  lunarDay,
  lunarMonth,
  NUMBER,
  WEEK,
  WEEKDAY,
  weekday,
} from './words';

const DAY_WORDS: Record<string, number> = { 今: 0, 明: 1, 后: 2, 大后: 3 };
/** How many weeks or months ahead. */
const COMING: Record<string, number> = { 下: 1, 下下: 2 };
const YEAR_WORDS: Record<string, number> = { 今年: 0, 明年: 1, 后年: 2 };
/** A year that has passed says what an event is about, not when it is. */
const YEAR = `(?<!(?:去年|前年)的?${NUMBER}?)(?:(?<year>今年|明年|后年|(?<!\\d)(?:\\d{2}|\\d{4})年)的?)?`;

/** 29 February comes back after eight years at the latest. */
const YEARS_TO_LEAP_DAY = 8;
/** Most leap months come back within as many. */
const YEARS_TO_LEAP_MONTH = 60;

/** What has a number of its own: a house, a room, an underground line. Not the rent, 房租. */
const NUMBERED =
  '[楼厅桌馆坑柜]|线(?![上下])|门(?!诊)|院(?!庆)|店(?!庆)|库(?!存)|机(?![场票])|码|房(?![租贷东])|仓|会议室|教室|诊室|病房|宿舍|公寓|航站|站台|窗口|[出入]口|登机口|[包车][厢间]|球场';
const DAY_SIGN = `(?:号(?!${NUMBERED})|日(?![游本]))`;
/** A day number without such a sign is no count and doesn't run on. */
const BARE_DAY = '(?![起个次人周折岁元块零〇一二三四五六七八九十\\d]|公[里斤]|天(?!津))';
/** The first of several days may leave the sign to the last: 5-7号. */
const DAY = `(?<day>${NUMBER})(?:${DAY_SIGN}|(?=[到至~、-]${NUMBER}${DAY_SIGN}))`;
/** A day of the month that is said before it: 下个月16号. */
const DAY_OF_MONTH = `(?<which>下下|下|这|本)个?月的?${DAY}`;
/** A day whose month isn't said. */
const DAY_ALONE = `(?<!(?:[上下这本]个?|[零〇一二三四五六七八九十\\d])月的?|[零〇一二三四五六七八九十\\d])${DAY}`;
export const MONTH_DAY = `${YEAR}(?<month>${NUMBER})月(?<day>${NUMBER})(?:[日号]|${BARE_DAY})`;
/** The weekday that people add to a date: 5月1日（周四）, or before it: 周四（5月1日）. */
const ITS_WEEKDAY = `[\\s,(]*${WEEKDAY}\\)?`;
const WEEKDAY_OF = `(?:下|这|本)?个?(?<its>${WEEKDAY})[\\s,(]*`;

/** What makes a day the first of several. No event lasts for days, so its title keeps them all. */
const MORE_DAYS = new RegExp(
  `^\\s*(?:[到至~—–、-]+|或者?|[和跟])\\s*(?:[明后]天|${WEEKDAY}|${NUMBER}(?:月|${DAY_SIGN})|\\d{1,2}/\\d)|^后天`,
);
/** Where a series that names its days begins: 明天起每周五, 5月1日每周五. Not 每周五交周日的菜单. */
const FROM_HERE = /^\s*(?:起|开始|[之以]后)/;
const WITH_MONTH = /月|\d\D\d/;

/** The ways to name a day; the first one found in a sentence counts. */
const DATES: [pattern: string, read: (words: Words, today: DateText) => DateText | null][] = [
  [
    `(?<!\\d)(?<year>\\d{4})[-/年.](?<month>\\d{1,2})[-/月.](?<day>\\d{1,2})(?!\\d)[日号]?(?:${ITS_WEEKDAY})?`,
    ({ year, month, day }) => realDay(Number(year), Number(month), Number(day)),
  ],
  [
    `(?<count>${NUMBER})(?<unit>天|个?${WEEK}|个月)(?:以后|之后|后)`,
    ({ count, unit }, today) => later(today, cnNum(count), unit),
  ],
  [
    '(?<word>大后|后|明|今)天|(?<both>明)(?=后天)',
    ({ word, both }, today) => addDays(today, DAY_WORDS[word || both || ''] ?? 0),
  ],
  ['(?<word>明|今)[日早晚]', ({ word = '' }, today) => addDays(today, DAY_WORDS[word] ?? 0)],
  [`${MONTH_DAY}${ITS_WEEKDAY}`, monthAndDay],
  [`${DAY_OF_MONTH}${ITS_WEEKDAY}`, dayOfMonth],
  [`${DAY_ALONE}${ITS_WEEKDAY}`, dayAlone],
  [
    `${WEEKDAY_OF}${MONTH_DAY}\\)?`,
    (words, today) => ifOnWeekday(words, monthAndDay(words, today)),
  ],
  [`${WEEKDAY_OF}${DAY}\\)?`, (words, today) => ifOnWeekday(words, dayAlone(words, today))],
  [
    `(?<week>下下|下|本|这)个?(?<day>${WEEKDAY})`,
    ({ week = '', day }, today) => dayOfWeek(today, COMING[week] ?? 0, weekday(day)),
  ],
  [`(?<!上个?)(?<day>${WEEKDAY})`, ({ day }, today) => nextWeekday(weekday(day), today)],
  [
    '(?<!上个?)(?:(?<which>下下|下|这|本)个?)?周末',
    ({ which = '' }, today) => {
      const weeks = COMING[which];
      return weeks ? dayOfWeek(today, weeks, 6) : nextWeekday(6, today);
    },
  ],
  [`${YEAR}(?<month>${NUMBER})月份?[底末]`, endOfMonth],
  [
    '(?<!上个?)(?:(?<which>下下|下|这|本)个?)?月[底末]',
    ({ which = '' }, today) => lastOfMonth(monthsLater(today, COMING[which] ?? 0)),
  ],
  [DAY_OF_MONTH, dayOfMonth],
  [MONTH_DAY, monthAndDay],
  ['(?<![\\d:/.])(?<month>\\d{1,2})/(?<day>\\d{1,2})(?![\\d:/])', monthAndDay],
  [DAY_ALONE, dayAlone],
];

const DATE_RULES = DATES.map(([pattern, read]) => ({ pattern: new RegExp(pattern), read }));

/** The third of the third is called 三月三, and other days of such twin numbers likewise. */
const LUNAR_MONTH_DAY = `(?<leap>闰?)(?<month>${LUNAR_MONTH})月(?<day>${LUNAR_DAY}|[一二三四五六七八九]${BARE_DAY})(?:号|日(?!本))?`;

/** The lunar dates; without the word for the calendar only by names that it alone has. */
const LUNAR_DATES = [
  `${YEAR}${LUNAR}[的:\\s]*${LUNAR_MONTH_DAY}`,
  `${YEAR}${LUNAR_MONTH_DAY}[\\s(]*${LUNAR}(?:\\)|(?=\\s))`,
  `(?<=${LUNAR_ASIDE}.*)${YEAR}${LUNAR_MONTH_DAY}`,
  `${YEAR}${LUNAR_MONTH_DAY}(?=.*${LUNAR_ASIDE})`,
  `${YEAR}(?:(?<leap>闰)|(?=[正腊冬]))(?<month>${LUNAR_MONTH})月(?<day>${LUNAR_DAY})(?:号|日(?!本))?`,
  `${YEAR}(?<month>${LUNAR_MONTH})月(?<day>[初廿][一二三四五六七八九十])(?![号日])`,
].map((pattern) => new RegExp(pattern));

/**
 * The day that a sentence names on the Gregorian calendar, or null.
 *
 * @param hasDays the event is a series that names its days, so that only its beginning is looked for
 */
export function readDate(sentence: Sentence, today: DateText, hasDays: boolean): DateText | null {
  for (const { pattern, read } of DATE_RULES) {
    let first: DateText | null = null;
    const date = sentence.take(pattern, ({ words, typed, after }) => {
      const found = read(words, today);
      if (!found || (hasDays && !WITH_MONTH.test(typed) && !FROM_HERE.test(after))) return null;
      if (!MORE_DAYS.test(after)) return found;
      first = found;
      return null;
    });
    if (date ?? first) return date ?? first;
  }
  return null;
}

/** The next day on which a lunar date that a sentence names falls, or where its series begins. */
export function readLunarDate(
  sentence: Sentence,
  today: DateText,
  isYearly: boolean,
): DateText | null {
  for (const pattern of LUNAR_DATES) {
    const found = sentence.take(pattern, ({ words }) => {
      const date = lunarDateOf(words);
      if (!date) return null;
      const from = lunarYearFrom(words.year, today);
      return isYearly ? firstOfLunarSeries(date, from) : nextLunarDay(date, from);
    });
    if (found) return found;
  }
  return null;
}

/** Null for a date that no lunar year has. */
export function lunarDateOf(words: Words): LunarMonthDay | null {
  const month = lunarMonth(words.month);
  const day = lunarDay(words.day);
  if (!month || month > 12 || !day || day > 30) return null;
  return { month, day, leap: Boolean(words.leap) };
}

/**
 * Where the yearly series of a lunar date begins. Its days follow from the first one, which has to be
 * exact: if the next year lacks the 30th or the leap month, it is the last such day before.
 */
export function firstOfLunarSeries(date: LunarMonthDay, from: DateText): DateText | null {
  const [next] = lunarYearly(date, dayNumber(from));
  if (!next) return null;
  const { year } = parseDate(from);
  for (let years = 0; next.adjusted && years < YEARS_TO_LEAP_MONTH; years += 1) {
    const earlier = lunarDateInYear(year - years, date);
    if (earlier && !earlier.adjusted && earlier.day < next.day) return dateOfDayNumber(earlier.day);
  }
  return dateOfDayNumber(next.day);
}

/** The first such day of a year on or after a date; null for one that no year has. */
export function nextMonthDay(month: number | null, day: number | null, from: DateText) {
  const { year: first } = parseDate(from);
  for (let year = first; year <= first + YEARS_TO_LEAP_DAY; year += 1) {
    const date = realDay(year, month, day);
    if (date && date >= from) return date;
  }
  return null;
}

/** The first such day of a month on or after a date; null for one that no month has. */
export function nextDayOfMonth(day: number | null, from: DateText): DateText | null {
  for (let months = 0; months <= 12; months += 1) {
    const { year, month } = parseDate(monthsLater(from, months));
    const date = realDay(year, month, day);
    if (date && date >= from) return date;
  }
  return null;
}

export function nextWeekday(weekday: number, from: DateText): DateText {
  return addDays(from, (weekday - weekdayOf(from) + 7) % 7);
}

export function lastOfMonth(date: DateText): DateText {
  const { year, month } = parseDate(date);
  return ymd(year, month, daysInMonth(year, month));
}

/** The same day of a later month, or that month's last. */
export function monthsLater(date: DateText, months: number): DateText {
  const { year, month, day } = parseDate(date);
  const count = year * 12 + month - 1 + months;
  const [laterYear, laterMonth] = [Math.floor(count / 12), (count % 12) + 1];
  return ymd(laterYear, laterMonth, Math.min(day, daysInMonth(laterYear, laterMonth)));
}

/** The first day of the lunar year that is named; for this year it is today. */
function lunarYearFrom(name: string | undefined, today: DateText): DateText {
  const named = name === '今年' ? null : yearOf(name, dayInfo(today).lunar.year);
  const newYear = named && lunarDateInYear(named, { month: 1, day: 1, leap: false });
  return newYear ? dateOfDayNumber(newYear.day) : today;
}

/** 2028年 is written 28年 too; null when no year is named. */
function yearOf(name: string | undefined, thisYear: number): number | null {
  if (!name) return null;
  const ahead = YEAR_WORDS[name];
  if (ahead !== undefined) return thisYear + ahead;
  const number = Number.parseInt(name, 10);
  if (number >= 100) return number;
  return number + (2000 + number > thisYear + 50 ? 1900 : 2000);
}

function nextLunarDay(date: LunarMonthDay, from: DateText): DateText | null {
  const [next] = lunarYearly(date, dayNumber(from));
  return next ? dateOfDayNumber(next.day) : null;
}

function dayOfMonth({ which = '', day }: Words, today: DateText): DateText | null {
  const { year, month } = parseDate(monthsLater(today, COMING[which] ?? 0));
  return realDay(year, month, cnNum(day));
}

function monthAndDay({ year, month, day }: Words, today: DateText): DateText | null {
  const named = yearOf(year, parseDate(today).year);
  return named
    ? realDay(named, cnNum(month), cnNum(day))
    : nextMonthDay(cnNum(month), cnNum(day), today);
}

/** The end of a month in the year that is named, or the next one to come. */
function endOfMonth({ year, month }: Words, today: DateText): DateText | null {
  const { year: thisYear } = parseDate(today);
  const named = yearOf(year, thisYear);
  const first = realDay(named ?? thisYear, cnNum(month), 1);
  const last = first && lastOfMonth(first);
  return last && !named && last < today ? lastOfMonth(monthsLater(last, 12)) : last;
}

function dayAlone({ day }: Words, today: DateText): DateText | null {
  return nextDayOfMonth(cnNum(day), today);
}

/** 周五5月1日的安排 may also mean the plans for that day, which are talked about on Friday. */
function ifOnWeekday({ its }: Words, date: DateText | null): DateText | null {
  return date && weekdayOf(date) === weekday(its) ? date : null;
}

function later(today: DateText, count: number | null, unit?: string): DateText | null {
  if (!count) return null;
  if (unit === '天') return addDays(today, count);
  return unit === '个月' ? monthsLater(today, count) : addDays(today, 7 * count);
}

/** A day of this week or one of the next; weeks run from Monday to Sunday. */
function dayOfWeek(today: DateText, weeks: number, weekday: number): DateText {
  const monday = addDays(today, -((weekdayOf(today) + 6) % 7));
  return addDays(monday, 7 * weeks + ((weekday + 6) % 7));
}

function realDay(year: number, month: number | null, day: number | null): DateText | null {
  return month && day && isRealDay(year, month, day) ? ymd(year, month, day) : null;
}
