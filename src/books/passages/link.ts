import type { Stem, StemBranch } from '@/calendar/ganZhi';
import type { BookId } from '../library';

/** A place in a book that speaks of a fact of a chart. */
export interface PassageLink extends Finding {
  bookId: BookId;
  bookTitle: string;
  chapterIndex: number;
  chapterTitle: string;
}

/** What a rule finds in a chapter. */
export interface Finding {
  topic: Topic;
  /** The pillar, stem, branch or ten god; of an hour as in 甲日甲子时. */
  key: string;
  /** -1 for the whole chapter. */
  paragraphIndex: number;
  /** Over the passage. */
  heading: string;
  /** The words by which it was found. */
  matched: string;
  excerpt: string;
  /** Holds for births on days of these stems only. */
  dayStems?: readonly Stem[];
  /** Holds for births in this hour only. */
  hourPillar?: StemBranch;
}

export const TOPICS = ['日柱', '时柱', '日干', '月令', '十神'] as const;

export type Topic = (typeof TOPICS)[number];

const LONGEST_EXCERPT = 60;

export function excerptOf(text: string, from = 0): string {
  return [...text.slice(from).replaceAll('\n', ' ')].slice(0, LONGEST_EXCERPT).join('');
}
