import { open } from '@/core/navigation';
import { kinship } from '@/lore/kinship/screens/tool';
import { NEAREST, RELATIVES } from '../relatives';
import type { Search } from '../result';

const RELATIVE = `(?:${[...RELATIVES, ...NEAREST].sort((a, b) => b.length - a.length).join('|')})`;
/** 外公的哥哥, 我老婆的妈妈叫什么 */
const NAMED_BY_OTHERS = new RegExp(
  `^我?的?(${RELATIVE}(?:的${RELATIVE})+)(?:[该要]?(?:怎么|如何)?(?:叫|称呼)(?:什么)?|是(?:我的?)?(?:什么人|谁))?$`,
);

/** A relative who is named by another, and whose title the user may not know. */
export const searchRelatives: Search = ({ text, lang }) => {
  const [, relative] = NAMED_BY_OTHERS.exec(text) ?? [];
  if (!relative) return [];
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
