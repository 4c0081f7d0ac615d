/*
 * Offers one row when the text names a lot's number and the texts of the first set are at hand.
 */
import { open } from '@/core/navigation';
import { classics } from '@/lore/lots/screens/tool';
import { lotOf } from '@/lore/lots/sets/lot';
import { LOT_SETS } from '@/lore/lots/sets/lotSets';
import { joined, type Search } from '../result';
import { lotNumberOf } from './lotNumber';

const [guandi] = LOT_SETS;

/** A lot of the best-known set, by its number. */
export const searchLots: Search = ({ text }) => {
  const number = lotNumberOf(text);
  // While this gives nothing, even a valid number such as 33 finds no row.
  const texts = guandi.texts.loaded();
  const lot = number && texts && lotOf(texts, number);
  if (!lot) return [];
  return [
    {
      key: `lot-${number}`,
      score: 100,
      title: `${guandi.title} 第 ${number} 签`,
      subtitle: () => joined(lot.rank, lot.story.join('、')),
      open: () => open(classics, { lot: lot.number }),
    },
  ];
};
