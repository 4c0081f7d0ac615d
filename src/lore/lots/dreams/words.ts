import { DEEDS, THINGS } from './things';

/** Rows of a table that a text names, each with the letters that name it. */
export type Named = ReadonlyMap<string, string>;

/** The rows by their words, as the book has them and as people type them today. */
interface Words {
  ofBook: ReadonlyMap<string, readonly string[]>;
  ofToday: ReadonlyMap<string, readonly string[]>;
}

export const things = readTable(THINGS);
export const deeds = readTable(DEEDS);

/** In characters, so that a whole page that somebody pastes is read at once. */
const LONGEST_WORD = 5;

/** At each place of the text the longest word counts. */
export function namedIn(text: string, words: Words['ofBook']): Named {
  const named = new Map<string, string>();
  for (let at = 0; at < text.length; ) {
    let end = Math.min(text.length, at + LONGEST_WORD);
    while (end > at && !words.has(text.slice(at, end))) end -= 1;
    const word = text.slice(at, end);
    for (const row of words.get(word) ?? []) named.set(row, (named.get(row) ?? '') + word);
    at = Math.max(end, at + 1);
  }
  return named;
}

function readTable(table: string): Words {
  const ofBook = new Map<string, string[]>();
  const ofToday = new Map<string, string[]>();
  for (const row of table.trim().split(/\n+/)) {
    const [old = '', typed = old] = row.split('|');
    for (const word of wordsOf(old)) ofBook.set(word, [...(ofBook.get(word) ?? []), row]);
    for (const word of wordsOf(typed)) ofToday.set(word, [...(ofToday.get(word) ?? []), row]);
  }
  return { ofBook, ofToday };
}

function wordsOf(list: string): string[] {
  return list.split(' ').filter(Boolean);
}
