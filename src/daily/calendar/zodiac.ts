import { type DateText, daysBetween, type Moment, parseDate, ymd } from '@/base/dates';
import { dayInfo } from './dayInfo';
import { type Branch, branchAt, pillarAt, ZHI } from './ganZhi';
import { type JieQiEntry, jieQiTable } from './lunarLibrary';

/** The animals of the twelve branches. */
// biome-ignore format: one row
export const ANIMALS = [
  '鼠', '牛', '虎', '兔', '龙', '蛇', '马', '羊', '猴', '鸡', '狗', '猪',
] as const;
export type Animal = (typeof ANIMALS)[number];
/** The year 4 opened a cycle of sixty: the first stem, the first branch, the rat. */
const FIRST_RAT_YEAR = 4;
/** The usual dates of the sun signs are never further from the Sun's own. */
const NEAR_DAYS = 5;

/** The sun signs with the first and last days that people know them by, "MM-DD". */
export const CONSTELLATIONS = [
  { name: '水瓶', from: '01-20', to: '02-18' },
  { name: '双鱼', from: '02-19', to: '03-20' },
  { name: '白羊', from: '03-21', to: '04-19' },
  { name: '金牛', from: '04-20', to: '05-20' },
  { name: '双子', from: '05-21', to: '06-21' },
  { name: '巨蟹', from: '06-22', to: '07-22' },
  { name: '狮子', from: '07-23', to: '08-22' },
  { name: '处女', from: '08-23', to: '09-22' },
  { name: '天秤', from: '09-23', to: '10-23' },
  { name: '天蝎', from: '10-24', to: '11-22' },
  { name: '射手', from: '11-23', to: '12-21' },
  { name: '摩羯', from: '12-22', to: '01-19' },
];

/** The signs of a date. Animal, branch and year all change at the lunar new year. */
export interface ZodiacInfo {
  date: DateText;
  animal: Animal;
  branch: Branch;
  lunarYear: number;
  ganZhiYear: string;
  constellation: string;
}

/** The Sun goes from one sign into the next, with every second solar term. */
export interface SignChange extends Moment {
  from: string;
  to: string;
}

export function zodiacOf(date: DateText): ZodiacInfo {
  const { year, month, day } = parseDate(date, 'date must be YYYY-MM-DD');
  const info = dayInfo(ymd(year, month, day));
  const lunarYear = info.lunar.year;
  const branch = branchAt(lunarYear - FIRST_RAT_YEAR);
  return {
    date,
    animal: animalOfLunarYear(lunarYear),
    branch,
    lunarYear,
    ganZhiYear: pillarAt(lunarYear - FIRST_RAT_YEAR),
    constellation: constellationOf(info.date.slice(5)),
  };
}

/**
 * The change of signs that leaves the sign of a day open: it falls on that day, or the usual dates miss it.
 * Null for most days.
 * @param terms those of the year, where other clocks than China's count
 */
export function signChangeOn(
  date: DateText,
  terms: readonly JieQiEntry[] = jieQiTable(parseDate(date).year),
): SignChange | null {
  const place = terms.findIndex(
    (term, index) => index % 2 === 1 && Math.abs(daysBetween(term.date, date)) < NEAR_DAYS,
  );
  const term = terms[place];
  if (!term) return null;
  const sign = (place - 1) / 2;
  const from = CONSTELLATIONS.at(sign - 1)?.name ?? '';
  const to = CONSTELLATIONS[sign]?.name ?? '';
  const isUsual = constellationOf(date.slice(5)) === (date < term.date ? from : to);
  return isUsual && date !== term.date ? null : { from, to, date: term.date, time: term.time };
}

/** The years of an animal around a reference year: half of them, rounded up, reach back from it. */
export function yearsOfAnimal(animal: string, referenceYear: number, count = 8): number[] {
  const place = ANIMALS.indexOf(animal as Animal);
  if (place < 0) return [];
  const lowest = referenceYear - 12 * Math.ceil(count / 2);
  const first = lowest + ((place - ANIMALS.indexOf(animalOfLunarYear(lowest)) + 12) % 12);
  return Array.from({ length: count }, (_, i) => first + 12 * i);
}

export const animalOfLunarYear = (year: number): Animal =>
  animalOf(branchAt(year - FIRST_RAT_YEAR));

export const animalOf = (branch: Branch): Animal => ANIMALS[ZHI.indexOf(branch)] as Animal;

/** The last sign to begin on or before the day; the first days of January belong to December's. */
function constellationOf(monthDay: string): string {
  const sign = CONSTELLATIONS.findLast(({ from }) => from <= monthDay) ?? CONSTELLATIONS.at(-1);
  return sign?.name ?? '';
}
