import { onceForEach } from '@/base/once';
import type { KnownNames } from '../result';
import { normalize } from './normalize';
import { DATES } from './slips';
import { sounds } from './sounds.json';

/** Names, one to a line, and in the same places how they sound. */
interface Spoken {
  names: string;
  sounds: string;
}

/** A name that begins a text, by all that sound so. */
interface Heard {
  length: number;
  names: readonly string[];
}

/** What people say beside a name. */
const BESIDE = `
  什么 什么时候 什么意思 几号 几月 几点 几天 几岁 多少天 多大 哪天 哪里 怎么 还有 有没有 是不是 吃什么 星期几
  今年 明年 去年 下周 这个月 下个月 上午 下午 晚上 放假 上班 有事 生日 日子 我的
  正月 冬月 腊月 闰月 初二 初三 初四 初五 初六 初七 初八 初九 初十`
  .trim()
  .split(/\s+/);
/** By themselves, few sounds are clear, and many are English words. */
const LITTLE = new Map(
  'de的 shi是 wo我 le了 ma吗 zai在 qu去 ji几 jie节 nian年 yue月 hao号 chong冲'
    .split(' ')
    .map((each) => [each.slice(0, -1), each.slice(-1)]),
);

const MOST_READINGS = 3;
const MOST_OTHERS = 2;
const MOST_SYLLABLES = 6;
const LONGEST_SYLLABLE = 6;
/** Whoever pastes a whole page asks nothing. */
const LONGEST_TEXT = 60;

/** A sound is written as one character, so that names and their sounds have the same places. Few type ü. */
const signs = new Map<string, string>();
const usual = new Map<string, string>();
/** How some characters sound besides: 重 is zhong, and chong in 重阳. */
const besides = new Map<string, string[]>();
for (const [sound, characters] of Object.entries(sounds)) {
  const typed = sound.replace('ü', 'u');
  const sign = signs.get(typed) ?? characters.charAt(0);
  signs.set(typed, sign);
  const [mostly = '', sometimes = ''] = characters.split(' ');
  for (const each of mostly) usual.set(each, sign);
  for (const each of sometimes) besides.set(each, [...(besides.get(each) ?? []), sign]);
}

const HAN = /[\u4e00-\u9fff]/g;
const CHINESE = /[\u4e00-\u9fff]{2}/;
const AMBIGUOUS = new RegExp(`[${[...besides.keys()].join('')}]`, 'g');

/**
 * What a text may mean that has Chinese in pinyin: "when is zhongqiu jie" asks for 中秋节. Several names may
 * sound alike. What sounds like none stays as it is.
 */
export function readPinyin(text: string, known: KnownNames): string[] {
  if (text.length > LONGEST_TEXT || !/[a-z]{2}/.test(text)) return [];
  return readFrom(text.replace(/(?<=[ln])v/g, 'u'), spokenOf(known))
    .filter((reading) => CHINESE.test(reading))
    .map(normalize)
    .filter((reading) => reading !== text);
}

const spokenOf = onceForEach(({ own, others }: KnownNames) => ({
  own: spoken(own),
  others: spoken([...BESIDE, ...DATES.split(' '), ...others]),
}));
type SpokenNames = ReturnType<typeof spokenOf>;

function spoken(names: readonly string[]): Spoken {
  const lines = `\n${[...new Set(names)].filter((name) => CHINESE.test(name)).join('\n')}\n`;
  const sounds = lines.replace(HAN, (each) => usual.get(each) ?? each);
  const more: Spoken[] = [];
  for (const { 0: each, index } of lines.matchAll(AMBIGUOUS)) {
    const from = lines.lastIndexOf('\n', index) + 1;
    const to = lines.indexOf('\n', index) + 1;
    for (const sign of besides.get(each) ?? []) {
      more.push({
        names: lines.slice(from, to),
        sounds: sounds.slice(from, index) + sign + sounds.slice(index + 1, to),
      });
    }
  }
  return {
    names: lines + more.map((line) => line.names).join(''),
    sounds: sounds + more.map((line) => line.sounds).join(''),
  };
}

/** All that a text may mean from here to its end. Nothing, where only the beginning of a word sounds like a name. */
function readFrom(text: string, spoken: SpokenNames, isWithin = false): string[] {
  if (text === '') return [''];
  if (isWithin && WORD_ENDS.test(text)) return readFrom(text.replace(WORD_ENDS, ''), spoken);
  for (const { length, names } of namesAt(text, spoken)) {
    const rest = readFrom(text.slice(length), spoken, true);
    if (rest.length > 0)
      return names.flatMap((name) => rest.map((each) => name + each)).slice(0, MOST_READINGS);
  }
  if (isWithin) return [];
  const [word = ''] = /^(?:[a-z]+|[^a-z]+)/.exec(text) ?? [];
  return readFrom(text.slice(word.length), spoken).map((each) => (LITTLE.get(word) ?? word) + each);
}

/** Also before the s of "zhang weis birthday". */
const WORD_ENDS = /^s?(?![a-z])/;

/** The names that a text begins with, the longest first. */
function namesAt(text: string, spoken: SpokenNames, heard = '', from = 0): Heard[] {
  if (heard.length === MOST_SYLLABLES) return [];
  const start = heard && text.charAt(from) === ' ' ? from + 1 : from;
  const found: Heard[] = [];
  for (let end = start + LONGEST_SYLLABLE; end > start; end -= 1) {
    const sign = signs.get(text.slice(start, end));
    const longer = sign && heard + sign;
    if (!longer || !isSpoken(longer, spoken)) continue;
    found.push(...namesAt(text, spoken, longer, end));
    const names = heard ? namesOf(longer, spoken) : [];
    if (names.length > 0) found.push({ length: end, names });
  }
  return found.sort((a, b) => b.length - a.length);
}

const isSpoken = (heard: string, { own, others }: SpokenNames): boolean =>
  others.sounds.includes(heard) || own.sounds.includes(heard);

/** The user's own names, the first of all others, and what is within the own ones: 年会 in 部门年会. */
function namesOf(heard: string, { own, others }: SpokenNames): string[] {
  const name = `\n${heard}\n`;
  const known = spelled(name, others).slice(0, MOST_OTHERS);
  return [...new Set([...spelled(name, own), ...known, ...spelled(heard, own)])];
}

function spelled(heard: string, { names, sounds }: Spoken): string[] {
  const found = new Set<string>();
  let place = sounds.indexOf(heard);
  while (place >= 0 && found.size < MOST_READINGS) {
    found.add(names.slice(place, place + heard.length).trim());
    place = sounds.indexOf(heard, place + 1);
  }
  return [...found];
}
