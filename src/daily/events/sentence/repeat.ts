import {
  addMonths,
  type DateText,
  dateOfDayNumber,
  dayNumber,
  lastOfMonth,
  nthWeekdayOf,
  parseDate,
} from '@/base/dates';
import { lunarMonthly } from '@/daily/calendar/lunarDates';
import type { Event } from '../event';
import { nextDayOfMonth, nextWeekday } from './nextDay';
import type { Sentence, Words } from './sentence';
import {
  COUNTED,
  cnNum,
  DIGITS,
  LUNAR,
  LUNAR_DAY,
  LUNAR_FIRST_DAYS,
  lunarDay,
  MORE_WEEKDAYS,
  NUMBER,
  WEEK,
  WEEKDAY,
  weekday,
} from './words';

export interface SpokenRepeat {
  repeat: Event['repeat'];
  interval?: number;
  nth?: Event['nth'];
  /** The first day of the series on or after a date; null when there can't be any. */
  first?: (from: DateText) => DateText | null;
}

const SATURDAY = 6;

/** One event can't be what the sentence asks for. */
export const IMPOSSIBLE: SpokenRepeat = { repeat: 'none', first: () => null };

const EACH_MONTH = '每个?月的?';

/** Several days of a week or month: 每周一、三、五, 每周二和周四, 每月1号和15号. */
const SEVERAL_DAYS = [
  `每个?${WEEKDAY}(?:${MORE_WEEKDAYS}|[到至~-]${WEEK}?[一二三四五六日天](?!${COUNTED}|[点时月十]))`,
  `${EACH_MONTH}(?:${NUMBER}[号日]?[、,和及])+${NUMBER}[号日]`,
  `${EACH_MONTH}(?:农历)?初一[、,和]?初?十五`,
].join('|');

/** The ways to name a series; the first one found in a sentence counts. */
const REPEATS: [pattern: string, read: (words: Words) => SpokenRepeat | null][] = [
  ['每个?工作日|工作日每天', () => ({ repeat: 'workdays' })],
  // 每周一到周五, 周一到周五, but not 下周一到周五
  [
    `(?:每周|每星期|每)?(?<![上下这本]个?)${WEEK}一[到至~-]${WEEK}?五(?![点号])(?:的?每天)?`,
    () => ({ repeat: 'weekdays' }),
  ],
  // An event can't have several days, and the user didn't mean only the first of them.
  [SEVERAL_DAYS, () => IMPOSSIBLE],
  // 天天, but not in 明天天气
  [`每一?天|每日|(?<![今明后昨整周期拜${DIGITS}])天天`, () => ({ repeat: 'daily' })],
  // 每晚 stays in the sentence, because it also tells the time.
  ['(?=每[早晚])', () => ({ repeat: 'daily' })],
  // 每隔一天, 每两周周四, 每3个月15号
  [
    `(?<every>每隔?)(?<count>${NUMBER})个?(?<unit>天|${WEEK}|月|年)的?(?:(?<day>${WEEKDAY})|(?<date>${NUMBER})[号日])?`,
    everySoMany,
  ],
  // 每月第二个周六, 每月最后一个周五
  [`${EACH_MONTH}(?:第(?<count>${NUMBER})|最后一?)个(?<day>${WEEKDAY})`, nthOfMonth],
  // 每月底, 每月最后一天
  [
    `${EACH_MONTH}(?:最后[一1]天|月?底|月?末)`,
    () => ({ repeat: 'monthlyLast', first: lastOfMonth }),
  ],
  // 每月第一个工作日, 每月初, 每年5月第二个周日
  [
    `${EACH_MONTH}(?:第|最后|倒数|[上中下]旬|月?初(?![${DIGITS}]))|每年的?${NUMBER}月(?![初廿${DIGITS}])`,
    () => IMPOSSIBLE,
  ],
  // 农历每月初一, 每月农历十五
  [`(?:${LUNAR}${EACH_MONTH}|${EACH_MONTH}${LUNAR}的?)(?<day>${LUNAR_DAY})`, everyLunarMonth],
  // People keep these days by the lunar calendar, but 每月十五号 is Gregorian.
  [
    `${EACH_MONTH}(?<day>${LUNAR_FIRST_DAYS}|十五|廿[一二三四五六七八九]?)(?![号日])`,
    everyLunarMonth,
  ],
  // 每月15号, 每月15发工资
  [`${EACH_MONTH}(?<day>${NUMBER})(?:[号日]|(?=[\\s发还交付扣结]))`, ({ day }) => monthly(day)],
  [`每个?(?<day>${WEEKDAY})`, ({ day }) => weekly(day)],
  ['每个?周末', () => ({ repeat: 'weekly', first: (from) => nextWeekday(SATURDAY, from) })],
  [`每个?${WEEK}`, () => ({ repeat: 'weekly' })],
  ['每个?月', () => ({ repeat: 'monthly' })],
  // The readers of dates find the day, lunar or not.
  ['每年', () => ({ repeat: 'yearly' })],
];

const REPEAT_RULES = REPEATS.map(([pattern, read]) => ({ pattern: new RegExp(pattern), read }));

/** How a sentence repeats its event. */
export function readRepeat(sentence: Sentence): SpokenRepeat {
  for (const { pattern, read } of REPEAT_RULES) {
    const repeat = sentence.take(pattern, ({ words }) => read(words));
    if (repeat) return repeat;
  }
  return { repeat: 'none' };
}

function everySoMany({ every, count, unit, day, date }: Words): SpokenRepeat | null {
  const number = cnNum(count);
  if (!number) return null;
  // 每隔一天 leaves one day out.
  const interval = every === '每隔' && number === 1 ? 2 : number;
  if (unit === '天') return { repeat: 'daily', interval };
  if (unit === '月') return { ...monthly(date), interval };
  if (unit === '年') return { repeat: 'yearly', interval };
  return { ...weekly(day), interval };
}

function monthly(date: string | undefined): SpokenRepeat {
  if (!date) return { repeat: 'monthly' };
  return { repeat: 'monthly', first: (from) => nextDayOfMonth(cnNum(date), from) };
}

function weekly(day: string | undefined): SpokenRepeat {
  if (!day) return { repeat: 'weekly' };
  return { repeat: 'weekly', first: (from) => nextWeekday(weekday(day), from) };
}

function nthOfMonth({ count, day }: Words): SpokenRepeat {
  const nth = count ? cnNum(count) : -1;
  if (nth !== 1 && nth !== 2 && nth !== 3 && nth !== 4 && nth !== -1) return IMPOSSIBLE;
  const first = (from: DateText) =>
    [0, 1]
      .map((months) => parseDate(addMonths(from, months)))
      .map(({ year, month }) => nthWeekdayOf(year, month, weekday(day), nth))
      .find((date) => date !== null && date >= from) ?? null;
  return { repeat: 'monthlyNth', nth, first };
}

/** Begins in a month that has the day: a 30th that begins in a short month would become a 29th. */
function everyLunarMonth({ day }: Words): SpokenRepeat {
  const first = (from: DateText) => {
    for (const found of lunarMonthly(lunarDay(day) ?? 0, dayNumber(from))) {
      if (!found.adjusted) return dateOfDayNumber(found.day);
    }
    return null;
  };
  return { repeat: 'lunarMonthly', first };
}
