import { open } from '@/core/navigation';
import { dreamtIn, searchDreams as searchBook } from '@/lore/lots/dreams/search';
import { classics } from '@/lore/lots/screens/tool';
import { parseDateQuery } from '../dateQuery';
import { lotNumberOf } from '../lotNumber';
import type { Search } from '../result';

const MOST_DREAMS = 3;

/**
 * The book of dreams. Who speaks of a dream also finds those that are only close to it; who doesn't may mean
 * something else.
 */
export const searchDreams: Search = ({ text, today }) => {
  if (!/[\u4e00-\u9fff]/.test(text) || lotNumberOf(text) || parseDateQuery(text, today)) return [];
  const isDream = text.includes('梦');
  const dreamt = dreamtIn(text.replace(/的?梦$/, ''));
  return searchBook(dreamt, { limit: MOST_DREAMS })
    .filter(({ score }) => score >= 60 || isDream)
    .map(({ id, score, keySimplified, categorySimplified }) => ({
      key: `dream-${id}`,
      score: isDream ? 95 : score / 2,
      title: keySimplified,
      subtitle: () => categorySimplified,
      open: () => open(classics, { dream: dreamt }),
    }));
};
