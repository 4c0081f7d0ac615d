import { open } from '@/core/navigation';
import { cnNum } from '@/daily/events/sentence/words';
import { glosses } from '@/lore/divination/bookOfChanges/glosses';
import { allHexagrams } from '@/lore/divination/hexagrams';
import { hexagramPage } from '@/lore/divination/screens/hexagram/screen';
import { byScore, type Search } from '../result';
import { scoreText } from '../words/match';
import { normalize } from '../words/normalize';

const MOST_HEXAGRAMS = 2;
/** 泽水困 is nothing else, whatever is asked of it. */
const SAID = 90;

const SUBTITLE = {
  zh: (short: string) => glosses[short]?.plain ?? '',
  en: () => 'The Book of Changes, with its meaning, in Chinese',
};

const indexed = allHexagrams().map(({ name, short }) => ({
  name,
  short,
  // The glosses stand in the order of the book.
  number: Object.keys(glosses).indexOf(short) + 1,
  // A single character is part of too many words.
  names: [name, `${short}卦`, ...(short.length > 1 ? [short] : [])].map(normalize),
}));

/** 第五卦, "hexagram 5" */
const NUMBERED =
  /^(?:易经|周易|六十四卦)?第?([\d一二三四五六七八九十]+)卦|\b(?:hexagram|i ?ching)(?: number)?(\d+)/;

/** The hexagrams of the Book of Changes, by their names, 乾卦 or 地天泰, and by their numbers. */
export const searchHexagrams: Search = ({ text, lang }) => {
  const [, chinese, english] = NUMBERED.exec(text) ?? [];
  const asked = cnNum(chinese ?? english ?? '');
  return indexed
    .map((each) => {
      const isAsked = each.number === asked || text === each.name;
      const isSaid = each.name.length > 2 && text.includes(each.name);
      return { ...each, score: isAsked ? 100 : isSaid ? SAID : scoreText(text, each.names) };
    })
    .filter(({ score }) => score > 60)
    .sort(byScore)
    .slice(0, MOST_HEXAGRAMS)
    .map(({ name, short, score }) => ({
      key: `hexagram-${name}`,
      score,
      title: name,
      subtitle: () => SUBTITLE[lang](short),
      open: () => open(hexagramPage, { name }),
    }));
};
