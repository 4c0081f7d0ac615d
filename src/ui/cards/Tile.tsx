import Ionicons from '@expo/vector-icons/Ionicons';
import { Children, type ComponentProps, type ReactNode } from 'react';
import { View } from 'react-native';
import { TintedPressable } from '../controls/TintedPressable';
import { Text } from '../text/Text';
import { useResponsive } from '../theme/responsive';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';

export interface TileProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  /** One line that says what lies behind it. */
  text: string;
  onPress: () => void;
  /** Told of each touch, before anyone knows whether it is a tap. */
  onTouch?: () => void;
  testID?: string;
}

/** A tile that leads to a screen. */
export function Tile({ icon, title, text, onPress, onTouch, testID }: TileProps) {
  const { c } = useTheme();
  const styles = useStyles(tileStyles);
  return (
    <TintedPressable
      style={styles.tile}
      onPress={onPress}
      onStartShouldSetResponderCapture={() => {
        onTouch?.();
        // The tile itself answers the touch.
        return false;
      }}
      testID={testID}
    >
      <Ionicons name={icon} size={22} color={c.gold} aria-hidden />
      <View style={styles.body}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      <Ionicons name="chevron-forward" size={18} color={c.faint} aria-hidden />
    </TintedPressable>
  );
}

/** Tiles one below the other, or two in a row in a wide window. A single last one fills its row. */
export function TileGrid({ children }: { children: ReactNode }) {
  const styles = useStyles(tileStyles);
  const { wide } = useResponsive();
  return (
    <View style={styles.grid}>
      {Children.map(children, (tile) => (
        <View style={[styles.cell, wide && styles.half]}>{tile}</View>
      ))}
    </View>
  );
}

const GAP = 10;

const tileStyles = sheetOf((c) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  cell: { width: '100%', padding: GAP / 2 },
  half: { width: 'auto', flexGrow: 1, flexBasis: '50%' },
  tile: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  body: { flex: 1, gap: 2 },
  title: { fontSize: 16, fontWeight: '800', color: c.ink },
  text: { fontSize: 13, lineHeight: 19, color: c.muted },
}));
