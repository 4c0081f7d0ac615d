import { addDays, addMonths, type DateText, lastOfMonth } from '@/base/dates';
import { type Event, NTHS } from '../event';
import { earliest, nextDayOfMonth, nextLunarMonthDay, nextWeekday } from './nextDay';
import { NEXT } from './phrases';
import type { Found, Sentence } from './sentence';
import { numberOf, numbersOf, ONE, patterns } from './signs';

export interface SpokenRepeat {
  repeat: Event['repeat'];
  interval?: number;
  nth?: Event['nth'];
  /** The first day of the series on or after a date; null when there can't be any. */
  first?: (from: DateText) => DateText | null;
  /** The sentence names several days, and a series has one. */
  several?: true;
}

/** No event can be what the sentence asks for. */
const IMPOSSIBLE: SpokenRepeat = { repeat: 'none', first: () => null };

/** 周三, 周三周五 */
const WEEKDAYS = 'W(?:[、,和跟及与]?W)*';

/** The ways to name a series; the first one in a sentence counts, and of two in one place the upper one. */
const REPEATS: [pattern: string, read: (found: Found) => SpokenRepeat | null][] = [
  // 每个工作日, 工作日每天, but not 3个工作日内
  [
    '(?<which>N个|周(?!每))?(?:每?工作日|每工作天|每上班日)(?:每天)?',
    ({ words }) => (words.which ? null : { repeat: 'workdays' }),
  ],
  // 每周一到周五, 周一到五, but not 下周一到周五
  [`(?:每周?|(?<which>${NEXT}|[上这]))?(?<from>W)[到至~-](?<to>W|N)(?:的?每天)?`, mondayToFriday],
  // 每周一和三, 每月5、15、25号, 每月初一十五: the days can't be taken out of the title whole
  [
    `每周?W(?:[、,和及]N|同(?!${ONE})N)|(?:农历)?每月的?(?:农历)?初?N[号日]?(?:[、,和及]初?|初)N|每月的?N号N号`,
    () => IMPOSSIBLE,
  ],
  // Nobody knows whether it is for once: 每周三的例会改到周四
  ['每周?W的[^,]*改到(?:D|W)', () => IMPOSSIBLE],
  // 每两周周一到周五, 双周周一到周五, 单周周一双周周三
  ['(?:每隔?N个?|每?[隔双])周?的?W[到至~-](?:W|N)|单周?W.*双周?W|双周?W.*单周?W', () => IMPOSSIBLE],
  // 半年一次, 房租三个月一付, 四天一轮夜班, 隔一天吃一次药, but not 上一周一次, 3月一次, 两周一次的例会 and 半年一次付清
  [
    `(?<![上下这近前第满后孕])(?:[之以]后|大[概约])?每?(?:(?<skip>隔)?(?<count>N)个?|隔)(?<unit>天|周|年|(?<=个|${ONE})月)(?=(?:(?<=隔.{1,3})[^,\\s再]{1,2})?${ONE}[次付轮换交](?![的都也没性流付]))`,
    everySoMany,
  ],
  // 每天, 每隔一天, 每两周周四, 每3个月15号
  ['每天', () => ({ repeat: 'daily' })],
  [
    `每(?<skip>隔)?(?<count>N)个?(?<unit>天|周|月|年)的?(?:(?<weekday>${WEEKDAYS})|(?<day>N)[号日])?`,
    everySoMany,
  ],
  // 每两周六, 每两个礼拜六, 隔周六, 双周周六, 单周周六, but not 单双周周六
  [
    `(?:每(?<skip>隔)?(?<count>N)个?|每?(?:(?<!单)[隔双]周?|单周)的?)(?<weekday>${WEEKDAYS})`,
    everySoMany,
  ],
  // 每月第二个周六, 每月最后一个周五
  ['每月的?(?:第(?<count>N)|最后N?)个(?<weekday>W)', nthOfMonth],
  // 每月底, 每月最后一天
  ['每月的?(?:最后N天|月?[底末])', () => ({ repeat: 'monthlyLast', first: lastOfMonth })],
  // 每月初一, 每月15号
  ['(?<lunar>农历)?每月的?(?:农历的?)?(?<first>初)?(?<day>N)(?<sign>[号日])?', everyMonth],
  // 每月第一个工作日, 每月初, 每年5月第二个周日
  ['每月的?(?:第|最后|倒数|[上中下]旬|月?初)', () => IMPOSSIBLE],
  ['每年的?N月(?<day>初?N)?', ({ words }) => (words.day ? null : IMPOSSIBLE)],
  // 每周五, 每周三周五
  [`每周?(?<days>${WEEKDAYS})`, ({ words }) => weekly(words.days)],
  ['每周', () => ({ repeat: 'weekly' })],
  ['每月', () => ({ repeat: 'monthly' })],
  // The reader of days finds the day, lunar or not.
  ['每年', () => ({ repeat: 'yearly' })],
];
/** 周一到周五晨会（节假日除外）; other series can't leave them out. */
export const WITHOUT_HOLIDAYS = '(?:法定)?节假日除外|除了?(?:法定)?节假日[之以]?外?';
const NO_HOLIDAYS = patterns(WITHOUT_HOLIDAYS);
/** Behind a series, it tells nothing: 每周一次例会, 三个月一换滤芯 */
const ONCE = patterns(`(?<=\\n ?)${ONE}(?:[次付轮](?!性)|(?=[换交]))`);
const PATTERNS = patterns(...REPEATS.map(([source]) => source));

/** How a sentence repeats its event. */
export function readRepeat(sentence: Sentence): SpokenRepeat {
  const read = (found: Found, row: number) => REPEATS[row]?.[1](found) ?? null;
  const series = sentence.take(PATTERNS, read) ?? { repeat: 'none' };
  if (series.repeat !== 'none') sentence.take(ONCE, () => true);
  const isWork =
    ['weekdays', 'workdays'].includes(series.repeat) && sentence.take(NO_HOLIDAYS, () => true);
  return isWork ? { repeat: 'workdays' } : series;
}

/** About when a series comes next after one of its days. */
export function comesAgain({ repeat, interval = 1 }: SpokenRepeat, date: DateText): DateText {
  if (/year/i.test(repeat)) return addMonths(date, 12 * interval);
  if (/month/i.test(repeat)) return addMonths(date, interval);
  return addDays(date, repeat === 'weekly' ? 7 * interval : interval);
}

/** Whether the sentence speaks of no series, not even of one that can't be. */
export const isOnce = ({ repeat, first }: SpokenRepeat) => repeat === 'none' && !first;

function mondayToFriday({ words, number, typed }: Found): SpokenRepeat | null {
  const isWorkWeek = number('from') === 1 && number('to') === 5;
  if (isWorkWeek && !words.which) return { repeat: 'weekdays' };
  return typed.startsWith('每') ? IMPOSSIBLE : null;
}

function everySoMany({ words, number }: Found): SpokenRepeat | null {
  const count = words.count ? number('count') : 2;
  // 每隔一天 leaves one day out.
  const interval = words.skip && count === 1 ? 2 : count;
  if (words.unit === '天') return { repeat: 'daily', interval };
  if (words.unit === '月') return { ...monthly(number('day')), interval };
  if (words.unit === '年') return { repeat: 'yearly', interval };
  return { ...weekly(words.weekday), interval };
}

function monthly(day: number): SpokenRepeat {
  return { repeat: 'monthly', ...(day && { first: (from) => nextDayOfMonth(day, from) }) };
}

function weekly(days?: string): SpokenRepeat {
  const weekdays = numbersOf(days);
  if (weekdays.length === 0) return { repeat: 'weekly' };
  const first = (from: DateText) => earliest(weekdays.map((day) => nextWeekday(day, from)));
  return { repeat: 'weekly', first, ...(weekdays.length > 1 && { several: true }) };
}

/** It begins in the month in which the event finds its weekday. */
function nthOfMonth({ words, number }: Found): SpokenRepeat {
  const nth = NTHS.find((each) => each === (words.count ? number('count') : -1));
  if (!nth) return IMPOSSIBLE;
  return { repeat: 'monthlyNth', nth, first: (from) => nextWeekday(number('weekday'), from) };
}

/** People keep the first ten days and the 15th by the lunar calendar, but 每月十五号 is Gregorian. */
function everyMonth({ words, number, typed, after }: Found): SpokenRepeat | null {
  // These are two days: 初一十五, 初二十六
  if (words.first && (number('day') > 10 || numberOf(after) === 15)) return IMPOSSIBLE;
  const isLunar = words.lunar || words.first || /十五$|廿/.test(typed);
  if (isLunar && !words.sign) {
    return { repeat: 'lunarMonthly', first: (from) => nextLunarMonthDay(number('day'), from) };
  }
  // 每月1号到5号 are days that come each time.
  if (/^[到至~-]/.test(after)) return null;
  // 每月15发工资, but not 每月3千
  return words.sign || /^[\s发还交付扣结]/.test(after) ? monthly(number('day')) : null;
}
