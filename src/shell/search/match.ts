import { toHansChars } from '@/base/script/simplified';

/** Characters that people write for one another. */
const ALIKE: Readonly<Record<string, string>> = { 账: '帐', 姊: '姐' };

/**
 * A text as it is compared: in small letters and Simplified characters, without apostrophes. Blanks part
 * only Latin words, which hyphens do as well. 求个签 and 抽一支签 are 求签 and 抽签, 我妈 is 妈妈.
 */
export function normalize(text: string): string {
  return toHansChars(text.trim().toLowerCase())
    .replace(/[账姊]/g, (letter) => ALIKE[letter] ?? letter)
    .replace(/(?<=[求抽摇算起查测])(?:一?[个支张]|一(?=[签卦]))(?=.)/g, '')
    .replace(/我(妈|爸|哥|姐|弟|妹)(?!\1)/g, '$1$1')
    .replace(/['’]/g, '')
    .replace(/(?<=[a-z])[\s-]+(?=[a-z])/g, ' ')
    .replace(/(?<![a-z])\s+|\s+(?![a-z])/g, '');
}

const SAME = 100;
const BEGINS = 80;
const CONTAINS = 60;
const SAID = 90;
/** A match with another name than the first counts a little less. */
const OTHER_NAME = 0.9;

/** What people type around the thing that they look for. */
const ASIDES = new RegExp(
  [
    '请问|帮我|\\d+[年天]?|我[想要]?|查[一询]?下?|看看?|一下|今[年天日]|明[年天]|距离?|离|还有|多久|多少|几[天号月]',
    '哪一?[天年月里儿]|什么时候|什么|怎么[叫办看用算弄改]?|如何|[要能好可]不[要能好可]以?|没有|可以|不了|[的了是在给跟和与吗呢吧啊呀好个有叫]',
    '每[天日周月年][一二三四五六日]?|添加|新[建增]|增加|加[上个]?|设置|打开|开启|关[闭掉]|修?改|更换|换成?|删除?|取消|使用|家里|安排|意思|日子',
    '\\b(?:the|my|me|an?|of|for|when|what|which|is|are|does|do|i|how|to|in|on|next|best|day|add|new|set|change|turn|get)\\b',
    '[\\s?!.,？！。，、]',
  ].join('|'),
  'g',
);

export const withoutAsides = (text: string): string => text.replace(ASIDES, '');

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
  let best = 0;
  let isPhrase = false;
  for (const [index, name] of names.entries()) {
    if (name.length < query.length) {
      isPhrase ||= isSaid(name, query);
      continue;
    }
    const score = scoreName(query, name) * (index === 0 ? 1 : OTHER_NAME);
    if (score > best) best = score;
  }
  if (!isPhrase) return best;
  const said = names.filter((name) => isSaid(name, query));
  return Math.max(best, scorePhrase(query, said, added));
}

function scoreName(query: string, name: string): number {
  const place = placeOf(query, name);
  if (place === 0) return name.length === query.length ? SAME : BEGINS;
  return place > 0 ? CONTAINS : 0;
}

/** A single character is part of too many words, and no day off is meant by day officer. */
function isSaid(name: string, phrase: string): boolean {
  const place = placeOf(name, phrase);
  if (name.length < 2 || place < 0) return false;
  return !LATIN.test(name) || WORD_ENDS.test(phrase.slice(place + name.length));
}

/** Of the words in a phrase the last says what it is about: 舅妈生日 is a birthday. */
function scorePhrase(phrase: string, said: readonly string[], added: readonly string[]): number {
  const told = [...said, ...added]
    .sort((a, b) => b.length - a.length)
    .reduce((left, word) => left.replace(word, KNOWN), phrase)
    .replace(ASIDES, '');
  const unknown = told.replaceAll(KNOWN, '').length;
  return SAID * (1 - unknown / phrase.length) - (told.endsWith(KNOWN) ? 0 : 1);
}

/** Where a text has a word, or -1: none begins within another, as art does in chart and 十一 in 双十一. */
function placeOf(word: string, text: string): number {
  const letters = WHOLE.find((each) => each.test(word));
  let place = text.indexOf(word);
  while (place > 0 && letters?.test(text.slice(place - 1))) place = text.indexOf(word, place + 1);
  return place;
}

const LATIN = /^[a-z]/;
const WORD_ENDS = /^(?:s|t|ed|ing)?(?![a-z])/;
/** The beginnings of Latin words and of numbers. */
const WHOLE = [LATIN, /^[一二三四五六七八九十廿双]/];
/** Stands for a word that has been found. */
const KNOWN = '■';
