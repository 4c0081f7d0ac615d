import { isTimeText } from '@/base/dates';
import { type BirthTime, dateProblem } from '@/daily/birthdays/birth/birth';
import { resolveBirthMoment } from '@/daily/birthdays/birth/trueSolarTime';
import { type LunarHour, lunarHourOf } from '@/daily/calendar/hours/lunarHour';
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

type BoneError = 'noDate' | 'noHour' | LunarDateError;

/** What the sources don't agree on. */
export interface BoneRules {
  /** A leap month weighs what the month before it does; or its second half weighs what the next one does. */
  leapRule?: 'same' | 'split';
  /** A birth after eleven in the evening belongs to the next day, or still to the old one. */
  lateZi?: 'nextDay' | 'sameDay';
}

/** The last day of a month's first half. */
const MID_MONTH = 15;

export function boneWeight(
  birth: WeighedBirth,
  { leapRule = 'same', lateZi = 'nextDay' }: BoneRules = {},
): BoneWeight | { error: BoneError } {
  if (!birth.date) return { error: 'noDate' };
  if (!birth.hourKnown || !isTimeText(birth.time)) return { error: 'noHour' };
  const problem = dateProblem(birth);
  if (problem) return { error: problem };
  const { date, time, clockShift } = resolveBirthMoment({
    ...birth,
    trueSolarTime: false,
    longitude: null,
  });
  const hour = lunarHourOf(date, time, lateZi === 'nextDay' ? '23' : '00');
  const { lunarDate, yearPillar, isLeapMonth, day, hourBranch } = hour;
  const parts = [
    weigh('year', yearPillar, `${yearPillar}年`),
    weighMonth(hour, leapRule),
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
    isLateHour: lateZi === 'nextDay' && time.startsWith('23'),
    clockShift,
  };
}

/** Named in the words of the lunar calendar: 3月 would be taken for March. */
function weighMonth(
  { month, isLeapMonth, day }: LunarHour,
  leapRule: BoneRules['leapRule'],
): BonePart {
  const name = lunarMonthName(month, isLeapMonth);
  if (!isLeapMonth || leapRule !== 'split' || day <= MID_MONTH) return weigh('month', month, name);
  const next = (month % 12) + 1;
  return weigh('month', next, `${name}（下半月按${lunarMonthName(next, false)}）`);
}

function weigh(part: BonePart['part'], key: string | number, basis: string): BonePart {
  const table: Record<string, number> = TABLES[part];
  return { part, basis, qian: table[key] as number };
}
