import type { StarName } from '@/lore/pillars/stars';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { explained, rulesOf } from '../starTexts';
import type { Period } from './period';

/** The stars that people look out for in a year. */
// biome-ignore format: one row
const WATCHED: readonly StarName[] = [
  '红鸾', '天喜', '桃花', '驿马', '文昌', '天乙贵人', '禄神', '将星', '华盖',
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
  const again = known.length > 0 ? `${known.join('、')}大运里就有，${period.this}又来一回。` : '';
  const news = fresh.length > 0 ? `${period.this}的神煞${freshText(fresh, period)}` : '';
  return { text: news + again, basis: rulesOf(stars) };
}

/** Names and explains stars, in a year those first that people look out for. */
function freshText(stars: readonly StarName[], { label, stage }: Period): string {
  const isWatched = (star: StarName) => label === '流年' && WATCHED.includes(star);
  const watched = stars.filter(isWatched);
  const others = stars.filter((star) => !isWatched(star));
  return watched.length > 0 && others.length > 0
    ? `，最常看的是${explained(watched, stage)}此外有${explained(others, stage)}`
    : `。${explained(stars, stage)}`;
}
