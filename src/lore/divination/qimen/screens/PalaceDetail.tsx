/*
 * Draws a card for one palace of a chart: the heading comes from the fixed table of palaces, the
 * paragraphs are worked out from the chart by explainPalace. It keeps no state of its own.
 * PlatePage decides which palace is shown and takes the card away once onClose is called.
 */
import { View } from 'react-native';
import { Pressable } from '@/ui/controls/Pressable';
import { TermText } from '@/ui/glossary';
import { useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import type { QimenChart } from '../castQimen';
import { PALACES, type PalaceNumber } from '../palaces';
import { explainPalace } from '../readings/explainPalace';
import { TEXTS } from './qimenTexts';

interface PalaceDetailProps {
  chart: QimenChart;
  palace: PalaceNumber;
  onClose: () => void;
}

/** What stands in the palace that the user has tapped. */
export function PalaceDetail({ chart, palace, onClose }: PalaceDetailProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { label, direction, element } = PALACES[palace];
  // Each paragraph's text serves as its key, so explainPalace must not give the same paragraph
  // twice for one palace.
  return (
    <View style={[shared.card, { gap: 8 }]} testID="palace-detail">
      <View style={shared.headRow}>
        <Text style={shared.cardTitle} role="heading">
          {t.palace(label, direction, element)}
        </Text>
        <Pressable onPress={onClose} hitSlop={14} testID="palace-close">
          <Text style={shared.quickLink}>{t.close}</Text>
        </Pressable>
      </View>
      <InChinese style={{ marginBottom: 0 }} />
      {explainPalace(chart, palace).map((paragraph) => (
        <TermText key={paragraph} text={paragraph} style={shared.paragraph} />
      ))}
    </View>
  );
}
