import { isTimeText } from '@/base/dates';
import { type BirthTime, dateProblem } from '@/daily/birthdays/birth/birth';
import { resolveBirthMoment } from '@/daily/birthdays/birth/trueSolarTime';
import { lunarHourOf } from '@/daily/calendar/hours/lunarHour';
import type { ClockPlace, ClockShift } from '@/daily/calendar/hours/standardTime';
import { LUNAR_DAY_NAMES, type LunarDateError, lunarMonthName } from '@/daily/calendar/lunarMonths';
import { type BoneVerse, verseOf } from './song';
import { TABLES } from './weights';

/** What a weighing needs to know of a birth. */
export type WeighedBirth = BirthTime & ClockPlace;

export interface BoneWeight {
  /** 一九八四年正月初一 */
  lunarDate: string;
  parts: readonly BonePart[];
  /** In qian. */
  total: number;
  /** Null where the copies of the song contradict each other. */
  verse: BoneVerse | null;
  isLeapMonth: boolean;
  /** Born after eleven in the evening, which belongs to the next day. */
  isLateHour: boolean;
  /** How the clock had to be set right. */
  clockShift: ClockShift;
}

export interface BonePart {
  part: keyof typeof TABLES;
  /** What was looked up: 甲子年, 闰四月, 初一, 子时. */
  basis: string;
  qian: number;
}

type BoneError = 'noHour' | LunarDateError;

/** Weighs a birth; a leap month weighs what the month before it does. */
export function boneWeight(birth: WeighedBirth): BoneWeight | { error: BoneError } {
  if (!birth.hourKnown || !isTimeText(birth.time)) return { error: 'noHour' };
  const problem = dateProblem(birth);
  if (problem) return { error: problem };
  const moment = resolveBirthMoment({ ...birth, trueSolarTime: false, longitude: null });
  const { lunarDate, yearPillar, month, isLeapMonth, day, hourBranch } = lunarHourOf(
    moment.date,
    moment.time,
  );
  const parts = [
    weigh('year', yearPillar, `${yearPillar}年`),
    // In the words of the lunar calendar: 3月 would be taken for March.
    weigh('month', month, lunarMonthName(month, isLeapMonth)),
    weigh('day', day, LUNAR_DAY_NAMES[day - 1] ?? ''),
    weigh('hour', hourBranch, `${hourBranch}时`),
  ];
  const total = parts.reduce((sum, { qian }) => sum + qian, 0);
  return {
    lunarDate,
    parts,
    total,
    verse: verseOf(total),
    isLeapMonth,
    isLateHour: moment.time.startsWith('23'),
    clockShift: moment.clockShift,
  };
}

function weigh(part: BonePart['part'], key: string | number, basis: string): BonePart {
  const table: Record<string, number> = TABLES[part];
  return { part, basis, qian: table[key] as number };
}
