import {
  type Branch,
  branchOf,
  isYang,
  type Stem,
  type StemBranch,
  stemOf,
  xunKongOf,
  ZHI,
} from '@/daily/calendar/ganZhi';
import type { Birth } from '../astrolabe';
import type { AstroConfig } from '../config';
import type { AdjectiveStar, FlowingKind, MajorStar, MinorStar } from '../names';
import { fixIndex, type PalaceIndex, palaceOn } from '../palaces/palaceRing';
import { byBranch, byMonth, byStem } from './placeTables';

/** The palace of each star. Those that share one are listed there in this order. */
type Places<Star extends string> = Readonly<Record<Star, PalaceIndex>>;

/** What the places of the stars are counted from. */
export interface StarBasis {
  year: StemBranch;
  /** The year of the adjective stars, which is another one where schools are mixed. */
  adjectiveYear: StemBranch;
  /** Counted from 0, as the day and the hour are. */
  month: PalaceIndex;
  day: number;
  hour: number;
  gender: Birth['gender'];
  soul: PalaceIndex;
  body: PalaceIndex;
}

/** These depend on the school. */
type SchoolStar = '龙德' | '截空' | '劫杀' | '大耗' | '截路' | '空亡';
type AdjectivePlaces = Places<Exclude<AdjectiveStar, SchoolStar>> & Partial<Places<SchoolStar>>;

/**
 * The class says how many days make a step. Each step up to the day of birth takes a palace, from 寅 on. If
 * the last step is short of days, the count goes on by their number if that is even, and back if it is odd.
 */
export function ziweiPlace(stepLength: number, lunarDay: number): PalaceIndex {
  const steps = Math.ceil(lunarDay / stepLength);
  const lacking = steps * stepLength - lunarDay;
  return fixIndex(steps - 1 + (lacking % 2 === 0 ? lacking : -lacking));
}

/** Six stars follow 紫微 backward. 天府 mirrors it across 寅 and 申 and leads the others forward. */
export function majorPlaces(ziwei: PalaceIndex): Places<MajorStar> {
  const tianfu = fixIndex(-ziwei);
  return {
    紫微: ziwei,
    天机: fixIndex(ziwei - 1),
    太阳: fixIndex(ziwei - 3),
    武曲: fixIndex(ziwei - 4),
    天同: fixIndex(ziwei - 5),
    廉贞: fixIndex(ziwei - 8),
    天府: tianfu,
    太阴: fixIndex(tianfu + 1),
    贪狼: fixIndex(tianfu + 2),
    巨门: fixIndex(tianfu + 3),
    天相: fixIndex(tianfu + 4),
    天梁: fixIndex(tianfu + 5),
    七杀: fixIndex(tianfu + 6),
    破军: fixIndex(tianfu + 10),
  };
}

export function minorPlaces({ year, month, hour }: StarBasis): Places<MinorStar> {
  const stem = stemOf(year);
  const branch = branchOf(year);
  return {
    左辅: palaceOn('辰', month),
    右弼: palaceOn('戌', -month),
    文昌: palaceOn('戌', -hour),
    文曲: palaceOn('辰', hour),
    天魁: byStem('天魁', stem),
    天钺: byStem('天钺', stem),
    禄存: byStem('禄存', stem),
    天马: byBranch('天马', branch),
    地空: palaceOn('亥', -hour),
    地劫: palaceOn('亥', hour),
    火星: byBranch('火星', branch, hour),
    铃星: byBranch('铃星', branch, hour),
    擎羊: fixIndex(byStem('禄存', stem) + 1),
    陀罗: fixIndex(byStem('禄存', stem) - 1),
  };
}

export function adjectivePlaces(
  basis: StarBasis,
  algorithm: AstroConfig['algorithm'],
): AdjectivePlaces {
  const { year, adjectiveYear, month, day, hour, soul, body } = basis;
  const stem = stemOf(adjectiveYear);
  const branch = branchOf(adjectiveYear);
  const steps = ZHI.indexOf(branch);
  const [yangVoid, yinVoid] = xunKongOf(adjectiveYear);
  return {
    红鸾: hongluanPlace(branchOf(year)),
    天喜: tianxiPlace(branchOf(year)),
    天姚: palaceOn('丑', month),
    咸池: byBranch('咸池', branch),
    解神: byMonth('解神', month),
    三台: palaceOn('辰', month + day),
    八座: palaceOn('戌', -month - day),
    恩光: palaceOn('戌', -hour + day - 1),
    天贵: palaceOn('辰', hour + day - 1),
    龙池: palaceOn('辰', steps),
    凤阁: palaceOn('戌', -steps),
    天才: fixIndex(soul + steps),
    天寿: fixIndex(body + steps),
    台辅: palaceOn('午', hour),
    封诰: palaceOn('寅', hour),
    天巫: byMonth('天巫', month),
    华盖: byBranch('华盖', branch),
    天官: byStem('天官', stem),
    天福: byStem('天福', stem),
    天厨: byStem('天厨', stem),
    天月: byMonth('天月', month),
    天德: palaceOn('酉', steps),
    月德: palaceOn('巳', steps),
    天空: palaceOn(branch, 1),
    旬空: palaceOn(isYang(stem) ? yangVoid : yinVoid),
    ...(algorithm === 'zhongzhou'
      ? {
          龙德: palaceOn(branch, 7),
          截空: byStem(isYang(stem) ? '截路' : '空亡', stem),
          劫杀: byBranch('劫杀', branch),
          大耗: byBranch('大耗', branch),
        }
      : { 截路: byStem('截路', stem), 空亡: byStem('空亡', stem) }),
    孤辰: byBranch('孤辰', branch),
    寡宿: byBranch('寡宿', branch),
    蜚廉: byBranch('蜚廉', branch),
    破碎: byBranch('破碎', branch),
    天刑: palaceOn('酉', month),
    阴煞: byMonth('阴煞', month),
    天哭: palaceOn('午', -steps),
    天虚: palaceOn('午', steps),
    ...woundPlaces(basis, algorithm),
    年解: nianjiePlace(branch),
  };
}

/** The stars that a layer brings along, by its own stem and branch. */
export function flowingPlaces(stem: Stem, branch: Branch): Places<FlowingKind> {
  return {
    魁: byStem('天魁', stem),
    钺: byStem('天钺', stem),
    昌: byStem('流昌', stem),
    曲: byStem('流曲', stem),
    禄: byStem('禄存', stem),
    羊: fixIndex(byStem('禄存', stem) + 1),
    陀: fixIndex(byStem('禄存', stem) - 1),
    马: byBranch('天马', branch),
    鸾: hongluanPlace(branch),
    喜: tianxiPlace(branch),
  };
}

export const nianjiePlace = (branch: Branch) => palaceOn('戌', -ZHI.indexOf(branch));
const hongluanPlace = (branch: Branch) => palaceOn('卯', -ZHI.indexOf(branch));
const tianxiPlace = (branch: Branch) => palaceOn('酉', -ZHI.indexOf(branch));

/**
 * 天伤 stands among the friends and 天使 in the palace of health. One school has them change places
 * for a man born in a yin year and a woman born in a yang one.
 */
function woundPlaces(
  { adjectiveYear, gender, soul }: StarBasis,
  algorithm: AstroConfig['algorithm'],
): Places<'天使' | '天伤'> {
  const friends = fixIndex(soul + 5);
  const health = fixIndex(soul + 7);
  const isSwapped =
    algorithm === 'zhongzhou' && isYang(stemOf(adjectiveYear)) !== (gender === 'male');
  return isSwapped ? { 天使: friends, 天伤: health } : { 天使: health, 天伤: friends };
}
