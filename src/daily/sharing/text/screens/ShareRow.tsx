import { View } from 'react-native';
import { Button } from '@/ui/controls/Button';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { shareMessage } from '../actions/shareMessage';
import type { InBothScripts } from '../finish';

const TEXTS = {
  zh: { share: '分享', saved: '✓ 已记入记录', 'from-history': '来自记录' },
  en: { share: 'Share in Chinese', saved: '✓ Saved to records', 'from-history': 'From records' },
};

/** What the history has of the reading on the screen. */
export type Recorded = 'saved' | 'from-history' | null;

export interface ShareRowProps {
  /** Builds what is shared, once it is asked for. */
  text: () => InBothScripts | Promise<InBothScripts>;
  /** Only for readings that a history keeps. */
  recorded?: Recorded;
  /** Told when the user shares. */
  onShare?: () => void;
  testID: string;
}

/** Stands under a reading: shares it as text, and says whether it is kept. */
export function ShareRow({ text, recorded, onShare, testID }: ShareRowProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(rowStyles);
  return (
    <View style={styles.row}>
      <Button
        title={t.share}
        kind="ghost"
        icon="share-outline"
        onPress={() => {
          onShare?.();
          void shareMessage(text);
        }}
        style={styles.part}
        testID={testID}
      />
      {recorded && (
        <View style={[styles.part, styles.badge]} testID={`${testID}-${recorded}`}>
          <Text style={styles.badgeText}>{t[recorded]}</Text>
        </View>
      )}
    </View>
  );
}

const rowStyles = sheetOf((c) => ({
  row: { flexDirection: 'row', gap: 12 },
  // In English, half the row is too narrow for the button.
  part: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 8 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    borderRadius: 12,
    backgroundColor: c.cardAlt,
  },
  badgeText: { textAlign: 'center', fontSize: 13, color: c.muted },
}));
