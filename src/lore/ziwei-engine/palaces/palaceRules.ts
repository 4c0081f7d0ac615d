import {
  type Branch,
  branchOf,
  type Element,
  elementOfNaYin,
  naYinOf,
  type Stem,
  type StemBranch,
} from '@/daily/calendar/ganZhi';
import type { Birth } from '../astrolabe';
import type { AstroConfig } from '../config';
import {
  BOSHI,
  type Boshi,
  CHANGSHENG,
  type Changsheng,
  type FiveElementsClass,
  JIANGQIAN,
  type Jiangqian,
  PALACES,
  type PalaceName,
  SUIQIAN,
  type Suiqian,
} from '../names';
import { byBranch, byStem } from '../stars/placeTables';
import {
  around,
  type Direction,
  forPalaces,
  type PalaceIndex,
  palaceOn,
  type Twelve,
} from './palaceRing';

/** The age at which the first decade begins, and the days that make a step of 紫微. */
export const CLASS_NUMBER: Readonly<Record<FiveElementsClass, number>> = {
  水二局: 2,
  木三局: 3,
  金四局: 4,
  土五局: 5,
  火六局: 6,
};

const CLASS_OF_ELEMENT: Readonly<Record<Element, FiveElementsClass>> = {
  水: '水二局',
  木: '木三局',
  金: '金四局',
  土: '土五局',
  火: '火六局',
};

/** Where 长生 stands, from which the cycle of a life is counted. */
const BIRTHPLACE: Readonly<Record<FiveElementsClass, Branch>> = {
  水二局: '申',
  木三局: '亥',
  金四局: '巳',
  土五局: '申',
  火六局: '寅',
};

/** It has the element of the image that belongs to the pair of the life palace. */
export function getFiveElementsClass(soul: StemBranch): FiveElementsClass {
  return CLASS_OF_ELEMENT[elementOfNaYin(naYinOf(soul))];
}

/** What each palace is called when a given one is the life palace. */
export function getPalaceNames(soul: PalaceIndex): Twelve<PalaceName> {
  return around(PALACES, soul);
}

/** The first and the last age of each palace's decade. The life palace has the first. */
export function decadeRanges(
  soul: PalaceIndex,
  fiveElementsClass: FiveElementsClass,
  direction: Direction,
): Twelve<readonly [number, number]> {
  const first = CLASS_NUMBER[fiveElementsClass];
  const ranges = forPalaces((step) => [first + 10 * step, first + 10 * step + 9] as const);
  return around(ranges, soul, direction);
}

/** The ages that each palace rules one at a time: men go forward and women back, whatever their year. */
export function yearlyAges(year: Branch, gender: Birth['gender']): Twelve<readonly number[]> {
  const rounds = Array.from({ length: 10 }, (_, round) => 12 * round);
  const ages = forPalaces((step) => rounds.map((before) => before + step + 1));
  return around(ages, byBranch('小限', year), gender === 'male' ? 1 : -1);
}

export function getchangsheng12(
  fiveElementsClass: FiveElementsClass,
  direction: Direction,
): Twelve<Changsheng> {
  return around(CHANGSHENG, palaceOn(BIRTHPLACE[fiveElementsClass]), direction);
}

export function getBoShi12(year: Stem, direction: Direction): Twelve<Boshi> {
  return around(BOSHI, byStem('禄存', year), direction);
}

/** The cycles that a year brings, that of the birth or one that is looked at. */
export function getYearly12(
  year: StemBranch,
  { algorithm }: AstroConfig,
): { suiqian12: Twelve<Suiqian>; jiangqian12: Twelve<Jiangqian> } {
  const branch = branchOf(year);
  const suiqian = around(SUIQIAN, palaceOn(branch));
  return {
    suiqian12:
      algorithm === 'zhongzhou'
        ? forPalaces((index) => (index === palaceOn(branch, 6) ? '岁破' : suiqian[index]))
        : suiqian,
    jiangqian12: around(JIANGQIAN, byBranch('将星', branch)),
  };
}
