import { type RefObject, useLayoutEffect, useRef } from 'react';
import {
  type CellRendererProps,
  type FlatListProps,
  type LayoutChangeEvent,
  FlatList as PlatformFlatList,
  SectionList as PlatformSectionList,
  type SectionListProps,
  View,
} from 'react-native';

export function FlatList<Item>(props: FlatListProps<Item>) {
  const list = useRef<PlatformFlatList<Item>>(null);
  useKnownPlace(list);
  return <PlatformFlatList {...props} ref={list} />;
}

export function SectionList<Item, Section>(props: SectionListProps<Item, Section>) {
  const list = useRef<PlatformSectionList<Item, Section>>(null);
  useKnownPlace(list);
  const clear = props.stickySectionHeadersEnabled && BELOW_HEADING;
  return (
    <PlatformSectionList
      {...props}
      CellRendererComponent={Cell}
      style={[props.style, clear]}
      ref={list}
    />
  );
}

/**
 * A heading that stays in sight has a frame around it, and in that it lies at the top. Taken for its place in the
 * list, this would bring the wrong rows, or none. In truth it begins where the row before it ends.
 */
function Cell<Item>({ onLayout, ...props }: CellRendererProps<Item>) {
  const tell = (event: LayoutChangeEvent) => {
    const { layout, target } = event.nativeEvent as typeof event.nativeEvent & { target: Element };
    const before = !target.previousElementSibling && target.parentElement?.previousElementSibling;
    if (before instanceof HTMLElement) layout.y = before.offsetTop + before.offsetHeight;
    onLayout?.(event);
  };
  return <View {...props} onLayout={tell} />;
}

/** The key that goes back through the rows brings them out from under the heading that stays in sight. */
const BELOW_HEADING = { scrollPaddingTop: 64 } as object;

/**
 * A list that is put out of sight just after it was scrolled reads its place too late, and takes itself to
 * be at the top. Whenever it is shown again, this makes it read the place once more: otherwise it would
 * draw no rows there.
 */
function useKnownPlace(list: RefObject<{ getScrollableNode: () => unknown } | null>): void {
  useLayoutEffect(() => {
    const node = list.current?.getScrollableNode();
    if (node instanceof HTMLElement) node.dispatchEvent(new Event('scroll'));
  }, [list]);
}
