import { TRADITIONAL_FORMS } from './forms';
import phraseTable from './phrases.json';

/** How scripts/data/script.mts writes the phrases down. */
interface PhraseTable {
  /** The less usual forms of characters. */
  others: Record<string, string>;
  /** Words of two characters that no phrase cuts in two by ending with the first. */
  uncut: string;
  /** Under each first character, what follows it in a phrase; a, b and c choose another form. */
  phrases: Record<string, string>;
}

/** The phrases that begin with one character. */
interface Group {
  forms: ReadonlyMap<string, string>;
  /** How many characters they have, the longest first. */
  lengths: readonly number[];
}

const { others, uncut, phrases }: PhraseTable = phraseTable;

const uncutWords: ReadonlySet<string> = new Set(uncut.match(/../gu));

const groups = new Map<string, Group>();

/** Simplified text to Traditional: at each place the longest phrase wins, then the character. */
export function toTraditional(text: string): string {
  const letters = [...text];
  let result = '';
  for (let at = 0; at < letters.length; ) {
    const letter = letters[at] ?? '';
    const { forms, lengths } = groupOf(letter);
    const length = lengths.find(
      (each) => forms.has(letters.slice(at, at + each).join('')) && counts(letters, at, at + each),
    );
    result += length ? forms.get(letters.slice(at, at + length).join('')) : traditionalOf(letter);
    at += length ?? 1;
  }
  return result;
}

/** Whether a phrase that is there counts: it cuts no word in two, and a single character is all the text. */
function counts(letters: readonly string[], from: number, to: number): boolean {
  if (to - from === 1) return letters.length === 1;
  return to <= letters.length && !uncutWords.has(letters.slice(to - 1, to + 1).join(''));
}

/** Reads the phrases of a character when it first comes up: a screen needs few of the thousands. */
function groupOf(first: string): Group {
  const known = groups.get(first);
  if (known) return known;
  const forms = new Map<string, string>();
  const lengths = new Set<number>();
  for (const rest of phrases[first]?.split(',') ?? []) {
    const letters = [...(first + rest).matchAll(/([^abc])([abc]?)/gu)];
    const shown = letters.map(([, letter = '', mark]) =>
      mark ? others[letter]?.charAt('abc'.indexOf(mark)) : traditionalOf(letter),
    );
    forms.set(letters.map(([, letter]) => letter).join(''), shown.join(''));
    lengths.add(letters.length);
  }
  const group = { forms, lengths: [...lengths].sort((a, b) => b - a) };
  groups.set(first, group);
  return group;
}

function traditionalOf(letter: string): string {
  return TRADITIONAL_FORMS.get(letter) ?? letter;
}
