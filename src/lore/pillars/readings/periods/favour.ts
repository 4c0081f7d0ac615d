/*
 * Judges a period by the elements of its stem and branch. Each gets a verdict from favourOf, and
 * the two weights add up to a score from -2 to 2. The label follows the sign of that score, while
 * tailOf picks the closing sentence by its exact value and, at 0, by the verdicts themselves.
 */
import { branchOf, GAN_WUXING, stemOf, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { type FavorableElements, type Favour, favourOf } from '../favorable';
import type { Period } from './period';

const FAV_WORDS: Record<Favour, string> = {
  喜: '是喜用',
  忌: '要节制',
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
      ? `天干${gan}${stem}、地支${zhi}${branch}都${FAV_WORDS[ofStem]}。`
      : `天干${gan}${stem}${FAV_WORDS[ofStem]}，地支${zhi}${branch}${FAV_WORDS[ofBranch]}。`;
  const score = WEIGHTS[ofStem] + WEIGHTS[ofBranch];
  // One good element beside a neutral one is enough for 偏顺 (1 + 0), while a good one and one to
  // avoid cancel out into 平稳.
  return {
    text: facts + tailOf(favours, score, period),
    basis: `${favorable.basis}${favorable.method === '调候' ? '（调候取用不设忌神）' : ''}`,
    label: score === 0 ? '平稳' : score > 0 ? '偏顺' : '宜稳',
  };
}

function tailOf([ofStem, ofBranch]: [Favour, Favour], score: number, period: Period): string {
  if (score === 2) return `${period.this}走得顺些。`;
  if (score === -2) return `${period.this}事情成得慢些。`;
  if (score === 1) return '大体顺当。';
  if (score === -1) return '大体宜稳，事前多备一手。';
  // A score of 0 means 平 twice, or 喜 against 忌. Past this line only the mixed case is left, so a
  // stem that isn't 喜 must be 忌.
  if (ofStem === ofBranch) return '不偏不倚，看自己怎么安排。';
  const [first, second] = period.halves;
  const turn =
    ofStem === '喜' ? `${first}顺些，${second}慢些` : `${first}慢些，${second}渐渐顺起来`;
  return `天干管前半，地支管后半。${turn}。`;
}
