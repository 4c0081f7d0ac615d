/**
 * The one door to the lunisolar calendar library. It takes year, month and day as numbers, so that
 * no time zone comes in, and it refuses days that don't exist, for which the library would make
 * something up.
 */
import {
  type EightChar,
  FotoUtil,
  type Lunar,
  LunarUtil,
  LunarYear,
  Solar,
  TaoUtil,
} from 'lunar-typescript';
import {
  type DateText,
  hm,
  isRealDay,
  parseDate,
  parseTime,
  type TimeText,
  ymd,
} from '@/base/dates';
import type { DayBoundary } from './hours/dayBoundary';

/** A moment on the lunar calendar, with its pillars, gods and activities. */
export type LunarMoment = Lunar;
/** The same moment on the Gregorian calendar. */
export type SolarMoment = Solar;
/** The pillars of a moment, and the course of the life that begins at it. */
export type EightCharacters = EightChar;

/** A solar term and the instant at which it begins, in China Standard Time. */
export type JieQiEntry = Readonly<{
  name: string;
  date: DateText;
  time: TimeText;
  second: number;
}>;

/** The solar terms in the order of a Gregorian year. */
export const SOLAR_TERMS: readonly string[] = [
  ...'小寒 大寒 立春 雨水 惊蛰 春分 清明 谷雨 立夏 小满 芒种 夏至'.split(' '),
  ...'小暑 大暑 立秋 处暑 白露 秋分 寒露 霜降 立冬 小雪 大雪 冬至'.split(' '),
];

export function lunarMoment(
  year: number,
  month: number,
  day: number,
  hour = 0,
  minute = 0,
): LunarMoment {
  if (!isRealDay(year, month, day)) {
    throw new Error(`invalid date: ${ymd(year, month, day)} (expected YYYY-MM-DD)`);
  }
  // The calendar went from the 4th of October 1582 to the 15th. The library fails on the days between.
  const isLeftOut = year === 1582 && month === 10 && day > 4 && day < 15;
  return Solar.fromYmdHms(year, month, isLeftOut ? 15 : day, hour, minute, 0).getLunar();
}

/**
 * Year and month change with their solar terms, and the day at eleven in the evening, or at midnight
 * for those who count so. The last hour has the pillar of the next day's first either way.
 */
export function eightCharactersAt(
  date: DateText,
  time: TimeText,
  dayBoundary: DayBoundary = '23',
): EightCharacters {
  const { year, month, day } = parseDate(date);
  const { hour, minute } = parseTime(time);
  const characters = lunarMoment(year, month, day, hour, minute).getEightChar();
  characters.setSect(dayBoundary === '23' ? 1 : 2);
  return characters;
}

/** The Gregorian date of a lunar one; throws when the lunar date does not exist. */
export function solarDateOf(year: number, month: number, day: number, leap = false): DateText {
  const found = lunarMonth(year, month, leap);
  if (!found || day < 1 || day > found.getDayCount()) {
    throw new Error(`invalid lunar date: ${year}-${leap ? 'leap ' : ''}${month}-${day}`);
  }
  return dateTextOf(Solar.fromJulianDay(found.getFirstJulianDay() + day - 1));
}

/** The number of the lunar year's leap month, 0 when it has none. */
export function leapMonthOf(year: number): number {
  return LunarYear.fromYear(year).getLeapMonth();
}

/** 29 or 30; 0 for a month that the year does not have. */
export function lunarDaysInMonth(year: number, month: number, leap = false): number {
  return lunarMonth(year, month, leap)?.getDayCount() ?? 0;
}

/** The library gives a leap month the negative number of the one before it. */
function lunarMonth(year: number, month: number, leap: boolean) {
  return LunarYear.fromYear(year).getMonth(leap ? -month : month);
}

const lunarYears = new Map<number, LunarYear>();
const workOutYear = LunarYear.fromYear;

/**
 * Keeps several years, each of which takes a while to work out. The library itself remembers only the last
 * one, which is always the wrong one when a birth and the present day take turns.
 */
LunarYear.fromYear = (year) => {
  const known = lunarYears.get(year) ?? workOutYear(year);
  lunarYears.set(year, known);
  return known;
};

const termsByYear = new Map<number, readonly JieQiEntry[]>();

/** The 24 solar terms that begin in a Gregorian year, from 小寒 to 冬至. */
export function jieQiTable(year: number): readonly JieQiEntry[] {
  const known = termsByYear.get(year);
  if (known) return known;
  const table = Solar.fromYmd(year, 6, 1).getLunar().getJieQiTable();
  const terms = SOLAR_TERMS.flatMap((name) => {
    // The table of a year begins with the winter solstice before it; its own has another key.
    const instant = table[name === '冬至' ? 'DONG_ZHI' : name];
    return instant ? [termAt(name, instant)] : [];
  });
  termsByYear.set(year, terms);
  return terms;
}

/** The solar term that a moment lies in, and the one that follows. */
export function termsAround(moment: LunarMoment): { prev: JieQiEntry; next: JieQiEntry } {
  const [prev, next] = [moment.getPrevJieQi(), moment.getNextJieQi()];
  return {
    prev: termAt(prev.getName(), prev.getSolar()),
    next: termAt(next.getName(), next.getSolar()),
  };
}

/** The three pentads of a solar term, as 东风解冻, 蛰虫始振 and 鱼陟负冰 for 立春. */
export function pentadsOf(term: string): string[] {
  const place = SOLAR_TERMS.indexOf(term);
  // The library's table begins at the winter solstice, three to a term.
  const first = ((place + 1) % SOLAR_TERMS.length) * 3;
  return place < 0 ? [] : LunarUtil.WU_HOU.slice(first, first + 3);
}

/**
 * The lesser observances of a day, without the two 社日, which nobody shows: the library's own list
 * works them out at every call, which adds half to the time that a whole day takes.
 */
export function observancesOf(moment: LunarMoment): string[] {
  const names = LunarUtil.OTHER_FESTIVAL[`${moment.getMonth()}-${moment.getDay()}`] ?? [];
  const isEveOfQingMing =
    moment.getSolar().next(1).toYmd() === moment.getJieQiTable().清明?.toYmd();
  return isEveOfQingMing ? [...names, '寒食节'] : names;
}

/** The Buddhist feasts of a day. A month of 29 days keeps those of its 30th on its last day. */
export function buddhistFeastsOf(moment: LunarMoment): string[] {
  const day = moment.getDay();
  const endsEarly = day === 29 && moment.next(1).getDay() === 1;
  return (endsEarly ? [29, 30] : [day]).flatMap(
    (each) => FotoUtil.OTHER_FESTIVAL[`${moment.getMonth()}-${each}`] ?? [],
  );
}

/** The names of all Buddhist feasts, then of all Taoist ones. */
export function feastNames(): string[] {
  const buddhist = Object.values(FotoUtil.OTHER_FESTIVAL).flat();
  const taoist = Object.values(TaoUtil.FESTIVAL).flat();
  return [...buddhist, ...taoist.map((feast) => feast.getName())];
}

function termAt(name: string, instant: SolarMoment): JieQiEntry {
  const time = hm(instant.getHour(), instant.getMinute());
  return { name, date: dateTextOf(instant), time, second: instant.getSecond() };
}

function dateTextOf(moment: SolarMoment): DateText {
  return ymd(moment.getYear(), moment.getMonth(), moment.getDay());
}
