import { Keyboard, type ScrollView, TextInput } from 'react-native';
import { sharedState } from '@/base/sharedState';

const useKeyboard = sharedState(() => ({ top: Keyboard.metrics()?.screenY ?? Infinity }));

Keyboard.addListener('keyboardWillShow', (event) => {
  Keyboard.scheduleLayoutAnimation(event);
  useKeyboard.setState({ top: event.endCoordinates.screenY });
});
Keyboard.addListener('keyboardWillHide', (event) => {
  Keyboard.scheduleLayoutAnimation(event);
  useKeyboard.setState({ top: Infinity });
});

/** How far below the window's top the keyboard begins; infinitely far while there is none. */
export const useKeyboardTop = (): number => useKeyboard().top;

/** Brings the field that is being written in back into sight, after its page has got lower. */
export function showFocused(page: ScrollView): void {
  const field = TextInput.State.currentlyFocusedInput()?.getBoundingClientRect();
  const view = page.getNativeScrollRef();
  if (!field || !view) return;
  const { top, bottom } = view.getBoundingClientRect();
  // A field that is higher than the page shows its beginning.
  const hidden = Math.min(field.bottom - bottom, field.top - top);
  if (hidden > 0) page.scrollTo({ y: view.scrollTop + hidden, animated: false });
}

/**
 * Closes the keyboard of a field that has been hidden. React Native forgets such a field before it would blur
 * it, and an iPhone keeps the keyboard open over whatever is shown next.
 */
export function leaveHiddenField(): void {
  const field = TextInput.State.currentlyFocusedInput() as TextInput | null;
  // A hidden field no longer says that it is focused; one that does is in sight and keeps its keyboard.
  if (field && !field.isFocused()) Keyboard.dismiss();
}

export const isWriting = (): boolean => Keyboard.isVisible();
