import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { charactersOf } from '@/daily/birthdays/birth/characters';
import type { BirthMoment } from '@/daily/birthdays/birth/trueSolarTime';
import type { Branch, Stem, StemBranch } from '@/daily/calendar/ganZhi';
import { branchOf, stemOf } from '@/daily/calendar/ganZhi';
import type { EightCharacters } from '@/daily/calendar/lunarLibrary';

/** The pillars of a chart: the root, the sprout, the flower and the fruit. */
export const PILLAR_KEYS = ['年', '月', '日', '时'] as const;

export type PillarName = (typeof PILLAR_KEYS)[number];
/** A place in the chart that holds a ten god; the day stem is the person and holds none. */
export type Position = '年干' | '月干' | '时干' | '年支' | '月支' | '日支' | '时支';

export interface Pillar {
  key: PillarName;
  gan: Stem;
  zhi: Branch;
  ganZhi: StemBranch;
}

/** A chart as it is cast. It is worked out once, and everything else about the person follows from it. */
export interface NatalPillars {
  input: ChartInput;
  moment: BirthMoment;
  /** Three without the hour. */
  pillars: readonly Pillar[];
  year: Pillar;
  month: Pillar;
  day: Pillar;
  /** Null when the hour isn't known. */
  hour: Pillar | null;
  /** The library's record of the birth among the solar terms: it knows the course of the luck. */
  characters: EightCharacters;
}

/** Throws for a lunar date that its year does not have. */
export function natal(input: ChartInput): NatalPillars {
  const { moment, amongTerms, bySun } = charactersOf(input);
  const year = pillarOf('年', amongTerms.getYear());
  const month = pillarOf('月', amongTerms.getMonth());
  const day = pillarOf('日', bySun.getDay());
  const hour = input.hourKnown ? pillarOf('时', bySun.getTime()) : null;
  const pillars = [year, month, day, ...(hour ? [hour] : [])];
  return { input, moment, pillars, year, month, day, hour, characters: amongTerms };
}

function pillarOf(key: PillarName, text: string): Pillar {
  const ganZhi = text as StemBranch;
  return { key, gan: stemOf(ganZhi), zhi: branchOf(ganZhi), ganZhi };
}
