import { type DateText, isDateText, isRealDay, parseDate, ymd } from '@/base/dates';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { solarDateOf } from '@/daily/calendar/lunarLibrary';
import { validateLunarDate } from '@/daily/calendar/lunarMonths';
import { nextMonthDay } from '@/daily/events/sentence/nextDay';
import { parseQuickEvent } from '@/daily/events/sentence/quickEntry';
import { lunarDay, lunarMonth } from '@/daily/events/sentence/words';
import { countedDay } from './countedDays';
import { inChinese } from './englishDates';
import { namedDay } from './namedDays';

/** A date that somebody typed. */
export interface DateQueryResult {
  date: DateText;
  calendar: 'solar' | 'lunar';
  /** A lunar date as it was typed: 腊月初八. */
  lunarText?: string;
  /** What else the day is called: 入伏, 双十一. */
  name?: string;
}

/** How many years ahead a lunar date without its year is looked for. */
const YEARS_AHEAD = 4;

const FULL = /^(\d{4})[-/.年](\d{1,2})[-/.月](\d{1,2})[日号]?$/;
/** 2027, 2027年5月 and 2027-05 */
const BEGINNING = /^((?:19|20)\d\d)(?:[-/.年](1[0-2]|0?[1-9])?月?)?$/;
const OF_ANY_YEAR = /^(\d{1,2})[月./-](\d{1,2})[日号]?$/;
const LUNAR =
  /^(?:(\d{4})年?)?(农历|阴历)?(闰)?(正|腊|冬|十[一二]?|[一二三四五六七八九])月(.+?)[日号]?$/;
const LUNAR_DAY =
  /^(?:初(?:[1-9一二三四五六七八九十]|10)|二?十[一二三四五六七八九]?|廿[一二三四五六七八九]|三十|\d{1,2})$/;

/** Takes a normalised text; null where it isn't a date, or one that doesn't exist. */
export function parseDateQuery(typed: string, today: DateText): DateQueryResult | null {
  const text = (inChinese(typed) ?? typed).replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3');
  const full = FULL.exec(text);
  if (full) {
    const [, year = 0, month = 0, day = 0] = full.map(Number);
    return solar(isRealDay(year, month, day) && ymd(year, month, day));
  }
  const beginning = BEGINNING.exec(text);
  if (beginning) {
    const [, year, month = 1] = beginning;
    return solar(ymd(Number(year), Number(month), 1));
  }
  const ofAnyYear = OF_ANY_YEAR.exec(text);
  if (ofAnyYear) {
    const [, month = 0, day = 0] = ofAnyYear.map(Number);
    return solar(nextMonthDay(month, day, today));
  }
  const [, lunarYear, calendar, leap, monthWord = '', dayWord = ''] = LUNAR.exec(text) ?? [];
  // 八月十五 alone may be meant otherwise: a month or a day has to sound lunar.
  if (calendar || (monthWord && '正腊冬'.includes(monthWord)) || /[初廿]/.test(dayWord)) {
    return lunarDate({ year: lunarYear, leap, monthWord, dayWord }, today);
  }
  const date = countedDay(text, today) ?? namedDay(text, today);
  if (date) return { date, calendar: 'solar', name: text };
  return spokenDate(text, today);
}

const solar = (date: DateText | null | false): DateQueryResult | null =>
  date ? { date, calendar: 'solar' } : null;

interface LunarWords {
  year: string | undefined;
  leap: string | undefined;
  monthWord: string;
  dayWord: string;
}

/** Of the year that was typed, or else the next one that there is. */
function lunarDate(words: LunarWords, today: DateText): DateQueryResult | null {
  const { year, leap = '', monthWord, dayWord } = words;
  const month = lunarMonth(monthWord);
  const day = LUNAR_DAY.test(dayWord) ? lunarDay(dayWord) : null;
  if (!month || !day) return null;
  if (!year && !leap && month === 12 && day === 30) {
    // The last day of the lunar year is called so, also where it is the 29th.
    const eve = spokenDate('腊月三十', today);
    return eve && { ...eve, name: '除夕' };
  }
  // The last months of a lunar year lie in the next Gregorian one.
  const years = year
    ? [Number(year)]
    : Array.from({ length: YEARS_AHEAD + 2 }, (_, ahead) => parseDate(today).year - 1 + ahead);
  const date = years
    .filter((each) => !validateLunarDate(each, month, day, leap !== ''))
    .map((each) => solarDateOf(each, month, day, leap !== ''))
    .filter(isDateText)
    .find((each) => year || each >= today);
  return date ? { date, calendar: 'lunar', lunarText: `${leap}${monthWord}月${dayWord}` } : null;
}

/**
 * 明天, 10月2日（周五）, 阳历八月十五 or 2027年春节: a sentence that says nothing but a day. 春节 alone is found as a
 * festival.
 */
function spokenDate(text: string, today: DateText): DateQueryResult | null {
  const said = text.replace(/^[公阳新国]历(?=\d|[一二三四五六七八九十]+月[^初廿]+$)/, '');
  // 八月十五 is the lunar day, and 八月十五日 isn't.
  const day = said === text ? text : said.replace(/[一二三四五六七八九十]$/, '$&日');
  const event = parseQuickEvent(day, { date: today, time: '00:00' });
  const isDay = event.recognized.join('') === day && event.title !== text && event.allDay;
  if (!isDay || event.dayUnknown || event.repeat !== 'none') return null;
  const { date, calendar = 'solar' } = event;
  if (calendar === 'solar') return { date, calendar };
  const { monthText, dayText } = dayInfo(date).lunar;
  return { date, calendar, lunarText: monthText + dayText };
}
