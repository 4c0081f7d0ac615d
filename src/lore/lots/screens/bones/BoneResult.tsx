import { View } from 'react-native';
import { ShareRow } from '@/daily/sharing/text/screens/ShareRow';
import { type AskedBy, useRecorded } from '@/lore/history/screens/useRecorded';
import type { BoneWeight, WeighedBirth } from '@/lore/lots/bones/boneWeight';
import { boneReading } from '@/lore/lots/bones/history';
import { shareBone } from '@/lore/lots/bones/shareBone';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './boneTexts';
import { Weights } from './Weights';

interface BoneResultProps {
  birth: WeighedBirth;
  /** Of a saved birthday. */
  name: string | undefined;
  weight: BoneWeight;
  askedBy: AskedBy;
}

/** A weighing, which the history keeps. */
export function BoneResult({ birth, name, weight, askedBy }: BoneResultProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(resultStyles);
  const reading = boneReading(birth, name, weight);
  const kept = useRecorded({
    chosen: reading.payload,
    result: weight,
    askedBy,
    about: `${birth.date} ${name ?? ''}`,
    // Nobody has two hours of birth: another one puts the first right.
    isDraft: true,
    reading: () => reading,
  });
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
