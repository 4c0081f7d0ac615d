import type { PalaceName } from '@/lore/ziwei-engine/names';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { PALACE_LABEL } from './readings/texts/names';

/**
 * How a board is laid out, on the screen and on paper: four rows from the top left, with 巳 there and
 * 寅 at the bottom left. The four places in the middle have no palace.
 */
// biome-ignore format: a row of the board each
export const BOARD_PLACES: readonly (PalaceIndex | null)[] = [
  3, 4,    5,    6,
  2, null, null, 7,
  1, null, null, 8,
  0, 11,   10,   9,
];

/** What a board calls a palace, in the words of its readings: 命宫, 兄弟, 交友. */
export const boardName = (name: PalaceName): string => PALACE_LABEL[name].slice(0, 2);
