import { branchOf, GAN_WUXING, stemOf, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { type FavorableElements, type Favour, favourOf } from '../favorable';
import type { Period } from './period';

const FAV_WORDS: Record<Favour, string> = {
  喜: '属喜用',
  忌: '属需要节制的五行',
  平: '不在喜忌之列',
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
      ? `天干${gan}属${stem}，地支${zhi}属${branch}，都${FAV_WORDS[ofStem]}。`
      : `天干${gan}属${stem}，${FAV_WORDS[ofStem]}；地支${zhi}属${branch}，${FAV_WORDS[ofBranch]}。`;
  const score = WEIGHTS[ofStem] + WEIGHTS[ofBranch];
  return {
    text: facts + tailOf(favours, score, period),
    basis: `${favorable.basis}${favorable.method === '调候' ? '（调候取用不设忌神）' : ''}`,
    label: score === 0 ? '平稳' : score > 0 ? '偏顺' : '宜稳',
  };
}

function tailOf([ofStem, ofBranch]: [Favour, Favour], score: number, period: Period): string {
  if (score === 2) return `传统上视为较顺遂的${period.one}，宜主动把握。`;
  if (score === -2) return `传统上认为${period.this}宜守不宜攻，稳住节奏、积累实力。`;
  if (score === 1) return '整体偏顺，传统上认为可以顺势推进。';
  if (score === -1) return '整体宜稳，遇事多做准备。';
  if (ofStem === ofBranch) return '整体平稳，没有明显偏向，成败更多看具体安排。';
  const halves = '传统上有「天干管前半、地支管后半」的说法：';
  return ofStem === '喜'
    ? `${halves}前半段顺一些，后半段宜稳。`
    : `${halves}前半段宜稳，后半段渐渐顺起来。`;
}
