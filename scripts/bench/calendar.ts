import { type Lunar, Solar } from 'lunar-typescript';
import { addDays, parseDate } from '@/base/dates';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { median, type Row } from './row';

const FIRST_YEAR = 1990;
const ROUNDS = 31;

/**
 * How long a year of days takes to describe: the first time against the bare questions to the
 * library that nobody can do without, and the second time against the first.
 */
export function calendarRows(): Row[] {
  const first: number[] = [];
  const second: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    // A year that nobody has asked for yet, so that no answer is ready.
    const days = daysOfYear(FIRST_YEAR + round);
    const bare = timeBareYear(FIRST_YEAR + round);
    const described = timeWalk(days, dayInfo);
    first.push(described / bare);
    second.push(timeWalk(days, dayInfo) / described);
  }
  return [
    {
      name: 'year of days described, against the bare library',
      value: median(first),
      unit: 'times',
      limit: 1.5,
    },
    {
      name: 'same year again, against the first time',
      value: median(second),
      unit: 'times',
      limit: 0.1,
    },
  ];
}

/** How long the library takes for a year of days, by which other figures hold on every machine. */
export function timeBareYear(year: number): number {
  return timeWalk(daysOfYear(year), askLibrary);
}

function daysOfYear(year: number): string[] {
  return Array.from({ length: 365 }, (_, index) => addDays(`${year}-01-01`, index));
}

function timeWalk(days: string[], visit: (date: string) => unknown): number {
  const start = performance.now();
  for (const date of days) visit(date);
  return performance.now() - start;
}

// biome-ignore format: three rows
const QUESTIONS = [
  'getYearInChinese', 'getMonthInChinese', 'getDayInChinese', 'getYearShengXiao',
  'getYearInGanZhiByLiChun', 'getMonthInGanZhi', 'getDayInGanZhi', 'getJieQi',
  'getFestivals', 'getShuJiu', 'getHou', 'getWuHou', 'getYueXiang',
] satisfies (keyof Lunar)[];

function askLibrary(date: string): unknown[] {
  const { year, month, day } = parseDate(date);
  const solar = Solar.fromYmd(year, month, day);
  const lunar = solar.getLunar();
  return [solar.getFestivals(), ...QUESTIONS.map((question) => lunar[question]())];
}
