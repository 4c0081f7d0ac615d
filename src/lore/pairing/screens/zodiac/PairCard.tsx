/*
 * Draws the card that the answers for animals and for sun signs share: title, tone, summary, the
 * reasons one below the other, and the basis. It is a polite live region, so a screen reader can
 * read out a new result after another choice without breaking into what it is saying.
 */
import { View } from 'react-native';
import type { Tone } from '@/lore/pairing/tone';
import { useTexts } from '@/ui/text/contexts';
import { LiveView } from '@/ui/text/Live';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './pairingTexts';

/**
 * Both are the Chinese names, such as 鼠 or 白羊, in either language; they are translated only for
 * display.
 */
export interface PairProps {
  first: string;
  second: string;
}

/**
 * Summary, reasons and basis are just what animalTexts and signTexts return, so the answers spread
 * those straight into the card. The text of a reason is also its key in the list, so two reasons
 * in one card must not share it.
 */
interface PairCardProps {
  title: string;
  tone: Tone;
  summary: string;
  /** What tradition goes by, and what it means by that. */
  reasons: readonly { text: string; plain: string }[];
  basis: string;
}

/** What tradition says of two, and why. */
export function PairCard({ title, tone, summary, reasons, basis }: PairCardProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(cardStyles);
  // The same three tones pick the colour here and the wording in t.tones, so another tone needs an
  // entry in both.
  const color = { 和: c.ok, 平: c.gold, 需磨合: c.danger }[tone];
  return (
    <LiveView style={[shared.card, styles.card]} aria-live="polite" testID="pairing-result">
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={[styles.tone, { color }]}>{t.tones[tone]}</Text>
      <Text style={shared.paragraph}>{summary}</Text>
      {reasons.map(({ text, plain }) => (
        <View key={text} style={styles.reason}>
          <Text style={styles.reasonTitle}>{text}</Text>
          <Text style={shared.hint}>{plain}</Text>
        </View>
      ))}
      <Text style={[shared.hint, styles.reason]}>{basis}</Text>
    </LiveView>
  );
}

const cardStyles = sheetOf((c) => ({
  card: { marginTop: 6 },
  title: { fontSize: 22, lineHeight: 30, fontWeight: '900', color: c.ink },
  tone: { marginTop: 2, marginBottom: 8, fontSize: 15, lineHeight: 22, fontWeight: '800' },
  reason: { marginTop: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: c.lineSoft },
  reasonTitle: { marginBottom: 4, fontSize: 15, lineHeight: 22, fontWeight: '800', color: c.ink },
}));
