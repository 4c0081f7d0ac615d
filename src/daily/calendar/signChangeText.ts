import type { Lang } from '@/base/language/lang';
import { nameIn } from './englishNames';
import type { SignChange } from './zodiac';

/** When the Sun goes from one sign into the next, as the beginning of a sentence. */
export function signChangeText({ from, to, date, time }: SignChange, lang: Lang): string {
  return lang === 'zh'
    ? `太阳在 ${date} ${time} 由${from}座进${to}座`
    : `The Sun goes from ${nameIn(lang, from)} into ${nameIn(lang, to)} on ${date} at ${time}`;
}
