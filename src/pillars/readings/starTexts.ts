import type { StarName } from '../stars';
import { SHENSHA_TEXT } from './texts/stars';

/** Stars that a reader has met before, and what is said about them instead of repeating it. */
export interface KnownStars {
  stars: readonly StarName[];
  remark: string;
}

/** 文昌：… 驿马：… 桃花前面说过。 */
export function explained(stars: readonly StarName[], known: readonly KnownStars[] = []): string {
  const isNew = (star: StarName) => !known.some((each) => each.stars.includes(star));
  const meanings = stars.filter(isNew).map((star) => `${star}：${SHENSHA_TEXT[star].text}`);
  const remarks = known.map((each) => {
    const met = stars.filter((star) => each.stars.includes(star));
    return met.length > 0 ? `${met.join('、')}${each.remark}。` : '';
  });
  return [...meanings, ...remarks].join('');
}

/** 文昌按日干查地支；… */
export const rulesOf = (stars: readonly StarName[]) =>
  stars.map((star) => `${star}按${SHENSHA_TEXT[star].rule}`).join('；');
