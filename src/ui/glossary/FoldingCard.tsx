/*
 * Shows a titled card whose head folds the content in and out. The card keeps its own open state
 * and mounts the children only while open, so any state inside them is lost on closing. The dialog
 * for terms stands outside that condition and stays mounted when the card folds.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useStyles } from '@/ui/theme/theme';
import { Pressable } from '../controls/Pressable';
import { useA11y } from '../text/contexts';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { OwnDialog } from './OwnDialog';

interface FoldingCardProps {
  name: 'glossary-list' | 'how-to-read';
  /**
   * Shown open or closed, as part of the button that folds the card.
   */
  title: string;
  /** Stands at the right of the title while the card is closed. */
  marker?: string;
  defaultOpen?: boolean;
  children: ReactNode;
}

/** A card that opens below its title. Its terms can be tapped also where no provider is mounted. */
export function FoldingCard({
  name,
  title,
  marker,
  defaultOpen = false,
  children,
}: FoldingCardProps) {
  const styles = useStyles(foldingStyles);
  const a11y = useA11y();
  // `defaultOpen` counts only at the first render; after that, only the head changes the state.
  const [open, setOpen] = useState(defaultOpen);
  return (
    <View style={styles.card} testID={name}>
      <Pressable
        style={styles.head}
        onPress={() => setOpen(!open)}
        accessibilityState={{ expanded: open }}
        testID={`${name}-toggle`}
      >
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.marker}>
          {open ? a11y('收起', 'Hide') : (marker ?? a11y('展开 ▾', 'Show ▾'))}
        </Text>
      </Pressable>
      {open && children}
      <OwnDialog />
    </View>
  );
}

/**
 * The title takes the width that the marker leaves, so a long one wraps instead of pushing the
 * marker out.
 */
const foldingStyles = sheetOf((c) => ({
  card: {
    marginTop: 14,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  title: { flex: 1, fontSize: 14, fontWeight: '800', color: c.brand },
  marker: { fontSize: 12, color: c.muted },
}));
