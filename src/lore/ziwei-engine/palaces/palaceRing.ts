import { type Branch, branchAt, ZHI } from '@/daily/calendar/ganZhi';

/** The palaces are counted by their branches, from 寅: 子 is 10 and 丑 is 11. */
export type PalaceIndex = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11;

/** With the branches or against them. */
export type Direction = 1 | -1;

/** One entry for each palace or for each branch. */
export type Twelve<T> = readonly [T, T, T, T, T, T, T, T, T, T, T, T];

/** The palaces form a ring: 12 is 0 again, and -1 is 11. */
export function fixIndex(place: number): PalaceIndex {
  return (((place % 12) + 12) % 12) as PalaceIndex;
}

/** The palace on a branch, or so many palaces on from there. */
export function palaceOn(branch: Branch, steps = 0): PalaceIndex {
  return fixIndex(ZHI.indexOf(branch) - 2 + steps);
}

export const branchOfPalace = (index: PalaceIndex): Branch => branchAt(index + 2);

/** Asks for the entry of each palace in turn. */
export function forPalaces<T>(entry: (index: PalaceIndex) => T): Twelve<T> {
  return Array.from({ length: 12 }, (_, index) =>
    entry(index as PalaceIndex),
  ) as unknown as Twelve<T>;
}

/** Lays twelve names around the ring, the first on a palace and the others after it or before it. */
export function around<T>(
  names: Twelve<T>,
  start: PalaceIndex,
  direction: Direction = 1,
): Twelve<T> {
  return forPalaces((index) => names[fixIndex(direction * (index - start))]);
}
