import { addDays, addMonths, type DateText, lastOfMonth, parseDate, weekdayOf } from '@/base/dates';
import {
  dayOfWeek,
  earliest,
  nextDayOfMonth,
  nextLunarDay,
  nextMonthDay,
  nextNewYearDay,
  nextWeekday,
  realDay,
} from './nextDay';
import type { Sentence, Words } from './sentence';
import {
  COUNTED,
  cnNum,
  DIGITS,
  isUntil,
  LUNAR_FIRST_DAYS,
  lengthIn,
  lunarDay,
  MEAL,
  MORE_WEEKDAYS,
  minutesOf,
  NEW_YEAR_DAYS,
  NUMBER,
  WEEK,
  WEEKDAY,
  weekday,
} from './words';

/** What the words of a date count from. */
export interface DaysFrom {
  /** Tomorrow and next week count from here. */
  today: DateText;
  /** 16号 and 5月1日 are the first such days from here on. */
  date: DateText;
  /** 周五 is the first such day from here on. */
  weekday: DateText;
}

/** Several days in a row have a last one. */
export interface NamedDays {
  date: DateText;
  last?: DateText;
  /** The sentence names further days, which make no row with it. */
  several?: true;
}

const DAY_WORDS: Record<string, number> = { 今: 0, 明: 1, 后: 2, 大后: 3 };
/** How many weeks or months ahead. */
const COMING: Record<string, number> = { 下: 1, 下下: 2 };
const WHICH = '(?<which>下下|下|这|本)个?';
/** The units that people halve. */
const HALVES: Record<string, (today: DateText) => DateText> = {
  个月: (today) => addDays(today, 15),
  年: (today) => addMonths(today, 6),
};
const YEAR_WORDS: Record<string, number> = { 今年: 0, 明年: 1, 后年: 2 };

/** A past date tells what an event is about, not when it is: 上周五的纪要, 去年5月1日的照片. */
const NOT_LAST = '(?<!上个?)';
/** 10月最后一个周五 isn't the next Friday. */
const NOT_COUNTED = '(?<!(?:最后|第).个)';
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

/** Days that everyone keeps by the lunar calendar. With 号 or 日 they are Gregorian, as 十月一 always is. */
export const LUNAR_BY_CUSTOM = `(?:二月二|三月三|七月半|八月十五|八月半|九月九)(?![号日${DIGITS}])`;

/** Dates in numbers: 下个月16号, 5月1日, and 16号 alone. */
const DAY_OF_MONTH = `${WHICH}月的?${DAY}`;
const MONTH_DAY = `${YEAR}(?!${LUNAR_BY_CUSTOM})(?<month>${NUMBER})月(?<day>${NUMBER})(?:[日号]|${BARE_DAY})`;
const DAY_ALONE = `(?<!(?:[上下这本]个?|[${DIGITS}])月的?|[${DIGITS}])${DAY}`;

/** The weekday that people add to a date, after it or before it. */
const ITS_WEEKDAY = `[\\s,(]*(?<its>${WEEKDAY})\\)?`;
const WEEKDAY_OF = `(?:下|这|本)?个?(?<its>${WEEKDAY})[\\s,(]*`;

const FURTHER_DAY = `(?:[明后]天|下?${WEEKDAY}|${NUMBER}(?:月|${DAY_SIGN})|\\d{1,2}/\\d)`;
const ANY_FURTHER_DAY = new RegExp(FURTHER_DAY);
/** Follows one of several days that are no row, so that the title has to keep them all. */
const OTHER_DAYS = new RegExp(`^\\s*(?:、|或者?|[和跟])\\s*${FURTHER_DAY}|^后天`);
/** Leads from the first day of a row to its last. */
const TO = '[到至~—–-]{1,2}\\s*';
/** Follows a day whose hour has been taken out: 周五晚上到周日 isn't each evening. */
const TO_AFTER_HOUR = new RegExp(`^\\s+${TO}${FURTHER_DAY}`);
const IN_DAYS = `(?<length>${lengthIn(`天|${WEEK}`)})`;
/** How many days an event lasts: 出差三天, 去杭州玩三天两夜, and within words that have to stay: 请三天假. */
const LASTING = [
  `(?:连续|连着|为期|一共|共)?${IN_DAYS}(?:${NUMBER}[晚夜])?(?=[\\s,。、;!)])`,
  `(?<=[请放休出])(?=${IN_DAYS}[假差])`,
].map((pattern) => new RegExp(pattern));
/** After these, a number of days tells something else: 推迟三天, 还有三天. */
const NOT_LASTING =
  /(?:[第每前后过近晚早迟满离距剩有等隔头]|还差|推迟|延[期长]|顺延|提前|至少|不到|倒计时)\s?$/;

/** Marks the date before it as the beginning of a series: 明天起每周五. */
const FROM_HERE = /^\s*(?:起|开始|[之以]后)/;
/** A date with its month, like 5月1日 and 5/1, also begins a series: 5月1日每周五. */
const WITH_MONTH = /月|\d\D\d/;

/** The ways to name a day; the first one found in a sentence counts. */
const DATES: [pattern: string, read: (words: Words, from: DaysFrom) => DateText | null][] = [
  // 2025-05-01, 2025年5月1日（周四）
  [
    `(?<!\\d)(?<year>\\d{4})[-/年.](?<month>\\d{1,2})[-/月.](?<day>\\d{1,2})(?!\\d)[日号]?(?:${ITS_WEEKDAY})?`,
    ({ year, month, day }) => realDay(Number(year), cnNum(month), cnNum(day)),
  ],
  // 两周后的周四
  [
    `(?<count>${NUMBER})个?${WEEK}(?:以后|之后|后)的?(?<day>${WEEKDAY})`,
    ({ count, day }, { today }) => dayOfWeek(today, cnNum(count) ?? 0, weekday(day)),
  ],
  // 三天后, 两个星期以后, 半个月后, 半年后
  [
    `(?<count>${NUMBER}|半)(?<unit>天|个?${WEEK}|个月|年)(?:以后|之后|后)`,
    ({ count, unit }, { today }) => later(today, count, unit),
  ],
  // 明天（周四）, 明天, 明早, and the first day of 明后天
  [
    `(?<word>大?后|今|明)天${ITS_WEEKDAY}`,
    (words, from) => ifOnWeekday(words, dayAhead(words, from)),
  ],
  [`(?<word>大?后(?=天)|[今明](?=[天日早晚]|后天))(?:(?!${MEAL})[天日早晚])?`, dayAhead],
  // 12月25日（周四）, and 周四（12月25日）
  [`${MONTH_DAY}${ITS_WEEKDAY}`, monthAndDay],
  [`${DAY_OF_MONTH}${ITS_WEEKDAY}`, dayOfMonth],
  [`${DAY_ALONE}${ITS_WEEKDAY}`, dayAlone],
  [`${WEEKDAY_OF}${MONTH_DAY}\\)?`, (words, from) => ifOnWeekday(words, monthAndDay(words, from))],
  [`${WEEKDAY_OF}${DAY}\\)?`, (words, from) => ifOnWeekday(words, dayAlone(words, from))],
  // 下周五, 周五, 周三周五
  [
    `${NOT_LAST}${NOT_COUNTED}(?:${WHICH})?(?<day>${WEEKDAY})(?<more>${MORE_WEEKDAYS})?`,
    nextOfWeekdays,
  ],
  // 下周末, 周末
  [
    `${NOT_LAST}(?:${WHICH})?周末`,
    ({ which = '' }, from) => {
      const weeks = COMING[which];
      return weeks ? dayOfWeek(from.today, weeks, 6) : nextWeekday(6, from.weekday);
    },
  ],
  // 6月底, 下个月底, 月底
  [`${YEAR}(?<month>${NUMBER})月份?[底末]`, endOfMonth],
  [
    `${NOT_LAST}(?<![${DIGITS}])(?:${WHICH})?月[底末]`,
    ({ which = '' }, { today }) => lastOfMonth(addMonths(today, COMING[which] ?? 0)),
  ],
  // 下个月16号, 5月1日, 5/1, 16号, 1号和15号
  [DAY_OF_MONTH, dayOfMonth],
  [MONTH_DAY, monthAndDay],
  ['(?<![\\d:/.])(?<month>\\d{1,2})/(?<day>\\d{1,2})(?![\\d:/])', monthAndDay],
  [`${DAY_ALONE}(?<more>(?:[、和跟及与]?${NUMBER}${DAY_SIGN})+)?`, dayAlone],
  // The end of a row: 除夕到正月初六, 初六到初八. Other lunar days have been read before.
  [
    `(?:正月|大年)(?<day>${LUNAR_FIRST_DAYS})`,
    ({ day }, { date }) => nextLunarDay({ month: 1, day: lunarDay(day) ?? 0, leap: false }, date),
  ],
  [NEW_YEAR_DAYS, (words, { date }) => newYearDay(words, date)],
  // 下周 and 下个月 alone begin with their first day. 下周的会议 only tells what an event is about.
  [
    `(?<which>下下|下)个?${WEEK}(?![的${DIGITS}末])`,
    ({ which = '' }, { today }) => dayOfWeek(today, COMING[which] ?? 0, 1),
  ],
  [
    `(?<which>下下|下)个?月(?![的第最${DIGITS}底末初])`,
    ({ which = '' }, { today }) => `${addMonths(today, COMING[which] ?? 0).slice(0, 8)}01`,
  ],
];

const DATE_RULES = DATES.map(([pattern, read]) => ({
  pattern: new RegExp(pattern),
  /** The same date as the last of a row. */
  last: new RegExp(`${TO}(?:${pattern})`),
  read,
}));

/**
 * The days that a sentence names on the Gregorian calendar, or null.
 *
 * @param hasDays the event is a series that names its days. Another date then only counts as its
 *   beginning: 每周五交周日的菜单 has none.
 * @param hasHour the sentence has told an hour, which has been taken out
 */
export function readDate(
  sentence: Sentence,
  from: DaysFrom,
  { hasDays, hasHour }: { hasDays: boolean; hasHour: boolean },
): NamedDays | null {
  const { today } = from;
  for (const { pattern, read } of DATE_RULES) {
    let oneOfSeveral: DateText | null = null;
    const found = sentence.take(pattern, ({ words, typed, before, after }) => {
      const date = isUntil(before) ? null : read(words, from);
      if (!date || (hasDays && !WITH_MONTH.test(typed) && !FROM_HERE.test(after))) return null;
      const isKept = OTHER_DAYS.test(after) || (hasHour && TO_AFTER_HOUR.test(after));
      if (isKept || words.more) oneOfSeveral = date;
      return isKept ? null : { date, place: before, months: monthsBetweenSuch(words) };
    });
    if (oneOfSeveral) return { date: oneOfSeveral, several: true };
    if (found) return orBegun(withLast(sentence, { ...found, today }), found.months, today);
  }
  return null;
}

/** How soon the same words name another day: each year for 5月1日, each month for 16号, else never. */
function monthsBetweenSuch({ year, which, month, day }: Words): number {
  if (year || which || !cnNum(day)) return 0;
  return month ? 12 : 1;
}

/**
 * On 10 February, 2月8日到14日 are the days that have begun, not those of next year.
 *
 * @param months how soon the same words name other days; 0 for never
 */
export function orBegun(days: NamedDays, months: number, today: DateText): NamedDays {
  const last = days.last && addMonths(days.last, -months);
  return last && last >= today ? { date: addMonths(days.date, -months), last } : days;
}

/** Adds the last day of a row whose first one has been taken out of its place. */
export function withLast(
  sentence: Sentence,
  { date, place, today }: { date: DateText; place: string; today: DateText },
): NamedDays {
  const from = { today, date, weekday: date };
  for (const { last, read } of DATE_RULES) {
    const found = sentence.take(last, ({ words, before }) => {
      const day = before.trimEnd() === place.trimEnd() ? read(words, from) : null;
      return day && day > date ? day : null;
    });
    if (found) return { date, last: found };
  }
  return { date };
}

/** The last of the days that an event lasts, if the sentence says how many: 明天出差三天. */
export function readLastDay(sentence: Sentence, { date, last }: NamedDays): Partial<NamedDays> {
  for (const pattern of last ? [] : LASTING) {
    const found = sentence.take(pattern, ({ words, before }) => {
      const days = (minutesOf(words.length) ?? 0) / 1440;
      // Another day that is still there is part of no row: 5月1号和3号值班两天.
      const isLength = !NOT_LASTING.test(before) && !ANY_FURTHER_DAY.test(before);
      return isLength && days > 1 && Number.isInteger(days) ? addDays(date, days - 1) : null;
    });
    if (found) return { last: found };
  }
  return {};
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

function later(today: DateText, count: string | undefined, unit?: string): DateText | null {
  if (count === '半') return HALVES[unit ?? '']?.(today) ?? null;
  const number = cnNum(count);
  if (!number) return null;
  if (unit === '天') return addDays(today, number);
  if (unit === '年') return number < 100 ? addMonths(today, 12 * number) : null;
  return unit === '个月' ? addMonths(today, number) : addDays(today, 7 * number);
}

function dayAhead({ word = '' }: Words, { today }: DaysFrom): DateText {
  return addDays(today, DAY_WORDS[word] ?? 0);
}

/** Of several weekdays, the next one, or the first if none is still to come. */
function nextOfWeekdays({ which, day, more = '' }: Words, from: DaysFrom): DateText | null {
  const dates = (`${day}${more}`.match(/[一二三四五六日天]/g) ?? []).map((each) =>
    which
      ? dayOfWeek(from.today, COMING[which] ?? 0, weekday(each))
      : nextWeekday(weekday(each), from.weekday),
  );
  return earliest(dates.filter((date) => date >= from.weekday)) ?? earliest(dates);
}

function dayOfMonth({ which = '', day }: Words, { today }: DaysFrom): DateText | null {
  const { year, month } = parseDate(addMonths(today, COMING[which] ?? 0));
  return realDay(year, month, cnNum(day));
}

function monthAndDay({ year, month, day }: Words, from: DaysFrom): DateText | null {
  const named = yearOf(year, parseDate(from.today).year);
  return named
    ? realDay(named, cnNum(month), cnNum(day))
    : nextMonthDay(cnNum(month), cnNum(day), from.date);
}

function dayAlone({ day, more = '' }: Words, from: DaysFrom): DateText | null {
  const days = [day, ...(more.match(new RegExp(NUMBER, 'g')) ?? [])];
  return earliest(days.map((each) => nextDayOfMonth(cnNum(each), from.date)));
}

/** The next of 初二、初三 around New Year. */
export function newYearDay({ day, more = '' }: Words, from: DateText): DateText | null {
  const days = `${day}${more}`.match(/初./g) ?? [];
  return earliest(days.map((each) => nextNewYearDay(lunarDay(each), from)));
}

/** The end of a month in the named year, or else the next one to come. */
function endOfMonth({ year, month }: Words, { today }: DaysFrom): DateText | null {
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
