import type { TarotSpread } from '@/lore/astrology/tarot/draws';

/** A card's upper left corner. */
interface Place {
  x: number;
  y: number;
  /** It lies on its side. */
  across?: true;
  /** How much of its lower end lies under another card. */
  covered?: number;
}

/** How a spread lies on the table, in widths of a card. */
interface TableLayout {
  width: number;
  height: number;
  places: readonly Place[];
}

/** As high as that many times its width. */
export const CARD_RATIO = 1.4;

const GAP = 0.12;
/** Has room for a label on the edge of the lower card. */
const ROW = CARD_RATIO + 0.17;

export function layoutOf({ id, positions }: TarotSpread): TableLayout {
  if (id === 'celtic') return CELTIC;
  return {
    width: positions.length * (1 + GAP) - GAP,
    height: CARD_RATIO,
    places: positions.map((_, index) => ({ x: index * (1 + GAP), y: 0 })),
  };
}

/**
 * A cross, and beside it a row that goes upwards. The second card lies low across the first, so that
 * both can be read.
 */
const CELTIC = celticLayout();

function celticLayout(): TableLayout {
  const height = 3 * ROW + CARD_RATIO;
  const covered = 0.3;
  const cross = 2 * ROW + 1 - covered + CARD_RATIO;
  const top = (height - cross) / 2;
  const middle = (height - CARD_RATIO) / 2;
  // The card that lies across reaches out to the columns beside it.
  const column = (1 + CARD_RATIO) / 2 + 0.08;
  const row = 2 * column + 1 + GAP;
  return {
    width: row + 1,
    height,
    places: [
      { x: column, y: top + ROW, covered },
      { x: column - (CARD_RATIO - 1) / 2, y: top + ROW + CARD_RATIO - covered, across: true },
      { x: column, y: top },
      { x: column, y: top + cross - CARD_RATIO },
      { x: 0, y: middle },
      { x: 2 * column, y: middle },
      { x: row, y: 3 * ROW },
      { x: row, y: 2 * ROW },
      { x: row, y: ROW },
      { x: row, y: 0 },
    ],
  };
}
