import { addDays, type DateText, daysBetween, daysInMonth, parseDate, ymd } from '@/base/dates';
import { SHORT_MONTHS } from '@/base/language/months';
import { nameIn } from '@/daily/calendar/englishNames';
import { festivalNames, nextOccurrence } from '@/daily/calendar/festivals/festivals';
import { lunarDaysInMonth, solarDateOf } from '@/daily/calendar/lunarLibrary';
import { readDate } from '@/daily/events/sentence/date';
import { readFestival } from '@/daily/events/sentence/festivalDate';
import { readLunarDate } from '@/daily/events/sentence/lunarDate';
import { dayOfWeek } from '@/daily/events/sentence/nextDay';
import { sentence } from '@/daily/events/sentence/sentence';
import { lunarMonth } from '@/daily/events/sentence/words';
import { askedYear } from './askedYear';
import { datesInChinese } from './englishDates';
import { otherNamesOf } from './festivalNames';
import { inFigures, withoutYear } from './inFigures';
import { inLunarMonths, readLunar } from './lunarQuery';
import { normalize } from './normalize';

/** Days among which somebody looks for one. */
export interface Span {
  from: DateText;
  days: number;
}

/** Matters that the almanac seldom speaks for need so long. */
export const FARTHEST = 180;

/** When the days may be that somebody looks for: after a day, in a year or a half of it, or soon. */
export function spanFrom(text: string, today: DateText): Span {
  const day = dayIn(text, today);
  if (day) return soonFrom(addDays(day, 1), today);
  const { year } = parseDate(today);
  const isSecondHalf = text.includes('下半年');
  const asked = askedYear(text, today) ?? (isSecondHalf ? year : null);
  if (!asked) return soonFrom(today, today);
  const from = ymd(asked, isSecondHalf ? 7 : 1, 1);
  return fromToday({ from, days: daysBetween(from, ymd(asked + 1, 1, 1)) }, today);
}

const soonFrom = (date: DateText, today: DateText): Span => ({
  from: date < today ? today : date,
  days: FARTHEST,
});

/** The day that a question names, whatever it asks. */
export function dayIn(text: string, today: DateText): DateText | null {
  const plain = inLunarMonths(inFigures(datesInChinese(text), today));
  const words = sentence(plain);
  const from = { today, date: today, weekday: today };
  const found = readLunarDate(words, today) ?? readDate(words, from, ANY_DAY);
  if (found) return found.date;
  const [lunarDay] = LUNAR_DAY.exec(plain) ?? [];
  const named = lunarDay ? readLunar(lunarDay, today) : readFestival(words, from);
  return named?.date ?? englishFestival(text, today);
}

/** Longer names first: New Year’s Eve isn’t New Year. */
const ENGLISH_FESTIVALS = festivalNames()
  .flatMap((festival) =>
    [nameIn('en', festival), ...otherNamesOf(festival)]
      // Without what people eat and do then.
      .filter((name) => /^[A-Z]/.test(name))
      .map((name) => [normalize(name), festival]),
  )
  .sort(([a = ''], [b = '']) => b.length - a.length);

function englishFestival(text: string, today: DateText): DateText | null {
  if (!/^[a-z]/.test(text)) return null;
  const [, festival] = ENGLISH_FESTIVALS.find(([name = '']) => text.includes(name)) ?? [];
  return festival ? nextOccurrence(festival, today) : null;
}

/** 初五, 廿八, 这个月十五 */
const LUNAR_DAY =
  /[这本下]个?月初?[一二三四五六七八九十廿]+|(?<!月)初[一二三四五六七八九十]|廿[一二三四五六七八九]/;
const ANY_DAY = { hasDays: false, hasHour: false };

/** Several days that a question names at once: 正月里, 下个月, 一月份, 这周末, 下周. */
export const daysIn = (text: string, today: DateText): Span | null =>
  lunarMonthIn(text, today) ?? weekIn(text, today) ?? monthIn(text, today);

/** Of days that have begun, only the rest is asked about. */
const fromToday = ({ from, days }: Span, today: DateText): Span => {
  const gone = Math.max(0, daysBetween(from, today));
  return { from: addDays(from, gone), days: Math.max(0, days - gone) };
};

const LUNAR_MONTHS = ['([正冬腊])', '[农阴]历的?(十[一二]?|[一二三四五六七八九])'].map(ofMonth);

/** The one that is on now, or else the next of its name. */
function lunarMonthIn(text: string, today: DateText): Span | null {
  const [, named = ''] = LUNAR_MONTHS.map((pattern) => pattern.exec(text)).find(Boolean) ?? [];
  // 大年初几 and 年初几 are days of the first month, and the ghosts come in the seventh.
  const [called] = /年初几|^初几|鬼月/.exec(text) ?? [];
  const month = lunarMonth(named || (called ? (called === '鬼月' ? '七' : '正') : ''));
  if (!month) return null;
  const { year } = parseDate(today);
  const asked = yearIn(text, today);
  const spans = (asked ? [asked] : [year - 1, year, year + 1]).map((each) => ({
    from: solarDateOf(each, month, 1),
    days: lunarDaysInMonth(each, month),
  }));
  const span = spans.find(({ from, days }) => addDays(from, days) > today);
  return span ? fromToday(span, today) : null;
}

function weekIn(text: string, today: DateText): Span | null {
  const [, which, isWeekend] =
    /([这本]|下{0,2})个?周(末)?(?![一二三四五六日天年岁\d])/.exec(datesInChinese(text)) ?? [];
  if (which === undefined || !(which || isWeekend)) return null;
  const weeks = which.startsWith('下') ? which.length : 0;
  const from = dayOfWeek(today, weeks, isWeekend ? 6 : 1);
  return fromToday({ from, days: isWeekend ? 2 : 7 }, today);
}

function monthIn(text: string, today: DateText): Span | null {
  const { year, month } = parseDate(today);
  const asked = monthNamed(text, month);
  if (!asked) return null;
  const inYear = yearIn(text, today) ?? (asked < month ? year + 1 : year);
  return fromToday(partOf(text, inYear, asked), today);
}

/** Its number, or 0. */
function monthNamed(text: string, present: number): number {
  if (/^月[底初末]|this month/.test(text) || ofMonth('[这本]个?').test(text)) return present;
  if (/next month/.test(text) || ofMonth('下个?').test(text)) return (present % 12) + 1;
  const english = ENGLISH_MONTH.exec(text)?.slice(1).find(Boolean)?.slice(0, 3);
  if (english) return SHORT_MONTHS.findIndex((name) => name.toLowerCase() === english) + 1;
  const [, word = ''] =
    ofMonth('(?<![\\d个])(1[0-2]|[1-9]|十[一二]?|[一二三四五六七八九])').exec(text) ?? [];
  return Number(word) || MONTHS.indexOf(word) + 1;
}

/** A month without a day in it. */
function ofMonth(which: string): RegExp {
  return new RegExp(`${which}月份?(?![\\d一二三廿十半]|初[一二三四五六七八九十])`);
}

/** 月底 and 下旬 are the last ten days or so. */
function partOf(text: string, year: number, month: number): Span {
  const days = daysInMonth(year, month);
  if (/月(?:底|末|份?下旬)/.test(text)) return { from: ymd(year, month, 21), days: days - 20 };
  if (/月份?中旬/.test(text)) return { from: ymd(year, month, 11), days: 10 };
  const isEarly = /月(?:初(?![一二三四五六七八九十几])|份?上旬)/.test(text);
  return { from: ymd(year, month, 1), days: isEarly ? 10 : days };
}

/** May and March also mean something else. */
const ENGLISH_MONTH =
  /\bin ([a-z]{3})|(?<!\d(?:st|nd|rd|th)? ?(?:of )?)\b(january|february|april|june|july|august|september|october|november|december)(?! ?\d{1,2}(?!\d))/;

/** The year that a question names: 2028年, 明年. */
const yearIn = (text: string, today: DateText): number | null =>
  withoutYear(inFigures(text, today)).year;

const MONTHS = '一 二 三 四 五 六 七 八 九 十 十一 十二'.split(' ');
