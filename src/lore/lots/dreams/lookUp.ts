import { toHansChars } from '@/base/script/simplified';
import type { DreamEntry } from './book';
import { FOLK_NOTES, type FolkNote } from './folkNotes';
import { dreamtIn, NAMED, searchDreams } from './search';
import { DREAM_SYNONYMS } from './synonyms';

interface FoundDreams {
  /** What people say of it today, where many dream of it. */
  note: FolkNote | null;
  lines: readonly DreamEntry[];
}

const MOST_LINES = 60;

/**
 * What there is to tell somebody who dreamt this. Whole sentences are seldom in the book: the lines are
 * then those of the image that the sentence names.
 */
export function lookUpDream(query: string): FoundDreams {
  const dreamt = toHansChars(dreamtIn(query));
  const word = longestIn(
    dreamt,
    FOLK_NOTES.flatMap(({ match }) => match),
  );
  const note = FOLK_NOTES.find(({ match }) => word && match.includes(word)) ?? null;
  const lines = searchDreams(query, MOST_LINES);
  const named = lines.filter(({ score }) => score >= NAMED);
  if (named.length > 0) return { note, lines: named };
  const image = note?.image ?? longestIn(dreamt, [...DREAM_SYNONYMS.keys()]);
  return { note, lines: image ? searchDreams(image, MOST_LINES) : lines };
}

/** The longest of the words that a text holds, the earlier one of two. */
function longestIn(text: string, words: readonly string[]): string | undefined {
  return words
    .filter((word) => text.includes(word))
    .sort((a, b) => b.length - a.length)
    .at(0);
}
