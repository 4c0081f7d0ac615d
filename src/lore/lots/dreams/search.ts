import { toHansChars } from '@/base/script/simplified';
import { type DreamEntry, dreamBook } from './book';
import { deeds, type Named, namedIn, things } from './words';

interface DreamHit extends DreamEntry {
  /** How much of what was typed the line is about, up to 100. */
  score: number;
}

interface DreamSearch {
  limit?: number;
  /** The only chapter to search, by its name in either script. */
  category?: string;
}

const LINES = dreamBook.entries.map((entry) => ({
  entry,
  things: namedIn(entry.keySimplified, things.ofBook),
  deeds: namedIn(entry.keySimplified, deeds.ofBook),
}));

/** How many lines are about a thing or a deed. */
const COUNTS = new Map<string, number>();
for (const row of LINES.flatMap((line) => [...line.things.keys(), ...line.deeds.keys()])) {
  COUNTS.set(row, (COUNTS.get(row) ?? 0) + 1);
}

/**
 * The lines that fit what somebody dreamt, the best first; in either script. They are about a thing that
 * was dreamt of, and what was done with it tells which come first. Deeds by themselves count only where no
 * thing is named: who lost a phone isn't told of lost shoes.
 */
export function searchDreams(
  query: string,
  { limit = 30, category }: DreamSearch = {},
): DreamHit[] {
  const dreamt = toHansChars(dreamtIn(query));
  const sought = subjectsOf(dreamt);
  const isSearched = (entry: DreamEntry) => !category || isIn(category, entry);
  const hits = LINES.filter(({ entry }) => isSearched(entry)).flatMap((line) => {
    const shared = [...sought.things].filter(([row]) => line.things.has(row));
    const done = [...sought.deeds].filter(([row]) => line.deeds.has(row));
    const about = rarity(sought.things.size > 0 ? shared : done);
    if (about === 0) return [];
    // A line about this alone says more than one that names it among others.
    const fit = rarity([...shared, ...done]) - line.things.size / 10;
    return { about, fit, entry: line.entry, score: share([...shared, ...done], dreamt) };
  });
  if (hits.length === 0) return linesWith(dreamt).filter(isSearched).slice(0, limit);
  const best = Math.max(...hits.map(({ about }) => about));
  return hits
    .filter(({ about }) => about >= best / 2)
    .sort((a, b) => b.fit - a.fit || a.entry.id - b.entry.id)
    .slice(0, limit)
    .map(({ entry, score }) => ({ ...entry, score }));
}

/** For whoever types the book's own words. */
function linesWith(text: string): DreamHit[] {
  const lines = dreamBook.entries.filter(({ simplified }) => text && simplified.includes(text));
  return lines.map((entry) => ({ ...entry, score: 100 }));
}

/** The lines of a chapter, by its name in either script. */
export function dreamsInCategory(name: string): DreamEntry[] {
  return dreamBook.entries.filter((entry) => isIn(name, entry));
}

const isIn = (name: string, { category, categorySimplified }: DreamEntry): boolean =>
  name === category || name === categorySimplified;

/** What was dreamt: the search without spaces, punctuation and the "last night I dreamt of" before it. */
export function dreamtIn(query: string): string {
  return query
    .replace(/[\s!"'(),\-.:;?[\]—“”…、。「」『』【】！（），．：；？]/g, '')
    .replace(/^.*[梦夢][见見到]|^[梦夢]/, '');
}

/** What a search names. */
export function subjectsOf(dreamt: string): { things: Named; deeds: Named } {
  return {
    things: namedIn(dreamt, things.ofToday),
    deeds: namedIn(dreamt, deeds.ofToday),
  };
}

/** The fewer lines are about something, the more it tells. */
export function rarity(named: Iterable<readonly [row: string, words: string]>): number {
  return [...named].reduce(
    (sum, [row]) => sum + Math.log(dreamBook.entries.length / (COUNTS.get(row) ?? 1)),
    0,
  );
}

/** 子 only makes a word of 镜 or 兔. */
function share(named: readonly (readonly [row: string, words: string])[], dreamt: string): number {
  const words = new Set(named.map(([, word]) => word).join(''));
  const letters = [...dreamt].filter((letter) => letter !== '子');
  return Math.round((100 * letters.filter((letter) => words.has(letter)).length) / letters.length);
}
