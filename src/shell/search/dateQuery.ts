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
import { withoutQuestion } from './match';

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
  ['after tomorrow', '后天'],
  ['leap month', '闰月'],
  ['full moon', '农历十五'],
  ['new moon', '农历初一'],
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

/** Days that people speak of and that have no page among the festivals. */
const OTHER_DAYS: readonly (readonly [month: number, day: number, names: string])[] = [
  [1, 10, '警察节'],
  [3, 7, '女生节'],
  [3, 14, '白色情人节、white day'],
  [3, 15, '315、三一五、消费者权益日'],
  [4, 1, '愚人节、april fools day、april fools'],
  [4, 22, '地球日、世界地球日、earth day'],
  [4, 23, '读书日、世界读书日'],
  [5, 12, '护士节、国际护士节、nurses day'],
  [5, 20, '520、五二零'],
  [6, 18, '618、六一八'],
  [8, 19, '医师节、中国医师节'],
  [10, 10, '双十节、双十'],
  [10, 24, '程序员节'],
  [11, 8, '记者节'],
  [11, 11, '双十一、双11、光棍节、singles day'],
  [12, 12, '双十二、双12'],
  [12, 26, 'boxing day'],
  [12, 31, '跨年、跨年夜'],
];

/** Takes a normalised text; null where it isn't a date, or one that doesn't exist. */
export function parseDateQuery(typed: string, today: DateText): DateQueryResult | null {
  const asked = withoutDay(typed);
  const text = inChinese(asked) ?? englishDay(typed) ?? englishDay(asked) ?? typed;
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
    otherDay(text, today) ??
    festivalOfYear(text, today) ??
    spokenDate(text, today)
  );
}

/** The next full moon is the one that comes, but next Friday isn't Friday. */
const inChinese = (text: string): string | undefined =>
  IN_CHINESE.get(text) ?? IN_CHINESE.get(text.replace(/^next /, ''));

/** "nov 2" as 11月2日. */
function englishDay(text: string): string | undefined {
  const [, before, name = '', after, year] = ENGLISH_DAY.exec(text) ?? [];
  const month = MONTHS.findIndex((each) => name && each.startsWith(name)) + 1;
  const day = before ?? after;
  return month && day ? `${year ? `${year}年` : ''}${month}月${day}日` : undefined;
}

/** 入伏, 数九 */
function seasonDay(text: string, today: DateText): DateQueryResult | null {
  const name = withoutQuestion(text);
  const date = countedDay(name, today);
  return date ? { date, name } : null;
}

/** 双十一 */
function otherDay(text: string, today: DateText): DateQueryResult | null {
  const name = withoutQuestion(text);
  const [month, day] = OTHER_DAYS.find(([, , names]) => names.split('、').includes(name)) ?? [];
  const date = month && day && nextMonthDay(month, day, today);
  return date ? { date, name } : null;
}

/** 初五 is the next one, and 下个月初五 that of the next lunar month. 十五 alone may be a number. */
function lunarDayAlone(text: string, today: DateText): DateQueryResult | null {
  const [, month, lunar, day] =
    /^(?:([这下本])个?月)?(农历|阴历)?(初[一二三四五六七八九十]|十五)$/.exec(
      withoutQuestion(text),
    ) ?? [];
  if (!day || (day === '十五' && !month && !lunar)) return null;
  const monthStart = startOfLunarMonth(today);
  let date = month ? monthStart : today;
  if (month === '下') date = addDays(monthStart, SHORTEST_MONTH);
  while (dayInfo(date).lunar.dayText !== day) date = addDays(date, 1);
  return { date, lunarText: dayInfo(date).lunar.monthText + day };
}

const YEARS_AWAY = '今明后';

/** The first day of the leap month that is on now, or else of the next one; that of a year that is named. */
function leapMonth(text: string, today: DateText): DateQueryResult | null {
  const [, named = ''] = /^(\d{4}|[今明后])年/.exec(text) ?? [];
  if (!/^(?:\d{4}年)?闰月?$/.test(withoutQuestion(text))) return null;
  const monthStart = startOfLunarMonth(today);
  const { year } = parseDate(today);
  const asked = Number(named) || (named && year + YEARS_AWAY.indexOf(named));
  const first = asked || year - 1;
  for (let each = first; each <= first + YEARS_AHEAD + 1; each += 1) {
    const leap = lunarMonthsOfYear(each).find((row) => row.leap);
    const date = leap && solarDateOf(each, leap.month, 1, true);
    if (date && (asked || date >= monthStart)) {
      const withoutLeap = asked && asked !== each ? { withoutLeap: asked } : {};
      return { date, lunarText: `${leap.text}初一`, ...withoutLeap };
    }
  }
  return null;
}

function startOfLunarMonth(date: DateText): DateText {
  return addDays(date, 1 - dayInfo(date).lunar.day);
}

const NOTHING = /$^/;

/** What people ask about a day, and what the page of the day tells. */
const OF_A_DAY =
  /[农阴公阳]历|什么日子|节[日气]?|上?(?:什么)?班|放假|休息|有事|做|安排|日程|是不?是?个?(?:黄道吉日|吉日|好日子)|\b(?:week ?day|holiday|date|day|off|work|lucky|good)\b/g;

const withoutDay = (text: string): string => withoutQuestion(text.replace(OF_A_DAY, ' '));

/** 下周一, 后天, 三天后, 明天星期几 */
function spokenDate(text: string, today: DateText): DateQueryResult | null {
  const words = sentence(text);
  const from = { today, date: today, weekday: today };
  const days = readDate(words, from, { hasDays: false, hasHour: false });
  return days && withoutDay(words.rest(NOTHING)) === '' ? { date: days.date } : null;
}

/** 明年中秋; without its year, a festival is found by itself. */
function festivalOfYear(text: string, today: DateText): DateQueryResult | null {
  if (!/^(?:[明后]|\d{4})年/.test(text)) return null;
  const words = sentence(text);
  const found = readFestival(words, { today, date: today, weekday: today });
  const isAll = found && withoutQuestion(words.rest(NOTHING)) === '';
  return isAll ? { date: found.date, name: found.name } : null;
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
