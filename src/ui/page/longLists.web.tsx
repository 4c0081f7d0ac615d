import { type RefObject, useLayoutEffect, useRef } from 'react';
import {
  type FlatListProps,
  FlatList as PlatformFlatList,
  SectionList as PlatformSectionList,
  type SectionListProps,
} from 'react-native';

export function FlatList<Item>(props: FlatListProps<Item>) {
  const list = useRef<PlatformFlatList<Item>>(null);
  useKnownPlace(list);
  return <PlatformFlatList {...props} ref={list} />;
}

/**
 * With fewer rows around those in sight than usual, browsers would show gaps: the heading that stays in sight
 * tells the list a wrong place. So `windowSize` is for phones alone.
 */
export function SectionList<Item, Section>({
  windowSize: _,
  ...props
}: SectionListProps<Item, Section>) {
  const list = useRef<PlatformSectionList<Item, Section>>(null);
  useKnownPlace(list);
  const clear = props.stickySectionHeadersEnabled && BELOW_HEADING;
  return <PlatformSectionList {...props} style={[props.style, clear]} ref={list} />;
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
