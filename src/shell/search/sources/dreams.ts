import { open } from '@/core/navigation';
import { dreamtIn, searchDreams as searchBook } from '@/lore/lots/dreams/search';
import { classics } from '@/lore/lots/screens/tool';
import { parseDateQuery } from '../dateQuery';
import { lotNumberOf } from '../lotNumber';
import { contentOf } from '../questions';
import type { Search } from '../result';

const MOST_DREAMS = 3;
/** So many characters may tell a dream without saying that it is one: 大水冲进屋. */
const SENTENCE = 5;
/** 解梦 and 做梦 tell of no dream, but may stand beside one: 做梦掉牙, 掉牙的梦. */
const NO_IMAGE =
  /(?:周公)?(?:[解噩恶怪]|[做作]了?)?的?梦|了?(?:是?什么意思|是好是坏|好不好|[好吉]利?吗|怎么办|预示.*|代表.*|什么征兆)$|了$/g;

/**
 * The book of dreams. Who speaks of a dream also finds those that are only close to it; who doesn't may mean
 * something else.
 */
export const searchDreams: Search = ({ text, today }) => {
  if (!/[\u4e00-\u9fff]/.test(text) || lotNumberOf(text) || parseDateQuery(text, today)) return [];
  const isDream = text.includes('梦');
  const dreamt = dreamtIn(text).replace(NO_IMAGE, '');
  if (contentOf(dreamt) === '') return [];
  return searchBook(dreamt, { limit: MOST_DREAMS })
    .filter(({ score }) => score >= (text.length >= SENTENCE ? 40 : 60) || isDream)
    .map(({ id, score, keySimplified, categorySimplified }) => ({
      key: `dream-${id}`,
      score: isDream ? 95 : score / 2,
      title: keySimplified,
      subtitle: () => categorySimplified,
      open: () => open(classics, { dream: dreamt }),
    }));
};
