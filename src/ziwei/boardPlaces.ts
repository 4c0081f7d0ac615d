import type { PalaceIndex } from '@/ziwei-engine/palaceRing';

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
