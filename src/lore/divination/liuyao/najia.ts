import {
  type Branch,
  branchOf,
  type Element,
  type StemBranch,
  stepsBetween,
  ZHI_WUXING,
} from '@/daily/calendar/ganZhi';
import type { Hexagram } from '../hexagrams';
import type { TrigramName } from '../trigrams';

/** Each generates the next, as their elements do. */
export const RELATIVES = ['父母', '兄弟', '子孙', '妻财', '官鬼'] as const;

export type Relative = (typeof RELATIVES)[number];

/** A line of a hexagram with the pair that belongs to it. */
export interface NajiaLine {
  ganZhi: StemBranch;
  branch: Branch;
  element: Element;
  /** What it is to the house from which it is counted. */
  relative: Relative;
}

/** The pairs of a trigram from the bottom up, as the lower and as the upper one. */
const NAJIA: Readonly<Record<TrigramName, Record<'lower' | 'upper', readonly StemBranch[]>>> = {
  乾: { lower: ['甲子', '甲寅', '甲辰'], upper: ['壬午', '壬申', '壬戌'] },
  兑: { lower: ['丁巳', '丁卯', '丁丑'], upper: ['丁亥', '丁酉', '丁未'] },
  离: { lower: ['己卯', '己丑', '己亥'], upper: ['己酉', '己未', '己巳'] },
  震: { lower: ['庚子', '庚寅', '庚辰'], upper: ['庚午', '庚申', '庚戌'] },
  巽: { lower: ['辛丑', '辛亥', '辛酉'], upper: ['辛未', '辛巳', '辛卯'] },
  坎: { lower: ['戊寅', '戊辰', '戊午'], upper: ['戊申', '戊戌', '戊子'] },
  艮: { lower: ['丙辰', '丙午', '丙申'], upper: ['丙戌', '丙子', '丙寅'] },
  坤: { lower: ['乙未', '乙巳', '乙卯'], upper: ['癸丑', '癸亥', '癸酉'] },
};

/** The six lines from the bottom up, with what each is to a house of this element. */
export function najiaLines({ lower, upper }: Hexagram, house: Element): NajiaLine[] {
  return [...NAJIA[lower].lower, ...NAJIA[upper].upper].map((ganZhi) => {
    const branch = branchOf(ganZhi);
    const element = ZHI_WUXING[branch];
    return { ganZhi, branch, element, relative: relativeOf(house, element) };
  });
}

/**
 * The relative so many places on in the cycle. The one before it generates it, and the second before it
 * controls it.
 */
export function relativeAfter(relative: Relative, places: number): Relative {
  return RELATIVES[(RELATIVES.indexOf(relative) + places + 5) % 5] as Relative;
}

/** A line with the element of the house is its brother, and a line that the house generates is its child. */
function relativeOf(house: Element, element: Element): Relative {
  return relativeAfter('兄弟', stepsBetween(house, element));
}
