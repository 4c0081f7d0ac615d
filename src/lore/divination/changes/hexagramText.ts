import type { Hexagram } from '../hexagrams';
import { classics, type Passage } from './classics';
import { type Gloss, glosses } from './glosses';

/** What the Book of Changes says of a hexagram, and what that means today. */
export interface HexagramText extends Gloss {
  /** The judgement. */
  guaCi: Passage;
  /** The great image. */
  xiang: Passage;
}

export function hexagramText({ short, lines }: Hexagram): HexagramText {
  const classic = classics.find((each) => each.lines === lines);
  const gloss = glosses[short];
  if (!classic || !gloss) throw new Error(`there is no text for ${short}`);
  return { guaCi: classic.guaCi, xiang: classic.daXiang, ...gloss };
}
