import type { LanguageTag } from './page';

/** Screen readers choose their voice by it, and browsers the form of characters like 骨 and 返. */
export function setPageLanguage(tag: LanguageTag): void {
  document.documentElement.lang = tag;
}

/** Names the browser's tab and the steps of its history. */
export function setPageTitle(title: string): void {
  document.title = title;
}

/** Scrollbars and whatever else the browser draws go with the page. */
export function setPageDark(isDark: boolean): void {
  document.documentElement.style.colorScheme = isDark ? 'dark' : 'light';
}

/** Looks before each click or key acts; the returned function ends that. */
export function beforeTaps(look: () => void): () => void {
  const ending = new AbortController();
  // At `pointerdown`, what then moves on the page would leave the mouse, and the click would be lost.
  for (const type of ['click', 'keydown']) {
    window.addEventListener(type, look, { capture: true, signal: ending.signal });
  }
  return () => ending.abort();
}
