import { open } from '@/core/navigation';
import { dreamtIn, searchDreams as searchBook } from '@/lore/lots/dreams/search';
import { classics } from '@/lore/lots/screens/tool';
import { parseDateQuery } from '../dateQuery';
import { lotNumberOf } from '../lotNumber';
import type { Search } from '../result';

const MOST_DREAMS = 3;

/** The book of dreams. A text that begins with 梦 also finds dreams that are only close to it. */
export const searchDreams: Search = ({ text, today }) => {
  if (!/[\u4e00-\u9fff]/.test(text) || lotNumberOf(text) || parseDateQuery(text, today)) return [];
  return searchBook(text, MOST_DREAMS)
    .filter(({ score }) => score >= 60 || text.startsWith('梦'))
    .map(({ id, keySimplified, categorySimplified }) => ({
      key: `dream-${id}`,
      title: keySimplified,
      subtitle: () => categorySimplified,
      open: () => open(classics, { dream: dreamtIn(text) }),
    }));
};
