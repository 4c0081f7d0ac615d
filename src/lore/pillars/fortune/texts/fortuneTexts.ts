import type { Branch, Stem, StemBranch } from '@/daily/calendar/ganZhi';
import type { Told } from '@/lore/pillars/ages';
import type { Pillar, PillarName } from '@/lore/pillars/natal';
import type { TenGod } from '@/lore/pillars/tenGods';
import type { FortunePeriod, Reckoning } from '../reckoning';
import type { Dimension } from '../scores';

/** What an outlook says in one language, apart from the parts of life. */
export interface FortuneTexts {
  /** What a period under a ten god is about, and one thing to do in it. */
  advice: Readonly<Record<TenGod, Advice>>;
  /** What to mind when a period clashes with a pillar of the chart. */
  clashes: Readonly<Record<PillarName, Told>>;
  parts: Readonly<Record<Dimension, string>>;
  focus: (period: FortunePeriod, pillar: StemBranch, god: TenGod, theme: string) => string;
  best: (name: string, score: number, advice: string) => string;
  worst: (name: string, score: number, advice: string) => string;
  /** Where another part stands equally high. */
  even: (name: string, score: number, advice: string) => string;
  /** A branch of the period that clashes with a pillar of the chart. */
  clash: (branch: Branch, clashing: Pillar, advice: string) => string;
  action: (action: string) => string;
  basis: (basis: FortuneBasis) => string;
}

/** A child's is told to those who look after it. */
export interface Advice {
  theme: Told;
  action: Told;
}

/** What a part of life is good for under each ten god where it stands highest, and what to mind where lowest. */
export type PartTexts = Readonly<
  Record<Dimension, Readonly<Record<TenGod, { best: Told; worst: Told }>>>
>;

/** What an outlook was worked out from. */
export interface FortuneBasis extends Omit<Reckoning, 'scores'> {
  period: FortunePeriod;
  dayGan: Stem;
}
