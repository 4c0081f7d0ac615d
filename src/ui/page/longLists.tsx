import { cloneElement, type ReactElement } from 'react';
import {
  type FlatListProps,
  type LayoutChangeEvent,
  FlatList as PlatformFlatList,
  SectionList as PlatformSectionList,
  ScrollView,
  type ScrollViewProps,
  type SectionListProps,
} from 'react-native';

/**
 * Rows are drawn as they come near, and then stay: where React Native takes rows away, it guesses their places after a
 * change above them, and those in sight would leap to and fro. So `windowSize` is for browsers alone.
 */
const STAYING = { disableVirtualization: true, onEndReachedThreshold: 3 };

export function FlatList<Item>(props: FlatListProps<Item>) {
  return <PlatformFlatList {...props} {...STAYING} />;
}

export function SectionList<Item, Section>(props: SectionListProps<Item, Section>) {
  return <PlatformSectionList {...props} {...STAYING} renderScrollComponent={scrolling} />;
}

const scrolling = (props: ScrollViewProps) => <Scrolling {...props} />;

/** A row or heading as the list makes it, to learn its place. */
type Cell = ReactElement<{
  cellKey: string;
  index: number;
  onCellLayout?: (event: LayoutChangeEvent, cellKey: string, index: number) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}>;

/**
 * A heading that stays in sight gets a frame around it, and in that it lies at the top. Taken for its place in the
 * list, this would bring the wrong rows, or none. So the frame's own place is told, which `onLayout` asks for.
 */
function Scrolling({ children, ...props }: ScrollViewProps) {
  const cells = (children as Cell[]).map((cell, place) => {
    const { onCellLayout, cellKey, index } = cell.props;
    if (!onCellLayout || !props.stickyHeaderIndices?.includes(place)) return cell;
    const onLayout = (event: LayoutChangeEvent) => onCellLayout(event, cellKey, index);
    return cloneElement(cell, { onLayout, onCellLayout: undefined });
  });
  return <ScrollView {...props}>{cells}</ScrollView>;
}
