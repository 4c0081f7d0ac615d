import {
  addDays,
  addMonths,
  type DateText,
  dayNumber,
  lastOfMonth,
  parseDate,
  weekdayOf,
  ymd,
} from '@/base/dates';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { festivalRule, nextOccurrence } from '@/daily/calendar/festivals/festivals';
import { nextHoliday } from '@/daily/calendar/festivals/holidays';
import { lunarMonthDayOf } from '@/daily/calendar/lunarDates';
import * as next from './nextDay';
import { FESTIVALS } from './notations';
import { NEXT } from './phrases';
import { comesAgain, type SpokenRepeat } from './repeat';
import type { Found } from './sentence';
import { numbersOf, ONE, oneOf, pattern } from './signs';

/** What the words for a day count from. */
export interface DaysFrom {
  /** Tomorrow and next week count from here. */
  today: DateText;
  /** 16号 and 5月1日 are the first such days from here on. */
  date: DateText;
  /** 周五 is the first such day from here on. */
  weekday: DateText;
  /** The old day of what has been moved, which keeps its weekday: 周五的课推迟到下周. */
  was?: DateText;
  /**
   * 5.20 at the beginning is a day, and no hour: another one is named, or something is moved to it. Beside
   * another day, it may stand anywhere.
   */
  dots?: boolean | 'anywhere';
  /** The series to which the day belongs; 农历初二 without its month then tells too little. */
  series?: SpokenRepeat | undefined;
}

/** The day that a sentence names. */
export interface SpokenDay {
  date: DateText;
  /** The last of several days in a row. */
  last?: DateText;
  /** The last day of the week or month in which a series stays: 下周每天跑步. */
  within?: DateText;
  /** The sentence names further days, which make no row with it. */
  several?: true;
  /** It was given on the lunar calendar. */
  lunar?: true;
  /** Nobody has said in which lunar month it is, or that it is a lunar day: 初七, 七月十五. */
  lunarGuess?: boolean;
  /** The festival that it is, as it was typed. */
  name?: string;
  /**
   * How it comes back each year; null where no repeat can follow it. Some series can only begin before the
   * day that is meant.
   */
  yearly?: (SpokenRepeat & { date: DateText }) | null;
  /** After so many months, the same words name another day: 12 for 5月1日, 1 for 16号. */
  months?: number;
}

const LAST_DAY_OF_YEAR = { month: 12, day: 30, leap: false };

const YEAR = '(?:(?:(?:民国)?(?<year>N)|(?<ahead>[今明后]))年的?)?';
const WHICH = `(?<which>${NEXT}|[这本])`;
/** How many weeks or months ahead. */
const coming = ({ words }: Found) => ({ 下: 1, 下下: 2 })[words.which ?? ''] ?? 0;

/** Behind a festival: 国庆期间, 国庆长假3号 */
const HOLIDAYS = '期间|小?长假|假期|假日|放假(?=的?[第最前])|黄金周';
/** The festival is what something is for: 腊八粥, 端午粽子. */
const GOODS = oneOf(
  '礼 贺 卡片 树 老人 帽 月饼 粽 汤圆 红包 年货 票 火车票 高铁票 动车票 机票 车票 船票 门票 计划 安排 祝福 快乐 粥 蒜 醋 餐 档 目',
);
/** Behind these words, it is still ahead: 订国庆的机票, 离春节还有十天 */
const BEFORE_FESTIVAL = /(?:[买订抢挑选寄备写论划做煮吃包喝腌离距等]|安排)\s?$/;
/** Another day is meant, and nobody knows which: 春节前, 国庆以后. In 国庆8点前, a line break is between. */
const AROUND_FESTIVAL = /^ ?(?:[之以]?[前后]|过后|次日|倒计时)/;

/** 生日5月12（农历）, but not 5月23日（农历四月初七） */
const LUNAR_BEHIND = pattern('农历(?! ?N月)');

/** What has been taken out behind a day like 10.20 was its hour; 5.20 14:30 has a space, too. */
const HOUR_BEHIND = pattern('^(?:N|M )\\n');
/** 9.9包邮, 3.2班家长会, 5.1买的鞋明天退 */
const NO_DAY = pattern('^(?:[.a-z元万折版]|小时|包邮|[^\\s(,][^]*(?:W|D|F|N[月/-]|N[号日]))');

/**
 * The ways to name a day. The first day in a sentence counts; where two rows begin at one place, the upper
 * one is tried first.
 */
export const DATES: [
  pattern: string,
  read: (found: Found, from: DaysFrom) => SpokenDay | DateText | null,
][] = [
  // What is over or counted tells what an event is about: 上周五的纪要, 去年5月1日的照片, 最后一个周五
  ['(?:去年|前年)的?(?:F|N月(?:初?N[号日]?|底)?)?|上(?:W|周|月(?:初?N[号日]?|底)?)', () => null],
  ['(?:第N|最后N?)个W', () => null],
  // 2025-05-01, 115/6/1
  [
    '(?:民国)?(?<year>N)[-/.](?<month>N)[-/.](?<day>N)[号日]?',
    (found, from) => (found.number('year') > 99 ? monthAndDay(found, from) : null),
  ],
  // As in Hong Kong: 8/1/2027, 8/1（五）
  ['(?<day>N)/(?<month>N)/(?<year>N)', dayMonthYear],
  ['(?<day>N)/(?<month>N) ?\\((?<weekday>W|N|日)\\)', dayThenMonth],
  // 两周后的周四
  [
    '(?<count>N)个?周[以之]?后的?(?<weekday>W)',
    ({ number }, { today }) => next.dayOfWeek(today, number('count'), number('weekday')),
  ],
  // 三天后, 两个星期以后, 半年后
  ['(?<count>N)个?(?<unit>[天日周月年])[以之]?后', later],
  [
    '半(?<year>年|个月)[以之]?后',
    ({ words }, { today }) => (words.year === '年' ? addMonths(today, 6) : addDays(today, 15)),
  ],
  // 明天
  ['(?<ahead>D)', ({ number }, { today }) => addDays(today, number('ahead'))],
  // 周五（5月9日）, 周五(5.9), 周五25号
  [`${WHICH}?(?<weekday>W)[ ,(]*(?:(?<month>N)[月./])?(?<day>N)(?:[号日]\\)?|\\))`, ifOnWeekday],
  // 下周五, 周三周五
  [`${WHICH}?(?<days>W(?:[、,和跟及与或]? ?W)*)`, nextOfWeekdays],
  // 5月1日, 农历八月初三, 8月15（农历）
  [
    `${YEAR}(?:农历[的: ]*)*(?<leap>闰)?(?<month>N)月初?(?<day>N)(?:(?<!初N)[号日])?(?:[ (]*农历(?! ?N月)\\)?)?`,
    monthAndDay,
  ],
  // 6月底
  [`${YEAR}(?<month>N)月份?[底末]`, endOfMonth],
  // 月底, 下个月底
  [`${WHICH}?月[底末]`, (found, { today }) => lastOfMonth(addMonths(today, coming(found)))],
  // 5/1, and 04-08 before an hour, which has been taken out
  [`${YEAR}(?<month>N)/(?<day>N)`, monthAndDay],
  ['(?<![^\\s,:])(?<month>M)-(?<day>M)(?= ?\\n)', monthAndDay],
  ['(?<month>N)\\.(?<day>N)(?<sign>[号日])?(?:(?= ?\\(?(?<weekday>W))|)', dottedDay],
  // 下个月16号, 下个月初5号
  [
    `${WHICH}月初?的?(?<day>N)[号日]`,
    (found, { today }) => {
      const { year, month } = parseDate(addMonths(today, coming(found)));
      return next.realDay(year, month, found.number('day'));
    },
  ],
  // 16号, 1号和15号, and the first day of 5-7号
  [
    '(?<days>(?:N、)*N(?:[号日](?:[、和跟及与]?N[号日])*|(?=[到至~-]N[号日])))',
    ({ words }, { date }) => nextOf(words.days, date, (day) => next.nextDayOfMonth(day, date), 1),
  ],
  // 国庆3号, 元旦31号
  [
    `(?<festival>F)(?:${HOLIDAYS})?(?<day>N)[号日]`,
    ({ number }, { today }) => {
      const name = FESTIVALS[number('festival')] ?? '';
      const festival = nextOccurrence(name, addDays(today, -6));
      const date = festival && next.nextDayOfMonth(number('day'), addDays(festival, -7));
      return date && { name, date };
    },
  ],
  // 国庆节, 明年中秋节, 除夕前一天
  [
    `${YEAR}(?<festival>F)(?!${GOODS})(?:节气|佳节|(?<off>${HOLIDAYS})|[那当这]天|[之当]夜)?(?:的?(?:前(?<eve>N)|第(?<nth>N)|(?<end>最后N))[天日]|的?(?<last>头${ONE}?天)|(?<next>[次翌]日))?`,
    festival,
  ],
  // 初六, 初二、初三, 年初六, 农历初六, 这个月初六, but not 农历初一十五, 农历初六到初八, 这个月初一起 and 月初6号
  [
    `(?:今年|(?<newYear>明?年))?(?:(?<lunar>(?:农历的?|[这本]月的?(?!初${ONE}))+)(?!初N?(?:[、和跟及与]?M|[次到至~-])))?(?<days>初N(?:[、和跟及与]?初N)*)(?![号日])`,
    newYearDay,
  ],
  // 下周每天, 5月每周日, and for a series also 从6月开始
  [
    `(?<![到至~、和孕宝-])(?:${WHICH}(?<unit>[周月])|(?<month>N)月)份?(?:的? ?(?=\\n)|(?= ?(?:起|开始)))`,
    spanOfSeries,
  ],
  // 下周, 下个月
  [`(?<which>${NEXT})(?<unit>[周月])`, startOfNext],
];

/** Of several days, the next one, or the first if none is still to come. */
function nextOf(
  days: string | undefined,
  from: DateText,
  dateOf: (day: number) => DateText | null,
  months = 0,
): SpokenDay | null {
  const dates = numbersOf(days).map(dateOf);
  const date = next.earliest(dates.filter((each) => each && each >= from)) ?? next.earliest(dates);
  return date === null ? null : { date, months, ...(dates.length > 1 && { several: true }) };
}

function later({ words, number }: Found, { today }: DaysFrom): DateText | null {
  const count = number('count');
  // 25日后 is after the 25th.
  if (words.unit === '日' && count > 9) return null;
  const days = { 天: 1, 日: 1, 周: 7 }[words.unit ?? ''];
  if (days) return addDays(today, days * count);
  return addMonths(today, words.unit === '年' ? 12 * count : count);
}

/** 下周的会议 and 下个月第二个周五 aren't on its first day. */
function startOfNext(found: Found, { today, was }: DaysFrom): DateText | null {
  if (/^(?:[的第最初]|中旬)/.test(found.after)) return null;
  if (found.words.unit === '周') {
    return next.dayOfWeek(today, coming(found), was ? weekdayOf(was) : 1);
  }
  return `${addMonths(today, coming(found)).slice(0, 8)}01`;
}

/**
 * The week or month in which a series stays. In 从下周每天 and 下周开始每天, it only begins there, and so does what
 * doesn't come twice in it: 6月每年续车险.
 */
function spanOfSeries(found: Found, { today, weekday, series }: DaysFrom): SpokenDay | null {
  const { words, number, before, after } = found;
  const isWeek = words.unit === '周';
  const thisMonth = `${today.slice(0, 8)}01`;
  const first = isWeek
    ? next.dayOfWeek(today, coming(found), 1)
    : words.month
      ? next.nextMonthDay(number('month'), 1, thisMonth)
      : addMonths(thisMonth, coming(found));
  if (!series || !first) return null;
  const date = first > weekday ? first : weekday;
  const within = isWeek ? addDays(first, 6) : lastOfMonth(first);
  const comesOnce = comesAgain(series, first) > within;
  const isOpen = comesOnce || /从\s?$/.test(before) || /^\s?[起开]/.test(after);
  return isOpen ? { date } : { date, within };
}

function nextOfWeekdays(found: Found, { today, weekday }: DaysFrom): SpokenDay | null {
  return nextOf(found.words.days, weekday, (day) =>
    found.words.which ? next.dayOfWeek(today, coming(found), day) : next.nextWeekday(day, weekday),
  );
}

/** 周五5月1日的安排 names two days if the 1st isn't a Friday, and the event is on Friday. */
function ifOnWeekday({ number }: Found, { date }: DaysFrom): DateText | null {
  const [month, day] = [number('month'), number('day')];
  const named = month ? next.nextMonthDay(month, day, date) : next.nextDayOfMonth(day, date);
  return named && weekdayOf(named) === number('weekday') ? named : null;
}

/** An American writes the month first. That is meant where the other day is over, or there is none: 5/20/2026 */
function dayMonthYear({ number }: Found, { today }: DaysFrom): DateText | null {
  const [year, month, day] = [number('year'), number('month'), number('day')];
  if (year < 1000) return null;
  const named = next.realDay(year, month, day);
  return named && named >= today ? named : (next.realDay(year, day, month) ?? named);
}

/** Only where the weekday tells: 8/1 is in August for most, and 8/1（五） where that is a Friday. */
function dayThenMonth({ number }: Found, { date }: DaysFrom): DateText | null {
  const isOn = (each: DateText | null) => each !== null && weekdayOf(each) === number('weekday');
  const named = next.nextMonthDay(number('month'), number('day'), date);
  return isOn(named) && !isOn(next.nextMonthDay(number('day'), number('month'), date))
    ? named
    : null;
}

function monthAndDay(found: Found, { today, date, series }: DaysFrom): SpokenDay | DateText | null {
  const { words, number, text, typed, before, after } = found;
  const [month, day] = [number('month'), number('day')];
  // The calendar may be named anywhere: 妈妈农历生日5月12
  if (
    /[闰初廿]/.test(text + typed) ||
    ((/农历/.test(before + text) || LUNAR_BEHIND.test(after)) && !/[公阳]历/.test(before))
  ) {
    const year = words.ahead === '今' ? null : yearOf(found, dayInfo(today).lunar.year);
    return next.nextLunarDay({ month, day, leap: Boolean(words.leap) }, year, today);
  }
  // Nobody calls the second of May 五月二: 五月三亚旅游
  if (/[二三四五六七八九]$/.test(typed) && day < 10) return null;
  const year = yearOf(found, parseDate(today).year);
  if (year) return next.realDay(year, month, day);
  const nextDay = next.nextMonthDay(month, day, date);
  if (!nextDay) return null;
  // In August, 七月十五 is the lunar day that is near, but 七月十五号 is one of next July, and so is 七月十.
  const isLunar = !series && day > 10 && /月[^\d号號日]+$/.test(typed);
  const lunar = isLunar && next.nextLunarDay({ month, day, leap: false }, null, today);
  return lunar && lunar.date < addMonths(nextDay, -9)
    ? { ...lunar, lunarGuess: true }
    : { date: nextDay, months: 12 };
}

/**
 * 5.20 is a day at the beginning, before an hour and beside its weekday, but 5.2版发布 and 预算2.5 下午 name none. A
 * version may be released on the weekday of a day that is far ahead.
 */
function dottedDay(found: Found, from: DaysFrom): SpokenDay | DateText | null {
  const { words, before, after } = found;
  const isAnywhere = from.dots === 'anywhere' && !/[a-z]\s?$/i.test(before);
  const isFirst = from.dots && (isAnywhere || !before.trim()) && !NO_DAY.test(after);
  const onWeekday = words.weekday && ifOnWeekday(found, from);
  const isOnWeekday = onWeekday && onWeekday < addMonths(from.date, 9);
  const isDay = words.sign || isFirst || isOnWeekday || HOUR_BEHIND.test(`${words.day}${after}`);
  return isDay && (isAnywhere || /[\s,于到从]$/.test(before)) ? monthAndDay(found, from) : null;
}

/** The end of a month in the named year, or else the next one to come. */
function endOfMonth(found: Found, { today }: DaysFrom): DateText | null {
  const month = found.number('month');
  const year = yearOf(found, parseDate(today).year);
  const thisMonth = `${today.slice(0, 8)}01`;
  const first = year ? next.realDay(year, month, 1) : next.nextMonthDay(month, 1, thisMonth);
  return first && lastOfMonth(first);
}

function festival(found: Found, { today }: DaysFrom): SpokenDay | null {
  const { words, number, typed, before, after } = found;
  if (BEFORE_FESTIVAL.test(before) || AROUND_FESTIVAL.test(after)) return null;
  const festival = FESTIVALS[number('festival')] ?? '';
  const year = yearOf(found, parseDate(today).year);
  // In December, 今年春节 is the one to come.
  const isLate = words.ahead === '今' && today > `${year}-07`;
  const from = year ? ymd(year, isLate ? 7 : 1, 1) : today;
  if (words.end || (words.off && (words.nth || words.eve))) return dayOff(found, festival, from);
  const date = nextOccurrence(festival, from);
  if (!date) return null;
  const name = typed.replace(/^(?:[今明后]|(?:民[国國])?\d+)年的?/, '');
  const shift = words.next ? 1 : words.nth ? number('nth') - 1 : -(words.last ? 1 : number('eve'));
  const yearly = shift === 0 ? yearlyFrom(festival, date, today) : null;
  const months = festivalRule(festival)?.type === 'solar' && !year ? 12 : 0;
  return { name, date: addDays(date, shift), yearly, months };
}

/** A day of the days off around a festival, if they have been announced: 春节假期第一天, 国庆最后一天 */
function dayOff({ words, number }: Found, festival: string, from: DateText): SpokenDay | null {
  const running = nextHoliday(from);
  const date = nextOccurrence(festival, running && running.from < from ? running.from : from);
  const days = date && nextHoliday(date);
  if (!days || days.from > date) return null;
  const shift = words.eve ? -number('eve') : number('nth') - 1;
  return { date: words.end ? days.to : addDays(days.from, shift) };
}

function yearlyFrom(festival: string, date: DateText, today: DateText): SpokenDay['yearly'] {
  const rule = festivalRule(festival);
  if (rule?.type === 'solar') return { date, repeat: 'yearly' };
  if (rule?.type === 'lunar') return { date, repeat: 'lunarYearly' };
  if (rule?.type === 'chuxi') return next.nextLunarDay(LAST_DAY_OF_YEAR, null, today)?.yearly;
  if (rule?.type !== 'nthWeekday') return null;
  return { date, repeat: 'monthlyNth', nth: rule.n as SpokenRepeat['nth'], interval: 12 };
}

/** 初六 without its month, or 年初六. Like the days of other lunar dates, it comes back by the moon. */
function newYearDay({ words }: Found, { date, today, series }: DaysFrom): SpokenDay | null {
  const day = nextOf(words.days, date, (each) => {
    if (words.newYear) {
      return next.nextLunarDay({ month: 1, day: each, leap: false }, null, date)?.date ?? null;
    }
    return words.lunar && !series
      ? next.nextLunarMonthDay(each, date)
      : next.nextNewYearDay(each, date);
  });
  const lunar = day && next.nextLunarDay(lunarMonthDayOf(dayNumber(day.date)), null, today);
  return lunar && { ...lunar, ...day, lunarGuess: !words.newYear };
}

/** 28年 means 2028, and 115年 the same as 民国115年. Null when no year is named. */
function yearOf({ words, number, text }: Found, thisYear: number): number | null {
  if (words.ahead) return thisYear + '今明后'.indexOf(words.ahead);
  const year = number('year');
  if (text.startsWith('民国') || (year >= 100 && year < 200)) return year + 1911;
  if (!year || year >= 100) return year || null;
  return year + (2000 + year > thisYear + 50 ? 1900 : 2000);
}
