import type { Hexagram } from '../hexagrams';
import { type ClassicHexagram, classics, type LineText, type Passage } from './classics';
import { type Gloss, glosses } from './glosses';

/** What the Book of Changes says of a hexagram, and what that means today. */
export interface HexagramText extends Gloss, Pick<ClassicHexagram, 'guaCi' | 'tuan' | 'yao'> {
  /** The great image; the small ones stand with their lines. */
  xiang: Passage;
}

export function hexagramText(hexagram: Hexagram): HexagramText {
  const { guaCi, tuan, daXiang, yao } = classicOf(hexagram);
  const gloss = glosses[hexagram.short];
  if (!gloss) throw new Error(`there is no gloss for ${hexagram.short}`);
  return { guaCi, tuan, xiang: daXiang, yao, ...gloss };
}

/**
 * What the book says of the lines that change from one hexagram to the other, from the bottom up. Where
 * all six do, the first two hexagrams have one text for the whole: 用九 and 用六.
 */
export function movingLineTexts(from: Hexagram, to: Hexagram): LineText[] {
  const { yao } = classicOf(from);
  const moving = yao.filter((_, index) => from.lines[index] !== to.lines[index]);
  const whole = yao[6];
  return whole && moving.length === 6 ? [whole] : moving;
}

function classicOf({ short, lines }: Hexagram): ClassicHexagram {
  const classic = classics.find((each) => each.lines === lines);
  if (!classic) throw new Error(`there is no text for ${short}`);
  return classic;
}
