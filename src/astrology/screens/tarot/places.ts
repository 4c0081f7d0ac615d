import type { TarotSpread } from '@/astrology/tarot/draws';

/** A card's upper left corner, and whether it lies on its side. */
interface Place {
  x: number;
  y: number;
  across?: true;
}

/** How a spread lies on the table, in widths of a card. */
export interface TableLayout {
  width: number;
  height: number;
  places: readonly Place[];
}

/** As high as one and a half times its width. */
export const CARD_RATIO = 1.5;

/** A cross, with the crossing card low enough to leave the name under it in sight; beside it a row upwards. */
const CELTIC: TableLayout = {
  width: 4.83,
  height: 6.51,
  places: [
    { x: 1.33, y: 2.18 },
    { x: 1.08, y: 3.33, across: true },
    { x: 1.33, y: 0.51 },
    { x: 1.33, y: 4.5 },
    { x: 0, y: 2.5 },
    { x: 2.66, y: 2.5 },
    { x: 3.83, y: 5.01 },
    { x: 3.83, y: 3.34 },
    { x: 3.83, y: 1.67 },
    { x: 3.83, y: 0 },
  ],
};

const STEP = 1.12;

export function layoutOf({ id, positions }: TarotSpread): TableLayout {
  if (id === 'celtic') return CELTIC;
  return {
    width: (positions.length - 1) * STEP + 1,
    height: CARD_RATIO,
    places: positions.map((_, index) => ({ x: index * STEP, y: 0 })),
  };
}
