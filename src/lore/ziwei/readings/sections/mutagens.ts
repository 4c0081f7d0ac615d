import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ZiweiBoard } from '../../board';
import { MUTAGEN_IN_PALACE, MUTAGEN_NATURE } from '../texts/mutagens';
import { joined, labelOf, palaceText } from '../words';
import { flying, selfMutagens } from './flying';

const SCHOOLS_NOTE: ReadingParagraph = {
  text: '说明：生年四化是三合派与飞星派都看的；宫干飞化与自化属于飞星派（四化派）的方法，三合派一般不单独论。两者可以并看，但不宜把飞化的结论看得过重。',
  basis: '流派说明',
};

/** The transformations of the whole board: those of the birth year, then those of the palaces. */
export function readMutagens(board: ZiweiBoard): ReadingParagraph[] {
  return [...ofBirth(board), ...ofPalaces(board), ...flying(board, board.named.命宫), SCHOOLS_NOTE];
}

function ofBirth({ meta, mutagens, palaces }: ZiweiBoard): ReadingParagraph[] {
  const [yearStem] = meta.chineseDate;
  return mutagens.map(({ star, mutagen, palaceIndex }) => {
    const palace = palaces[palaceIndex];
    return {
      text: `${star}化${mutagen}，落在${labelOf(palace)}。${MUTAGEN_NATURE[mutagen]}；${MUTAGEN_IN_PALACE[mutagen][palace.name]}`,
      basis: `生年${yearStem}干四化：${star}化${mutagen}在${palaceText(palace)}`,
    };
  });
}

function ofPalaces({ palaces }: ZiweiBoard): ReadingParagraph[] {
  const found = palaces.flatMap((palace) =>
    selfMutagens(palace).map(({ star, mutagen }) => `${labelOf(palace)}${star}自化${mutagen}`),
  );
  if (found.length === 0) return [];
  return [
    {
      text: `本盘有${found.length}处自化：${joined(found)}。自化是宫干让本宫的星再化一次，飞星派认为这一宫的事起伏较快、来去都明显。`,
      basis: '各宫宫干四化落回本宫者（飞星派）',
    },
  ];
}
