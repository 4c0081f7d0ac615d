import {
  addDays,
  addMonths,
  type DateText,
  daysBetween,
  daysInMonth,
  parseDate,
  ymd,
} from '@/base/dates';
import { nextOccurrence } from '@/daily/calendar/festivals/festivals';
import { lunarDaysInMonth, solarDateOf } from '@/daily/calendar/lunarLibrary';
import { dayOfWeek } from '@/daily/events/sentence/nextDay';
import { lunarMonth, weekday } from '@/daily/events/sentence/words';
import { askedYear, withoutYear } from './askedYear';
import { dayIn, daysNamed } from './dayNamed';
import { datesInChinese, MONTH, monthOf } from './englishDates';

/** Days among which somebody looks for one. */
export interface Span {
  from: DateText;
  days: number;
}

/** The first days of a span that are as they are wanted. */
export function firstDays(
  { from, days }: Span,
  most: number,
  isWanted: (date: DateText) => boolean,
): DateText[] {
  const found: DateText[] = [];
  for (let ahead = 0; ahead < days && found.length < most; ahead += 1) {
    const date = addDays(from, ahead);
    if (isWanted(date)) found.push(date);
  }
  return found;
}

/** Matters that the almanac seldom speaks for need so long. */
export const FARTHEST = 180;

/** When the days may be that somebody looks for: after a day, in a year or a part of it, or soon. */
export function spanFrom(text: string, today: DateText): Span {
  const day = dayIn(text, today);
  if (day) return soonFrom(addDays(day, 1), today);
  const { year } = parseDate(today);
  const [, month = 1, months = 12] = PARTS_OF_YEAR.find(([name]) => name.test(text)) ?? [];
  const partIn = (each: number): Span => {
    const from = ymd(each, month, 1);
    return fromToday({ from, days: daysBetween(from, addMonths(from, months)) }, today);
  };
  const asked = askedYear(text, today);
  if (asked) return partIn(asked);
  if (months === 12) return soonFrom(today, today);
  return partIn(year).days > 0 ? partIn(year) : partIn(year + 1);
}

const PARTS_OF_YEAR: readonly (readonly [name: RegExp, month: number, months: number])[] = [
  [/上半年/, 1, 6],
  [/下半年/, 7, 6],
  [/春[天季]|\bspring\b(?! festival)/, 3, 3],
  [/夏[天季]|\bsummer\b/, 6, 3],
  [/暑假/, 7, 2],
  [/秋[天季]|\b(?:autumn|fall)\b/, 9, 3],
  [/冬[天季]|\bwinter\b/, 12, 3],
  [/年底/, 12, 1],
];

const soonFrom = (date: DateText, today: DateText): Span => ({
  from: date < today ? today : date,
  days: FARTHEST,
});

/** Several days that a question names at once: 正月里, 下个月, 一月份, 这周末, 下周. */
export const daysIn = (text: string, today: DateText): Span | null =>
  rowIn(text, today) ??
  aroundDay(text, today) ??
  lunarMonthIn(text, today) ??
  weekIn(text, today) ??
  monthIn(text, today);

/** 3月5号到20号 */
function rowIn(text: string, today: DateText): Span | null {
  const found = daysNamed(text, today);
  return found?.last
    ? fromToday({ from: found.date, days: daysBetween(found.date, found.last) + 1 }, today)
    : null;
}

/** Not 三天后, 后天 or 最后, which the readers of dates know. */
const AROUND =
  /(?<![天周月大今最然])(?:前后|期间|[之以]?[前后])(?![天年])|\b(?:before|after|around|during)\b/;
const SOME_DAYS = 7;

/** Before or after a day: 清明前, 15号以后, and 年后 for the time after New Year. */
function aroundDay(text: string, today: DateText): Span | null {
  const [word] = AROUND.exec(text) ?? [];
  if (!word) return null;
  const day = /^年[前后]/.test(text.replace(/^.*?(?=年[前后])/, ''))
    ? nextOccurrence('春节', today)
    : dayIn(text.replace(word, ''), today);
  if (!day) return null;
  if (/前后|around/.test(word)) {
    return fromToday({ from: addDays(day, -SOME_DAYS), days: 2 * SOME_DAYS + 1 }, today);
  }
  if (/期间|during/.test(word)) return fromToday({ from: day, days: SOME_DAYS }, today);
  if (/后|after/.test(word)) return soonFrom(addDays(day, 1), today);
  return { from: today, days: daysBetween(today, day) };
}

/** 哪个周末, 哪个周六: only those days of the week are looked for; all where none is named. */
export function weekdaysIn(text: string): readonly number[] | null {
  if (/哪个周末|周末.*(?:吉日|日子)|\bweekends?\b.*\bin\b/.test(text)) return [SATURDAY, SUNDAY];
  const [, day] = /哪个(周[一二三四五六日])/.exec(text) ?? [];
  return day ? [weekday(day)] : null;
}
const SATURDAY = 6;
const SUNDAY = 0;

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
  const asked = withoutYear(text, today).year;
  const spans = (asked ? [asked] : [year - 1, year, year + 1]).map((each) => ({
    from: solarDateOf(each, month, 1),
    days: lunarDaysInMonth(each, month),
  }));
  const span = spans.find(({ from, days }) => addDays(from, days) > today);
  return span ? fromToday(span, today) : null;
}

function weekIn(text: string, today: DateText): Span | null {
  if (weekdaysIn(text)) return null;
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
  const inYear = withoutYear(text, today).year ?? (asked < month ? year + 1 : year);
  return fromToday(partOf(text, inYear, asked), today);
}

/** Its number, or 0. */
function monthNamed(text: string, present: number): number {
  if (/^月[底初末]|this month/.test(text) || ofMonth('[这本]个?').test(text)) return present;
  if (ofMonth('下下个?').test(text)) return ((present + 1) % 12) + 1;
  if (/next month/.test(text) || ofMonth('下个?').test(text)) return (present % 12) + 1;
  const [, english] = ENGLISH_MONTHS.map((pattern) => pattern.exec(text)).find(Boolean) ?? [];
  if (english) return monthOf(english);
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

/** May and March also mean something else, and a month with a day isn't meant as a whole. */
const ENGLISH_MONTHS = [
  new RegExp(`\\bin ${MONTH}(?![a-z])`),
  /\b(march|may)(?= ?20\d\d)/,
  new RegExp(`(?<!\\d(?:st|nd|rd|th)? ?(?:of )?)\\b(?!mar|may)${MONTH}(?![a-z]| ?\\d{1,2}(?!\\d))`),
];

const MONTHS = '一 二 三 四 五 六 七 八 九 十 十一 十二'.split(' ');
