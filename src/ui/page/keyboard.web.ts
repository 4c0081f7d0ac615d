import { type ScrollView, useWindowDimensions } from 'react-native';

/** Where the keyboard begins: it covers the page's lower part, and the window's height is what it leaves. */
export const useKeyboardTop = (): number => useWindowDimensions().height;

/** Brings the field that is being written in back into sight, after its page has got lower. */
export function showFocused(page: ScrollView): void {
  const focused = document.activeElement;
  if (page.getScrollableNode().contains(focused)) focused?.scrollIntoView({ block: 'nearest' });
}

/** A browser takes the focus from what is hidden by itself. */
export function leaveHiddenField(): void {}

/** An empty field doesn't count: it gets the focus back when a form over it closes. */
export const isWriting = (): boolean =>
  Boolean((document.activeElement as HTMLInputElement | null)?.value);
