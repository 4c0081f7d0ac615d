/*
 * Lists pairs of name and value in one card, where a single row can be highlighted and the first
 * few faded. It holds no state: the caller decides by name which row is marked, and by count how
 * many are past.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useStyles } from '../theme/theme';

interface TableProps {
  /**
   * Names serve as React keys and are compared with `marked`, so each may occur only once.
   */
  rows: readonly (readonly [name: string, value: string])[];
  /** The name of the row that stands out. */
  marked?: string;
  /**
   * Gets the marked row's view, and stays unset while no name matches.
   */
  markedRef?: Ref<View>;
  /** How many rows at the top lie in the past. */
  past?: number;
}

/** A card of rows to look things up in. */
export function Table({ rows, marked, markedRef, past = 0 }: TableProps) {
  const styles = useStyles(tableStyles);
  return (
    <View style={styles.card}>
      {rows.map(([name, value], index) => {
        const isMarked = name === marked;
        // With `past` at 3, the rows 0, 1 and 2 fade; the default 0 fades none. The faded style
        // comes last in the lists below, so a marked row in the past keeps its frame but loses the
        // brand colour of its name.
        const faded = index < past && styles.past;
        return (
          <View
            key={name}
            ref={isMarked ? markedRef : undefined}
            style={[styles.row, index === 0 && styles.first, isMarked && styles.marked]}
          >
            <Text style={[styles.name, isMarked && styles.markedName, faded]}>{name}</Text>
            <Text style={[styles.value, faded]}>{value}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * A marked row's frame reaches outwards without moving its text: the margin of -9 makes up for 1
 * of border and 8 of padding. It sets `borderTopColor` again because the row's own colour for that
 * side would win over `borderColor`.
 */
const tableStyles = sheetOf((c) => ({
  card: {
    paddingHorizontal: 16,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  first: { borderTopWidth: 0 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: '900', color: c.ink },
  marked: {
    marginHorizontal: -9,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: c.goldSoft,
    borderTopColor: c.goldSoft,
    borderRadius: 10,
    backgroundColor: c.cardAlt,
  },
  markedName: { color: c.brand },
  value: { flexShrink: 1, fontSize: 14, fontVariant: ['tabular-nums'], color: c.muted },
  past: { fontWeight: '400', color: c.muted },
}));
