import type { Branch, Stem, StemBranch } from '@/daily/calendar/ganZhi';
import type { LuckStep } from '../../luck';
import type { DayMasterStrength } from '../../strength';
import type { TenGod } from '../../tenGods';
import type { Dimension } from '../scores';

export type FortunePeriod = 'day' | 'week' | 'month' | 'year';

/** All that an outlook says, in one language. */
export interface FortuneTexts {
  /** What a period under a ten god is about, and one thing to do in it. */
  adults: Readonly<Record<TenGod, Advice>>;
  /** The same for a child, told to those who look after it. */
  children: Readonly<Record<TenGod, Advice>>;
  parts: readonly Part[];
  /** A child has neither work nor money to mind. */
  childParts: readonly Part[];
  focus: (period: FortunePeriod, pillar: StemBranch, god: TenGod, theme: string) => string;
  best: (name: string, score: number, advice: string) => string;
  worst: (name: string, score: number, advice: string) => string;
  /** Stands before what is best for a child. */
  onlyChildParts: string;
  /** A branch of the period that clashes with one of the chart. */
  clash: (branch: Branch, clashing: Branch) => string;
  action: (action: string) => string;
  basis: (basis: FortuneBasis) => string;
}

export interface Advice {
  theme: string;
  action: string;
}

/** A part of life, with what it is good for where it stands highest, and lowest. */
export interface Part {
  key: Dimension;
  name: string;
  best: string;
  worst: string;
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
