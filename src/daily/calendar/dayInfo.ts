import {
  addDays,
  type DateText,
  daysBetween,
  mondayOf,
  parseDate,
  weekdayOf,
  ymd,
} from '@/base/dates';
import { WEEKDAY_HEADS } from '@/base/language/weekday';
import { type DayOff, dayOffType } from './festivals/holidays';
import {
  type LunarMoment,
  lunarMoment,
  observancesOf,
  SOLAR_TERMS,
  type SolarMoment,
  solarDateOf,
} from './lunarLibrary';
import { type LunarDateError, validateLunarDate } from './lunarMonths';

/** The solar terms from the start of spring; the n-th begins at the Sun's longitude 315 + 15 n. */
export const JIE_QI_NAMES: readonly string[] = [
  ...SOLAR_TERMS.slice(2),
  ...SOLAR_TERMS.slice(0, 2),
];

/** From Sunday. */
export const WEEKDAY_CN = WEEKDAY_HEADS.zh;

/** The observances that people keep, of all that the library knows, and on the days that it names. */
const FESTIVAL_WHITELIST = new Set([
  ...'除夕 春节 元宵节 龙头节 上巳节 寒食节 端午节 七夕节 中元节 中秋节'.split(' '),
  ...'重阳节 寒衣节 下元节 腊八节'.split(' '),
  ...'元旦节 情人节 妇女节 植树节 愚人节 劳动节 青年节 母亲节 儿童节'.split(' '),
  ...'父亲节 建党节 建军节 教师节 国庆节 万圣节 平安夜 圣诞节 感恩节'.split(' '),
]);

const FESTIVAL_RENAMES = new Map([['龙头节', '龙抬头']]);

/** The kitchen god is seen off on the 23rd; the library names the 24th, the custom of the south. */
const KITCHEN_GOD = { name: '祭灶日', month: 12, day: 23 };

export type LunarDateInfo = Readonly<{
  /** Numbered by the Gregorian year in which it begins; changes at the lunar new year. */
  year: number;
  /** 1 to 12, also for the leap month. */
  month: number;
  day: number;
  leap: boolean;
  /** "二〇二五" */
  yearText: string;
  /** "正月", "闰六月" */
  monthText: string;
  /** "初一", "廿九", "三十" */
  dayText: string;
  animal: string;
}>;

/** A day within a longer count. */
type CountedDay = Readonly<{
  name: string;
  /** From 1. */
  index: number;
}>;

/** Everything that both calendars say of one day. */
export type DayInfo = Readonly<{
  date: DateText;
  year: number;
  month: number;
  day: number;
  /** 0 for Sunday. */
  weekday: number;
  weekdayText: string;
  lunar: LunarDateInfo;
  /** The pillars; the year's changes on the day of 立春, the month's with every other solar term. */
  ganZhi: Readonly<{ year: string; month: string; day: string }>;
  /** The solar term that begins on this day. */
  jieQi: string | null;
  festivals: readonly string[];
  /** The dog days, in three periods. */
  sanFu: CountedDay | null;
  /** The nine times nine days from the winter solstice. */
  shuJiu: CountedDay | null;
  /** The pentad of the solar term, and what nature does in it. */
  hou: string | null;
  wuHou: string | null;
  dayOff: DayOff | null;
}>;

export interface IsoWeek {
  year: number;
  week: number;
}

/** Room for three years of days, which a screen reads again and again. */
const MOST_CACHED = 1100;
const described = new Map<DateText, DayInfo>();

/** Describes a day. All callers share the record, hence readonly. */
export function dayInfo(date: DateText): DayInfo {
  const known = described.get(date);
  if (known) return known;
  const info = describe(date);
  if (described.size >= MOST_CACHED) {
    const [oldest = date] = described.keys();
    described.delete(oldest);
  }
  described.set(info.date, info);
  return info;
}

/** The reverse of `lunarToSolar`. @public */
export const solarToLunar = dayInfo;

function describe(text: DateText): DayInfo {
  const { year, month, day } = parseDate(text);
  const date = ymd(year, month, day);
  const weekday = weekdayOf(date);
  const moment = lunarMoment(year, month, day);
  return {
    date,
    year,
    month,
    day,
    weekday,
    weekdayText: WEEKDAY_CN[weekday] ?? '',
    lunar: lunarDateOf(moment),
    ganZhi: {
      year: moment.getYearInGanZhiByLiChun(),
      month: moment.getMonthInGanZhi(),
      day: moment.getDayInGanZhi(),
    },
    jieQi: moment.getJieQi() || null,
    festivals: festivalsOf(moment.getSolar(), moment),
    // The dog days lie in July and August. The library would work them out on every day, which takes time.
    sanFu: month === 7 || month === 8 ? counted(moment.getFu()) : null,
    shuJiu: counted(moment.getShuJiu()),
    hou: moment.getHou() || null,
    wuHou: moment.getWuHou() || null,
    dayOff: dayOffType(date),
  };
}

function lunarDateOf(moment: LunarMoment): LunarDateInfo {
  const month = moment.getMonth();
  return {
    year: moment.getYear(),
    month: Math.abs(month),
    day: moment.getDay(),
    leap: month < 0,
    yearText: moment.getYearInChinese(),
    monthText: `${moment.getMonthInChinese()}月`,
    dayText: moment.getDayInChinese(),
    animal: moment.getYearShengXiao(),
  };
}

function counted(place: { getName(): string; getIndex(): number } | null): CountedDay | null {
  return place && { name: place.getName(), index: place.getIndex() };
}

/** The festivals of a day that people keep: those of the Gregorian calendar first. */
export function festivalsOf(solar: SolarMoment, lunar: LunarMoment): string[] {
  const names = [...solar.getFestivals(), ...lunar.getFestivals(), ...observancesOf(lunar)]
    .filter((name) => FESTIVAL_WHITELIST.has(name))
    .map((name) => FESTIVAL_RENAMES.get(name) ?? name);
  if (lunar.getMonth() === KITCHEN_GOD.month && lunar.getDay() === KITCHEN_GOD.day) {
    names.push(KITCHEN_GOD.name);
  }
  return [...new Set(names)];
}

/** The day on which a lunar date falls, or what is wrong with the date. @public */
export function lunarToSolar(
  year: number,
  month: number,
  day: number,
  leap = false,
): DayInfo | { error: LunarDateError } {
  const error = validateLunarDate(year, month, day, leap);
  return error ? { error } : dayInfo(solarDateOf(year, month, day, leap));
}

/** The ISO 8601 week of a day: 2027-01-01 lies in week 53 of 2026. */
export function isoWeek(date: DateText): IsoWeek {
  const thursday = thursdayOf(date);
  const year = Number(thursday.slice(0, 4));
  const first = thursdayOf(ymd(year, 1, 4));
  return { year, week: 1 + daysBetween(first, thursday) / 7 };
}

function thursdayOf(date: DateText): DateText {
  return addDays(mondayOf(date), 3);
}
