import { toHansChars } from '@/ui/text/script';
import { type DreamEntry, dreamBook } from './book';
import { DREAM_SYNONYMS } from './synonyms';

export interface DreamHit extends DreamEntry {
  /** Up to 100; below 60 a line only shares some characters with the search. */
  score: number;
}

/** What the book calls otherwise counts a little less than what was typed. */
const SYNONYM_WEIGHT = 0.9;

/** The lines that fit what somebody dreamt, the best first. */
export function searchDreams(query: string, limit = 30): DreamHit[] {
  const sought = dreamtIn(query);
  if (!sought) return [];
  const synonyms = DREAM_SYNONYMS[toHansChars(sought)] ?? [];
  const hits: DreamHit[] = [];
  for (const entry of dreamBook.entries) {
    const forms = [sought, ...synonyms];
    if (synonyms.length > 0 && !forms.some((form) => holds(entry, form))) continue;
    const score = Math.max(
      scoreOf(sought, entry),
      ...synonyms.map((synonym) => SYNONYM_WEIGHT * scoreOf(synonym, entry)),
    );
    if (score > 0) hits.push({ ...entry, score: Math.round(score * 10) / 10 });
  }
  return hits.sort((a, b) => b.score - a.score || a.id - b.id).slice(0, limit);
}

/** The lines of a chapter by its Traditional name. */
export function dreamsInCategory(name: string): DreamEntry[] {
  return dreamBook.entries.filter(({ category }) => category === name);
}

/** A search without spaces, punctuation and the "I dreamt of" that it begins with. */
export function dreamtIn(query: string): string {
  return query
    .replace(/[\s!"'(),\-.:;?[\]—“”…、。「」『』【】！（），．：；？]/g, '')
    .replace(/^(梦见|夢見|梦到|夢到|梦|夢)/, '');
}

function holds({ simplified, text }: DreamEntry, form: string): boolean {
  return simplified.includes(form) || text.includes(form);
}

function scoreOf(form: string, entry: DreamEntry): number {
  return Math.max(
    scoreIn(form, entry.keySimplified, entry.simplified),
    scoreIn(form, entry.key, entry.text),
  );
}

function scoreIn(form: string, key: string, line: string): number {
  if (key === form) return 100;
  if (key.includes(form)) return 90 - (key.length - form.length) / 2;
  if (form.length > 1 && form.includes(key)) return 80;
  if (line.includes(form)) return 70 - (line.length - form.length) / 2;
  const letters = [...new Set(form)];
  if (letters.length < 2) return 0;
  const shared = letters.filter((letter) => line.includes(letter)).length;
  const least = letters.length <= 3 ? Math.ceil(letters.length / 2) : Math.max(2, Math.ceil(0.6 * letters.length));
  return shared < least ? 0 : 10 + (40 * shared) / letters.length;
}
