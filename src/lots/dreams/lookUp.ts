import { toHansChars } from '@/ui/text/script';
import type { DreamEntry } from './book';
import { FOLK_NOTES, type FolkNote } from './folkNotes';
import { dreamtIn, NAMED, searchDreams } from './search';

interface FoundDreams {
  /** What people say of it today, where many dream of it. */
  note: FolkNote | null;
  lines: readonly DreamEntry[];
}

const MOST_LINES = 60;

/**
 * What there is to tell somebody who dreamt this. Whole sentences are seldom in the book: the lines are
 * then those of the image that the note is about.
 */
export function lookUpDream(query: string): FoundDreams {
  const note = noteFor(toHansChars(dreamtIn(query)));
  const lines = searchDreams(query, MOST_LINES);
  const named = lines.filter(({ score }) => score >= NAMED);
  if (named.length > 0) return { note, lines: named };
  return { note, lines: note ? searchDreams(note.image, MOST_LINES) : lines };
}

/** The note with the longest word that was dreamt of, the earlier one of two. */
function noteFor(dreamt: string): FolkNote | null {
  let found: FolkNote | null = null;
  let longest = 0;
  for (const note of FOLK_NOTES) {
    const length = Math.max(...note.match.map((word) => (dreamt.includes(word) ? word.length : 0)));
    if (length > longest) {
      found = note;
      longest = length;
    }
  }
  return found;
}
