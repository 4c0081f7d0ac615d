import { toHansChars } from '@/base/script/simplified';
import { inCommonWords } from './commonWords';

const RELATIVE = '爸妈公婆哥姐弟妹爷奶舅姨姑叔伯';

/** Where a question may end. */
const END = '[,，、.。?？!！~…\\s]|$';
/** Not in 时不时 and 动不动就. */
const WHETHER = `([^不没时了]|动(?!不动就))[不没]\\1(.*?)[吗呢嘛]?(?=${END})`;

/** Some ways to say the same, after the common words have been put in. */
const REWRITTEN: readonly (readonly [RegExp, string])[] = [
  // 爸爸个家姐 and 爸爸他姐 are 爸爸的姐姐, and 我妈 is 妈妈.
  [
    new RegExp(
      `(?<=[${RELATIVE}妇子])[个他她](?=[大二三四小表堂]?[${RELATIVE}]|[老儿女生丈])`,
      'g',
    ),
    '的',
  ],
  [/我(妈|爸|哥|姐|弟|妹)(?!\1|[夫媳弟妹])/g, '$1$1'],
  [/^([妈爸])(?![妈爸祖咪])/, '$1$1'],
  // 求个签 and 抽一支签 are 求签 and 抽签.
  [/(?<=[求抽摇算起查测])(?:一?[个支张]|一(?=[签卦]))(?=.)/g, ''],
  [/(?:(?<=[这那上下本每\d一二两三四五六七八九十几半])个)?(?:星期|(?<!做)礼拜)(?!堂)/g, '周'],
  [/(?<=属.)的/g, ''],
  [/(?<=的)孙(?![子女])/g, '孙子'],
  // 能不能搬家, 明天能搬家不咯 and 有闰月没有 ask as 吗 does.
  [new RegExp(`(?<=..)[哈呗咯哇哦喔哟嘞咧啊呀]+(?=${END})`, 'g'), ''],
  [new RegExp(`(?<=..)(?:[不没]|没有)(?=${END})`, 'g'), '吗'],
  [new RegExp(WHETHER, 'g'), '$1$2吗'],
  [/['’]/g, ''],
];

/**
 * A text as it is compared: in small letters, in Simplified characters and common words, without apostrophes.
 * Blanks part only Latin words, which hyphens do as well.
 */
export function normalize(text: string): string {
  // Hong Kong's 係 is 是, and looks like 系 in Simplified characters.
  const simplified = toHansChars(
    text
      .toLowerCase()
      .replace(ACCENTED, (letter) => letter.normalize('NFD').charAt(0))
      .replace(/(?<!關)係(?!數)/g, '是'),
  );
  const plain = inCommonWords(simplified).replace(/[〇零一二三四五六七八九]{4}(?=年)/g, (year) =>
    year.replace(/./g, digitOf),
  );
  return spaced(REWRITTEN.reduce((left, [pattern, by]) => left.replace(pattern, by), plain));
}

/** Few type the accents of a name, or the tones of pinyin. */
const ACCENTED = /[\u00e0-\u024f]/g;

const digitOf = (digit: string): string =>
  String(Math.max('〇一二三四五六七八九'.indexOf(digit), 0));

/** Blanks only where they part Latin words. */
export const spaced = (text: string): string =>
  text
    .trim()
    .replace(/(?<=[a-z])[\s-]+(?=[a-z])/g, ' ')
    .replace(/(?<![a-z])\s+|\s+(?![a-z])/g, '');
