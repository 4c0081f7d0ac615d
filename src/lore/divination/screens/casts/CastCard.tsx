import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import type { Hexagram } from '@/lore/divination/hexagrams';
import { LiveView } from '@/ui/text/Live';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { Appearing } from '@/ui/timing/Appearing';
import { HexagramName, type Part } from './HexagramName';

/** How long the user sees the cast hexagram before its name and the changed one appear. */
export const PAUSE_MS = 450;

interface CastCardProps {
  /** The hexagrams, side by side. */
  children: ReactNode;
  /** Once they are whole: each under its own, null under one that there isn't. */
  names: readonly { part: Part; hexagram: Hexagram | null }[] | null;
  /** Stands in the place of the names until then. */
  caption: string;
  /** The houses of the hexagrams matter. */
  housed?: boolean;
  button: ReactNode;
}

/** The table on which a hexagram is laid. */
export function CastCard({ children, names, caption, housed = false, button }: CastCardProps) {
  const { styles: shared } = useTheme();
  const styles = useStyles(cardStyles);
  return (
    <View style={[shared.card, styles.card]}>
      <View style={styles.row}>
        {Children.map(children, (figure) => (
          <View style={styles.column}>{figure}</View>
        ))}
      </View>
      <LiveView style={styles.caption} aria-live="polite">
        {!names && <Text style={shared.hint}>{caption}</Text>}
        <Appearing shown={names !== null} after={PAUSE_MS} style={styles.row}>
          {names?.map(({ part, hexagram }) => (
            <View key={part} style={styles.column}>
              {hexagram && <HexagramName part={part} hexagram={hexagram} housed={housed} />}
            </View>
          ))}
        </Appearing>
      </LiveView>
      {button}
    </View>
  );
}

const cardStyles = sheetOf((c) => ({
  card: { gap: 14 },
  row: { flexDirection: 'row', gap: 16 },
  column: { flex: 1, minWidth: 0, justifyContent: 'center' },
  // As high with a hint as with the names.
  caption: { minHeight: Math.round(66 * c.fontScale), justifyContent: 'center' },
}));
