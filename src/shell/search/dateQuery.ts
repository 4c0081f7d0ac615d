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
import { withoutAsides } from './match';

/** A date that somebody typed. */
export interface DateQueryResult {
  date: DateText;
  /** A lunar date as it was typed: 腊月初八. */
  lunarText?: string;
  /** What else the day is called: 入伏, 中秋. */
  name?: string;
}

/** How many years ahead a lunar date without its year is looked for. */
const YEARS_AHEAD = 4;

/** In days, of the lunar ones. */
const SHORTEST_MONTH = 29;

const FULL = /^(\d{4})[-/.年](\d{1,2})[-/.月](\d{1,2})[日号]?$/;
const OF_ANY_YEAR = /^(\d{1,2})[月./-](\d{1,2})[日号]?$/;
const DIGIT = '[一二三四五六七八九]';
const LUNAR = new RegExp(
  [
    '^(?:(\\d{4})年?)?(农历|阴历)?(闰)?',
    `(正|腊|冬|十[一二]?|${DIGIT})月`,
    `(初(?:${DIGIT}|十)|二?十${DIGIT}?|廿${DIGIT}|三十|\\d{1,2})[日号]?$`,
  ].join(''),
);

/** The readers of dates know Chinese alone. */
const IN_CHINESE: ReadonlyMap<string, string> = new Map([
  ['today', '今天'],
  ['tomorrow', '明天'],
  ['day after tomorrow', '后天'],
  ['leap month', '闰月'],
  ...['sun', 'mon', 'tues', 'wednes', 'thurs', 'fri', 'satur'].flatMap((name, day) => {
    const weekday = `周${'日一二三四五六'.charAt(day)}`;
    return [[`${name}day`, weekday] as const, [`next ${name}day`, `下${weekday}`] as const];
  }),
]);

const MONTHS =
  'january february march april may june july august september october november december'.split(
    ' ',
  );
/** "nov 2", "2nd november" and "november 2nd, 2026", without the blanks beside numbers. */
const ENGLISH_DAY =
  /^(?:(\d{1,2})(?:(?:st|nd|rd|th) )?)?([a-z]{3,9})\.?(\d{1,2}?)?(?:st|nd|rd|th)?,?(\d{4})?$/;

/** Takes a normalised text; null where it isn't a date, or one that doesn't exist. */
export function parseDateQuery(typed: string, today: DateText): DateQueryResult | null {
  const text = IN_CHINESE.get(typed) ?? englishDay(typed) ?? typed;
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
    seasonDay(text, today) ??
    festivalOfYear(text, today) ??
    spokenDate(text, today)
  );
}

/** "nov 2" as 11月2日. */
function englishDay(text: string): string | undefined {
  const [, before, name = '', after, year] = ENGLISH_DAY.exec(text) ?? [];
  const month = MONTHS.findIndex((each) => name && each.startsWith(name)) + 1;
  const day = before ?? after;
  return month && day ? `${year ? `${year}年` : ''}${month}月${day}日` : undefined;
}

/** 入伏, 数九 */
function seasonDay(text: string, today: DateText): DateQueryResult | null {
  const name = withoutAsides(text);
  const date = countedDay(name, today);
  return date ? { date, name } : null;
}

/** 初五 is the next one, and 下个月初五 that of the next lunar month. */
function lunarDayAlone(text: string, today: DateText): DateQueryResult | null {
  const [, month, day] =
    /^(?:([这下本])个?月)?(?:农历|阴历)?(初[一二三四五六七八九十])$/.exec(withoutAsides(text)) ??
    [];
  if (!day) return null;
  const monthStart = startOfLunarMonth(today);
  let date = month ? monthStart : today;
  if (month === '下') date = addDays(monthStart, SHORTEST_MONTH);
  while (dayInfo(date).lunar.dayText !== day) date = addDays(date, 1);
  return { date, lunarText: dayInfo(date).lunar.monthText + day };
}

/** The first day of the leap month that is on now, or else of the next one. */
function leapMonth(text: string, today: DateText): DateQueryResult | null {
  if (!/^闰(?:月|几月|哪个月)$/.test(withoutAsides(text))) return null;
  const monthStart = startOfLunarMonth(today);
  const { year } = parseDate(today);
  for (let each = year - 1; each <= year + YEARS_AHEAD; each += 1) {
    const leap = lunarMonthsOfYear(each).find((row) => row.leap);
    const date = leap && solarDateOf(each, leap.month, 1, true);
    if (date && date >= monthStart) return { date, lunarText: `${leap.text}初一` };
  }
  return null;
}

function startOfLunarMonth(date: DateText): DateText {
  return addDays(date, 1 - dayInfo(date).lunar.day);
}

/** What people ask about a day. */
const ASKED =
  /是?(?:[农阴公阳]历)?(?:几月几[日号]|几[月号]|哪一?天|(?:星期|礼拜|周)几|什么(?:日子|节日?))/;

/** 下周一, 后天, 三天后, 明天星期几 */
function spokenDate(text: string, today: DateText): DateQueryResult | null {
  const words = sentence(text);
  const from = { today, date: today, weekday: today };
  const days = readDate(words, from, { hasDays: false, hasHour: false });
  return days && words.rest(ASKED).trim() === '' ? { date: days.date } : null;
}

/** 明年中秋; without its year, a festival is found by itself. */
function festivalOfYear(text: string, today: DateText): DateQueryResult | null {
  if (!/^(?:[明后]|\d{4})年/.test(text)) return null;
  const words = sentence(text);
  const found = readFestival(words, { today, date: today, weekday: today });
  return found && words.rest(ASKED).trim() === '' ? { date: found.date, name: found.name } : null;
}

/** 大年初五 is 正月初五. */
const inMonths = (text: string) => text.replace(/大年(?=初)/, '正月');

/** 八月十五 alone may be meant otherwise: a month or a day has to sound lunar. */
function lunarDate(text: string, today: DateText): DateQueryResult | null {
  const [, year, calendar, leap = '', monthWord = '', dayWord = ''] =
    LUNAR.exec(inMonths(text)) ?? [];
  const isLunar = calendar || (!leap && '正腊冬'.includes(monthWord)) || /[初廿]/.test(dayWord);
  const month = lunarMonth(monthWord);
  const day = lunarDay(dayWord);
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
  return date ? { date, lunarText: `${leap}${monthWord}月${dayWord}` } : null;
}
