export type LanguageTag = 'zh-Hans' | 'zh-Hant' | 'en';

/** Nothing to do: a phone reads aloud and draws characters in the language of the whole system. */
export function setPageLanguage(_tag: LanguageTag): void {}

/** A phone names its apps itself. */
export function setPageTitle(_title: string): void {}

/** Nothing to do: what a phone draws itself, like its keyboard, goes with its own setting. */
export function setPageDark(_isDark: boolean): void {}

/** Nothing to do: a phone tells that the user is back, and nobody taps before that. */
export const beforeTaps = (_look: () => void) => () => {};
