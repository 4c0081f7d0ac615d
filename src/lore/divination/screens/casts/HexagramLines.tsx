import { useState } from 'react';
import { View } from 'react-native';
import { isMoving, LINE_PLACES, type LineValue } from '@/lore/divination/lineValues';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { Appearing } from '@/ui/timing/Appearing';

/** Lines that are cast at once come one after the other. */
const STAGGER = 90;

interface HexagramLinesProps {
  /** From the bottom up; fewer than six while it is being cast. */
  values: readonly LineValue[];
  /** With the names of the places at the left, and ○ or × beside what moves. */
  marked?: boolean;
}

/** A hexagram, or the six places for it. Screen readers skip it and read its name, which stands beside it. */
export function HexagramLines({ values, marked = false }: HexagramLinesProps) {
  const styles = useStyles(lineStyles);
  const [count, setCount] = useState(values.length);
  // The lines that stood there before the latest ones.
  const [standing, setStanding] = useState(count);
  if (values.length !== count) {
    setStanding(count);
    setCount(values.length);
  }
  return (
    <View style={marked ? styles.marked : styles.small} aria-hidden>
      {LINE_PLACES.map((place, index) => {
        const value = values[index];
        return (
          <View key={place} style={styles.row}>
            {marked && <Text style={styles.place}>{place}</Text>}
            <View style={styles.bed}>
              {!value && <View style={styles.empty} />}
              <Appearing
                shown={value !== undefined}
                after={Math.max(0, index - standing) * STAGGER}
                brushed
                style={styles.line}
              >
                {value && <Line value={value} />}
              </Appearing>
            </View>
            {marked && (
              <Text style={styles.mark}>{value === 9 ? '○' : value === 6 ? '×' : ''}</Text>
            )}
          </View>
        );
      })}
    </View>
  );
}

/** One full bar, or two with a gap; in cinnabar if it moves. */
export function Line({ value }: { value: LineValue }) {
  const styles = useStyles(lineStyles);
  const bar = [styles.bar, isMoving(value) && styles.moving];
  return (
    <View style={styles.bars}>
      <View style={bar} />
      {value % 2 === 0 && <View style={bar} />}
    </View>
  );
}

const lineStyles = sheetOf((c) => ({
  // The first line is the lowest.
  marked: {
    width: '100%',
    maxWidth: 190,
    alignSelf: 'center',
    flexDirection: 'column-reverse',
    gap: 4,
  },
  small: {
    width: '100%',
    maxWidth: 96,
    alignSelf: 'center',
    flexDirection: 'column-reverse',
    gap: 6,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  place: { width: Math.round(13 * c.fontScale), fontSize: 12, lineHeight: 20, color: c.muted },
  bed: { flex: 1, justifyContent: 'center' },
  empty: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 1,
    backgroundColor: c.line,
  },
  line: { minHeight: 9 },
  bars: { flexDirection: 'row', gap: '14%' },
  bar: { flex: 1, height: 9, borderRadius: 2, backgroundColor: c.ink },
  moving: { backgroundColor: c.brand },
  mark: {
    width: Math.round(13 * c.fontScale),
    fontSize: 12,
    lineHeight: 20,
    fontWeight: '800',
    color: c.brand,
  },
}));
