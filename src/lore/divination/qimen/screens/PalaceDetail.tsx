import { View } from 'react-native';
import { TermText } from '@/ui/glossary';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import type { QimenChart } from '../castQimen';
import { PALACES, type PalaceNumber } from '../palaces';
import { explainPalace } from '../readings/explainPalace';
import { TEXTS } from './qimenTexts';

interface PalaceDetailProps extends ScreenProps {
  chart: QimenChart;
  palace: PalaceNumber;
  onClose: () => void;
}

/** What stands in the palace that the user has tapped. */
export function PalaceDetail({ lang, palette, chart, palace, onClose }: PalaceDetailProps) {
  const { styles } = useTheme();
  const { label, direction, element } = PALACES[palace];
  return (
    <View style={[styles.card, { gap: 8 }]} testID="palace-detail">
      <View style={styles.labelRow}>
        <Text style={styles.cardTitle} role="heading">
          {`${label}宫 · ${direction} · 五行属${element}`}
        </Text>
        <Pressable onPress={onClose} hitSlop={14} testID="palace-close">
          <Text style={styles.quickLink}>{TEXTS[lang].close}</Text>
        </Pressable>
      </View>
      {explainPalace(chart, palace).map((paragraph) => (
        <TermText key={paragraph} text={paragraph} palette={palette} style={styles.paragraph} />
      ))}
    </View>
  );
}
