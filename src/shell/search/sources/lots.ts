import { open } from '@/core/navigation';
import { classics } from '@/lore/lots/screens/tool';
import { lotOf } from '@/lore/lots/sets/lot';
import { LOT_SETS } from '@/lore/lots/sets/lotSets';
import { joined, type Search } from '../result';
import { lotNumberOf } from './lotNumber';

/** Searches the best-known set of lots, whose texts are loaded first. */
export async function loadLotSearch(): Promise<Search> {
  const [guandi] = LOT_SETS;
  const texts = await guandi.texts.load();
  return ({ text }) => {
    const number = lotNumberOf(text);
    const lot = number && lotOf(texts, number);
    if (!lot) return [];
    return [
      {
        key: `lot-${number}`,
        score: 100,
        title: `${guandi.title} 第 ${number} 签`,
        subtitle: () => joined(lot.rank, lot.plain?.plain ?? lot.story.join('、')),
        open: () => open(classics, { lot: lot.number }),
      },
    ];
  };
}
