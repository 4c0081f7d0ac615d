import { isPhone } from '@/platform/isPhone';

/**
 * For a list below the box that one searches it with. Its last rows can be drawn up above the keyboard,
 * and drawing it closes the keyboard; not in a browser, where the list also scrolls by itself when it
 * gets shorter, and the next letter would go nowhere.
 */
export const besideKeyboard = {
  keyboardShouldPersistTaps: 'handled',
  automaticallyAdjustKeyboardInsets: true,
  keyboardDismissMode: isPhone ? 'on-drag' : 'none',
} as const;
