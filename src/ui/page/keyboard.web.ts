import { type ScrollView, useWindowDimensions } from 'react-native';

/** How far below the page's top the keyboard begins: it lies over the page, but the window gets lower. */
export const useKeyboardTop = (): number => useWindowDimensions().height;

/** Brings the field that is being written in back into sight, after its page has got lower. */
export function showFocused(page: ScrollView): void {
  const focused = document.activeElement;
  if (page.getScrollableNode().contains(focused)) focused?.scrollIntoView({ block: 'nearest' });
}

/** A browser takes the focus from what is hidden by itself. */
export function leaveHiddenField(): void {}

/** An empty field has the focus also when a form closes over it, and then nobody writes in it. */
export const isWriting = (): boolean =>
  Boolean((document.activeElement as HTMLInputElement | null)?.value);
