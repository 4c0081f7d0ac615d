import { addDays, type DateText, isRealDay, parseDate, ymd } from '@/base/dates';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { solarDateOf } from '@/daily/calendar/lunarLibrary';
import { lunarMonthsOfYear, validateLunarDate } from '@/daily/calendar/lunarMonths';
import { readDate } from '@/daily/events/sentence/date';
import { readFestival } from '@/daily/events/sentence/festivalDate';
import { nextMonthDay } from '@/daily/events/sentence/nextDay';
import { sentence } from '@/daily/events/sentence/sentence';
import { lunarDay, lunarMonth } from '@/daily/events/sentence/words';
import { countedDay } from './countedDays';
import { inChinese } from './englishDates';
import { namedDay } from './namedDays';
import { withoutQuestion } from './questions';

/** A date that somebody typed. */
export interface DateQueryResult {
  date: DateText;
  /** A lunar date as it was typed: 腊月初八. */
  lunarText?: string;
  /** What else the day is called: 入伏, 中秋, 双十一. */
  name?: string;
  /** The year that was asked for and has no leap month: this is the next one. */
  withoutLeap?: number;
}

/** How many years ahead a lunar date without its year is looked for. */
const YEARS_AHEAD = 4;

/** In days, of the lunar ones. */
const LONGEST_MONTH = 30;

const FULL = /^(\d{4})[-/.年](\d{1,2})[-/.月](\d{1,2})[日号]?$/;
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
  const isOfADay = !WHOLE_MONTH.test(typed);
  return readDay(typed, today) ?? (isOfADay ? readDay(dayAsked(typed), today) : null);
}

function readDay(typed: string, today: DateText): DateQueryResult | null {
  const text = inChinese(typed) ?? typed;
  const [year, month, day] = (FULL.exec(text) ?? []).slice(1).map(Number);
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
    dayByName(text, today) ??
    festivalOfYear(text, today) ??
    spokenDate(text, today)
  );
}

/** 入伏, 数九, 双十一 */
function dayByName(text: string, today: DateText): DateQueryResult | null {
  const name = withoutQuestion(text).replace('今天', '');
  const date = countedDay(name, today) ?? namedDay(name, today);
  return date ? { date, name } : null;
}

/** 初五 is the next one, and 下个月初五 that of the next lunar month. 十五 alone may be another number. */
function lunarDayAlone(text: string, today: DateText): DateQueryResult | null {
  const [, month, calendar, dayWord = ''] =
    /^(?:([这下本])个?月)?(农历|阴历)?(初?[一二三四五六七八九十廿]+)$/.exec(
      withoutQuestion(text),
    ) ?? [];
  const day = month || calendar || dayWord.startsWith('初') ? lunarDay(dayWord) : null;
  if (!day || day > LONGEST_MONTH) return null;
  let date = month ? startOfLunarMonth(today) : today;
  if (month === '下') date = startOfLunarMonth(addDays(date, LONGEST_MONTH));
  while (dayInfo(date).lunar.day !== day) date = addDays(date, 1);
  const { monthText, dayText } = dayInfo(date).lunar;
  return { date, lunarText: monthText + dayText };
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
      return { date, lunarText: `${leap.text}初一`, ...withoutLeap };
    }
  }
  return null;
}

function yearNamed(text: string, today: DateText): number | null {
  const [, named = ''] = /^(\d{4}|[今明后])年/.exec(text) ?? [];
  const ahead = '今明后'.indexOf(named);
  return Number(named) || (named ? parseDate(today).year + ahead : null);
}

function startOfLunarMonth(date: DateText): DateText {
  return addDays(date, 1 - dayInfo(date).lunar.day);
}

const NOTHING = /$^/;
const CALENDAR = /[公阳农阴]历/;
const WHICH_DAY = /几[号月]|周几|what(?:s the)? (?:day|date)/;
/** 下个月有几个节气 doesn't ask about its first day. */
const WHOLE_MONTH = /[下这本]个?(?:月|周)(?![一二三四五六日天末底初\d])/;

/** What people ask about a day, and what the page of the day tells. */
const OF_A_DAY =
  /[公阳]历|[农阴]历(?![正一二三四五六七八九十冬腊闰\d]|初(?!几))|什么日子|节[日气]?|上?(?:什么)?班|放假|休息|有事|做|安排|日程|\b(?:week ?day|holiday|date|day|off|work|office|closed|open|lucky|good(?! friday))\b/g;

/** The day that a question is about: today, where it names none. */
const dayAsked = (text: string): string =>
  withoutQuestion(text.replace(OF_A_DAY, ' ')) || (WHICH_DAY.test(text) ? '今天' : '');

/** 下周一, 后天, 三天后; 后天是不是初一 asks about the day, whatever it may be. */
function spokenDate(text: string, today: DateText): DateQueryResult | null {
  const words = sentence(
    text.replace(/^(?:昨|前)天/, (day) => longDate(addDays(today, PAST[day] ?? 0))),
  );
  const from = { today, date: today, weekday: today };
  const days = readDate(words, from, { hasDays: false, hasHour: false });
  const rest = words.rest(NOTHING).trim();
  return days && (rest === '' || /^是(?!什么)/.test(rest)) ? { date: days.date } : null;
}

/** The reader of dates looks ahead. */
const PAST: Readonly<Record<string, number>> = { 昨天: -1, 前天: -2 };
const longDate = (date: DateText) => date.replace(/(.+)-(.+)-(.+)/, '$1年$2月$3日');

/** 明年中秋; without its year, a festival is found by itself. */
function festivalOfYear(text: string, today: DateText): DateQueryResult | null {
  if (!/^(?:[明后]|\d{4})年/.test(text)) return null;
  const words = sentence(text);
  const found = readFestival(words, { today, date: today, weekday: today });
  const isAll = found && withoutQuestion(words.rest(CALENDAR)) === '';
  return isAll ? { date: found.date, name: found.name } : null;
}

/** 大年初五 is 正月初五, and 尾牙 the last feast of a year's work. */
const inMonths = (text: string) => text.replace(/大年(?=初)/, '正月').replace('尾牙', '腊月十六');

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
  const dates = years.flatMap((each) =>
    validateLunarDate(each, month, day, leap !== '')
      ? []
      : [solarDateOf(each, month, day, leap !== '')],
  );
  const date = dates.find((each) => year || each >= today);
  return date ? { date, lunarText: `${leap}${monthWord}月${dayWord || '初一'}` } : null;
}
