import { simplifiedOf } from './forms';
import { hasHan } from './script';

/** Radicals that fonts draw like characters, and those characters, where Unicode has no equals or others. */
const RADICALS = '⾭⺒⺓⺠⻁⻄⻅⻆⻉⻋⻑⻓⻔⻘⻙⻚⻛⻜⻝⻢⻣⻤⻥⻦⻧⻨⻩⻪⻬⻮⻰⻱';
const CHARACTERS = '青巳幺民虎西见角贝车長长门青韦页风飞食马骨鬼鱼鸟卤麦黄黾齐齿龙龜';

/** Text copied from a PDF may hold radicals that look like the characters: ⾺ in place of 馬. */
export const withoutRadicals = (text: string): string =>
  text.replace(
    /[⺀-⿕]/g,
    (radical) => CHARACTERS[RADICALS.indexOf(radical)] ?? radical.normalize('NFKC'),
  );

/**
 * Traditional characters to Simplified ones, unit by unit, so that every place in the result is the
 * same place in the text. It knows no phrases, but that what is dry is 干, and that Heaven stays 乾.
 */
export function toHansChars<T>(text: T): T;
export function toHansChars(typed: unknown): unknown {
  const text = typeof typed === 'string' ? withoutRadicals(typed) : typed;
  if (!hasHan(text)) return text;
  let result = '';
  for (let at = 0; at < text.length; at += 1) {
    const unit = text.charAt(at);
    const isHeaven = unit === '乾' && (text === unit || HEAVEN.test(text.charAt(at + 1)));
    result += isHeaven ? unit : simplifiedOf(unit);
  }
  return result;
}

/** What follows 乾 in 乾坤, 乾卦, 乾为天, 乾隆 and the like. */
const HEAVEN = /[坤卦为為隆宫宮造宅元清位象道县縣]/;

/** A text as searches compare it, place by place as well: there, 劃 is 划. */
export const searchable = (text: string): string => toHansChars(text).replaceAll('㓰', '划');
