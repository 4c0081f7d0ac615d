const SAME = 100;
const BEGINS = 80;
const CONTAINS = 60;
const SAID = 50;
/** A match with another name than the first counts a little less. */
const OTHER_NAME = 0.9;
const WHOLE = SAME * OTHER_NAME;
/** So much of a phrase has to be about a thing. */
const ENOUGH = 1 / 3;

/**
 * How well a text fits something by its names, up to 100, and 0 where it fits less than it has to; all are
 * normalised.
 */
export type Score = (text: string, names: readonly string[], least?: number) => number;

/** By a whole name or a part of one. */
export const scoreName: Score = (text, names, least = CONTAINS) => {
  let best = 0;
  for (const [index, name] of names.entries()) {
    const place = placeOf(text, name);
    if (place < 0) continue;
    const score = place > 0 ? CONTAINS : name.length === text.length ? SAME : BEGINS;
    best = Math.max(best, score * (index === 0 ? 1 : OTHER_NAME));
  }
  return best >= least ? best : 0;
};

/** By a whole name: a single character is part of too many. */
export const scoreWhole: Score = (text, names) => scoreName(text, names, WHOLE);

/** By the names that stand in a phrase: the more of it they are, the better. */
export const scorePhrase: Score = (text, names) => {
  const said = names.filter((name) => isWordOf(name, text));
  const rest = said
    .sort((a, b) => b.length - a.length)
    .reduce((left, name) => left.replace(name, ''), text);
  const share = 1 - rest.length / text.length;
  return share >= ENOUGH ? SAID * share : 0;
};

/** Where a text has some words, or -1. Latin ones begin at a blank: art isn't in chart. */
const placeOf = (words: string, text: string): number =>
  words === '' ? -1 : LATIN.test(words) ? ` ${text} `.indexOf(` ${words}`) : text.indexOf(words);

/** A single character is part of too many words, 双十一 isn't the festival 十一, and 青年节 no 年节. */
const isWordOf = (name: string, phrase: string): boolean =>
  name.length > 1 &&
  !PART.test(name) &&
  (LATIN.test(name) ? ` ${phrase} `.includes(` ${name} `) : phrase.includes(name));

const LATIN = /^[a-z]/;
const PART = /^(?:[一二三四五六七八九十]+|年节)$/;
