/*
 * Offers a single row that opens the kinship tool, provided the text has two characters or more
 * and wayTo finds a way to the relative.
 */
import { open } from '@/core/navigation';
import { kinship } from '@/lore/kinship/screens/tool';
import { wayTo } from '@/lore/kinship/wayTo';
import type { Search } from '../result';

/** Relatives, by their titles or by others: 舅妈, 外公的哥哥. */
export const searchRelatives: Search = ({ text, lang }) => {
  if (text.length < 2 || wayTo(text).length === 0) return [];
  return [
    {
      key: `relative-${text}`,
      score: 90,
      title: text,
      subtitle: () => kinship.tile?.title[lang] ?? '',
      // 外公的哥哥 has 的, so it goes in as relative; 舅妈 goes in as title.
      open: () => open(kinship, text.includes('的') ? { relative: text } : { title: text }),
    },
  ];
};
