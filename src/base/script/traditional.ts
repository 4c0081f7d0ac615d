import { simplifiedOf, TRADITIONAL_FORMS } from './forms';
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
  /** How long they are, the longest first. */
  lengths: readonly number[];
  /** t: only in Traditional texts; b: in texts of both scripts; j: one of `JOINTS`; a point: any other. */
  home: 't' | 'b' | 'j' | '.';
}

const { others, uncut, phrases }: PhraseTable = phraseTable;

const uncutWords: ReadonlySet<string> = new Set(uncut.match(/../gu));

/** They don't tell the script: 是, 的 and 和 join names to the app's words, and 乾坤 and 名著 are Simplified, too. */
const JOINTS = '是的和乾著';

const groups = new Map<string, Group>();

/**
 * Simplified text to Traditional: at each place the longest phrase wins, then the character. What stands in
 * it in Traditional characters already, as somebody typed it, stays so.
 */
export function toTraditional(text: string): string {
  // 小于 alone is somebody's name: "less than" needs more words.
  if (/^[小老]于$/.test(text)) return text;
  const typed = markTyped(text);
  let result = '';
  for (let at = 0; at < text.length; ) {
    const letter = String.fromCodePoint(text.codePointAt(at) ?? 0);
    const { forms, lengths } = groupOf(letter);
    const isName = isSurname(text, at);
    const length = lengths.find(
      (each) =>
        // 于国强 doesn't begin with 于国, which is "in the country".
        !(isName && each === 2) &&
        forms.has(text.slice(at, at + each)) &&
        counts(text, at, at + each) &&
        !/^[jt]+$/.test(typed.slice(at, at + each)),
    );
    if (length) result += forms.get(text.slice(at, at + length));
    else result += typed[at] === 't' || isName ? letter : traditionalOf(letter);
    at += length ?? letter.length;
  }
  return result;
}

/**
 * Whether 于 is somebody's surname here and not "at". It is one at the beginning of a text, and after 给, the
 * app's own words and punctuation; but not in 于是 and 于我, nor before a number.
 */
function isSurname(text: string, at: number): boolean {
  const isFirst = '给是的和、：「【> \n'.includes(text.charAt(at - 1));
  return isFirst && /^于(?![是此今我你他她\d ])/.test(text.slice(at, at + 2));
}

/**
 * A t at each place that was typed in Traditional characters. A character of both scripts, as 表 in 報名表,
 * counts as its neighbours do. Empty if there is no t.
 */
function markTyped(text: string): string {
  let homes = '';
  for (const letter of text) homes += groupOf(letter).home.repeat(letter.length);
  return homes.includes('t')
    ? homes.replace(/[bt]+/g, (all) => (all.includes('t') ? 't'.repeat(all.length) : all))
    : '';
}

/** Whether a phrase found here is used: it cuts no word in two, and a single character is the whole text. */
function counts(text: string, from: number, to: number): boolean {
  if (to - from === 1) return text.length === 1;
  return to <= text.length && !uncutWords.has(text.slice(to - 1, to + 1));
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
    const phrase = letters.map(([, letter]) => letter).join('');
    forms.set(phrase, shown.join(''));
    lengths.add(phrase.length);
  }
  const group = { forms, lengths: [...lengths].sort((a, b) => b - a), home: homeOf(first) };
  groups.set(first, group);
  return group;
}

function homeOf(letter: string): Group['home'] {
  if (JOINTS.includes(letter)) return 'j';
  if (!/\p{Script=Han}/u.test(letter)) return '.';
  if (simplifiedOf(letter) !== letter) return 't';
  const isSimplified = TRADITIONAL_FORMS.has(letter) && !others[letter]?.includes(letter);
  return isSimplified ? '.' : 'b';
}

function traditionalOf(letter: string): string {
  return TRADITIONAL_FORMS.get(letter) ?? letter;
}
