/*
 * Shows a successful weighing: a card with the lunar date above the `Weights`, and a row to share
 * it. Nothing is computed here.
 */
import { View } from 'react-native';
import { ShareRow, type ShareRowProps } from '@/daily/sharing/text/screens/ShareRow';
import type { BoneWeight } from '@/lore/lots/bones/boneWeight';
import { shareBone } from '@/lore/lots/bones/shareBone';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './boneTexts';
import { Weights } from './Weights';

interface BoneResultProps {
  /**
   * Errors must be sorted out before this point, as `BonePage` does, because the lunar date is
   * read without a check.
   */
  weight: BoneWeight;
  /** What the history has of it. */
  kept: Pick<ShareRowProps, 'recorded' | 'onShare'>;
}

/**
 * The share text is passed as a function, so it is put together when the row calls it and not on
 * each render of the result.
 */
export function BoneResult({ weight, kept }: BoneResultProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(resultStyles);
  return (
    <View style={shared.cards}>
      <View style={[shared.card, styles.card]}>
        <Text style={styles.date}>{t.lunar(weight.lunarDate)}</Text>
        <Weights weight={weight} />
      </View>
      <ShareRow text={() => shareBone(weight)} {...kept} testID="bone-share" />
    </View>
  );
}

const resultStyles = sheetOf((c) => ({
  card: { gap: 12 },
  date: { textAlign: 'center', fontSize: 14, lineHeight: 21, color: c.muted },
}));
