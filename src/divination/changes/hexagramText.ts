import type { ReadingParagraph } from '@/readingParagraph';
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
  const classic = classics.hexagrams.find((each) => each.lines === lines);
  const gloss = glosses.hexagrams[short as keyof typeof glosses.hexagrams];
  if (!classic) throw new Error(`the classic has no ${short}`);
  return { guaCi: classic.guaCi, xiang: classic.daXiang, ...gloss };
}

/** The paragraph with which every reading tells what was cast. */
export function tellPrimary(ben: Hexagram): ReadingParagraph {
  const { plain, tip } = hexagramText(ben);
  return {
    text: `本卦「${ben.name}」的意思：${plain}换句话说，${tip}`,
    basis: `《周易》${ben.short}卦卦辞、大象；白话为岚书自撰`,
  };
}
