/**
 * Before a sentence is read, each word that a reader looks for becomes one sign, and so does each word that
 * belongs to the title as a whole. So no reader can take a part of a word: in 周三四合院参观, 周三 is one
 * sign, and 四合院 another.
 *
 * Patterns name the signs by capital letters, outside of square brackets: N月N[日号] is 5月1日.
 */
const SIGNS = {
  /** A number up to 4095. */
  N: '[\ue000-\uf0ff]',
  /** One of them that can be minutes without their 分: 05, 三十. */
  M: '[\uf000-\uf0ff]',
  /** One of those that can be an hour, too: 12. */
  H: '[\uf000-\uf018]',
  /** A weekday; 周日 is 0. */
  W: '[\uf100-\uf106]',
  /** A day from 今天 (0) to 大后天 (3). */
  D: '[\uf200-\uf203]',
  /** A part of the day. */
  P: '[\uf300-\uf3ff]',
  /** A festival or a solar term. */
  F: '[\uf400-\uf4ff]',
  /** A place: @三楼. */
  A: '\uf500',
};
/** Where the signs of a kind begin; the value of the word is added. */
const FIRST = { N: 0xe000, M: 0xf000, W: 0xf100, D: 0xf200, P: 0xf300, F: 0xf400 };
/** Greater numbers have no sign. */
export const MAX_NUMBER = FIRST.M - FIRST.N - 1;

export const PLACE = SIGNS.A;
export const WHOLE_WORD = '\uf501';
/** 一 in a pattern. */
export const ONE = sign('N', 1);
/** In square brackets: any sign, and what a word of the title is made of. */
export const ANY_SIGN = `${sign('N', 0)}-${WHOLE_WORD}`;
export const HAN = `一-龥${WHOLE_WORD}`;

export function sign(kind: keyof typeof FIRST, value: number): string {
  return String.fromCharCode(FIRST[kind] + value);
}

/** The pattern with its signs in place of the capital letters. */
export function pattern(source: string, flags = 'i'): RegExp {
  return new RegExp(
    source.replace(/[NMHWDPFA]/g, (letter) => SIGNS[letter as keyof typeof SIGNS]),
    flags,
  );
}

/** A pattern for any of these words, which stand apart. */
export const oneOf = (words: string) => words.split(/\s+/).join('|');

/** Patterns that a sentence looks for again and again. */
export const patterns = (...sources: string[]) => sources.map((source) => pattern(source, 'gi'));

/** The number, or the place in its row, that a sign stands for; null for anything else. */
export function numberOf(found = ''): number | null {
  const code = found.charCodeAt(0);
  if (!(code >= FIRST.N)) return null;
  return code < FIRST.M ? code - FIRST.N : code % 0x100;
}

export const numbersOf = (found = '') => [...found].map(numberOf).filter((each) => each !== null);
