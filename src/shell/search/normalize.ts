import { toHansChars } from '@/base/script/simplified';

/** What people write for one another: characters, words of Taiwan, and words of everyday speech. */
const ALIKE: Readonly<Record<string, string>> = {
  账: '帐',
  姊: '姐',
  资料: '数据',
  列印: '打印',
  汇出: '导出',
  汇入: '导入',
  设定: '设置',
  网路: '网络',
  软体: '软件',
  档案: '文件',
  登入: '登录',
  遗失: '丢失',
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
    .replace(/[〇零一二三四五六七八九]{4}(?=年)/g, (year) => year.replace(/./g, digitOf))
    .replace(/(?:星期|礼拜)(?=[一二三四五六日天几])/g, '周')
    .replace(/(?<=属.)的/g, '')
    .replace(/我(妈|爸|哥|姐|弟|妹)(?!\1)/g, '$1$1')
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
