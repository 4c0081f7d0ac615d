import { branchOf, GAN_WUXING, stemOf, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { type Told, toldAt } from '../../ages';
import { type FavorableElements, type Favour, favourOf } from '../favorable';
import type { Period } from './period';

const FAV_WORDS: Record<Favour, string> = {
  喜: '是喜用',
  忌: '要节制',
  平: '不在喜忌之列',
};

const GO_AHEAD: Told = {
  child: '走得顺些，想学的可以先学起来',
  grown: '走得顺些，想做的事可以先动手',
};
const GO_SLOWLY: Told = {
  child: '慢慢来，会的多练几遍',
  grown: '宜守，把手上的事做扎实',
  old: '宜守，照惯常的日子过就好',
};

const WEIGHTS: Record<Favour, number> = { 喜: 1, 忌: -1, 平: 0 };

/** Whether a period's elements are good for the person, with a word for it. */
export function favourParagraph(
  favorable: FavorableElements,
  period: Period,
): ReadingParagraph & { label: '偏顺' | '宜稳' | '平稳' } {
  const { ganZhi } = period;
  const [gan, zhi] = [stemOf(ganZhi), branchOf(ganZhi)];
  const [stem, branch] = [GAN_WUXING[gan], ZHI_WUXING[zhi]];
  const favours: [Favour, Favour] = [favourOf(favorable, stem), favourOf(favorable, branch)];
  const [ofStem, ofBranch] = favours;
  const facts =
    ofStem === ofBranch
      ? `天干${gan}${stem}、地支${zhi}${branch}都${FAV_WORDS[ofStem]}。`
      : `天干${gan}${stem}${FAV_WORDS[ofStem]}，地支${zhi}${branch}${FAV_WORDS[ofBranch]}。`;
  const score = WEIGHTS[ofStem] + WEIGHTS[ofBranch];
  return {
    text: facts + tailOf(favours, score, period),
    basis: `${favorable.basis}${favorable.method === '调候' ? '（调候取用不设忌神）' : ''}`,
    label: score === 0 ? '平稳' : score > 0 ? '偏顺' : '宜稳',
  };
}

function tailOf([ofStem, ofBranch]: [Favour, Favour], score: number, period: Period): string {
  if (score === 2) return `${period.this}${toldAt(period.stage, GO_AHEAD)}。`;
  if (score === -2)
    return `${period.this}${toldAt(period.stage, GO_SLOWLY)}，想试新的，先从小处试。`;
  if (score === 1) return '大体顺当，想做的事照常做。';
  if (score === -1) return '大体宜稳，事前多备一手。';
  if (ofStem === ofBranch) return '不偏不倚，看自己怎么安排。';
  const [first, second] = period.halves;
  return ofStem === '喜' ? `${first}顺些，${second}宜稳。` : `${first}宜稳，${second}渐渐顺起来。`;
}
