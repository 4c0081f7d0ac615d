import type { BookId } from './library';

/** What lies open: a book at its contents, or one of its chapters. */
export interface BookPosition {
  bookId: BookId;
  chapterIndex?: number;
  /** The paragraph that the reader came for; -1 for the whole chapter. */
  paragraphIndex?: number;
}
