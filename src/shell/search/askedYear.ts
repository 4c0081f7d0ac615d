import { type DateText, parseDate } from '@/base/dates';

const DIGITS = '零一二三四五六七八九';

/** 明年 is one year ahead. */
const AHEAD: readonly (readonly [RegExp, number])[] = [
  [/大后年/, 3],
  [/大前年/, -3],
  [/后年/, 2],
  [/明年|来年|\bnext year(?! of)/, 1],
  [/今年|本年|\bthis year/, 0],
  [/去年|\blast year/, -1],
  [/前年/, -2],
];

/** Years with two figures reach so far ahead, and else lie in the last century. */
const YEARS_AHEAD = 10;
const REPUBLIC_FROM = 1911;

/** The year that a text names: 1992, 06年, 九二年, 民国105年, 105年次 or 明年. */
export function askedYear(text: string, today: DateText): number | null {
  const { year: thisYear } = parseDate(today);
  const [, republic, born] = /民国(\d{1,3})年?|(?<!\d)(\d{2,3})年次/.exec(text) ?? [];
  if (republic ?? born) return REPUBLIC_FROM + Number(republic ?? born);
  const [full] = /(?<!\d)(?:19|20)\d\d(?!\d)/.exec(text) ?? [];
  if (full) return Number(full);
  const [, short] =
    /(?<![\d零一二三四五六七八九])([\d零一二三四五六七八九]{2})年(?![前后])/.exec(text) ?? [];
  if (short) {
    const last = Number(short.replace(/\D/g, (digit) => `${DIGITS.indexOf(digit)}`));
    const century = thisYear - (thisYear % 100);
    return last <= (thisYear % 100) + YEARS_AHEAD ? century + last : century - 100 + last;
  }
  const ahead = AHEAD.find(([word]) => word.test(text));
  return ahead ? thisYear + ahead[1] : null;
}
