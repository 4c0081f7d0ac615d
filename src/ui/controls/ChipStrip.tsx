import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useShown } from '../text/useShown';

interface ChipStripProps {
  /** Tells screen readers what is chosen here. */
  label: string;
  children: ReactNode;
}

/** Many chips in a row that scrolls sideways. */
export function ChipStrip({ label, children }: ChipStripProps) {
  const shown = useShown();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.row}
      role="group"
      aria-label={shown(label)}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Reaches the page's edges, so that a chip that is cut off there shows that there are more.
  strip: { flexGrow: 0, marginHorizontal: -20, marginVertical: -5 },
  row: { alignItems: 'center', gap: 8, paddingHorizontal: 20, paddingVertical: 5 },
});
