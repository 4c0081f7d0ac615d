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
  /** Four. */
  lines: readonly string[];
  /** The same in plain words. */
  plain: string;
  /** Copies in circulation word it differently. */
  hasVariants: boolean;
}

/** Null where the song has no certain wording for the weight. */
export function verseOf(weight: number): BoneVerse | null {
  const record = boneSong.find((each) => each.weight === weight);
  if (!record?.verse) return null;
  const paraphrases: Record<number, string> = boneParaphrases.verses;
  return {
    lines: record.verse,
    plain: paraphrases[weight] ?? '',
    hasVariants: record.hasVariants,
  };
}
