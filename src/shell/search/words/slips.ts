import { onceForEach } from '@/base/once';
import type { KnownNames } from '../result';
import { sounds } from './sounds.json';

/** What can be looked for, as it is told from slips. */
interface Vocabulary {
  /** Chinese names, and by their sounds those that are written right. */
  names: ReadonlySet<string>;
  bySound: ReadonlyMap<string, readonly string[]>;
  /** The words of English names, by their first letter. */
  words: ReadonlyMap<string, readonly string[]>;
}

/** What is written right or mistyped beside the names. */
export const DATES =
  'today tomorrow yesterday weekend january february september october november december monday tuesday wednesday thursday saturday sunday 周一 周二 周三 周四 周五 周六 周日 周末 今天 明天 后天';

const LONGEST_NAME = 6;
/** Two letters may be wrong in words as long as this; a shorter one may be another word with one letter changed. */
const LONG = 8;
const SHORT = 5;

/** Many people in the south don't tell zh from z, nor eng from en. */
const soundOf = new Map(
  Object.entries(sounds).flatMap(([sound, characters]) => {
    const southern = sound.replace(/^([zcs])h/, '$1').replace(/(?<=[aei]n)g$/, '');
    return [...characters.replace(/ .*/, '')].map((each) => [each, southern] as const);
  }),
);
// Whoever writes with a finger gets the one for the other.
for (const [written, sound] of [
  ['士', 'tu'],
  ['末', 'wei'],
  ['曰', 'ri'],
] as const) {
  soundOf.set(written, sound);
}

/**
 * A text with its slips mended: characters that only sound right, and Latin words that nobody knows and that are
 * nearly a known one. Null where there are none.
 *
 * @param bySound whether Chinese is mended, too: some pairs of characters in any sentence sound like a name
 */
export function withoutSlips(text: string, names: KnownNames, bySound: boolean): string | null {
  const known = vocabularyOf(names);
  const mended = (bySound ? mendSounds(text, known) : text).replace(/[a-z]{4,}/g, (word, at) =>
    // The last one may not have been typed to its end.
    mendWord(word, known, at + word.length === text.length),
  );
  return mended === text ? null : mended;
}

const vocabularyOf = onceForEach(({ own, others }: KnownNames): Vocabulary => {
  const names = [...others, ...own];
  const chinese = [...new Set([...names, ...DATES.split(' ')])].filter((name) =>
    /^[\u4e00-\u9fff]{2,6}$/.test(name),
  );
  const words = [...new Set([...names, DATES].join(' ').match(/[a-z]{4,}/g))];
  return {
    names: new Set(chinese),
    bySound: grouped(chinese, soundsOf),
    words: grouped(words, (word) => word.charAt(0)),
  };
});

function grouped(names: readonly string[], by: (name: string) => string) {
  const groups = new Map<string, string[]>();
  for (const name of names) {
    const group = groups.get(by(name)) ?? [];
    group.push(name);
    groups.set(by(name), group);
  }
  return groups;
}

/** Stands for each character of what is written right. */
const NAMED = '■';

const soundsOf = (text: string): string =>
  [...text].map((character) => soundOf.get(character) ?? character).join(' ');

/** 奇门盾甲 is 奇门遁甲. The longest names are looked for first, and what is a name stays as it is. */
function mendSounds(text: string, { names, bySound }: Vocabulary): string {
  let left = text;
  for (let length = Math.min(LONGEST_NAME, text.length); length > 1; length -= 1) {
    for (let from = 0; from + length <= text.length; from += 1) {
      const typed = left.slice(from, from + length);
      if (names.has(typed)) {
        left = left.replace(typed, NAMED.repeat(length));
        continue;
      }
      const name = bySound.get(soundsOf(typed))?.find((each) => isOneOff(typed, each));
      if (name) return text.replace(typed, name);
    }
  }
  return text;
}

/** Two characters of which both are wrong are another word. */
const isOneOff = (typed: string, name: string): boolean =>
  [...typed].filter((character, at) => character !== name.charAt(at)).length === 1;

function mendWord(typed: string, known: Vocabulary, isLast: boolean): string {
  const candidates = known.words.get(typed.charAt(0)) ?? [];
  const stem = typed.replace(/(?:s|ed|ing)$/, '');
  const isKnown = (word: string) => word === stem || word === typed;
  if (candidates.some((word) => isKnown(word) || (isLast && word.startsWith(typed)))) return typed;
  const most = typed.length < LONG ? 1 : 2;
  let nearest = typed;
  let least = most + 1;
  for (const word of candidates) {
    if (Math.abs(word.length - typed.length) > most) continue;
    const count = slipsBetween(typed, word);
    const isOther = typed.length <= SHORT && word.length === typed.length && !isTurned(typed, word);
    if (count < least && !isOther) [nearest, least] = [word, count];
  }
  // Emliy’s birthday.
  const isOwner = nearest === typed && typed.length > SHORT && typed.endsWith('s');
  return isOwner ? mendWord(typed.slice(0, -1), known, false) : nearest;
}

const isTurned = (typed: string, word: string): boolean =>
  [...typed].sort().join('') === [...word].sort().join('');

/** How many letters are too many, missing, wrong or in each other's place. */
function slipsBetween(typed: string, word: string): number {
  let before: number[] = [];
  let row = Array.from({ length: word.length + 1 }, (_, at) => at);
  for (let i = 1; i <= typed.length; i += 1) {
    const next = [i];
    for (let j = 1; j <= word.length; j += 1) {
      const isSame = typed[i - 1] === word[j - 1];
      const isSwapped =
        i > 1 && j > 1 && typed[i - 1] === word[j - 2] && typed[i - 2] === word[j - 1];
      next[j] = Math.min(
        (row[j] ?? 0) + 1,
        (next[j - 1] ?? 0) + 1,
        (row[j - 1] ?? 0) + (isSame ? 0 : 1),
        isSwapped ? (before[j - 2] ?? 0) + 1 : Number.POSITIVE_INFINITY,
      );
    }
    before = row;
    row = next;
  }
  return row[word.length] ?? 0;
}
