import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { StarName } from '../../stars';
import { explained, rulesOf } from '../starTexts';
import type { Period } from './period';

/** The stars that people look out for in a year. */
const WATCHED: readonly StarName[] = [
  ...(['红鸾', '天喜', '桃花', '驿马', '文昌'] as const),
  ...(['天乙贵人', '禄神', '将星', '华盖'] as const),
];

/** Stars that its decade brings as well have been explained there. */
export function starsParagraph(
  stars: readonly StarName[],
  period: Period,
  ofDecade: readonly StarName[] = [],
): ReadingParagraph {
  if (stars.length === 0) {
    return {
      text: `${period.this}没有带常用的神煞。`,
      basis: '按本命的查法（日干、年支、日支、月支为键）逐一核对',
    };
  }
  const known = stars.filter((star) => ofDecade.includes(star));
  const fresh = stars.filter((star) => !known.includes(star));
  const watched = period.label === '流年' ? stars.filter((star) => WATCHED.includes(star)) : [];
  const isSingled = watched.length > 0 && watched.length < stars.length;
  const opening = isSingled
    ? `${period.this}的神煞，最常看的是${watched.join('、')}`
    : `${period.this}的神煞`;
  return {
    text: `${opening}。${explained(fresh)}${known.length > 0 ? `${known.join('、')}这步大运也带，那边说过。` : ''}`,
    basis: rulesOf(stars),
  };
}
