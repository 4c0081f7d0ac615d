import type { Lang } from '@/base/language/lang';
import { drawn, type RandomSource } from '@/base/random';

/** One lot in one script. */
export interface LotText {
  /** Its heading in whole: "第八籤　甲辛　上上". */
  header: string;
  /** What the heading names beside the number, the rank last. */
  marks: readonly string[];
  /** Some sets, and a few lots, have none. */
  rank: string | null;
  /** Titles of the old stories that belong to the lot. */
  story?: readonly string[];
  /** Empty where the old texts haven't been imported. */
  poem: readonly string[];
  /** Commentaries, some without a heading; a paragraph is a list of lines. */
  sections: readonly { heading: string | null; paragraphs: readonly (readonly string[])[] }[];
  /** Headings of commentaries that are left out, since their wording isn't certain. */
  missingSections?: readonly string[];
}

/** What a lot says, in plain words of our own. */
export interface LotParaphrase {
  number: number;
  plain: string;
  /** The old stories that the lot alludes to. */
  story?: string;
  advice: string;
  topics: readonly { topic: string; text: string }[];
}

/** All that is written on the lots of a set. */
export interface LotSetTexts {
  /** The work, and who wrote it down. */
  source: Readonly<Record<Lang, string>>;
  /** From the first on, without a gap. */
  lots: readonly { number: number; text: LotText; simplified: LotText }[];
  /** Of some lots there may be none. */
  paraphrases: readonly LotParaphrase[];
}

/** A lot as it is read. */
export interface LotView {
  number: number;
  header: string;
  rank: string | null;
  marks: readonly string[];
  story: readonly string[];
  poem: readonly string[];
  sections: readonly { title: string | null; paragraphs: readonly (readonly string[])[] }[];
  missingSections: readonly string[];
  /** Always in Simplified characters. */
  plain: LotParaphrase | null;
}

/** The lot with this number, in the characters of the source or in Simplified ones. */
export function lotOf(
  { lots, paraphrases }: LotSetTexts,
  number: number,
  script: 'hans' | 'hant' = 'hans',
): LotView | null {
  const lot = lots[number - 1];
  if (!lot) return null;
  const text = script === 'hant' ? lot.text : lot.simplified;
  const { header, marks, rank, story = [], poem, missingSections = [] } = text;
  return {
    number,
    header,
    marks,
    rank,
    story,
    poem,
    sections: text.sections.map(({ heading, paragraphs }) => ({ title: heading, paragraphs })),
    missingSections,
    plain: paraphrases.find((each) => each.number === number) ?? null,
  };
}

/** The number of a lot drawn at random. */
export function drawLot({ lots }: LotSetTexts, random?: RandomSource): number {
  return drawn(lots.length, random) + 1;
}
