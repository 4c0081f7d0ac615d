import { ZHI } from '@/daily/calendar/ganZhi';
import { countedMonth, type GanZhiDate, momentAt, type TimeIndex } from '../moment';
import { type MajorStar, MUTAGEN } from '../names';
import * as ring from '../palaces/palaceRing';
import { byBranch } from '../stars/placeTables';
import { readDate } from './dates';
import { branchIn, chineseOf, currentLanguage, shown, stemIn } from './language';
import { engineConfig } from './school';
import type { PalaceStarLists } from './star';
import { pillarsIn } from './view';

export { timeToIndex } from '../moment';

/** -1 of twelve is the last, and 12 the first again. */
export const fixIndex = (index: number, max = 12): number => ((index % max) + max) % max;

/** The palace on a branch, which may have its name in any language. */
export const fixEarthlyBranchIndex = (branch: string) => ring.palaceOn(branchIn(branch));
export { fixEarthlyBranchIndex as earthlyBranchIndexToPalaceIndex };

/** The palace from which the months of a birth are counted. */
export function fixLunarMonthIndex(
  solarDate: string,
  timeIndex: TimeIndex,
  fixLeap?: boolean,
): number {
  const school = engineConfig(fixLeap);
  const { lunarDate } = momentAt(readDate(solarDate).date, timeIndex, school);
  return ring.fixIndex(countedMonth(lunarDate, school) - 1);
}

/** The days before that of a birth; its last hour counts to the next day. */
export const fixLunarDayIndex = (lunarDay: number, timeIndex: TimeIndex): number =>
  timeIndex === 12 ? lunarDay : lunarDay - 1;

/** How bright a star is in a palace; empty where that isn't said. */
export function getBrightness(star: string, palaceIndex: number): string {
  const row = engineConfig().brightness[chineseOf(star) as MajorStar];
  return shown(row?.[ring.fixIndex(palaceIndex)] ?? '');
}

/** What a stem makes of a star; empty where it leaves it as it is. */
export function getMutagen(star: string, stem: string): string {
  const place = mutagensOf(stem).indexOf(chineseOf(star) as MajorStar);
  return shown(MUTAGEN[place] ?? '');
}

export const getMutagensByHeavenlyStem = (stem: string): string[] => mutagensOf(stem).map(shown);

/** The stars of several lists in one, palace by palace. */
export const mergeStars = (...lists: readonly PalaceStarLists[]): PalaceStarLists => [
  ...ring.forPalaces((index) => lists.flatMap((stars) => stars[index] ?? [])),
];

/** The palace that rules the first year of age of who was born in a branch's year; -1 for what is no branch. */
export const getAgeIndex = (branch: string) =>
  ZHI.includes(branchIn(branch)) ? byBranch('小限', branchIn(branch)) : -1;

export const translateChineseDate = ({ yearly, monthly, daily, hourly }: GanZhiDate): string =>
  pillarsIn(currentLanguage(), [yearly, monthly, daily, hourly].join(' '));

const mutagensOf = (stem: string) => engineConfig().mutagens[stemIn(stem)];
