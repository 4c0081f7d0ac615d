import type { LanguageTag } from './pageLanguage';

/** Screen readers choose their voice by it, and browsers the form of characters like 骨 and 返. */
export function setPageLanguage(tag: LanguageTag): void {
  document.documentElement.lang = tag;
}
