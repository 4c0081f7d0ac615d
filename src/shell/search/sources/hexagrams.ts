import { open } from '@/core/navigation';
import { allHexagrams } from '@/lore/divination/hexagrams';
import { hexagramPage } from '@/lore/divination/screens/hexagram/screen';
import { scoreText } from '../match';
import { normalize } from '../normalize';
import { byScore, type Search } from '../result';

const MOST_HEXAGRAMS = 2;

const SUBTITLE = {
  zh: '《周易》的卦辞、爻辞和白话',
  en: 'The Book of Changes, with its meaning',
};

const indexed = allHexagrams().map(({ name, short }) => ({
  name,
  // A single character is part of too many words.
  names: [name, `${short}卦`, ...(short.length > 1 ? [short] : [])].map(normalize),
}));

/** The hexagrams of the Book of Changes, by their names: 乾卦, 地天泰. */
export const searchHexagrams: Search = ({ text, lang }) =>
  indexed
    .map(({ name, names }) => ({ name, score: scoreText(text, names) }))
    .filter(({ score }) => score > 60)
    .sort(byScore)
    .slice(0, MOST_HEXAGRAMS)
    .map(({ name, score }) => ({
      key: `hexagram-${name}`,
      score,
      title: name,
      subtitle: () => SUBTITLE[lang],
      open: () => open(hexagramPage, { name }),
    }));
