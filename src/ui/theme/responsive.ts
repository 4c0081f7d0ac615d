import { useWindowDimensions } from 'react-native';

/** The narrowest window that gets two panes. */
export const WIDE_MIN_WIDTH = 680;
/** The widest content in one column, and in two panes. */
export const COMPACT_MAX_WIDTH = 760;
export const WIDE_MAX_WIDTH = 1120;

const SIDES = 40;
const GAP = 18;

/** The width of each of so many boxes in a row. As phones round, seven times a seventh can be too much. */
export const shareOfRow = (boxes: number) => `${99.99 / boxes}%` as const;

export interface LayoutMode {
  wide: boolean;
  columns: 1 | 2;
  orientation: 'landscape' | 'portrait';
  maxContentWidth: number;
  paneWidths: { left: number; right: number } | null;
}

/** How a window of this size lays its content out; a size that makes no sense counts as a phone's. */
export function layoutMode(width: number, height: number): LayoutMode {
  const w = width > 0 && Number.isFinite(width) ? width : 390;
  const h = height > 0 && Number.isFinite(height) ? height : 844;
  const orientation = w > h ? 'landscape' : 'portrait';
  if (w < WIDE_MIN_WIDTH) {
    return {
      wide: false,
      columns: 1,
      orientation,
      maxContentWidth: COMPACT_MAX_WIDTH,
      paneWidths: null,
    };
  }
  const inner = Math.min(w, WIDE_MAX_WIDTH) - SIDES - GAP;
  const left = Math.round(inner * 0.52);
  return {
    wide: true,
    columns: 2,
    orientation,
    maxContentWidth: WIDE_MAX_WIDTH,
    paneWidths: { left, right: Math.max(240, inner - left) },
  };
}

export function useResponsive(): LayoutMode & { width: number; height: number } {
  const { width, height } = useWindowDimensions();
  return { width, height, ...layoutMode(width, height) };
}
