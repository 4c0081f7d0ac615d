import { byLines, type Hexagram } from './hexagrams';

/** A line as it is cast: 7 and 9 are yang, 6 and 8 yin, and 6 and 9 are about to turn. */
export type LineValue = 6 | 7 | 8 | 9;

/** What the six places are called, from the bottom up: the first line is 初爻. */
export const LINE_PLACES = ['初', '二', '三', '四', '五', '上'] as const;

export const isMoving = (value: LineValue): boolean => value === 6 || value === 9;

/** The hexagram of six values, from the bottom up. */
export function hexagramOf(values: readonly LineValue[]): Hexagram {
  return byLines(values.map((value) => value % 2).join(''));
}

/** The values of a hexagram in which one line moves, 1 to 6, or none. */
export function valuesOf({ lines }: Hexagram, moving?: number): LineValue[] {
  return [...lines].map((line, index) => {
    if (index + 1 === moving) return line === '1' ? 9 : 6;
    return line === '1' ? 7 : 8;
  });
}
