import { addDays, type DateText, isRealDay, parseDate, ymd } from '@/base/dates';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nextOccurrence, resolveName } from '@/daily/calendar/festivals/festivals';
import { solarDateOf } from '@/daily/calendar/lunarLibrary';
import {
  lunarDaysInMonth,
  lunarMonthsOfYear,
  validateLunarDate,
} from '@/daily/calendar/lunarMonths';
import { readDate } from '@/daily/events/sentence/date';
import { readLunarDate } from '@/daily/events/sentence/lunarDate';
import { nextMonthDay } from '@/daily/events/sentence/nextDay';
import { sentence } from '@/daily/events/sentence/sentence';
import { lunarDay, lunarMonth } from '@/daily/events/sentence/words';
import { countedDay } from './countedDays';
import { asksForWork } from './dayFacts';
import { datesInChinese } from './englishDates';
import { inFigures, withoutYear } from './inFigures';
import { namedDay } from './namedDays';
import { withoutQuestion } from './questions';

/** A date that somebody typed. */
export interface DateQueryResult {
  date: DateText;
  /** What else the day is called: 入伏, 中秋, 双十一. */
  name?: string;
  /** Of several days in a row. */
  last?: DateText;
  /** The year that was asked for and has no leap month: this is the next one. */
  withoutLeap?: number;
}

/** How many years ahead a lunar date without its year is looked for. */
const YEARS_AHEAD = 4;

/** In days, of the lunar ones. */
const LONGEST_MONTH = 30;

const FULL = /^(\d{4})(?:[-/.年](\d{1,2})[-/.月](\d{1,2})[日号]?|(\d\d)(\d\d))$/;
/** "2/14/2027" */
const YEAR_LAST = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/;
const OF_ANY_YEAR = /^(\d{1,2})[月./-](\d{1,2})[日号]?$/;
const DIGIT = '[一二三四五六七八九]';
const LUNAR = new RegExp(
  [
    '^(?:(\\d{4})年?)?(农历|阴历)?(闰)?',
    `(正|腊|冬|十[一二]?|${DIGIT})月`,
    `(初(?:${DIGIT}|十)|二?十${DIGIT}?|廿${DIGIT}|三十|\\d{1,2})?[日号]?$`,
  ].join(''),
);

/** Takes a normalised text; null where it isn't a date, or one that doesn't exist. */
export function parseDateQuery(typed: string, today: DateText): DateQueryResult | null {
  const text = inLunarMonths(inFigures(datesInChinese(typed), today));
  const isOfADay = !WHOLE_MONTH.test(text);
  const asked = isOfADay ? text.replace(OF_A_DAY, ' ') : text;
  const isAsked = isOfADay && WHICH_DAY.test(text) && !GOOD_DAY.test(text);
  return (
    readDay(text, today) ??
    festivalOfYear(text) ??
    readDay(withoutQuestion(asked), today) ??
    spokenDate(asked, today, isAsked) ??
    (isAsked && !asksForWork(text) && withoutQuestion(asked) === '' ? { date: today } : null)
  );
}

/**
 * Lunar days as their readers know them. Whoever asks whether the third is off speaks of New Year, the moon is full
 * on the fifteenth, and 五月十三农历 has its calendar behind it.
 */
const inLunarMonths = (text: string) =>
  text
    .replace(/[老古旧]历/, '农历')
    .replace(/^([农阴]历)(\d{4}年)/, '$2$1')
    .replace(/([农阴]历)(\d{1,2})[./-](?=\d)/, '$1$2月')
    .replace(/^七月十五$/, '农历七月十五')
    .replace(/^初(?=.+(?:上班|放假|开[工门市]|拜年))/, '正月初')
    .replace(/月圆|圆月|(?<=下一?[个次])满月/, '农历十五')
    .replace(/^([一二三四五六七八九十]+月[一二三四五六七八九十廿]+)[农阴]历$/, '农历$1');

function readDay(text: string, today: DateText): DateQueryResult | null {
  const figures = text.replace(YEAR_LAST, '$3/$1/$2').match(FULL)?.slice(1).filter(Boolean);
  const [year, month, day] = (figures ?? []).map(Number);
  if (year && month && day !== undefined) {
    return isRealDay(year, month, day) ? { date: ymd(year, month, day) } : null;
  }
  const [ownMonth, ownDay] = (OF_ANY_YEAR.exec(text) ?? []).slice(1).map(Number);
  if (ownMonth !== undefined && ownDay !== undefined) {
    const date = nextMonthDay(ownMonth, ownDay, today);
    return date ? { date } : null;
  }
  return (
    lunarDate(text, today) ??
    leapMonth(text, today) ??
    lunarDayAlone(text, today) ??
    dayByName(text, today)
  );
}

/** Whoever asks how long the hottest or coldest days go on wants to know when they are over. */
const ENDS = /结束|到什么时候|到几|到哪天|[过熬]完/;
const lastOf = (name: string) => (name.includes('伏') ? '出伏' : '出九');

/** What people do on a day that has a name: 吃尾牙, 过双十一. */
const KEPT = /今天|^[吃食过做]|[吃食过]$/g;

/** 入伏, 数九, 双十一, 2028年复活节 */
function dayByName(text: string, today: DateText): DateQueryResult | null {
  const { year, rest } = withoutYear(text);
  const name = withoutQuestion(rest).replace(KEPT, '');
  const from = year ? ymd(year, 1, 1) : today;
  const counted = ENDS.test(rest) ? name.replace(/^(?:三?伏天?|数九.*)$/, lastOf) : name;
  const date = countedDay(counted, from);
  return date ? { date, name: counted } : namedDay(name, from);
}

/**
 * 初五 is the next one, 下个月初五 that of the next lunar month, and 1月里农历十五 the full moon of January.
 * 十五 alone may be another number, but 十五是哪天 asks for a day.
 */
function lunarDayAlone(text: string, today: DateText): DateQueryResult | null {
  const [, month, within, calendar, dayWord = ''] =
    /^(?:([这上下本])个?月|(\d{1,2})月里)?(农历|阴历)?(初?[一二三四五六七八九十廿]+)$/.exec(
      withoutQuestion(text),
    ) ?? [];
  const isLunar = month || calendar || dayWord.startsWith('初') || dayWord !== text;
  const day = isLunar && dayWord.length > 1 ? lunarDay(dayWord) : null;
  if (!day || day > LONGEST_MONTH) return null;
  let date = month ? startOfLunarMonth(today) : today;
  if (month === '上') date = startOfLunarMonth(addDays(date, -1));
  if (month === '下') date = startOfLunarMonth(addDays(date, LONGEST_MONTH));
  if (within) date = nextMonthDay(Number(within), 1, `${today.slice(0, 8)}01`) ?? today;
  while (dayInfo(date).lunar.day !== day) date = addDays(date, 1);
  return { date };
}

/** The first day of the next leap month, or of the one that is on now; from a year on that is named. */
function leapMonth(text: string, today: DateText): DateQueryResult | null {
  if (!/^(?:\d{4}年)?闰月?$/.test(withoutQuestion(text))) return null;
  const asked = yearNamed(text, today);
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

function yearNamed(text: string, today: DateText): number | null {
  const [, named] = /^(\d{4}|今)年/.exec(text) ?? [];
  return named ? Number(named) || parseDate(today).year : null;
}

function startOfLunarMonth(date: DateText): DateText {
  return addDays(date, 1 - dayInfo(date).lunar.day);
}

const NOTHING = /$^/;
const CALENDAR = /[公阳农阴]历/g;
const WHICH_DAY =
  /几[号月九伏]|周几|哪一?[天日]|什么节气|下一?个节气|solar term|[公阳农阴]历(?:是?多少|呢|$)|(?:in|to) (?:the )?(?:lunar|chinese)|what(?:s| is| was| will)?(?: the)?(?: lunar)? (?:day|date)|weekday|day of the week/;
/** 15号以后哪天搬家好 looks for one that suits. */
const GOOD_DAY = /哪一?[天日].*(?:[好宜吉能]|适合|可以)/;
/** 下个月有几个节气 doesn't ask about its first day. */
const WHOLE_MONTH = /[下这本]个?(?:月|周)(?![一二三四五六日天末底初\d])/;

/** What people ask about a day, and what the page of the day tells. */
const OF_A_DAY = new RegExp(
  [
    '[公阳国西新]历|[农阴旧]历(?![正一二三四五六七八九十冬腊闰\\d]|初(?!几))|换算|转换?|对应|等于',
    '什么(?:日子|节[日气]?)|节(?:日(?!期)|气)|上?(?:什么)?班|放了?几?天?假?|[连假]假|假期|调休|补班?|休[息假]?|倒计时|倒数',
    '下一?个(?=节气|初|十五)|距?离(?:今天|现在)|相[隔差]|间隔|从|还?剩|不$|有事|做|安排|日程|事情?|几九|几伏|月相|月亮圆?|[我你他她它]们?|出?生[日的]?|那一?天|当天|具体|到底|左右|应该|大概',
    '\\b(?:week ?day|public|holidays?|dates?|days?|off|work|working|workday|weekday|week|people|offices?|shops?|banks?|closed|open|lunar|chinese|calendar|china)\\b',
    '\\b(?:born|happening|happens|countdown|exactly|fall|falls|normal|western|gregorian|convert|converted|solar terms?|now|moon|phase)\\b',
    '\\b(?:anything|plans?|planned|free|busy|events?|schedule|agenda|am|left|next|between)\\b',
  ].join('|'),
  'g',
);

/**
 * 下周一, 后天, 三天后; 后天是不是初一 asks about the day, whatever it may be.
 *
 * @param isAsked which day it is is all the question, whatever else it says: 正月初八开工是几号
 */
function spokenDate(text: string, today: DateText, isAsked: boolean): DateQueryResult | null {
  const words = sentence(text);
  const from = { today, date: today, weekday: today };
  const days =
    // A leap month that doesn't come again for long would be taken for the one before it.
    (text.includes('闰') ? null : readLunarDate(words, today)) ??
    readDate(words, from, { hasDays: false, hasHour: false });
  const rest = words.rest(NOTHING).trim();
  const asked = withoutQuestion(rest.replace(/周[一二三四五六日]/, ' '));
  // 今天是不是冬至 asks about the festival.
  if (!days) return null;
  const isDay = isAsked || asked === '' || (/^是(?!什么)/.test(rest) && !resolveName(asked));
  // 正月初七人日 says the same twice.
  const isItsName = () =>
    [nextOccurrence(asked, days.date), namedDay(asked, days.date)?.date].includes(days.date);
  return isDay || isItsName() ? { date: days.date, ...(days.last && { last: days.last }) } : null;
}

/** 2027年中秋; without its year, a festival is found by itself. */
function festivalOfYear(text: string): DateQueryResult | null {
  const { year, rest } = withoutYear(text);
  const name = year && resolveName(withoutQuestion(rest.replace(CALENDAR, ' ')));
  const date = name && nextOccurrence(name, ymd(year, 1, 1));
  return date ? { date, name } : null;
}

/** The days around New Year have no month: 大年初五, 年廿八, 2027年初一. */
const inMonths = (text: string) =>
  text
    .replace(/(?<=^(?:\d{4})?)[大新]?年(?=初)/, '正月')
    .replace(/(?<=^(?:\d{4}年?)?)大?年(?=廿|二十)/, '腊月');

/** 八月十五 alone may be meant otherwise: a month or a day has to sound lunar. */
function lunarDate(text: string, today: DateText): DateQueryResult | null {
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
