import { hasHan } from '@/base/script/script';
import { open } from '@/core/navigation';
import { dreamtIn, searchDreams as searchBook } from '@/lore/lots/dreams/search';
import { classics } from '@/lore/lots/screens/tool';
import { parseDateQuery } from '../dates/dateQuery';
import type { Search } from '../result';
import { lotNumberOf } from './lotNumber';

const MOST_DREAMS = 3;
const LEAST = 60;
/** Who tells a dream wants it before their own records… */
const TOLD = 96;
/** …and 梦雪 may be somebody whom they know. */
const SAID = 95;
/** Others mean anything else that fits. */
const PERHAPS = 0.45;

/** The book of dreams. Who speaks of a dream also finds those that are only close to it. */
export const searchDreams: Search = ({ text, today }) => {
  if (!hasHan(text) || lotNumberOf(text) || parseDateQuery(text, today)) return [];
  const dream = dreamtIn(text);
  const isDream = dream !== text;
  const isTold = /梦[见到]|做梦/.test(text);
  return searchBook(dream, { limit: MOST_DREAMS })
    .filter(({ score }) => score >= LEAST || isDream)
    .map(({ id, score, keySimplified, categorySimplified }) => ({
      key: `dream-${id}`,
      score: isTold ? TOLD : isDream ? SAID : score * PERHAPS,
      title: keySimplified,
      subtitle: () => categorySimplified,
      open: () => open(classics, { dream }),
    }));
};
