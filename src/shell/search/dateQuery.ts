import { type DateText, isRealDay, parseDate, ymd } from '@/base/dates';
import { solarDateOf } from '@/daily/calendar/lunarLibrary';
import { validateLunarDate } from '@/daily/calendar/lunarMonths';
import { readDate } from '@/daily/events/sentence/date';
import { sentence } from '@/daily/events/sentence/sentence';

/** A date that somebody typed. */
export interface DateQueryResult {
  date: DateText;
  /** A lunar date as it was typed: 腊月初八. */
  lunarText?: string;
}

const DIGITS = '一二三四五六七八九十';
const MONTHS: Readonly<Record<string, number>> = {
  正: 1,
  冬: 11,
  腊: 12,
  十一: 11,
  十二: 12,
  ...Object.fromEntries([...DIGITS].map((digit, index) => [digit, index + 1])),
};
/** How many years ahead a date without its year is looked for. */
const YEARS_AHEAD = 4;

const FULL = /^(\d{4})[-/.年](\d{1,2})[-/.月](\d{1,2})[日号]?$/;
const OF_ANY_YEAR = /^(\d{1,2})[月/-](\d{1,2})[日号]?$/;
const LUNAR =
  /^(?:(\d{4})年?)?(农历|阴历)?(闰)?(正|腊|冬|十一|十二|[一二三四五六七八九十])月(.+?)[日号]?$/;

/** Takes a normalised text; null where it isn't a date, or one that doesn't exist. */
export function parseDateQuery(text: string, today: DateText): DateQueryResult | null {
  const { year: thisYear } = parseDate(today);
  const [year, month, day] = (FULL.exec(text) ?? []).slice(1).map(Number);
  if (year && month && day !== undefined) {
    return isRealDay(year, month, day) ? { date: ymd(year, month, day) } : null;
  }
  const [ownMonth, ownDay] = (OF_ANY_YEAR.exec(text) ?? []).slice(1).map(Number);
  if (ownMonth !== undefined && ownDay !== undefined) {
    const years = Array.from({ length: YEARS_AHEAD + 1 }, (_, ahead) => thisYear + ahead);
    const dates = years.flatMap((each) =>
      isRealDay(each, ownMonth, ownDay) ? [ymd(each, ownMonth, ownDay)] : [],
    );
    const date = dates.find((each) => each >= today);
    return date ? { date } : null;
  }
  return lunarDate(text, today, thisYear) ?? spokenDate(text, today);
}

/** 下周一, 后天, 三天后 */
function spokenDate(text: string, today: DateText): DateQueryResult | null {
  const words = sentence(text);
  const from = { today, date: today, weekday: today };
  const days = readDate(words, from, { hasDays: false, hasHour: false });
  return days && words.rest(/是?(?:几[月号]|哪一?天)/).trim() === '' ? { date: days.date } : null;
}

/** 八月十五 alone may be meant otherwise: a month or a day has to sound lunar. */
function lunarDate(text: string, today: DateText, thisYear: number): DateQueryResult | null {
  const [, year, calendar, leap = '', monthWord = '', dayWord = ''] = LUNAR.exec(text) ?? [];
  const isLunar = calendar || (!leap && '正腊冬'.includes(monthWord)) || /[初廿]/.test(dayWord);
  const month = MONTHS[monthWord];
  const day = lunarDay(dayWord);
  if (!isLunar || !month || !day) return null;
  // The last months of a lunar year lie in the next Gregorian one.
  const years = year
    ? [Number(year)]
    : Array.from({ length: YEARS_AHEAD + 2 }, (_, ahead) => thisYear - 1 + ahead);
  const dates = years.flatMap((each) =>
    validateLunarDate(each, month, day, leap !== '')
      ? []
      : [solarDateOf(each, month, day, leap !== '')],
  );
  const date = dates.find((each) => year || each >= today);
  return date ? { date, lunarText: `${leap}${monthWord}月${dayWord}` } : null;
}

/** 初八, 十五, 廿三, 三十 or a number; 0 for anything else. */
function lunarDay(word: string): number {
  if (/^\d{1,2}$/.test(word)) return Number(word);
  const [, tens = '', digit = ''] =
    /^(初|二?十|廿|三十)?([一二三四五六七八九十]?)$/.exec(word) ?? [];
  const unit = digit ? DIGITS.indexOf(digit) + 1 : 0;
  if (tens === '初') return unit;
  if (unit === 10) return 0;
  if (tens === '十') return 10 + unit;
  if (tens === '二十') return 20 + unit;
  if (tens === '廿') return unit && 20 + unit;
  return tens === '三十' && unit === 0 ? 30 : 0;
}
