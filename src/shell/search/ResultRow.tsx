/*
 * Draws one search result as a row that opens it when pressed. The row knows nothing of its group
 * but its icon and whether it stands at the top or the bottom, and from these two flags the rows
 * draw the outline of a common card.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TintedPressable } from '@/ui/controls/TintedPressable';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import type { SearchResult } from './result';

interface ResultRowProps {
  result: SearchResult;
  icon: ComponentProps<typeof Ionicons>['name'];
  /** The rows of a group make one card together. */
  isFirst: boolean;
  isLast: boolean;
}

export function ResultRow({ result, icon, isFirst, isLast }: ResultRowProps) {
  const { c } = useTheme();
  const styles = useStyles(rowStyles);
  const { key, title } = result;
  // The subtitle is a function, worked out only when the row is drawn. An empty string means that
  // there is none, and then its line is left out.
  const subtitle = result.subtitle();
  return (
    <TintedPressable
      style={[styles.row, isFirst && styles.first, isLast && styles.last]}
      onPress={result.open}
      testID={`search-result-${key}`}
    >
      <Ionicons name={icon} size={20} color={c.gold} aria-hidden />
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        {subtitle !== '' && (
          <Text style={styles.subtitle} numberOfLines={2}>
            {subtitle}
          </Text>
        )}
      </View>
      <Ionicons name="chevron-forward" size={18} color={c.faint} aria-hidden />
    </TintedPressable>
  );
}

/**
 * No row has a top border of its own, or the line between two rows would be double. The first adds
 * the top edge, and the last turns its soft bottom line into the outer one. A single row is both
 * and gets all four corners round.
 */
const rowStyles = sheetOf((c) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: c.line,
    borderBottomColor: c.lineSoft,
    backgroundColor: c.card,
  },
  first: { borderTopWidth: 1, borderTopLeftRadius: 14, borderTopRightRadius: 14 },
  last: { borderBottomColor: c.line, borderBottomLeftRadius: 14, borderBottomRightRadius: 14 },
  texts: { flex: 1 },
  title: { fontSize: 16, lineHeight: 23, fontWeight: '800', color: c.ink },
  subtitle: { fontSize: 13, lineHeight: 20, color: c.muted },
}));
