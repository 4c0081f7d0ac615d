/** On Android the whole app stays above the keyboard, and a page that gets lower shows its focused field. */
export const useKeyboardTop = (): number => Infinity;

export function showFocused(): void {}
