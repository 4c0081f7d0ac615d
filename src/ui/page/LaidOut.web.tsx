import { useLayoutEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useDeferred } from '../timing/useDeferred';
import type { KeptProps } from './Kept';
import { outOfSight } from './outOfSight';

/**
 * Keeps hidden content laid out, so that showing it again only paints it: what is taken off the page, a
 * browser lays out anew. What changes meanwhile is drawn once the shown content stands.
 */
export function LaidOut({ shown, children }: KeptProps) {
  const view = useRef<View>(null);
  const late = useDeferred(children);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new content has to be laid out, too
  useLayoutEffect(() => {
    if (shown || !SKIPS) return;
    const element = view.current as unknown as HTMLElement;
    // Being asked for sizes, the browser lays the content out; from then on it passes over it.
    element.getBoundingClientRect();
    element.style.setProperty('content-visibility', 'hidden');
    return () => {
      element.style.removeProperty('content-visibility');
    };
  }, [shown, late]);
  return (
    <View ref={view} style={!shown && COVERED}>
      {shown ? children : late}
    </View>
  );
}

/** Whether the browser can leave out content, for eyes and keys alike, and still knows its layout. */
const SKIPS = CSS.supports('content-visibility', 'hidden');

const COVERED: ViewStyle = { height: 0, overflow: 'hidden', ...(!SKIPS && outOfSight) };
