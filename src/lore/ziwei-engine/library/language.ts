import { toTraditional } from '@/base/script/traditional';
import type { Branch, Stem } from '@/daily/calendar/ganZhi';
import { isName, KEYS, type Key, NAMES, type Name, nameOf } from './keys';
import { englishOf } from './names/english';
import { JAPANESE } from './names/japanese';
import { KOREAN } from './names/korean';
import { VIETNAMESE } from './names/vietnamese';

/** In the order in which a name is looked for. */
export const LANGUAGES = ['en-US', 'ja-JP', 'ko-KR', 'zh-CN', 'zh-TW', 'vi-VN'] as const;
export type Language = (typeof LANGUAGES)[number];

const NAME_IN: Readonly<Record<Language, (name: Name) => string>> = {
  'en-US': englishOf,
  'ja-JP': (name) => JAPANESE[name],
  'ko-KR': (name) => KOREAN[name],
  'zh-CN': (name) => name,
  'zh-TW': toTraditional,
  'vi-VN': (name) => VIETNAMESE[name],
};

/** What other schools call some of them. */
export const STAR_ALIASES: Readonly<Record<string, Key>> = {
  羊刃: 'qingyangMin',
  奴仆: 'friendsPalace',
  交友: 'friendsPalace',
  事业: 'careerPalace',
};

/** The language of all that is asked for from now on. */
let current: Language = 'zh-CN';

/** By what they are called in any language, the first language first. */
let keysByText: ReadonlyMap<string, readonly Key[]> | undefined;

export const currentLanguage = (): Language => current;

export function setLanguage(language: Language): void {
  current = language;
}

/** What the thing behind a key is called; a key that stands for nothing comes back as it is. */
export function t(key = '', language = current): string {
  const name = nameOf(key);
  return name ? NAME_IN[language](name) : key;
}

/**
 * The key of what is called so in any language. With a hint, such as "Earthly", only keys that contain
 * it are meant. A text that names nothing comes back as it is.
 */
export function kot(text: string, hint = ''): string {
  if (Object.hasOwn(STAR_ALIASES, text)) return STAR_ALIASES[text] as Key;
  keysByText ??= allTexts();
  return keysByText.get(text)?.find((key) => key.includes(hint)) ?? text;
}

/** The Chinese name, by which the engine knows a thing, of a name in any language or a key. */
export const chineseOf = (text: string, hint?: string): string => nameOf(kot(text, hint)) ?? text;

/** The stem and the branch of that name. Other things can be called so, too. */
export const stemIn = (text: string) => chineseOf(text, 'Heavenly') as Stem;
export const branchIn = (text: string) => chineseOf(text, 'Earthly') as Branch;

/** A text of the engine in another language; what is no name stays as it is. */
export const shownIn = (language: Language, text: string): string =>
  isName(text) ? NAME_IN[language](text) : text;

/** The same in the present language. */
export const shown = (text: string): string => shownIn(current, text);

function allTexts(): Map<string, Key[]> {
  const keys = new Map<string, Key[]>();
  for (const language of LANGUAGES) {
    for (const name of NAMES) {
      const text = NAME_IN[language](name);
      keys.set(text, [...(keys.get(text) ?? []), KEYS[name]]);
    }
  }
  return keys;
}
