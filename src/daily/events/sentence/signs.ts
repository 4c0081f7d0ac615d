import { festivalInfo, festivalNames } from '@/daily/calendar/festivals/festivals';
import { cnNum, DAY_PARTS, NUMERAL, READ_AS, WHOLE_WORDS } from './words';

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
export const WHOLE_WORD = '\uf501';
/** Where the signs of a kind begin; the value of the word is added. */
const FIRST = { N: 0xe000, M: 0xf000, W: 0xf100, D: 0xf200, P: 0xf300, F: 0xf400 };

export const FESTIVALS = festivalNames();

/** Other names of festivals that are parts of common words, or days of the Gregorian calendar. */
const MISLEADING =
  /^\d|初|^正月|^十月|^(?:[上下]元|中元|上巳|重[三五九]|双七|[灯冷冬夏]节|寒衣|交[年冬]|[年除]夜|岁除|月夕|施孤|亚岁)$/;
/** These are names of people and words for the weather, too. */
const NEEDS_TERM = /^(?:雨水|小满|[小大]雪|谷雨|白露)$/;

/** The words that have a sign, or other words in their place. */
const WORDS = new Map([
  ...['今天', '明天', '后天', '大后天'].map((word, day) => [word, sign('D', day)] as const),
  // 早, 晚, am and pm are parts of the day only beside an hour.
  ...Object.keys(DAY_PARTS).flatMap((word, part) =>
    /^[^a-z]{2}/.test(word) ? [[word, sign('P', part)] as const] : [],
  ),
  ...FESTIVALS.flatMap((festival, index) =>
    [festival, ...(festivalInfo(festival)?.aliases ?? [])]
      .filter((name) => !MISLEADING.test(name))
      .map((name) => (NEEDS_TERM.test(name) ? `${name}节气` : name))
      .map((name) => [name, sign('F', index)] as const),
  ),
  ['八月十五', sign('F', FESTIVALS.indexOf('中秋节'))],
  ...READ_AS.flatMap(([words, said]) => said.split(' ').map((each) => [each, words] as const)),
]);

/** 五一 and 八月十五 can be parts of a longer number or date. */
const isInNumbers = (word: string) => /^[一二三四五六七八九十月半]+$/.test(word);
const anyOf = (fits: (word: string) => boolean) =>
  [...WORDS.keys()]
    .filter(fits)
    .sort((a, b) => b.length - a.length)
    .join('|');

const WEEK = '(?:周|星期|礼拜)';
const WEEKDAY = '[一二三四五六日天]';
/** After 下周, 两周 and the like, these are no weekdays: 下周三亚出差 is next week. */
const AFTER_WEEK = `(?<=[上下每这本隔双\\d一二两三四五六七八九十]个?${WEEK})(?:一起[去吃喝玩看聚爬逛跑]|三亚(?!洲|马逊|运)|[一二三四五六]次)`;
/** With these, 日 begins a word: 周六日爬山 is on both days, but 周六日语课 isn't. */
const NOT_SUNDAY = '语本料出落常程历报志光用食剧漫系式元照期子间夜租';
/** Other weekdays share one 周 only before these words: 周一三五跑步 */
const ON_WEEKDAYS =
  '[ ,]|$|[早晚]|[上下中]午|一起|上[课班]|[加值]班|跑步|游泳|健身|锻炼|瑜伽|打球|休息|有课';

/** Behind 每周, these words tell, too: 每周二四钢琴课, but not 每周二四川菜 */
const EACH_WEEK =
  '[\\d上去学打练做交还给看吃喝送倒浇遛接带值补放复跑游健要得提记和换开读瑜]|[早中下晚][午上]|..课';

/** 开会30min, but not 开会30mins */
const SHORT_UNIT = '(?:h|min)(?![a-z])';
/** What a number may count with a space before it: 3 天后 */
const UNIT = `天|周|个?(?:小时|钟头|星期|礼拜|月)|[分刻]钟|${SHORT_UNIT}`;

/** What becomes signs, in this order where several begin at one place. */
const PATTERN = new RegExp(
  [
    // An English name may have several words: @Noodle Bar
    "(?<place>@(?:[A-Z][\\w'-]*(?: [A-Z][\\w'-]*)+|[^\\s,。]+))",
    // The hour ends with 半 in 九点半夜跑, and the length with 后 in 三天后天津出差.
    `(?<ended>(?<=点)半(?=夜)|(?<=(?:${NUMERAL}|半)个?(?:[天月年]|${WEEK})[以之]?)后)`,
    `(?<whole>${WHOLE_WORDS})`,
    // 5 月 20 日, 提前 30 分钟
    `(?<spaced>(?:[一-龥]|\\d+) (?=\\d+ [一-龥]|[年月日号点时])|\\d+ (?=${UNIT}))`,
    `(?<unit>${SHORT_UNIT})`,
    // 个半钟 alone is an hour and a half in Hong Kong.
    `(?<hour>(?<!${NUMERAL})个半钟头?)`,
    // 黄山三日游 is no 3rd of the month.
    `(?<tour>${NUMERAL})[天日](?=游)`,
    // 逢周五, but not 逢年过节 and 恰逢周五
    `(?<every>(?<![恰正幸又重相适喜欣时今若如庆节])每?逢(?=${WEEK}|初))`,
    // 今晚上8点, but not 今晚上课
    `(?<part>[今明每][早晚])上(?=${NUMERAL}[点:])`,
    `${WEEK}(?<days>一三五|二四六|六日(?![${NOT_SUNDAY}])|(?=${WEEKDAY}{2})一?二?三?四?五?六?[日天]?(?:(?=${ON_WEEKDAYS})|(?<=(?:每个?|逢)${WEEK}${WEEKDAY}{2,6})(?=${EACH_WEEK}))|(?!${AFTER_WEEK})${WEEKDAY}(?:、${WEEKDAY}(?![点月号个楼人年一]))*)`,
    anyOf((word) => !isInNumbers(word)),
    `(?<![月第历初点])(?:${anyOf(isInNumbers)})(?![一二三四五六七八九十点时分月号日年天周星])`,
    // 二零二六年, 民国一百一十六年, and the minutes of 16:003M口罩采购
    `(?<number>(?:[零〇○一二三四五六七八九]{3,4}|一百[零〇○一二三四五六七八九十]*)(?=年)|(?<=\\d:)[0-5]\\d(?!0)|${NUMERAL})`,
  ].join('|'),
  'y',
);

/**
 * A text in Simplified characters with its signs, and for each unit of it what was typed for it. Of a word
 * that became several, the first one has it all.
 */
export function withSigns(text: string, line = text): { plain: string; typed: string[] } {
  let plain = '';
  const typed: string[] = [];
  for (let at = 0; at < text.length; ) {
    PATTERN.lastIndex = at;
    const match = PATTERN.exec(text);
    const signs = match ? signsOf(match) : text.charAt(at);
    const end = at + (match?.[0].length ?? 1);
    plain += signs;
    typed.push(line.slice(at, end));
    for (let more = 1; more < signs.length; more += 1) typed.push('');
    at = end;
  }
  return { plain, typed };
}

function signsOf({ 0: word, groups = {} }: RegExpMatchArray): string {
  const { place, whole, every, part, ended, spaced, unit, hour, tour, days, number } = groups;
  if (place) return SIGNS.A;
  if (unit) return unit === 'h' ? '小时' : '分钟';
  if (whole) return WHOLE_WORD;
  if (every) return '每';
  if (hour) return `${numberSign('一')}个半小时`;
  if (tour) return withSigns(`${tour}天`).plain;
  if (days) return days.replace(/[^、]/g, (day) => sign('W', '日一二三四五六天'.indexOf(day) % 7));
  if (number) return numberSign(number);
  return withSigns(ended ?? spaced?.trim() ?? WORDS.get(part ?? word) ?? '').plain;
}

function sign(kind: keyof typeof FIRST, value: number): string {
  return String.fromCharCode(FIRST[kind] + value);
}

function numberSign(word: string): string {
  const value = cnNum(word) ?? Number.POSITIVE_INFINITY;
  // 3点05, 三点二十, but 十 and 十三 need their 分: 3点十字绣课, 3点十三陵见
  if (/^(?:[0-5]\d|[零〇].|十五|[二三四五]十.?)$/.test(word)) return sign('M', value);
  // Greater numbers are no part of a date.
  return value < FIRST.M - FIRST.N ? sign('N', value) : WHOLE_WORD;
}

/** The pattern with its signs in place of the capital letters. */
export function pattern(source: string, flags = 'gi'): RegExp {
  return new RegExp(
    source.replace(/[NMHWDPFA]/g, (letter) => SIGNS[letter as keyof typeof SIGNS]),
    flags,
  );
}

export const patterns = (...sources: string[]) => sources.map((source) => pattern(source));

/** The number, or the place in its row, that a sign stands for; null for anything else. */
export function numberOf(found = ''): number | null {
  const code = found.charCodeAt(0);
  if (!(code >= FIRST.N)) return null;
  return code < FIRST.M ? code - FIRST.N : code % 0x100;
}

export const numbersOf = (found = '') => [...found].map(numberOf).filter((each) => each !== null);
