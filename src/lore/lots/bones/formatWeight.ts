import type { Lang } from '@/base/language/lang';

const DIGITS = [...'零一二三四五六七八九'];

/** 39 qian are 三两九钱; ten make a liang. */
export const formatWeight = (qian: number): string => weightWords(qian, 'zh').join('');

/** The same in its parts: 三两 and 九钱, or "3 liang" and "9 qian". */
export function weightWords(qian: number, lang: Lang): string[] {
  const [liang, rest] = [Math.floor(qian / 10), qian % 10];
  const words =
    lang === 'zh'
      ? [liang && `${DIGITS[liang]}两`, rest && `${DIGITS[rest]}钱`]
      : [liang && `${liang} liang`, rest && `${rest} qian`];
  return words.filter((word) => word !== 0);
}
