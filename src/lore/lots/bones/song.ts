import { boneParaphrases } from './paraphrases';
import verses from './verses.json';

/** The verses for one total weight. */
interface BoneVerseRecord {
  /** In qian. */
  weight: number;
  /** Four lines; null where the copies contradict each other or the wording isn't certain. */
  verse: readonly string[] | null;
  /** Copies in circulation word it differently. */
  hasVariants: boolean;
}

/** The bone-weighing song, lightest weight first; scripts/data/boneVerses.mts makes it. */
export const boneSong: readonly BoneVerseRecord[] = verses;

/** What the song says of a weight. */
export interface BoneVerse {
  /** Four; null where their wording isn't certain. */
  lines: readonly string[] | null;
  /** The same in plain words. */
  plain: string;
  /** Copies in circulation word these lines differently. */
  hasVariants: boolean;
}

/** Null where the copies contradict each other. */
export function verseOf(weight: number): BoneVerse | null {
  const record = boneSong.find((each) => each.weight === weight);
  const paraphrases: Record<number, string> = boneParaphrases.verses;
  const plain = paraphrases[weight];
  if (!record || !plain) return null;
  const { verse: lines, hasVariants } = record;
  return { lines, plain, hasVariants: lines !== null && hasVariants };
}
