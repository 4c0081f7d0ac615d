import type { DateText, Moment, TimeText } from '@/base/dates';
import { type FourPillars, fourPillarsOf } from '@/daily/calendar/fourPillars';
import {
  type Branch,
  branchOf,
  clashOf,
  type Stem,
  stemOf,
  xunKongOf,
} from '@/daily/calendar/ganZhi';
import type { DayBoundary } from '@/daily/calendar/hours/dayBoundary';
import { lunarHourOf } from '@/daily/calendar/hours/lunarHour';
import { eightCharactersAt } from '@/daily/calendar/lunarLibrary';
import { changedFrom, type Hexagram, mutualOf, palaceHexagram } from '../hexagrams';
import { hexagramOf, isMoving, LINE_PLACES, type LineValue } from '../lineValues';
import { TRIGRAMS } from '../trigrams';
import { type NajiaLine, najiaLines } from './najia';

/** Six lines with all that is read from them, as it is written down by hand. */
export interface LiuyaoChart {
  calendar: CastCalendar;
  /** The hexagram that was cast. */
  ben: Hexagram;
  /** What it turns into; null when no line moves. */
  bian: Hexagram | null;
  /** The hexagram within the first. */
  hu: Hexagram;
  /** From the bottom up. */
  lines: readonly LiuyaoLine[];
}

/** Year and month change with their solar terms. */
export interface CastCalendar extends Moment, FourPillars {
  dayBoundary: DayBoundary;
  /** 二〇二六年正月初三 */
  lunarDate: string;
  /** The two branches that are void on the day. */
  xunKong: readonly [Branch, Branch];
}

/** A line as it stands at the moment of the cast. */
export interface StandingLine extends NajiaLine {
  /** Void on the day. */
  kong: boolean;
  /** Broken by the month, whose branch clashes with it. */
  yuePo: boolean;
}

export interface LiuyaoLine extends StandingLine {
  /** 1 to 6. */
  position: number;
  /** 初爻 to 上爻. */
  label: string;
  yang: boolean;
  /** Moving lines turn into their opposites: ○ for a yang line, × for a yin one. */
  mark: '○' | '×' | '';
  spirit: Spirit;
  /** Whether it is the line of the world, or of its response. */
  shi: boolean;
  ying: boolean;
  /** What a moving line turns into, as the house of the first hexagram sees it. */
  change: StandingLine | null;
  /** A relative that the hexagram lacks, hidden under this line. */
  hidden: StandingLine | null;
}

export type Spirit = (typeof SPIRITS)[number];

const SPIRITS = ['青龙', '朱雀', '勾陈', '螣蛇', '白虎', '玄武'] as const;

/** The spirit of the lowest line by the stem of the day. */
// biome-ignore format: a table of pairs
const FIRST_SPIRIT: Readonly<Record<Stem, Spirit>> = {
  甲: '青龙', 乙: '青龙', 丙: '朱雀', 丁: '朱雀', 戊: '勾陈',
  己: '螣蛇', 庚: '白虎', 辛: '白虎', 壬: '玄武', 癸: '玄武',
};

/** The day changes at midnight, unless told otherwise. Throws for a date that doesn't exist. */
export function castLiuyao(
  values: readonly LineValue[],
  date: DateText,
  time: TimeText,
  dayBoundary: DayBoundary = '00',
): LiuyaoChart {
  const calendar = calendarOf(date, time, dayBoundary);
  const ben = hexagramOf(values);
  const moving = values.flatMap((value, index) => (isMoving(value) ? [index + 1] : []));
  const bian = moving.length > 0 ? changedFrom(ben, moving) : null;
  return { calendar, ben, bian, hu: mutualOf(ben), lines: linesOf(ben, bian, moving, calendar) };
}

function calendarOf(date: DateText, time: TimeText, dayBoundary: DayBoundary): CastCalendar {
  const pillars = fourPillarsOf(eightCharactersAt(date, time, dayBoundary));
  return {
    date,
    time,
    dayBoundary,
    lunarDate: lunarHourOf(date, time, dayBoundary).lunarDate,
    ...pillars,
    xunKong: xunKongOf(pillars.day),
  };
}

function linesOf(
  ben: Hexagram,
  bian: Hexagram | null,
  moving: readonly number[],
  calendar: CastCalendar,
): LiuyaoLine[] {
  const house = TRIGRAMS[ben.palace].element;
  const standing = (hexagram: Hexagram): StandingLine[] =>
    najiaLines(hexagram, house).map((line) => ({
      ...line,
      kong: calendar.xunKong.includes(line.branch),
      yuePo: line.branch === clashOf(branchOf(calendar.month)),
    }));
  const lines = standing(ben);
  const changes = bian && standing(bian);
  // The hexagram that opens the house has all five relatives.
  const ofHouse = standing(palaceHexagram(ben.palace));
  const present = new Set(lines.map(({ relative }) => relative));
  const firstSpirit = SPIRITS.indexOf(FIRST_SPIRIT[stemOf(calendar.day)]);

  return lines.map((line, index) => {
    const position = index + 1;
    const yang = ben.lines[index] === '1';
    const moves = moving.includes(position);
    const under = ofHouse[index];
    return {
      ...line,
      position,
      label: `${LINE_PLACES[index]}爻`,
      yang,
      mark: moves ? (yang ? '○' : '×') : '',
      spirit: SPIRITS[(firstSpirit + index) % SPIRITS.length] as Spirit,
      shi: position === ben.shi,
      ying: position === ben.ying,
      change: (moves && changes?.[index]) || null,
      hidden: under && !present.has(under.relative) ? under : null,
    };
  });
}
