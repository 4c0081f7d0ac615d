import type { Branch, Stem, StemBranch } from '@/daily/calendar/ganZhi';
import type { Told } from '../../ages';
import type { LuckStep } from '../../luck';
import type { DayMasterStrength } from '../../strength';
import type { TenGod } from '../../tenGods';
import type { Dimension } from '../scores';

export type FortunePeriod = 'day' | 'week' | 'month' | 'year';

/** All that an outlook says, in one language. */
export interface FortuneTexts {
  /** What a period under a ten god is about, and one thing to do in it. */
  advice: Readonly<Record<TenGod, Advice>>;
  parts: Readonly<Record<Dimension, Part>>;
  focus: (period: FortunePeriod, pillar: StemBranch, god: TenGod, theme: string) => string;
  best: (name: string, score: number, advice: string) => string;
  worst: (name: string, score: number, advice: string) => string;
  /** A branch of the period that clashes with one of the chart. */
  clash: (branch: Branch, clashing: Branch) => string;
  action: (action: string) => string;
  basis: (basis: FortuneBasis) => string;
}

/** A child's is told to those who look after it. */
export interface Advice {
  theme: Told;
  action: Told;
}

/** A part of life, with what it is good for where it stands highest, and lowest. */
export interface Part {
  name: string;
  best: Told;
  worst: Told;
}

/** What an outlook was worked out from. */
export interface FortuneBasis {
  period: FortunePeriod;
  /** None before the first ten years of luck and after the last. */
  luck: LuckStep | undefined;
  /** The pillars that count for the period. */
  year: StemBranch;
  month?: StemBranch;
  day?: StemBranch;
  dayGan: Stem;
  strength: DayMasterStrength;
}
