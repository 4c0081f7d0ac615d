/*
 * Gathers what the board's transformations say into one flat list of paragraphs. Those of the
 * birth year come first, matched to palaces by index and worded for the stage of life. A tally of
 * self-transformations follows, then the flights out of the life palace, and last a fixed note on
 * which school holds which view. The tally and the flights may be empty and then leave no gap.
 */
import { stemOf } from '@/daily/calendar/ganZhi';
import { type LifeStage, toldAt } from '@/lore/pillars/ages';
import type { ZiweiBoard } from '@/lore/ziwei/board';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { MUTAGEN_IN_PALACE } from '../texts/mutagens';
import { inTime, joined, labelOf, palaceText } from '../words';
import { flying, selfMutagens } from './flying';

const SCHOOLS_NOTE: ReadingParagraph = {
  text: '生年四化各派都看；宫干飞化和自化是飞星派（四化派）的看法，三合派一般不单独论。两样可以并着看，飞化的话听个三分就好。',
  basis: '流派说明',
};

/** The transformations of the whole board: those of the birth year, then those of the palaces. */
export function readMutagens(board: ZiweiBoard, stage: LifeStage): ReadingParagraph[] {
  return [
    ...ofBirth(board, stage),
    ...ofPalaces(board),
    ...flying(board, board.named.命宫, stage),
    SCHOOLS_NOTE,
  ];
}

function ofBirth({ meta, mutagens, palaces }: ZiweiBoard, stage: LifeStage): ReadingParagraph[] {
  const yearStem = stemOf(meta.year);
  const basis = `生年${yearStem}干四化`;
  return [
    {
      text: '出生那年的天干，给四颗星各派了一样差事：禄是顺手，权是做主，科是名声，忌是放不下。派到哪一宫，哪一宫的事就显眼。',
      basis,
    },
    ...inTime(
      mutagens.map(({ star, mutagen, palaceIndex }) => {
        // `palaceIndex` is a position in `palaces`, so that array has to stay in index order.
        const palace = palaces[palaceIndex];
        return {
          palace,
          text: `${star}化${mutagen}在${labelOf(palace)}：${toldAt(stage, MUTAGEN_IN_PALACE[mutagen][palace.name])}`,
          basis: `${basis}：${star}化${mutagen}在${palaceText(palace)}`,
        };
      }),
      stage,
    ),
  ];
}

function ofPalaces({ palaces }: ZiweiBoard): ReadingParagraph[] {
  // The count is of stars, not palaces: one palace with two self-transformations and another with
  // one make 3处.
  const found = palaces.flatMap((palace) =>
    selfMutagens(palace).map(({ star, mutagen }) => `${labelOf(palace)}${star}自化${mutagen}`),
  );
  if (found.length === 0) return [];
  return [
    {
      text: `有的宫，宫干把自己宫里的星又化了一次，叫自化，那里的事来得快，去得也快。这张盘有${found.length}处：${joined(found)}。`,
      basis: '各宫宫干四化落回本宫者（飞星派）',
    },
  ];
}
