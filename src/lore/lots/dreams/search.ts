import { searchable } from '@/base/script/simplified';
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

/** They name nothing that could be dreamt of. */
const LITTLE_WORDS =
  /东西|自己|[我你他她它们人谁个有没不在是被把给跟了着过的地得又还很都总一直突然拼命跑弄起来去回上下出到]/g;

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
 * The lines that fit what somebody dreamt, the best first; in either script. Those that have the very words
 * come before all others. Else they are about a thing that was dreamt of, and what was done with it tells
 * which come first. A deed by itself counts only where that is all that was told: who lost a phone isn't told
 * of lost shoes.
 */
export function searchDreams(
  query: string,
  { limit = 30, category }: DreamSearch = {},
): DreamHit[] {
  const dreamt = searchable(dreamtIn(query));
  const isSearched = (entry: DreamEntry) => !category || isIn(category, entry);
  const literal = linesWith(dreamt).filter(isSearched);
  const others = linesAbout(dreamt, isSearched).filter(
    ({ id }) => !literal.some((line) => line.id === id),
  );
  const fitting = [...literal, ...others];
  return (fitting.length > 0 ? fitting : linesNaming(dreamt).filter(isSearched)).slice(0, limit);
}

/** The lines that have these words, those first that are about nothing else. A single character is part of too many. */
function linesWith(text: string): DreamHit[] {
  const isAll = ({ keySimplified }: DreamEntry) => Number(keySimplified === text);
  return dreamBook.entries
    .filter((entry) => isAll(entry) || (text.length > 1 && entry.simplified.includes(text)))
    .sort((a, b) => isAll(b) - isAll(a))
    .map((entry) => ({ ...entry, score: 100 }));
}

/** The lines whose dream has this character, such as 月. It may be part of another word: they fit by half. */
function linesNaming(letter: string): DreamHit[] {
  return dreamBook.entries
    .filter(({ keySimplified }) => letter && keySimplified.includes(letter))
    .map((entry) => ({ ...entry, score: 50 }));
}

function linesAbout(dreamt: string, isSearched: (entry: DreamEntry) => boolean): DreamHit[] {
  const sought = subjectsOf(dreamt);
  const deed = [...sought.deeds.values()].join('');
  const told = [...dreamt.replace(LITTLE_WORDS, '')];
  const isDeed = sought.things.size === 0 && told.every((letter) => deed.includes(letter));
  const hits = LINES.filter(({ entry }) => isSearched(entry)).flatMap((line) => {
    const shared = [...sought.things].filter(([row]) => line.things.has(row));
    const done = [...sought.deeds].filter(([row]) => line.deeds.has(row));
    const about = rarity(isDeed ? done : shared);
    if (about === 0) return [];
    // A line about this alone says more than one that names it among others.
    const fit = rarity([...shared, ...done]) - line.things.size / 10;
    return { about, fit, entry: line.entry, score: share([...shared, ...done], dreamt) };
  });
  const best = Math.max(...hits.map(({ about }) => about));
  return hits
    .filter(({ about }) => about >= best / 2)
    .sort((a, b) => b.about - a.about || b.fit - a.fit || a.entry.id - b.entry.id)
    .map(({ entry, score }) => ({ ...entry, score }));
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
    .replace(/^.*(?:[梦夢][见見到]|做[梦夢])|^[梦夢]/, '');
}

/** The rows of falls, on land and into water. */
const FALLS = ['坠', '落水'].flatMap((word) => things.ofToday.get(word) ?? []);
const HEIGHT = /[天山树桥楼屋房墙]/;

/** What a search names. The book likes heights, but not for somebody who fell from one. */
export function subjectsOf(dreamt: string): { things: Named; deeds: Named } {
  const named = [...namedIn(dreamt, things.ofToday)];
  const isFall = (row: string) => FALLS.includes(row);
  const fell = named.some(([row]) => isFall(row));
  return {
    things: new Map(named.filter(([row, words]) => !fell || isFall(row) || !HEIGHT.test(words))),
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
