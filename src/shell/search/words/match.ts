import { ASIDES, subjectsOf } from './questions';

const SAME = 100;
const BEGINS = 80;
const CONTAINS = 60;
const SAID = 90;
/** A match with another name than the first counts a little less, and so does one with a part of a question. */
const OTHER_NAME = 0.9;
const ASKED = 0.88;

/**
 * How well what was typed fits something by its names, up to 100; all are normalised. It may be a part of a
 * name, or a phrase with names in it, wherever they stand: the more of the phrase they are, the better.
 *
 * @param added Words that people add to the names, and that by themselves don't name it.
 */
export function scoreText(
  query: string,
  names: readonly string[],
  added: readonly string[] = [],
): number {
  const subjects = subjectsOf(query);
  let best = 0;
  let isPhrase = false;
  for (const [index, name] of names.entries()) {
    if (name.length < query.length) isPhrase ||= isSaid(name, query);
    const score =
      scoreName(query, name) || Math.max(...subjects.map((asked) => scoreAsked(asked, name)));
    best = Math.max(best, score * (index === 0 ? 1 : OTHER_NAME));
  }
  if (!isPhrase) return best;
  const said = names.flatMap((name) => saidWordsOf(name, query));
  return Math.max(best, scorePhrase(query, said, added));
}

function scoreName(query: string, name: string): number {
  const place = placeOf(query, name);
  if (place === 0) return name.length === query.length ? SAME : BEGINS;
  return place > 0 ? CONTAINS : 0;
}

/** What is left of a question may be a mere character, which is part of too many names. */
function scoreAsked(asked: string, name: string): number {
  const isEnough = asked.length > 1 || (asked !== '' && asked === name);
  return isEnough ? scoreName(asked, name) * ASKED : 0;
}

/** Whether a phrase has a name or its words. */
export const isSaid = (name: string, phrase: string): boolean =>
  saidWordsOf(name, phrase).length > 0;

/** A name as it stands in a phrase, where its words may be apart: 把日历导出来 says 导出日历. */
function saidWordsOf(name: string, phrase: string): readonly string[] {
  if (isWordOf(name, phrase)) return [name];
  const words = wordsOf(name);
  return words.length > 1 && words.every((word) => isWordOf(word, phrase)) ? words : [];
}

/** Four characters are nearly always two words. */
function wordsOf(name: string): readonly string[] {
  if (name.length === 4 && HAN.test(name)) return [name.slice(0, 2), name.slice(2)];
  return name.includes(' ') ? name.split(' ').filter((word) => !LITTLE.test(word)) : [];
}

/** A single character is part of too many words, and no day off is meant by day officer. */
function isWordOf(word: string, phrase: string): boolean {
  const place = placeOf(word, phrase);
  if (place < 0 || word.length < 2 || LITTLE.test(word)) return false;
  const after = phrase.slice(place + word.length);
  // The festival 十一 isn't in 十一月.
  return LATIN.test(word) ? WORD_ENDS.test(after) : !(NUMBER.test(word) && COUNTED.test(after));
}

/**
 * Of the words in a phrase the last says what it is about: 舅妈生日 is a birthday. And 取消提醒 by that name
 * fits better than 提醒 with something else around it.
 */
function scorePhrase(phrase: string, said: readonly string[], added: readonly string[]): number {
  // Chinese Valentine’s Day is another day than Valentine’s Day.
  const beside = added.filter((word) => !said.some((name) => word.includes(name)));
  const told = [...said, ...beside]
    .sort((a, b) => b.length - a.length)
    .reduce((left, word) => left.replace(word, KNOWN), phrase)
    .replace(KNOWN_ENDING, KNOWN);
  const known = phrase.length - lengthOf(told);
  const asked = told.replace(ASIDES, '');
  const aside = 1 - known / phrase.length;
  return (SAID * known) / (known + lengthOf(asked)) - aside - (asked.endsWith(KNOWN) ? 0 : 1);
}

const lengthOf = (told: string): number => told.replaceAll(KNOWN, '').length;

/** Where a text has a word, or -1: none begins within another, as art does in chart and 十一 in 双十一. */
function placeOf(word: string, text: string): number {
  let place = text.indexOf(word);
  if (place <= 0) return place;
  const letters = WHOLE.find((each) => each.test(word));
  while (place > 0 && letters?.test(text.slice(place - 1))) place = text.indexOf(word, place + 1);
  return place;
}

const LATIN = /^[a-z]/;
/** They are in every sentence. Li, Jo and Ox are as short, but names. */
const LITTLE =
  /^(?:[a-z]|am|an|as|at|be|by|do|go|he|if|in|is|it|me|my|no|of|on|or|so|the|to|up|us|we)$/;
const NUMBER = /^[一二三四五六七八九十]+$/;
const COUNTED = /^[月日号点个岁天年]/;
const HAN = /^[\u4e00-\u9fff]+$/;
const ENDING = '(?:s|t|ed|ing)?(?![a-z])';
const WORD_ENDS = new RegExp(`^${ENDING}`);
/** The beginnings of Latin words and of numbers; and 100天后 counts days, which 天后 doesn't. */
const WHOLE = [LATIN, /^[一二三四五六七八九十廿双]/, /^[\d几]?天/];
/** Stands for a word that has been found. */
const KNOWN = '■';
const KNOWN_ENDING = new RegExp(`${KNOWN}${ENDING}`, 'g');
