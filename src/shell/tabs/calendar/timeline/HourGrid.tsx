import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import type { AnyOccurrence } from '@/daily/events/agenda';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import type { TimedBlock } from './dayLayout';
import { OccurrenceBox } from './OccurrenceBox';

export const HOURS = Array.from({ length: 24 }, (_, hour) => hour);

/** How high the window is in which the hours scroll. */
const WINDOW_HEIGHT = 420;
/** Half the height of an hour's label, which stands on its line. */
const LABEL_RISE = 8;

/** How many whole hours the window shows. */
export const hoursInSight = (hourHeight: number): number =>
  Math.floor((WINDOW_HEIGHT - LABEL_RISE) / hourHeight);

interface HourGridProps {
  hourHeight: number;
  labelOf: (hour: number) => string;
  labelWidth: number;
  /** The hour at the top when the grid first shows, and again when it shows another period. */
  firstHour: number;
  period: string;
  /** Lies over the lines, right of the labels. */
  children: ReactNode;
}

/** A day's 24 hours from top to bottom, in a window of some nine. */
export function HourGrid({
  hourHeight,
  labelOf,
  labelWidth,
  firstHour,
  period,
  children,
}: HourGridProps) {
  const styles = useStyles(gridStyles);
  const scroll = useRef<ScrollView>(null);
  const scrolledFor = useRef<string>(null);
  // The grid scrolls only for another period. It stays where it is as time passes, and after the
  // way back from the form of a new event, which runs all effects again.
  useLayoutEffect(() => {
    if (scrolledFor.current === period) return;
    scrolledFor.current = period;
    scroll.current?.scrollTo({ y: firstHour * hourHeight, animated: false });
  });
  return (
    <ScrollView ref={scroll} style={styles.window} nestedScrollEnabled>
      <View style={[styles.canvas, { height: 24 * hourHeight }]}>
        {HOURS.map((hour) => (
          <View key={hour} style={[styles.hour, { top: hour * hourHeight }]} aria-hidden>
            <Text style={[styles.label, { width: labelWidth }]}>{labelOf(hour)}</Text>
            <View style={styles.line} />
          </View>
        ))}
        <View style={[styles.lanes, { left: labelWidth }]}>{children}</View>
      </View>
    </ScrollView>
  );
}

interface BlockProps {
  hourHeight: number;
  block: TimedBlock<AnyOccurrence>;
  onOpen: (occurrence: AnyOccurrence) => void;
  children: ReactNode;
}

/** An occurrence at its time, beside those that it overlaps. */
export function Block({ hourHeight, block, onOpen, children }: BlockProps) {
  const styles = useStyles(gridStyles);
  const { item, top, height, col, cols } = block;
  const place = {
    top: (top / 60) * hourHeight,
    height: (height / 60) * hourHeight - 2,
    left: `${(100 * col) / cols}%`,
    right: `${(100 * (cols - col - 1)) / cols}%`,
  } as const;
  return (
    <OccurrenceBox item={item} style={[styles.block, place]} onOpen={onOpen}>
      {children}
    </OccurrenceBox>
  );
}

interface NowProps {
  hourHeight: number;
  /** Minutes since midnight. */
  now: number;
}

/** The present minute. It goes before the blocks, which cover it, so that nothing strikes out a text. */
export function NowLine({ hourHeight, now }: NowProps) {
  const styles = useStyles(gridStyles);
  const top = (now / 60) * hourHeight - 1;
  return <View style={[styles.now, { top }]} testID="now-line" />;
}

/** Marks the line at its left end, over the blocks. */
export function NowDot({ hourHeight, now }: NowProps) {
  const styles = useStyles(gridStyles);
  return <View style={[styles.nowDot, { top: (now / 60) * hourHeight - 4 }]} />;
}

const BLOCK_GAP = 2;

const gridStyles = sheetOf((c) => ({
  window: { height: WINDOW_HEIGHT },
  canvas: { marginVertical: LABEL_RISE },
  hour: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 0,
    flexDirection: 'row',
    alignItems: 'center',
  },
  label: { fontSize: 11, lineHeight: 2 * LABEL_RISE, color: c.muted },
  line: { flex: 1, height: 1, backgroundColor: c.line },
  lanes: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  block: {
    position: 'absolute',
    overflow: 'hidden',
    marginTop: 1,
    marginRight: BLOCK_GAP,
    borderLeftWidth: 3,
    borderRadius: 5,
  },
  now: {
    position: 'absolute',
    left: 0,
    // No further than the blocks, or its end would stick out behind them.
    right: BLOCK_GAP,
    height: 2,
    pointerEvents: 'none',
    backgroundColor: c.danger,
  },
  nowDot: {
    position: 'absolute',
    left: -4,
    width: 8,
    height: 8,
    borderRadius: 4,
    pointerEvents: 'none',
    backgroundColor: c.danger,
  },
}));
