import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { StarName } from '../../stars';
import { explained, type KnownStars, rulesOf } from '../starTexts';
import type { Period } from './period';

/** Those that are looked out for in a year. */
const WATCHED: readonly StarName[] = [
  ...(['红鸾', '天喜', '桃花', '驿马', '文昌'] as const),
  ...(['天乙贵人', '禄神', '将星', '华盖'] as const),
];

export function starsParagraph(
  stars: readonly StarName[],
  period: Period,
  known: readonly KnownStars[] = [],
): ReadingParagraph {
  if (stars.length === 0) {
    return {
      text: `${period.this}未带常用神煞。`,
      basis: '按本命的查法（日干、年支、日支、月支为键）逐一核对',
    };
  }
  const watched = period.label === '流年' ? stars.filter((star) => WATCHED.includes(star)) : [];
  const isSingled = watched.length > 0 && watched.length < stars.length;
  const note = isSingled ? `其中${watched.join('、')}是流年里常被留意的星。` : '';
  return {
    text: `${period.this}带${stars.join('、')}。${note}${explained(stars, known)}`,
    basis: rulesOf(stars),
  };
}
