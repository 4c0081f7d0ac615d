import type { Element } from '@/daily/calendar/ganZhi';

interface TrigramRow {
  element: Element;
  /** What it is in nature; the names of hexagrams are put together from these. */
  image: string;
  /** From the bottom up, 1 for a yang line. */
  lines: string;
}

/** In the order of Former Heaven, in which they are counted from 1 to 8. */
export const TRIGRAMS = {
  乾: { element: '金', image: '天', lines: '111' },
  兑: { element: '金', image: '泽', lines: '110' },
  离: { element: '火', image: '火', lines: '101' },
  震: { element: '木', image: '雷', lines: '100' },
  巽: { element: '木', image: '风', lines: '011' },
  坎: { element: '水', image: '水', lines: '010' },
  艮: { element: '土', image: '山', lines: '001' },
  坤: { element: '土', image: '地', lines: '000' },
} as const satisfies Record<string, TrigramRow>;

export type TrigramName = keyof typeof TRIGRAMS;

export const TRIGRAM_NAMES = Object.keys(TRIGRAMS) as TrigramName[];

/** 巽木 */
export function withElement(trigram: TrigramName): string {
  return trigram + TRIGRAMS[trigram].element;
}
