import hexagrams from './classics.json';

/** A passage in Traditional characters and in Simplified ones. */
export interface Passage {
  trad: string;
  hans: string;
}

export interface LineText extends Passage {
  /** 初九, 六二 and so on; 用九 and 用六 follow the lines of the first two hexagrams. */
  title: string;
  /** The small image: the commentary on the line. */
  xiaoXiang?: Passage;
}

export interface ClassicHexagram {
  order: number;
  name: string;
  fullName: string;
  /** From the bottom up, 1 for a yang line. */
  lines: string;
  /** The judgement, without the hexagram's name before it. */
  guaCi: Passage;
  /** The commentary on it. */
  tuan: Passage;
  /** The great image: the picture of the whole hexagram. */
  daXiang: Passage;
  yao: LineText[];
  /** Readings that other editions have. */
  notes: string[];
}

/**
 * The Book of Changes as it has been handed down, in its order. The text is kept in
 * scripts/data/bookOfChanges.txt, from which the JSON is made.
 */
export const classics: readonly ClassicHexagram[] = hexagrams;
