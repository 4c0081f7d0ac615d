/*
 * Shows a title row that opens and closes the content below it. The open state lives in the
 * component itself: a press flips it, and the icon, the state told to screen readers and the
 * content all follow from it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';

interface FoldProps {
  title: string;
  /**
   * Only the first render reads this; a later change neither opens nor closes the fold.
   */
  defaultOpen?: boolean;
  /** Drawn once it is opened. */
  children: ReactNode;
  testID?: string;
}

/** A part of a card that opens below its title. */
export function Fold({ title, defaultOpen = false, children, testID }: FoldProps) {
  const { c } = useTheme();
  const styles = useStyles(foldStyles);
  // Closing removes the children from the tree instead of hiding them, so state that they hold
  // themselves is lost and starts anew at the next opening.
  const [open, setOpen] = useState(defaultOpen);
  return (
    <View style={styles.fold}>
      <Pressable
        style={styles.head}
        onPress={() => setOpen(!open)}
        accessibilityState={{ expanded: open }}
        testID={testID}
      >
        <Text style={styles.title}>{title}</Text>
        <Ionicons name={open ? 'remove' : 'add'} size={18} color={c.muted} aria-hidden />
      </Pressable>
      {open && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const foldStyles = sheetOf((c) => ({
  // The first one's hairline lies under the card's own border.
  fold: { marginTop: -1, borderTopWidth: 1, borderTopColor: c.lineSoft },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  title: { flex: 1, fontSize: 15, fontWeight: '800', color: c.ink },
  body: { paddingBottom: 14 },
}));
