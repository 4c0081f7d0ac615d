import { useLayoutEffect, useRef } from 'react';
import { type ScrollView, useWindowDimensions, type View } from 'react-native';

/** How much of the page stays in sight above the row. */
const ROOM_ABOVE = 200;

/** Opens a page at one of its rows; where the row is in sight anyway, the page begins at its top. */
export function useOpenedAt() {
  const scroll = useRef<ScrollView>(null);
  const page = useRef<View>(null);
  const row = useRef<View>(null);
  const { height } = useWindowDimensions();
  const opened = useRef(false);
  useLayoutEffect(() => {
    // Scrolls only once, although effects run again whenever the screen comes back into sight.
    if (opened.current || !page.current) return;
    opened.current = true;
    row.current?.measureLayout(page.current, (_left, top) => {
      if (top > height / 2) scroll.current?.scrollTo({ y: top - ROOM_ABOVE, animated: false });
    });
  });
  return { scroll, page, row };
}
