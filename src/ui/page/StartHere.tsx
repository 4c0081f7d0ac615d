import { type ReactNode, type RefObject, useRef } from 'react';
import { type ScrollView, View } from 'react-native';

interface StartHereProps {
  /** Of the page, which holds this part directly. */
  scroll: RefObject<ScrollView | null>;
  /** Whether the page opens at this part. */
  when: boolean;
  children: ReactNode;
}

/** A part of a page that lies further down, and at which the page can open. */
export function StartHere({ scroll, when, children }: StartHereProps) {
  const waits = useRef(when);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        // Only once: later the user has scrolled elsewhere.
        if (waits.current) scroll.current?.scrollTo({ y: layout.y, animated: false });
        waits.current = false;
      }}
    >
      {children}
    </View>
  );
}
