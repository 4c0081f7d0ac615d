import type { BookId } from './library';

/** What lies open: a book at its contents, or one of its chapters. */
export interface BookPosition {
  bookId: BookId;
  chapterIndex?: number;
  /** The paragraph that the reader came for; -1 for the whole chapter. */
  paragraphIndex?: number;
  /** What was searched for in it. */
  found?: FoundWords;
}

/** The place of words in a paragraph, counted in characters: in both scripts it has as many. */
export interface FoundWords {
  from: number;
  to: number;
  /** How far down the paragraph they stand, from 0 to 1. */
  depth: number;
}
