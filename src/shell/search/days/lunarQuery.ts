import { addDays, type DateText, parseDate, ymd } from '@/base/dates';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { solarDateOf } from '@/daily/calendar/lunarLibrary';
import {
  lunarDaysInMonth,
  lunarMonthsOfYear,
  validateLunarDate,
} from '@/daily/calendar/lunarMonths';
import { nextMonthDay } from '@/daily/events/sentence/nextDay';
import { lunarDay, lunarMonth } from '@/daily/events/sentence/words';
import { withoutQuestion } from '../words/questions';
import { askedYear } from './askedYear';

export interface LunarQueryResult {
  date: DateText;
  /** The year that was asked for and has no leap month: this is the next one. */
  withoutLeap?: number;
}

/** How many years ahead a lunar date without its year is looked for. */
const YEARS_AHEAD = 4;

/** In days, of the lunar ones. */
const LONGEST_MONTH = 30;

const DIGIT = '[一二三四五六七八九]';
const LUNAR = new RegExp(
  [
    '^(?:(\\d{4})年?)?(农历|阴历)?(闰)?',
    `(正|腊|冬|十[一二]?|${DIGIT})月`,
    `(初(?:${DIGIT}|十)|二?十${DIGIT}?|廿${DIGIT}|三十|\\d{1,2})?[日号]?$`,
  ].join(''),
);

/** A lunar date or day, or a leap month, that is all of a text but for the question. */
export const readLunar = (text: string, today: DateText): LunarQueryResult | null =>
  lunarDate(text, today) ?? leapMonth(text, today) ?? lunarDayAlone(text, today);

/**
 * Lunar days as their readers know them. Whoever asks whether the third is off speaks of New Year, and the moon is
 * full on the fifteenth.
 */
export const inLunarMonths = (text: string) =>
  text
    .replace(/[老古旧]历/, '农历')
    .replace(/^([农阴]历)(\d{4}年)/, '$2$1')
    .replace(/([农阴]历)(\d{1,2})[./-](?=\d)/, '$1$2月')
    .replace(/^七月十五$/, '农历七月十五')
    .replace(/(?<![月年正])初(?=.+(?:上班|放假|开[工门市]|拜年|回娘家|[接迎]财神|鞭炮))/g, '正月初')
    .replace(/下一?个(?=初|十五)/, '农历')
    .replace(/月圆|圆月|(?<=下一?[个次])满月/, '农历十五');

/** The days around New Year have no month: 大年初五, 年廿八, 2027年初一. */
const inMonths = (text: string) =>
  text
    .replace(/^(\d{4})?(?:[大新过]?年|春节)(?=初)/, '$1正月')
    .replace(/^(\d{4}年?)?大?年(?=廿|二十)/, '$1腊月');

/** 八月十五 alone may be meant otherwise: a month or a day has to sound lunar. */
function lunarDate(text: string, today: DateText): LunarQueryResult | null {
  const [, year, calendar, leap = '', monthWord = '', dayWord = ''] =
    LUNAR.exec(inMonths(text)) ?? [];
  const isLunar = calendar || leap || '正腊冬'.includes(monthWord) || /[初廿]/.test(dayWord);
  const month = lunarMonth(monthWord);
  const day = lunarDay(dayWord || '初一');
  if (!isLunar || !month || !day) return null;
  // The last months of a lunar year lie in the next Gregorian one.
  const years = year
    ? [Number(year)]
    : Array.from({ length: YEARS_AHEAD + 2 }, (_, ahead) => parseDate(today).year - 1 + ahead);
  const dates = years.flatMap((each) => {
    // The last day of the year is called its thirtieth, also where it is the 29th.
    const own = month === 12 && day === LONGEST_MONTH ? lunarDaysInMonth(each, month) : day;
    return validateLunarDate(each, month, own, leap !== '')
      ? []
      : [solarDateOf(each, month, own, leap !== '')];
  });
  const date = dates.find((each) => year || each >= today);
  return date ? { date } : null;
}

const DAY_ALONE = new RegExp(
  [
    '^(?:(?<month>[这上下本])个?月|(?<last>上一?次)|(?:(?<year>\\d{4})年)?(?<within>\\d{1,2})月里)?',
    '(?<calendar>农历|阴历)?(?<named>初?[一二三四五六七八九十廿]+)$',
  ].join(''),
);

/**
 * 初五 is the next one, 下个月初五 that of the next lunar month, and 1月里农历十五 the full moon of January.
 * 十五 alone may be another number, but 十五是哪天 asks for a day.
 */
function lunarDayAlone(text: string, today: DateText): LunarQueryResult | null {
  const {
    month,
    last,
    year,
    within,
    calendar,
    named = '',
  } = DAY_ALONE.exec(withoutQuestion(text))?.groups ?? {};
  const isLunar = month || calendar || named.startsWith('初') || named !== text;
  const day = isLunar && named.length > 1 ? lunarDay(named) : null;
  if (!day || day > LONGEST_MONTH) return null;
  let date = month ? startOfLunarMonth(today) : today;
  if (month === '上') date = startOfLunarMonth(addDays(date, -1));
  if (month === '下') date = startOfLunarMonth(addDays(date, LONGEST_MONTH));
  if (within) {
    const from = year ? ymd(Number(year), 1, 1) : `${today.slice(0, 8)}01`;
    date = nextMonthDay(Number(within), 1, from) ?? today;
  }
  const step = last ? -1 : 1;
  while (dayInfo(date).lunar.day !== day) date = addDays(date, step);
  return { date };
}

/** The first day of the next leap month, or of the one that is on now; from a year on that is named. */
function leapMonth(text: string, today: DateText): LunarQueryResult | null {
  if (!/^(?:\d{4}年)?闰月{0,2}$/.test(withoutQuestion(text))) return null;
  const asked = askedYear(text, today);
  const from = asked ? ymd(asked, 1, 1) : startOfLunarMonth(today);
  const { year } = parseDate(from);
  for (let each = year - 1; each <= year + YEARS_AHEAD; each += 1) {
    const leap = lunarMonthsOfYear(each).find((row) => row.leap);
    const date = leap && solarDateOf(each, leap.month, 1, true);
    if (date && date >= from) {
      const withoutLeap = asked && asked !== each ? { withoutLeap: asked } : {};
      return { date, ...withoutLeap };
    }
  }
  return null;
}

function startOfLunarMonth(date: DateText): DateText {
  return addDays(date, 1 - dayInfo(date).lunar.day);
}
