/*
 * Lists the points of a reading, then closes with its summary in the words of the method. The
 * points go to the paragraphs as they are, while the summary is first set into a sentence of the
 * chosen language and then shown as text with terms.
 */
import { View } from 'react-native';
import type { CastReading } from '@/lore/divination/reading';
import { TermText } from '@/ui/glossary';
import { Paragraphs } from '@/ui/reading/Paragraphs';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './divinationTexts';

/** What the answer comes from, and the same in the terms of the method. */
export function Reasons({ reading }: { reading: CastReading }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View style={shared.card}>
      <Text style={shared.cardTitle} role="heading">
        {t.reasons}
      </Text>
      <Paragraphs paragraphs={reading.points} brief />
      <TermText text={t.techSummary(reading.summary)} style={shared.footnote} />
    </View>
  );
}
