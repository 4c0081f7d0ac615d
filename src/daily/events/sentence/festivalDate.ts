import { addDays, type DateText, parseDate, ymd } from '@/base/dates';
import {
  festivalInfo,
  festivalNames,
  festivalRule,
  nextOccurrence,
} from '@/daily/calendar/festivals/festivals';
import { type DaysFrom, LUNAR_BY_CUSTOM, orBegun, withLast, YEAR, yearOf } from './date';
import { firstOfSeries } from './lunarDate';
import type { SpokenDays } from './reading';
import type { SpokenRepeat } from './repeat';
import type { Sentence } from './sentence';
import { COUNTED, DIGITS, isUntil } from './words';

const LAST_DAY_OF_YEAR = { month: 12, day: 30, leap: false };

/** Other names of festivals that are parts of common words, or days of the Gregorian calendar. */
const MISLEADING =
  '十月一 十月半 上元 下元 中元 上巳 重三 重五 重九 双七 灯节 冷节 冬节 夏节 寒衣 交年 交冬 年夜 除夜 岁除 月夕 施孤 亚岁';
/** These are names of people and words for the weather, too. */
const NEEDS_TERM = ['雨水', '小满', '小雪', '大雪', '谷雨', '白露'];

/** 李国庆 and 高端午餐 are no festivals, nor are 腊八粥, 小年轻 and 清明上河图. */
const NOT_IN_NAME = '(?<![李王张刘陈杨赵黄吴徐孙马朱胡林郭何高罗])';
const GOODS =
  '礼|贺|卡片|树|老人|帽|月饼|粽|汤圆|红包|年货|(?:火车|高铁|动车|[飞机车船门])?票|计划|安排|祝福|快乐|[粥蒜醋轻餐目档]|上河图|节(?!气)';
/** 五一 and 十一 are numbers and places, too: 十一个人, 八一路, 五四运动. */
const NUMBER_BEFORE = `(?<![双第周期拜${DIGITS}])`;
const NUMBER_AFTER = `(?!${COUNTED}|[${DIGITS}点时分月年周路街班队中校院厂栋区广种件条斤米百千万届期连]|天(?!安门)|小[学时区]|大[街道楼桥]|运动)`;

/** The festival is what something is for, or is still ahead: 买中秋月饼, 准备春节活动, 离春节还有. */
const ABOUT = /(?:[买订抢挑选寄备写论划做煮吃包喝腌离距等]|安排)\s?$/;
/** Another day than the festival, and nobody knows which: 春节前, 国庆以后. */
const AROUND = /^\s?(?:[之以]?[前后]|过后|倒计时)/;

const FESTIVAL = new RegExp(
  [
    `${YEAR}(?<name>${namesPattern()})(?!${GOODS})`,
    '(?:节气|佳节|期间|小?长假|假期|假日|黄金周|[那当这]天|当日|[之当]?夜(?![里市跑景]))?',
    '(?:的?(?:(?<before>前一天|头一天)|(?<after>第二天|次日|后一天)))?',
  ].join(''),
);

/** The day of a festival or a solar term that a sentence names, or null. */
export function readFestival(sentence: Sentence, { today }: DaysFrom): SpokenDays | null {
  let place = '';
  let months = 0;
  const found = sentence.take(FESTIVAL, ({ words, before, after }) => {
    if (isUntil(before) || ABOUT.test(before) || AROUND.test(after)) return null;
    place = before;
    const name = words.name === '八月十五' ? '中秋节' : (words.name ?? '');
    const { year: thisYear } = parseDate(today);
    const year = yearOf(words.year, thisYear) ?? thisYear;
    const day = nextOccurrence(name, year === thisYear ? today : ymd(year, 1, 1));
    if (!day) return null;
    months = festivalRule(name)?.type === 'solar' && !words.year ? 12 : 0;
    const shift = (words.after ? 1 : 0) - (words.before ? 1 : 0);
    return {
      name: words.name ?? '',
      date: addDays(day, shift),
      yearly: shift === 0 ? yearlyFrom(name, day, today) : null,
    };
  });
  const days = found && withLast(sentence, { date: found.date, place, today });
  return days && { ...found, ...orBegun(days, months, today) };
}

function yearlyFrom(name: string, date: DateText, today: DateText): SpokenDays['yearly'] {
  const rule = festivalRule(name);
  switch (rule?.type) {
    case 'solar':
      return { date, repeat: 'yearly' };
    case 'lunar':
      return { date, repeat: 'lunarYearly' };
    case 'chuxi':
      return { date: firstOfSeries(LAST_DAY_OF_YEAR, today) ?? date, repeat: 'lunarYearly' };
    case 'nthWeekday':
      return { date, repeat: 'monthlyNth', nth: rule.n as SpokenRepeat['nth'], interval: 12 };
    default:
      return null;
  }
}

/** All names by which the calendar knows a day; the longer of two comes first. */
function namesPattern(): string {
  const misleading = MISLEADING.split(' ');
  const names = festivalNames()
    .flatMap((name) => [name, ...(festivalInfo(name)?.aliases ?? [])])
    .filter((name) => !misleading.includes(name) && !/^\d/.test(name))
    .sort((a, b) => b.length - a.length);
  const isNumber = (name: string) => /^[一二三四五六七八九十]+$/.test(name);
  const isByCustom = (name: string) => new RegExp(`^${LUNAR_BY_CUSTOM}$`).test(name);
  const plain = names.filter(
    (name) => !isNumber(name) && !isByCustom(name) && !NEEDS_TERM.includes(name),
  );
  return [
    `${NOT_IN_NAME}(?:${plain.join('|')})`,
    LUNAR_BY_CUSTOM,
    `${NUMBER_BEFORE}(?:${names.filter(isNumber).join('|')})${NUMBER_AFTER}`,
    `(?:${NEEDS_TERM.join('|')})(?=节气)`,
  ].join('|');
}
