import { type LifeStage, toldAt } from '../ages';
import type { StarName } from '../stars';
import { SHENSHA_TEXT } from './texts/stars';

export const explained = (stars: readonly StarName[], stage: LifeStage) =>
  stars.map((star) => `${star}：${toldAt(stage, SHENSHA_TEXT[star].text)}`).join('');

/** 文昌按日干查地支；… */
export const rulesOf = (stars: readonly StarName[]) =>
  stars.map((star) => `${star}按${SHENSHA_TEXT[star].rule}`).join('；');
