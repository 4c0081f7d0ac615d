import { boneParaphrases } from './paraphrases';
import verses from './verses.json';

/** The verses for one total weight. */
export interface BoneVerseRecord {
  /** In qian. */
  weight: number;
  label: string;
  /** Four lines; null where the copies contradict each other or the wording isn't certain. */
  verse: string[] | null;
  /** Ids of the sources that carry this wording. */
  agreeing: string[];
  /** False where copies in circulation word the verses differently. */
  crossLineage: boolean;
  variants: { lines: string[]; sources: string[] }[];
}

export interface BoneSource {
  title: string;
  note: string;
  fetchedAt: string | null;
  simplifiedBy: string;
  /** The pages or prints that the wording was compared with. */
  sources: { id: string; name: string; url: string }[];
  /** How the birth moment is read where customs differ. */
  conventions: Record<'year' | 'leapMonth' | 'lateZi' | 'male', string>;
}

/** The bone-weighing song, lightest weight first; scripts/data/boneVerses.mts makes the verses. */
export const boneSong: { source: BoneSource; verses: BoneVerseRecord[] } = {
  source: {
    title: '袁天罡称骨歌（民间流传本）',
    note: '称骨歌是民间歌谣，相传为唐代袁天罡所作，没有可靠的古本。歌诀由岚书录入；各本互相矛盾的、字句没有把握的，从缺。',
    fetchedAt: null,
    simplifiedBy: 'OpenCC 字典',
    sources: [],
    conventions: {
      year: '年按农历年的干支算，正月初一换年；春节以前出生的，算上一个农历年。',
      leapMonth: '闰月有两种算法：一种整月都按同名的月份，一种把下半月算作下一个月。默认用前一种。',
      lateZi: '夜里十一点到零点之间出生，默认按第二天取年、月、日；也有人不这样换日。',
      male: '收的是通行的男命歌。女命歌各本出入更大，没有收。',
    },
  },
  verses,
};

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
  const record = verses.find((each) => each.weight === weight);
  if (!record?.verse) return null;
  const paraphrases: Record<number, string> = boneParaphrases.verses;
  return {
    lines: record.verse,
    plain: paraphrases[weight] ?? '',
    hasVariants: !record.crossLineage,
  };
}
