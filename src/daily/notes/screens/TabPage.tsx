import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FlatList } from '@/ui/page/longLists';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';

interface TabPageProps {
  /** Where something new is written. */
  entry: ReactNode;
  /** Stands over the rows. */
  head?: ReactElement;
  /** Each with a key; only those in sight are drawn. */
  rows: ReactElement[];
  /** Stands below all of it. */
  foot: ReactElement;
}

/** The entry above the rows, or beside them where the window is wide. */
export function TabPage({ entry, head, rows, foot }: TabPageProps) {
  const { wide } = useResponsive();
  const { styles: shared } = useTheme();
  const list = (
    <FlatList
      data={rows}
      keyExtractor={({ key }) => String(key)}
      renderItem={({ item }) => item}
      // Browsers keep only three screenfuls on either side, because each change goes through all rows that
      // are drawn.
      windowSize={7}
      contentContainerStyle={[shared.content, styles.content]}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      ListHeaderComponent={
        <>
          {!wide && <View style={styles.entry}>{entry}</View>}
          {head}
        </>
      }
      ListFooterComponent={wide ? null : foot}
    />
  );
  if (!wide) return list;
  return (
    <View style={styles.panes}>
      <ScrollView
        style={styles.pane}
        contentContainerStyle={[shared.content, styles.content]}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {entry}
        {foot}
      </ScrollView>
      <View style={styles.pane}>{list}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  panes: { flex: 1, flexDirection: 'row', width: '100%', maxWidth: 1120, alignSelf: 'center' },
  pane: { flex: 1 },
  // The tabs above already add the rest of the distance.
  content: { paddingTop: 10 },
  entry: { marginBottom: 18 },
});
