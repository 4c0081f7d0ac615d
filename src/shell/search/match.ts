import { toHansChars } from '@/base/script/simplified';
import { onceInARow } from './once';

/** What people write for one another: characters, words of Taiwan, and words of everyday speech. */
const ALIKE: Readonly<Record<string, string>> = {
  账: '帐',
  姊: '姐',
  资料: '数据',
  列印: '打印',
  汇出: '导出',
  汇入: '导入',
  设定: '设置',
  阿嬷: '奶奶',
  阿公: '爷爷',
  啥: '什么',
  咋: '怎么',
  几时: '什么时候',
  何时: '什么时候',
};
const ALIKE_WORDS = new RegExp(Object.keys(ALIKE).join('|'), 'g');

/**
 * A text as it is compared: in small letters and Simplified characters, without apostrophes. Blanks part
 * only Latin words, which hyphens do as well. 求个签 and 抽一支签 are 求签 and 抽签, 我妈 is 妈妈.
 */
export function normalize(text: string): string {
  const plain = toHansChars(text.trim().toLowerCase())
    .replace(ALIKE_WORDS, (word) => ALIKE[word] ?? word)
    .replace(/(?<=[求抽摇算起查测])(?:一?[个支张]|一(?=[签卦]))(?=.)/g, '')
    .replace(/(?:星期|礼拜)(?=[一二三四五六日天几])/g, '周')
    .replace(/我(妈|爸|哥|姐|弟|妹)(?!\1)/g, '$1$1')
    .replace(/['’]/g, '');
  return spaced(plain);
}

const spaced = (text: string): string =>
  text
    .trim()
    .replace(/(?<=[a-z])[\s-]+(?=[a-z])/g, ' ')
    .replace(/(?<![a-z])\s+|\s+(?![a-z])/g, '');

const SAME = 100;
const BEGINS = 80;
const CONTAINS = 60;
const SAID = 90;
/** A match with another name than the first counts a little less, and so does one with a part of a question. */
const OTHER_NAME = 0.9;
const ASKED = 0.88;

/** How people ask for something: when it is, where, how, whether. */
const ASKING = [
  '请问|麻烦|帮我|帮忙|教我|告诉我|我?想(?:知道|问)|问一下|查[一询]?下?|看看?|一下|我[想要]?',
  '[今明后]年|现在|最近|下一?次|距离?|离|还有|开始|结束',
  '什么时[候间]?|多[久少]|[第初]?几[天号月日点年个]?|周几|哪一?[天年月日里儿个种些号边]|在?哪',
  '为什么|为何|是?什么(?:意思)?|谁|怎么[样办叫看用算弄改做说]?|怎样|如何',
  '([会能要可有是好该用需行对准])[不没]\\1以?|没有|可以|不了|应该|需要|[的了是在给跟和与吗嘛呢吧啊呀么好个有叫会能要该]',
  `\\b(?:${[
    'whats?|when|whens|where|wheres|who|whos|which|why|hows?|is|are|was|will|would|should|can|could|does|do|did',
    'i|im|we|you|it|its|there|the|my|me|our|your|an?|this|that|of|for|to|in|on|at|with|about|from|by|and|or',
    'have|has|days|until|till|please|show|find|tell|see|know|much|many|long|means?|meaning',
  ].join('|')})\\b`,
  '[?!.,？！。，、]',
].join('|');

/** What they want to do with it, and how they speak of it. */
const WANTING = [
  '添加|新[建增]|增加|加[上个]?|写|记|设置|打开|开启|关[闭掉上]?|停[止掉]?|修?改|更换|切换|换成?|删[除掉]?|取消|使用|用|选|挑|找',
  '\\d+[年天]?|每[天日周月年][一二三四五六日]?|[这那今明]天|家里|安排|计划|日子|功能|[把问去来到还就都也再又很太最这那]',
  '\\b(?:add|new|set|up|change|turn|switch|get|use|make|create|enter|put|need|want|next|best|good|day|date|time)\\b',
  '\\s',
].join('|');

const QUESTION = new RegExp(ASKING, 'g');
const ASIDES = new RegExp(`${ASKING}|${WANTING}`, 'g');

/** The words that say something by themselves. */
export const contentOf = (text: string): string => spaced(text.replace(ASIDES, ' '));

/** What is asked about: 中秋 in 中秋是哪天, "mid autumn" in "when is mid autumn". */
export const withoutQuestion = onceInARow((text) => spaced(text.replace(QUESTION, ' ')));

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
  const asked = withoutQuestion(query);
  let best = 0;
  let isPhrase = false;
  for (const [index, name] of names.entries()) {
    if (name.length < query.length) isPhrase ||= isSaid(name, query);
    const score = scoreName(query, name) || scoreAsked(asked, name);
    best = Math.max(best, score * (index === 0 ? 1 : OTHER_NAME));
  }
  if (!isPhrase) return best;
  const said = names.flatMap((name) => (isSaid(name, query) ? saidWordsOf(name, query) : []));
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

function isSaid(name: string, phrase: string): boolean {
  return saidWordsOf(name, phrase).length > 0;
}

/** A name as it stands in a phrase, where its words may be apart: 把日历导出来 says 导出日历. */
function saidWordsOf(name: string, phrase: string): readonly string[] {
  if (isWordOf(name, phrase)) return [name];
  const words = wordsOf(name);
  return words.length > 1 && words.every((word) => isWordOf(word, phrase)) ? words : [];
}

/** Four characters are nearly always two words. Short Latin words are in every sentence. */
function wordsOf(name: string): readonly string[] {
  if (name.length === 4 && HAN.test(name)) return [name.slice(0, 2), name.slice(2)];
  const words = name.includes(' ') ? name.split(' ') : [];
  return words.every((word) => word.length > 2) ? words : [];
}

/** A single character is part of too many words, and no day off is meant by day officer. */
function isWordOf(word: string, phrase: string): boolean {
  const place = placeOf(word, phrase);
  if (word.length < 2 || place < 0) return false;
  const after = phrase.slice(place + word.length);
  // The festival 十一 isn't in 十一月.
  return LATIN.test(word) ? WORD_ENDS.test(after) : !(NUMBER.test(word) && COUNTED.test(after));
}

/**
 * Of the words in a phrase the last says what it is about: 舅妈生日 is a birthday. And 取消提醒 by that name
 * fits better than 提醒 with something else around it.
 */
function scorePhrase(phrase: string, said: readonly string[], added: readonly string[]): number {
  const told = [...said, ...added]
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
const NUMBER = /^[一二三四五六七八九十]+$/;
const COUNTED = /^[月日号点个岁天年]/;
const HAN = /^[\u4e00-\u9fff]+$/;
const ENDING = '(?:s|t|ed|ing)?(?![a-z])';
const WORD_ENDS = new RegExp(`^${ENDING}`);
/** The beginnings of Latin words and of numbers. */
const WHOLE = [LATIN, /^[一二三四五六七八九十廿双]/];
/** Stands for a word that has been found. */
const KNOWN = '■';
const KNOWN_ENDING = new RegExp(`${KNOWN}${ENDING}`, 'g');
