import type { StarName } from '../stars';
import { SHENSHA_TEXT } from './texts/stars';

/** Stars that a reader knows, and where from, unless it is plain to see. */
export interface KnownStars {
  stars: readonly StarName[];
  remark?: string;
}

/** What stars mean that are new to the reader. */
export function explained(stars: readonly StarName[], known: readonly KnownStars[] = []): string {
  const isNew = (star: StarName) => !known.some((each) => each.stars.includes(star));
  const meanings = stars.filter(isNew).map((star) => `${star}：${SHENSHA_TEXT[star].text}`);
  const remarks = known.map((each) => {
    const met = stars.filter((star) => each.stars.includes(star));
    return each.remark && met.length > 0 ? `${met.join('、')}${each.remark}。` : '';
  });
  return [...meanings, ...remarks].join('');
}

/** 文昌按日干查地支；… */
export const rulesOf = (stars: readonly StarName[]) =>
  stars.map((star) => `${star}按${SHENSHA_TEXT[star].rule}`).join('；');
