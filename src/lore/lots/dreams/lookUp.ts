import { searchable } from '@/base/script/simplified';
import type { DreamEntry } from './book';
import { FOLK_NOTES, type FolkNote } from './folkNotes';
import { dreamtIn, rarity, searchDreams, subjectsOf } from './search';

interface FoundDreams {
  /** What people say of it today, where many dream of it. */
  note: FolkNote | null;
  lines: readonly DreamEntry[];
}

const MOST_LINES = 60;

/** What there is to tell somebody who dreamt this. */
export function lookUpDream(query: string): FoundDreams {
  const note = noteOn(searchable(dreamtIn(query)));
  const linesOn = (dream: string) => searchDreams(dream, { limit: MOST_LINES });
  const lines = linesOn(query);
  // The book knows what it is to be chased, if not by whom.
  return { note, lines: note && lines.length === 0 ? linesOn(note.image) : lines };
}

/** Of the notes on what was dreamt the one that tells most. */
function noteOn(dreamt: string): FolkNote | null {
  const sought = subjectsOf(dreamt);
  const fitting = FOLK_NOTES.map((note) => {
    const image = subjectsOf(note.image);
    const fits =
      [...image.things.keys()].every((row) => sought.things.has(row)) &&
      [...image.deeds.keys()].every((row) => sought.deeds.has(row));
    return { note, told: fits ? rarity(image.things) + rarity(image.deeds) / 10 : 0 };
  });
  const best = fitting.reduce((a, b) => (b.told > a.told ? b : a));
  return best.told > 0 ? best.note : null;
}
