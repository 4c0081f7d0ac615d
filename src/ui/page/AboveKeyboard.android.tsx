import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

/**
 * Keeps its content above the keyboard, which Android lays over the window. A scroll view that
 * shrinks brings the focused field into sight by itself. The parent has to begin at the window's
 * top.
 */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const [bottom, setBottom] = useState(0);
  const [keyboardTop, setKeyboardTop] = useState(Number.POSITIVE_INFINITY);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', (event) =>
        setKeyboardTop(event.endCoordinates.screenY),
      ),
      Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(Number.POSITIVE_INFINITY)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return (
    <View
      style={{ flex: 1 }}
      onLayout={({ nativeEvent: { layout } }) => setBottom(layout.y + layout.height)}
    >
      {children}
      {/* Padding would make the measured view grow where the keyboard is higher than it. */}
      <View style={{ height: Math.max(0, bottom - keyboardTop) }} />
    </View>
  );
}
