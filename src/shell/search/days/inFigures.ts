import { addDays, addMonths, type DateText, lastOfMonth, parseDate, ymd } from '@/base/dates';
import { dayOfWeek } from '@/daily/events/sentence/nextDay';
import { cnNum, NUMBER, weekday } from '@/daily/events/sentence/words';

/** 民国元年 was 1912. */
const REPUBLIC = 1911;
/** Years with two figures reach so far ahead, and else lie in the last century. */
const YEARS_AHEAD = 10;

const YEARS: Readonly<Record<string, number>> = {
  ...{ 大前: -3, 前: -2, 去: -1, 明: 1, 来: 1, 后: 2, 大后: 3 },
  ...{ last: -1, next: 1 },
};
const DAYS: Readonly<Record<string, number>> = { 昨: -1, 前: -2, 大前: -3 };

const DIGITS = '零一二三四五六七八九';
const UNIT = '(天|个?周|个月|年)';
const MONTH = '(?:国历|农历|阴历)?[正冬腊\\d一二三四五六七八九十]{1,2}月';

/** The last day of its name. */
function lastMonthDay(month: number, day: number, today: DateText): DateText {
  const { year } = parseDate(today);
  const date = ymd(year, month, day);
  return date <= today ? date : ymd(year - 1, month, day);
}

const yearFrom = (today: DateText, ahead = 0) => `${parseDate(today).year + ahead}年`;
const longDate = (date: DateText) => date.replace(/(.+)-(.+)-(.+)/, '$1年$2月$3日');

const newYear = (year = '') => `${year}年1月1日`;

/** Words, and the same in figures. */
type Rule = readonly [words: string, inFigures: (today: DateText, ...words: string[]) => string];

const YEAR_RULES: readonly Rule[] = [
  // 民国105年, 105年次. Who writes 115年3月 without its era lives in Taiwan, too.
  [`民国([元百\\d${DIGITS}〇十]+)年?`, (_, count) => `${REPUBLIC + (numberOf(count) ?? 1)}年`],
  [
    `(?<!\\d)(\\d{2,3})年次|(?<!\\d)(1\\d\\d)年(?=${MONTH})`,
    (_, born, year) => `${REPUBLIC + Number(born ?? year)}年`,
  ],
  // 06年, 九二年, "born in 92"
  [
    `(?<![\\d${DIGITS}十])([\\d${DIGITS}]{2})年(?![前后会级])`,
    (today, year) => `${fullYear(year, today)}年`,
  ],
  ['(?<=\\bborn in ?)(\\d\\d)(?![\\d/-])', (today, year) => `${fullYear(year, today)}`],
  // 明年, 大前年, "last year"; 去年会 goes to a party, and 三年后 isn't 后年.
  [
    '(明|[去来](?!年会)|(?<![\\d之以半])大?[前后])年',
    (today, which) => yearFrom(today, YEARS[which]),
  ],
  ['\\b(last|next) years?\\b(?! of)', (today, which) => yearFrom(today, YEARS[which])],
];

/** What is counted to or from without being named as a day. */
const COUNT_RULES: readonly Rule[] = [
  // 离2028还有几天, 2028倒计时
  ['(?:离|距离?|到)(20\\d\\d)年?(?=还[有剩要]|多[少久]|几)', (_, year) => newYear(year)],
  ['^(20\\d\\d)年?(?=倒)', (_, year) => newYear(year)],
  // 今年还剩多少天, 这个月还有几天
  ['今年(?=还?剩|还有.*天$)', (today) => `${yearFrom(today)}12月31日`],
  ['[这本]个?月(?=还?剩|还有.*天$)', (today) => longDate(lastOfMonth(today))],
  // 3月5号到现在 began on the last one.
  ['到现在|至今', () => '到今天'],
  [
    '(?<!年)(\\d{1,2})月(\\d{1,2})[日号](?=到今天)',
    (today, month, day) => longDate(lastMonthDay(Number(month), Number(day), today)),
  ],
  // 一百天, 从今天起100天, 再过三周, 两个月前
  [`([${DIGITS}两]百[${DIGITS}十]*)(?=个?[天日周月])`, (_, count) => `${numberOf(count)}`],
  [`从?今天(?:开始|算起|往后数?|起)的?第?(${NUMBER})天`, (_, count) => `${count}天后`],
  [`再过(${NUMBER})${UNIT}`, (_, count, unit) => `${count}${unit}后`],
  [
    `(${NUMBER})${UNIT}[以之]?前`,
    (today, count, unit) => longDate(daysAway(today, -(numberOf(count) ?? 0), unit)),
  ],
];

const DAY_RULES: readonly Rule[] = [
  // 2028年的今天
  [
    '(\\d{4})年的?今[天日]',
    (today, year) => longDate(addMonths(today, 12 * (Number(year) - parseDate(today).year))),
  ],
  ['(?<=\\d日)的今天', () => ''],
  // The first and the last day of a month or a year
  ['(?<=月)的?最后一天', () => '底'],
  ['(?<=月)的?第一天', () => '1日'],
  ['(?<=\\d年)的?第一天', () => '1月1日'],
  ['(?<=\\d年)的?最后一天', () => '12月31日'],
  // 昨天, 大前天, 上周五, 上个月3号
  ['(昨|大?前)[天日晚]', (today, which) => longDate(addDays(today, DAYS[which] ?? 0))],
  ['上个?(周[一二三四五六日天])', (today, day) => longDate(dayOfWeek(today, -1, weekday(day)))],
  ['上个?月(?=\\d{1,2}[日号])', (today) => longDate(addMonths(today, -1)).replace(/\d+日/, '')],
];

const RULES = [...YEAR_RULES, ...COUNT_RULES, ...DAY_RULES];
const PATTERNS = RULES.map(([words, write]) => [new RegExp(words, 'g'), write] as const);

/** Writes in figures what the readers of dates don't know: other eras, and the past, as they look ahead for events. */
export function inFigures(text: string, today: DateText): string {
  return PATTERNS.reduce(
    (left, [words, write]) => left.replace(words, (_, ...found) => write(today, ...found)),
    text,
  );
}

/** 一百零五 is 105. */
export function numberOf(text: string): number | null {
  const [hundreds, rest] = text.split('百');
  return rest === undefined ? cnNum(text) : 100 * (cnNum(hundreds) ?? 0) + (cnNum(rest) ?? 0);
}

/** 06 is 2006, and 九二 1992. */
function fullYear(text: string, today: DateText): number {
  const last = Number(text.replace(/\D/g, (digit) => `${DIGITS.indexOf(digit)}`));
  const { year } = parseDate(today);
  const century = year - (year % 100);
  return last <= (year % 100) + YEARS_AHEAD ? century + last : century - 100 + last;
}

/** The day that is so many 天, 周, 个月 or 年 from another; before it where the count is negative. */
export function daysAway(date: DateText, count: number, unit: string): DateText {
  if (unit === '天') return addDays(date, count);
  if (unit.endsWith('周')) return addDays(date, 7 * count);
  return addMonths(date, unit === '年' ? 12 * count : count);
}
