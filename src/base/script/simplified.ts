import { simplifiedOf } from './forms';
import { hasHan } from './script';

/**
 * Traditional characters to Simplified ones, unit by unit, so that every place in the result is the
 * same place in the text. It knows no phrases, but that what is dry is 干, and that Heaven stays 乾.
 */
export function toHansChars<T>(text: T): T;
export function toHansChars(text: unknown): unknown {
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
