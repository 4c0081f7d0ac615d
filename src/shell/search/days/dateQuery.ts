import { type DateText, daysInMonth, isDateText, isRealDay, ymd } from '@/base/dates';
import { nextOccurrence, resolveName } from '@/daily/calendar/festivals/festivals';
import { readDate } from '@/daily/events/sentence/date';
import { readLunarDate } from '@/daily/events/sentence/lunarDate';
import { nextMonthDay } from '@/daily/events/sentence/nextDay';
import { sentence } from '@/daily/events/sentence/sentence';
import { isInCalendar } from '../../tabs/calendar/calendarPlace';
import { withoutQuestion } from '../words/questions';
import { withoutFigures } from './askedYear';
import { countedDays } from './countedDays';
import { dayAwayFrom } from './dayAwayFrom';
import { dayQuestion } from './dayQuestion';
import { datesInChinese } from './englishDates';
import { inFigures } from './inFigures';
import { inLunarMonths, type LunarQueryResult, readLunar } from './lunarQuery';
import { namedDay } from './namedDays';
import { nthWeekday } from './nthWeekday';

/** A date that somebody typed. */
export interface DateQueryResult extends LunarQueryResult {
  /** What else the day is called: 入伏, 中秋, 双十一. */
  name?: string;
  /** The last of the days that have this name: 三九天. */
  until?: DateText;
  /** Of several days in a row. */
  last?: DateText;
  /** The day from which it was counted. */
  from?: DateText;
}

const FULL = /^(\d{4})(?:[-/.年](\d{1,2})[-/.月](\d{1,2})[日号]?|(\d\d)(\d\d))$/;
/** "2/14/2027", and "14/2/2027" where no month has the first number */
const YEAR_LAST = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/;
const yearFirst = (text: string): string =>
  text.replace(YEAR_LAST, (_, one, other, year) =>
    (one > 12 ? [year, other, one] : [year, one, other]).join('/'),
  );
const OF_ANY_YEAR = /^(\d{1,2})[月./-](\d{1,2})[日号]?$/;

/** Takes a normalised text; null where it isn't a date, or one that doesn't exist. */
export function parseDateQuery(typed: string, today: DateText): DateQueryResult | null {
  const text = inLunarMonths(inFigures(datesInChinese(typed), today));
  const { asked, isAsked, isToday } = dayQuestion(text);
  const found =
    readDay(text, today) ??
    monthAlone(text) ??
    dayAwayFrom(text, today) ??
    festivalOfYear(text) ??
    readDay(withoutQuestion(asked), today) ??
    spokenDate(asked, today, isAsked) ??
    (isToday ? { date: today } : null);
  return found && isShown(found.date) ? found : null;
}

/** The month that a date names for a day that it never has: February for 2027.2.30. */
export function monthWithoutDay(typed: string, today: DateText): DateText | null {
  const text = withoutQuestion(inFigures(datesInChinese(typed), today));
  const ofYear = yearFirst(text).match(FULL);
  const ofAnyYear = OF_ANY_YEAR.exec(text)?.slice(1) ?? [];
  const next = nextMonthDay(Number(ofAnyYear[0]), 1, today);
  const named = ofYear?.slice(1) ?? [next?.slice(0, 4), ...ofAnyYear];
  const [year = 0, month = 0, day = 0] = named.filter(Boolean).map(Number);
  const isInMonth = isRealDay(year, month, 1) && day > 0;
  // Every few years February has 29 days.
  const isNever = day > daysInMonth(year, month) && day <= 31 && (ofYear !== null || day !== 29);
  return isInMonth && isNever ? ymd(year, month, 1) : null;
}

/** The last lunar month of 9999 lies beyond all dates. */
const isShown = (date: DateText): boolean => isDateText(date) && isInCalendar(date);

/** 2027年3月 opens the calendar at that month. */
function monthAlone(text: string): DateQueryResult | null {
  const [year, month] = (/^(\d{4})年(\d{1,2})月$/.exec(text) ?? []).slice(1).map(Number);
  return year && month && isRealDay(year, month, 1) ? { date: ymd(year, month, 1) } : null;
}

function readDay(text: string, today: DateText): DateQueryResult | null {
  const nth = nthWeekday(text, today);
  if (nth) return { date: nth };
  const figures = yearFirst(text).match(FULL)?.slice(1).filter(Boolean);
  const [year, month, day] = (figures ?? []).map(Number);
  if (year && month && day !== undefined) {
    return isRealDay(year, month, day) ? { date: ymd(year, month, day) } : null;
  }
  const [ownMonth, ownDay] = (OF_ANY_YEAR.exec(text) ?? []).slice(1).map(Number);
  if (ownMonth !== undefined && ownDay !== undefined) {
    const date = nextMonthDay(ownMonth, ownDay, today);
    return date ? { date } : null;
  }
  return readLunar(text, today) ?? dayByName(text, today);
}

/** Whoever asks how long the hottest or coldest days go on wants to know when they are over. */
const ENDS = /结束|到什么时候|到几|到哪天|[过熬]完/;
const lastOf = (name: string) => (name.includes('伏') ? '出伏' : '出九');

/** What people say beside a day that has a name: 吃尾牙, 过双十一, 春运到几号. */
const KEPT = /今天|^[吃食过做]|[吃食过到]$/g;

/** 入伏, 数九, 双十一, 2028年复活节 */
function dayByName(text: string, today: DateText): DateQueryResult | null {
  const { year, rest } = withoutFigures(text);
  const name = withoutQuestion(rest).replace(KEPT, '');
  const from = year ? ymd(year, 1, 1) : today;
  const counted = ENDS.test(rest) ? name.replace(/^(?:三?伏天?|数九.*)$/, lastOf) : name;
  const days = countedDays(counted, from);
  return days ? { ...days, name: counted } : namedDay(name, from);
}

const NOTHING = /$^/;
const CALENDAR = /[公阳农阴]历/g;
/**
 * 下周一, 后天, 三天后; 后天是不是初一 asks about the day, whatever it may be.
 *
 * @param isAsked which day it is is all the question, whatever else it says: 正月初八开工是几号
 */
function spokenDate(text: string, today: DateText, isAsked: boolean): DateQueryResult | null {
  // 1月15号是周五吗 names one day, not two.
  const words = sentence(text.replace(/(?<=月[^周]+[日号].*)周[一二三四五六日]/, ' '));
  const from = { today, date: today, weekday: today };
  const days =
    // A leap month that doesn't come again for long would be taken for the one before it.
    (text.includes('闰') ? null : readLunarDate(words, today)) ??
    readDate(words, from, { hasDays: false, hasHour: false });
  const rest = words.rest(NOTHING).trim();
  const asked = withoutQuestion(rest);
  if (!days || !isShown(days.date)) return null;
  // 今天是不是冬至 asks about the festival.
  const isDay = isAsked || asked === '' || (/^是(?!什么)/.test(rest) && !resolveName(asked));
  // 正月初七人日 says the same twice.
  const isItsName = () =>
    [nextOccurrence(asked, days.date), namedDay(asked, days.date)?.date].includes(days.date);
  return isDay || isItsName() ? { date: days.date, ...(days.last && { last: days.last }) } : null;
}

/** 2027年中秋; without its year, a festival is found by itself. */
function festivalOfYear(text: string): DateQueryResult | null {
  const { year, rest } = withoutFigures(text);
  const name = year && resolveName(withoutQuestion(rest.replace(CALENDAR, ' ')));
  const date = name && nextOccurrence(name, ymd(year, 1, 1));
  return date ? { date, name } : null;
}
