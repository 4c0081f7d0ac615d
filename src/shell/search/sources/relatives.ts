import { open } from '@/core/navigation';
import { kinship } from '@/lore/kinship/screens/tool';
import { withoutQuestion } from '../questions';
import { NEAREST, RELATIVES } from '../relatives';
import type { Search } from '../result';

const RELATIVE = `(?:${[...RELATIVES, ...NEAREST].sort((a, b) => b.length - a.length).join('|')})`;
/** 外公的哥哥, 我老婆的妈妈叫什么 */
const NAMED_BY_OTHERS = new RegExp(`^我?的?(${RELATIVE}(?:的${RELATIVE})+)(.*)$`);
const CALLING = /称呼|喊|什么人/;

/** The way to a relative is the same for 大嫂 and 二嫂. */
const RANKED = /[大二三四五六小](哥|姐|弟|妹|嫂|叔|姑|姨|舅|伯)(?=的|[该要]?怎么|[该要]?叫|$)/g;
const TITLES: Readonly<Record<string, string>> = {
  嫂: '嫂子',
  姑: '姑妈',
  姨: '姨妈',
  伯: '伯父',
};
const unranked = (text: string): string =>
  text.replace(RANKED, (_, title: string) => TITLES[title] ?? title + title);

/** A relative who is named by another, and whose title the user may not know. */
export const searchRelatives: Search = ({ text, lang }) => {
  const [, relative, asked = ''] = NAMED_BY_OTHERS.exec(unranked(text)) ?? [];
  if (!relative || withoutQuestion(asked.replace(CALLING, '')) !== '') return [];
  return [
    {
      key: `relative-${relative}`,
      score: 100,
      title: relative,
      subtitle: () => kinship.tile?.title[lang] ?? '',
      open: () => open(kinship, { relative }),
    },
  ];
};
