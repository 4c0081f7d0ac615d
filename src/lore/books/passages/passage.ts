import { firstCharacters } from '@/base/language/characters';
import type { Stem, StemBranch } from '@/daily/calendar/ganZhi';
import type { BookId, ClassicsChapter } from '../library';

/** A place in a book that speaks of a fact of a chart. */
export interface Passage extends Finding {
  bookId: BookId;
  bookTitle: string;
  chapterIndex: number;
  chapterTitle: string;
}

/** A passage with its first words. */
export interface PassageLink extends Passage {
  excerpt: string;
  /** The excerpt is as its source writes it. */
  isOriginal: boolean;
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
  /** The character of the paragraph with which the passage begins, where that isn't the first one. */
  from?: number;
  /** Holds for births on days of these stems only. */
  dayStems?: readonly Stem[];
  /** Holds for births in this hour only. */
  hourPillar?: StemBranch;
}

export const TOPICS = ['日柱', '时柱', '日干', '月令', '十神'] as const;

export type Topic = (typeof TOPICS)[number];

const LONGEST_EXCERPT = 60;

/** What a passage begins with; a heading stands before the words that follow it. */
export function excerptOf(
  { paragraphs }: ClassicsChapter,
  { paragraphIndex, from = 0 }: Pick<Finding, 'paragraphIndex' | 'from'>,
): string {
  const start = Math.max(0, paragraphIndex);
  const { kind, text = '' } = paragraphs[start] ?? {};
  const next = kind === 'heading' && firstUnder(paragraphs.slice(start + 1));
  const passage = next ? `${text}：${next.text}` : [...text].slice(from).join('');
  return firstCharacters(passage.replaceAll('\n', ' '), LONGEST_EXCERPT);
}

/** The first text under a heading. A note on the heading stands in for it only where there is no other. */
function firstUnder(following: ClassicsChapter['paragraphs']) {
  let note: (typeof following)[number] | undefined;
  for (const paragraph of following) {
    if (paragraph.kind === 'note') note ??= paragraph;
    else if (paragraph.kind !== 'heading') return paragraph;
    else if (note) return note;
  }
  return note;
}
