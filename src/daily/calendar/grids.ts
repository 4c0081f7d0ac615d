import {
  addDays,
  type DateText,
  dateOfDayNumber,
  dayNumber,
  daysInMonth,
  weekdayOf,
  ymd,
} from '@/base/dates';
import { type DayInfo, dayInfo, type IsoWeek, isoWeek } from './dayInfo';
import { nameIn } from './englishNames';
import { type DayOff, dayOffType, holidayYearAnnounced } from './festivals/holidays';
import { jieQiTable, solarDateOf } from './lunarLibrary';
import { lunarMonthsOfYear } from './lunarMonths';

/** 0 for Sunday, 1 for Monday. */
export type WeekStart = 0 | 1;

/** Rows of seven; null where the month has no day. */
export type Weeks<Cell> = (Cell | null)[][];

export interface MonthCell {
  day: number;
  date: DateText;
  weekday: number;
  /** What stands under the number. */
  label: string;
  isJieQi: boolean;
  isFestival: boolean;
  /** A lunar month begins. */
  isMonthStart: boolean;
  lunarDayText: string;
  ganZhiDay: string;
  dayOff: DayOff | null;
}

export interface MonthGrid {
  year: number;
  month: number;
  weeks: Weeks<MonthCell>;
  weekStart: WeekStart;
  /** One for each row: the week of its Monday. */
  weekNumbers: IsoWeek[];
}

export interface WeekDay {
  date: DateText;
  year: number;
  month: number;
  day: number;
  weekday: number;
  weekdayText: string;
  festival: string | null;
  jieQi: string | null;
  /** The month's name on its first day. */
  lunarDayText: string;
  lunarMonthText: string;
  isMonthStart: boolean;
  ganZhiDay: string;
  dayOff: DayOff | null;
}

interface NamedDay {
  date: DateText;
  name: string;
}

export interface WeekGrid {
  from: DateText;
  to: DateText;
  isoWeek: IsoWeek;
  spansMonths: boolean;
  spansYears: boolean;
  days: WeekDay[];
  summary: {
    jieQi: NamedDay[];
    festivals: NamedDay[];
    /** Null where they aren't announced. */
    daysOff: number | null;
    makeupWorkdays: number;
  };
}

export interface YearCell {
  day: number;
  date: DateText;
  weekday: number;
  jieQi: string | null;
  /** The lunar month that begins on this day. */
  lunarMonthText: string | null;
  dayOff: DayOff | null;
}

export interface YearGrid {
  year: number;
  months: { month: number; weeks: Weeks<YearCell> }[];
  /** The year's days off are known. */
  announced: boolean;
}

export function monthGrid(year: number, month: number, weekStart: WeekStart = 0): MonthGrid {
  const weeks = layOut(year, month, weekStart, (date) => monthCell(dayInfo(date)));
  const firstRow = dayNumber(ymd(year, month, 1)) - emptySlots(year, month, weekStart);
  return {
    year,
    month,
    weeks,
    weekStart,
    weekNumbers: weeks.map((_, row) => weekOfMonday(firstRow + row * 7, weekStart)),
  };
}

/** The seven days around a date, with what is special about them. */
export function weekGrid(date: DateText, weekStart: WeekStart = 0): WeekGrid {
  const from = addDays(date, -((weekdayOf(date) - weekStart + 7) % 7));
  const days = Array.from({ length: 7 }, (_, index) => weekDay(dayInfo(addDays(from, index))));
  const to = addDays(from, 6);
  const named = (key: 'jieQi' | 'festival') =>
    days.flatMap((each) => (each[key] ? [{ date: each.date, name: each[key] }] : []));
  const marked = (type: DayOff['type']) =>
    days.filter(({ dayOff }) => dayOff?.type === type).length;
  return {
    from,
    to,
    isoWeek: weekOfMonday(dayNumber(from), weekStart),
    spansMonths: from.slice(0, 7) !== to.slice(0, 7),
    spansYears: from.slice(0, 4) !== to.slice(0, 4),
    days,
    summary: {
      jieQi: named('jieQi'),
      festivals: named('festival'),
      // A break over the new year is announced with the later year.
      daysOff: holidayYearAnnounced(Number(to.slice(0, 4))) ? marked('holiday') : null,
      makeupWorkdays: marked('workday'),
    },
  };
}

/** All twelve months with the few marks that a year shows; no day of it is described in full. */
export function yearGrid(year: number, weekStart: WeekStart = 0): YearGrid {
  const terms = new Map(jieQiTable(year).map(({ date, name }) => [date, name]));
  const monthStarts = lunarMonthStarts(year);
  const cell = (date: DateText): YearCell => ({
    day: Number(date.slice(8)),
    date,
    weekday: weekdayOf(date),
    jieQi: terms.get(date) ?? null,
    lunarMonthText: monthStarts.get(date) ?? null,
    dayOff: dayOffType(date),
  });
  return {
    year,
    months: Array.from({ length: 12 }, (_, index) => ({
      month: index + 1,
      weeks: layOut(year, index + 1, weekStart, cell),
    })),
    announced: holidayYearAnnounced(year),
  };
}

/** What a calendar calls a day: a festival, a solar term, a lunar month or a lunar day. */
export function dayLabel({ festivals, jieQi, lunar }: DayInfo): string {
  const name = festivals[0] ?? jieQi ?? (lunar.day === 1 ? lunar.monthText : lunar.dayText);
  return nameIn('zh', name);
}

function monthCell(info: DayInfo): MonthCell {
  const { lunar, jieQi, festivals } = info;
  return {
    day: info.day,
    date: info.date,
    weekday: info.weekday,
    label: dayLabel(info),
    isJieQi: jieQi !== null,
    isFestival: festivals.length > 0,
    isMonthStart: lunar.day === 1,
    lunarDayText: lunar.dayText,
    ganZhiDay: info.ganZhi.day,
    dayOff: info.dayOff,
  };
}

function weekDay(info: DayInfo): WeekDay {
  const { date, year, month, day, weekday, weekdayText, lunar, jieQi, dayOff } = info;
  const isMonthStart = lunar.day === 1;
  return {
    date,
    year,
    month,
    day,
    weekday,
    weekdayText,
    festival: info.festivals[0] ? nameIn('zh', info.festivals[0]) : null,
    jieQi,
    lunarDayText: isMonthStart ? lunar.monthText : lunar.dayText,
    lunarMonthText: lunar.monthText,
    isMonthStart,
    ganZhiDay: info.ganZhi.day,
    dayOff,
  };
}

function emptySlots(year: number, month: number, weekStart: WeekStart): number {
  return (weekdayOf(ymd(year, month, 1)) - weekStart + 7) % 7;
}

/** A month's days in rows of seven, each drawn up by the caller. */
export function layOut<Cell>(
  year: number,
  month: number,
  weekStart: WeekStart,
  cell: (date: DateText) => Cell,
): Weeks<Cell> {
  const empty = emptySlots(year, month, weekStart);
  const days = daysInMonth(year, month);
  const rows = Math.ceil((empty + days) / 7);
  return Array.from({ length: rows }, (_, row) =>
    Array.from({ length: 7 }, (_, column) => {
      const day = row * 7 + column - empty + 1;
      return day >= 1 && day <= days ? cell(ymd(year, month, day)) : null;
    }),
  );
}

/** The ISO week of the Monday in the seven days from a day number on. */
function weekOfMonday(firstDay: number, weekStart: WeekStart): IsoWeek {
  return isoWeek(dateOfDayNumber(firstDay + ((8 - weekStart) % 7)));
}

/** The days on which a lunar month begins, with its name: those of a Gregorian year are among them. */
function lunarMonthStarts(year: number): Map<DateText, string> {
  return new Map(
    [year - 1, year].flatMap((lunarYear) =>
      lunarMonthsOfYear(lunarYear).map(({ month, leap, text }) => [
        solarDateOf(lunarYear, month, 1, leap),
        text,
      ]),
    ),
  );
}
