import { toHansChars } from '@/base/script/simplified';
import { type DreamEntry, dreamBook } from './book';
import { DREAM_SYNONYMS, OTHER_THINGS } from './synonyms';

interface DreamHit extends DreamEntry {
  /** Up to 100; less than `NAMED` if the line only shares some characters with the search. */
  score: number;
}

/** From this score on a line holds what was searched for. */
export const NAMED = 54;

/** What the book calls otherwise counts a little less than what was typed. */
const SYNONYM_WEIGHT = 0.9;

/** The lines that fit what somebody dreamt, the best first; in either script. */
export function searchDreams(query: string, limit: number): DreamHit[] {
  const dreamt = dreamtIn(query);
  if (!dreamt) return [];
  const synonyms = DREAM_SYNONYMS.get(toHansChars(dreamt)) ?? [];
  const others = OTHER_THINGS.get(dreamt) ?? [];
  // Where the book's own words are known, shared characters tell nothing.
  const letters = synonyms.length > 0 ? [] : [...new Set(dreamt)];
  const hits: DreamHit[] = [];
  for (const entry of dreamBook.entries) {
    if (others.some((word) => entry.simplified.includes(word))) continue;
    const score = Math.max(
      scoreOf(dreamt, entry),
      scoreOfShared(letters, entry),
      ...synonyms.map((word) => SYNONYM_WEIGHT * scoreOf(word, entry)),
    );
    if (score > 0) hits.push({ ...entry, score: Math.round(score * 10) / 10 });
  }
  return hits.sort((a, b) => b.score - a.score || a.id - b.id).slice(0, limit);
}

/** The lines of a chapter, by its Traditional name. */
export function dreamsInCategory(name: string): DreamEntry[] {
  return dreamBook.entries.filter(({ category }) => category === name);
}

/** What was dreamt: the search without spaces, punctuation and the "I dreamt of" before it. */
export function dreamtIn(query: string): string {
  return query
    .replace(/[\s!"'(),\-.:;?[\]—“”…、。「」『』【】！（），．：；？]/g, '')
    .replace(/^[梦夢][见見到]?/, '');
}

function scoreOf(dreamt: string, entry: DreamEntry): number {
  return Math.max(
    scoreIn(entry.keySimplified, entry.simplified, dreamt),
    scoreIn(entry.key, entry.text, dreamt),
  );
}

function scoreIn(key: string, line: string, dreamt: string): number {
  if (key === dreamt) return 100;
  if (key.includes(dreamt)) return 90 - (key.length - dreamt.length) / 2;
  if (dreamt.length > 1 && dreamt.includes(key)) return 80;
  return line.includes(dreamt) ? 70 - (line.length - dreamt.length) / 2 : 0;
}

/** Two characters at least, since one by itself is in lines about anything. */
function scoreOfShared(letters: readonly string[], { key, keySimplified }: DreamEntry): number {
  const count = letters.length;
  const shared = letters.filter(
    (letter) => keySimplified.includes(letter) || key.includes(letter),
  ).length;
  return shared < Math.max(2, 0.6 * count) ? 0 : 10 + (40 * shared) / count;
}
