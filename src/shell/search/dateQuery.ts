import { type DateText, isRealDay, parseDate, ymd } from '@/base/dates';
import { solarDateOf } from '@/daily/calendar/lunarLibrary';
import { validateLunarDate } from '@/daily/calendar/lunarMonths';
import { readDate } from '@/daily/events/sentence/date';
import { nextMonthDay } from '@/daily/events/sentence/nextDay';
import { sentence } from '@/daily/events/sentence/sentence';
import { lunarDay, lunarMonth } from '@/daily/events/sentence/words';

/** A date that somebody typed. */
export interface DateQueryResult {
  date: DateText;
  /** A lunar date as it was typed: 腊月初八. */
  lunarText?: string;
}

/** How many years ahead a lunar date without its year is looked for. */
const YEARS_AHEAD = 4;

const FULL = /^(\d{4})[-/.年](\d{1,2})[-/.月](\d{1,2})[日号]?$/;
const OF_ANY_YEAR = /^(\d{1,2})[月/-](\d{1,2})[日号]?$/;
const DIGIT = '[一二三四五六七八九]';
const LUNAR = new RegExp(
  [
    '^(?:(\\d{4})年?)?(农历|阴历)?(闰)?',
    `(正|腊|冬|十[一二]?|${DIGIT})月`,
    `(初(?:${DIGIT}|十)|二?十${DIGIT}?|廿${DIGIT}|三十|\\d{1,2})[日号]?$`,
  ].join(''),
);

/** Takes a normalised text; null where it isn't a date, or one that doesn't exist. */
export function parseDateQuery(text: string, today: DateText): DateQueryResult | null {
  const [year, month, day] = (FULL.exec(text) ?? []).slice(1).map(Number);
  if (year && month && day !== undefined) {
    return isRealDay(year, month, day) ? { date: ymd(year, month, day) } : null;
  }
  const [ownMonth, ownDay] = (OF_ANY_YEAR.exec(text) ?? []).slice(1).map(Number);
  if (ownMonth !== undefined && ownDay !== undefined) {
    const date = nextMonthDay(ownMonth, ownDay, today);
    return date ? { date } : null;
  }
  return lunarDate(text, today) ?? spokenDate(text, today);
}

/** 下周一, 后天, 三天后 */
function spokenDate(text: string, today: DateText): DateQueryResult | null {
  const words = sentence(text);
  const from = { today, date: today, weekday: today };
  const days = readDate(words, from, { hasDays: false, hasHour: false });
  return days && words.rest(/是?(?:几[月号]|哪一?天)/).trim() === '' ? { date: days.date } : null;
}

/** 八月十五 alone may be meant otherwise: a month or a day has to sound lunar. */
function lunarDate(text: string, today: DateText): DateQueryResult | null {
  const [, year, calendar, leap = '', monthWord = '', dayWord = ''] = LUNAR.exec(text) ?? [];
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
