import { type LifeStage, stageAt } from '@/lore/pillars/ages';
import type { MajorStar, MinorStar, PalaceName } from '@/lore/ziwei-engine/names';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { oppositePalace, type ZiweiBoard, type ZiweiPalace } from '../board';
import { BRIGHTNESS } from './texts/brightness';
import { MAJOR_STAR } from './texts/majorStars';
import { MASTER_TRAITS } from './texts/minorStars';
import { PALACE_LABEL } from './texts/names';

/** How readings name what stands on a board. */

type NamedStar = Pick<ZiweiPalace['majorStars' | 'minorStars'][number], 'name' | 'brightness'>;

/** How far in life the person is on the day that is looked at. */
export const stageOf = ({ on }: ZiweiBoard): LifeStage => stageAt(on.nominalAge);

/** They tell of a partner, children, money and work, and so a child has nothing to read in them. */
const OF_THE_GROWN: readonly PalaceName[] = ['夫妻', '子女', '财帛', '官禄'];

export const isForLater = ({ name }: ZiweiPalace, stage: LifeStage): boolean =>
  stage === 'child' && OF_THE_GROWN.includes(name);

/** A paragraph, and the palace of which it speaks, if it is a single one. */
export interface PalaceParagraph extends ReadingParagraph {
  palace?: ZiweiPalace;
}

/** Leaves out what a child is too young for, and says so once: five blanks would look like a form. */
export function inTime(
  paragraphs: readonly PalaceParagraph[],
  stage: LifeStage,
): ReadingParagraph[] {
  const later = paragraphs.filter(({ palace }) => palace && isForLater(palace, stage));
  if (later.length === 0) return [...paragraphs];
  const palaces = new Set(later.map(({ palace }) => palace && labelOf(palace)));
  return [
    ...paragraphs.filter((paragraph) => !later.includes(paragraph)),
    {
      text: `落在${[...palaces].join('、')}的，说的是大人的事，长大以后再看。`,
      basis: later.map(({ basis }) => basis).join('；'),
    },
  ];
}

export const labelOf = ({ name }: ZiweiPalace): string => PALACE_LABEL[name];

/** 交友宫（午） */
export const palaceText = (palace: ZiweiPalace): string =>
  `${labelOf(palace)}（${palace.earthlyBranch}）`;

export const joined = (names: readonly string[]): string => names.join('、');

export const namesOf = (stars: readonly NamedStar[]): string =>
  joined(stars.map(({ name }) => name));

/** 紫微（入庙） */
const starText = ({ name, brightness }: NamedStar): string =>
  brightness ? `${name}（${BRIGHTNESS[brightness].label}）` : name;

/** The major stars by which a palace is read. An empty one borrows those that stand opposite. */
export const rulersOf = (board: ZiweiBoard, palace: ZiweiPalace): ZiweiPalace['majorStars'] =>
  palace.majorStars.length > 0 ? palace.majorStars : oppositePalace(board, palace).majorStars;

/** Where they stand: 紫微（入庙）在田宅宫（辰） */
export function rulersText(
  board: ZiweiBoard,
  palace: ZiweiPalace,
  describe: (star: ZiweiPalace['majorStars'][number]) => string = starText,
  rulers = rulersOf(board, palace),
): string {
  const stars = joined(rulers.map((star) => describe(star)));
  return palace.majorStars.length > 0
    ? `${stars}在${palaceText(palace)}`
    : `${palaceText(palace)}空宫，借对宫${labelOf(oppositePalace(board, palace))}的${stars}，力量打个折扣`;
}

/** Two traits of a star that can rule a life: 有主见、要体面 */
export function traitsOf(star: MajorStar | MinorStar): string {
  return star in MAJOR_STAR ? MAJOR_STAR[star as MajorStar].traits : (MASTER_TRAITS[star] ?? '');
}
