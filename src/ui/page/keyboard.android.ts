import { Keyboard } from 'react-native';

/** On Android the whole app stays above the keyboard, and a page that gets lower shows its focused field. */
export const useKeyboardTop = (): number => Infinity;

export function showFocused(): void {}

/** Here, the keyboard goes along with a field that is hidden. */
export function leaveHiddenField(): void {}

export const isWriting = (): boolean => Keyboard.isVisible();
