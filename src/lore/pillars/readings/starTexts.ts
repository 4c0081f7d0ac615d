import { type LifeStage, toldAt } from '../ages';
import type { StarName } from '../stars';
import { SHENSHA_TEXT } from './texts/stars';

/** 文昌：管读书写字…, with each star called as one likes. */
export const explained = (
  stars: readonly StarName[],
  stage: LifeStage,
  nameOf: (star: StarName) => string = (star) => star,
) => stars.map((star) => `${nameOf(star)}：${toldAt(stage, SHENSHA_TEXT[star].text)}`).join('');

/** 文昌按日干查地支；… */
export const rulesOf = (stars: readonly StarName[]) =>
  stars.map((star) => `${star}按${SHENSHA_TEXT[star].rule}`).join('；');
