import type { Element } from '@/daily/calendar/ganZhi';

/** The nine palaces by the numbers of the magic square, which give 15 in every direction. */
export type PalaceNumber = OuterPalace | 5;
/** All but the centre, which has no star, door or god of its own. */
export type OuterPalace = 1 | 2 | 3 | 4 | 6 | 7 | 8 | 9;

/** As the plate is drawn: the south at the top, the east at the left. */
export const GRID: readonly (readonly PalaceNumber[])[] = [
  [4, 9, 2],
  [3, 5, 7],
  [8, 1, 6],
];

/** The outer palaces clockwise from the north, as stars, doors and gods go round. */
export const RING: readonly OuterPalace[] = [1, 8, 3, 4, 9, 2, 7, 6];

interface PalaceInfo {
  /** Its trigram and number, 坎一. */
  label: string;
  direction: string;
  element: Element;
}

export const PALACES: Readonly<Record<PalaceNumber, PalaceInfo>> = {
  1: { label: '坎一', direction: '正北', element: '水' },
  2: { label: '坤二', direction: '西南', element: '土' },
  3: { label: '震三', direction: '正东', element: '木' },
  4: { label: '巽四', direction: '东南', element: '木' },
  5: { label: '中五', direction: '中央', element: '土' },
  6: { label: '乾六', direction: '西北', element: '金' },
  7: { label: '兑七', direction: '正西', element: '金' },
  8: { label: '艮八', direction: '东北', element: '土' },
  9: { label: '离九', direction: '正南', element: '火' },
};

/** The palace so many numbers on; 9 is followed by 1. */
export function palaceAfter(palace: PalaceNumber, steps: number): PalaceNumber {
  return (((((palace - 1 + steps) % 9) + 9) % 9) + 1) as PalaceNumber;
}

/** What belongs to the centre lodges in the southwest. */
export const lodged = (palace: PalaceNumber): OuterPalace => (palace === 5 ? 2 : palace);
