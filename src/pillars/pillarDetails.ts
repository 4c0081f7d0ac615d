import {
  type Branch,
  type NaYin,
  naYinOf,
  type Stem,
  type StemBranch,
  xunKongOf,
} from '@/calendar/ganZhi';
import type { NatalPillars, Pillar } from './natal';
import { changShengOf, type Stage, shiShenOf, type TenGod, ZHI_HIDE } from './tenGods';

/** All that stands under a pillar of a chart. */
export interface PillarDetail extends Pillar {
  /** What its stem is to the person; null for the stem that is the person. */
  shiShen: TenGod | null;
  /** The stems that its branch hides, the one that rules it first. */
  hidden: { gan: Stem; shiShen: TenGod }[];
  naYin: NaYin;
  /** The stage of the person's stem on its branch, and of its own stem. */
  diShi: Stage;
  ziZuo: Stage;
  xunKong: [Branch, Branch];
}

/** Pillars that follow from the chart, with their images. */
export interface ExtraPillars {
  /** The month of conception, and its counterpart of the day. */
  taiYuan: StemBranch;
  taiXi: StemBranch;
  /** Where one stands, and where one's efforts go; null without the hour. */
  mingGong: StemBranch | null;
  shenGong: StemBranch | null;
}

export function pillarDetails({ pillars, day }: NatalPillars): PillarDetail[] {
  return pillars.map((pillar) => ({
    ...pillar,
    shiShen: pillar === day ? null : shiShenOf(day.gan, pillar.gan),
    hidden: ZHI_HIDE[pillar.zhi].map((gan) => ({ gan, shiShen: shiShenOf(day.gan, gan) })),
    naYin: naYinOf(pillar.ganZhi),
    diShi: changShengOf(day.gan, pillar.zhi),
    ziZuo: changShengOf(pillar.gan, pillar.zhi),
    xunKong: xunKongOf(pillar.ganZhi),
  }));
}

export function extraPillars({ characters, hour }: NatalPillars): ExtraPillars {
  return {
    taiYuan: characters.getTaiYuan() as StemBranch,
    taiXi: characters.getTaiXi() as StemBranch,
    mingGong: hour && (characters.getMingGong() as StemBranch),
    shenGong: hour && (characters.getShenGong() as StemBranch),
  };
}
