import {
  type Branch,
  branchAt,
  GAN,
  monthPillarsFor,
  type NaYin,
  naYinOf,
  type Stem,
  type StemBranch,
  stemAt,
  xunKongOf,
  ZHI,
} from '@/daily/calendar/ganZhi';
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

export function extraPillars({ year, month, day, hour }: NatalPillars): ExtraPillars {
  const place = fromTiger(month.zhi);
  const months = monthPillarsFor(year.gan);
  return {
    taiYuan: pairAt(GAN.indexOf(month.gan) + 1, ZHI.indexOf(month.zhi) + 3),
    // The stem and the branch that join those of the day.
    taiXi: pairAt(GAN.indexOf(day.gan) + 5, 13 - ZHI.indexOf(day.zhi)),
    mingGong: hour && (months[(23 - place - fromTiger(hour.zhi)) % 12] ?? null),
    shenGong: hour && (months[(place + ZHI.indexOf(hour.zhi) + 1) % 12] ?? null),
  };
}

/** The place of a branch among the months, of which 寅 is the first. */
const fromTiger = (zhi: Branch) => (ZHI.indexOf(zhi) + 10) % 12;

/** The pair of a stem and a branch, each counted on from the first of its kind. */
const pairAt = (stem: number, branch: number) => `${stemAt(stem)}${branchAt(branch)}` as StemBranch;
