import { toHansChars } from '@/base/script/simplified';
import { inCommonWords } from './commonWords';

/**
 * A text as it is compared: in small letters and Simplified characters, without apostrophes. Blanks part
 * only Latin words, which hyphens do as well. 求个签 and 抽一支签 are 求签 and 抽签, 我妈 is 妈妈.
 */
export function normalize(text: string): string {
  // 係 and 系 are one character in Simplified texts.
  const simplified = toHansChars(
    text
      .trim()
      .toLowerCase()
      .replace(/(?<!關)係(?!數)/g, '是'),
  );
  const plain = inCommonWords(simplified)
    .replace(
      /(?<=[爸妈公婆哥姐弟妹爷奶舅姨姑叔伯])个(?=[爸妈老哥姐弟妹爷奶舅姨姑叔伯儿女生丈])/g,
      '的',
    )
    .replace(/(?<=[求抽摇算起查测])(?:一?[个支张]|一(?=[签卦]))(?=.)/g, '')
    .replace(/[〇零一二三四五六七八九]{4}(?=年)/g, (year) => year.replace(/./g, digitOf))
    .replace(
      /(?:(?<=[这那上下本每\d一二两三四五六七八九十几半])个)?(?:星期|(?<!做)礼拜)(?!堂)/g,
      '周',
    )
    .replace(/(?<=属.)的/g, '')
    .replace(/我(妈|爸|哥|姐|弟|妹)(?!\1|[夫媳弟妹])/g, '$1$1')
    .replace(/['’]/g, '');
  return spaced(plain);
}

const digitOf = (digit: string): string =>
  String(Math.max('〇一二三四五六七八九'.indexOf(digit), 0));

/** Blanks only where they part Latin words. */
export const spaced = (text: string): string =>
  text
    .trim()
    .replace(/(?<=[a-z])[\s-]+(?=[a-z])/g, ' ')
    .replace(/(?<![a-z])\s+|\s+(?![a-z])/g, '');
