/*
 * Draws the findings of a comparison as a column of cards. Each compared aspect gets a card with
 * its heading, a coloured verdict, the sentence and the basis. One more card follows for skipped
 * aspects and their reasons, and is left out when there are none. Nothing is computed here: order
 * and wording come from the result.
 */
import { View } from 'react-native';
import type { HehunResult } from '@/lore/pairing/hehun/hehun';
import { Paragraphs } from '@/ui/reading/Paragraphs';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './hehunTexts';

/** Each comparison by itself, with the rule and the facts that it rests on. */
export function Aspects({ result }: { result: HehunResult }) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(aspectStyles);
  // Keyed by the verdict characters themselves, so a new verdict needs a colour here. They are
  // read from the theme on each render and follow it when it changes.
  const inks = { 吉: c.ok, 平: c.muted, 忌: c.danger };
  return (
    <View style={{ gap: 10 }}>
      {result.items.map(({ aspect, verdict, text, basis }) => (
        <View key={aspect} style={shared.card}>
          <View style={styles.head}>
            <View style={styles.name}>
              <Text style={styles.aspect} role="heading">
                {aspect}
              </Text>
              <Text style={styles.small}>{t.subjects[aspect]}</Text>
            </View>
            <Text style={[styles.verdict, { color: inks[verdict] }]}>{t.verdict(verdict)}</Text>
          </View>
          <Paragraphs paragraphs={[{ text, basis: t.basis(basis) }]} brief />
        </View>
      ))}
      {result.skipped.length > 0 && (
        <View style={shared.card}>
          <Text style={styles.aspect} role="heading">
            {t.skipped}
          </Text>
          {result.skipped.map(({ aspect, reason }) => (
            <Text
              key={aspect}
              style={[shared.paragraph, styles.text]}
            >{`${aspect}：${reason}`}</Text>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The name column may shrink and the verdict may not, so a long subject wraps instead of squeezing
 * the verdict. The heading and the verdict share a line height of 23, which keeps their first
 * lines level although the font sizes differ.
 */
const aspectStyles = sheetOf((c) => ({
  head: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 12,
  },
  name: { flexShrink: 1 },
  aspect: { fontSize: 16, lineHeight: 23, fontWeight: '900', color: c.ink },
  small: { fontSize: 12, lineHeight: 19, color: c.muted },
  verdict: { flexShrink: 0, fontSize: 18, lineHeight: 23, fontWeight: '900' },
  text: { marginVertical: 6 },
}));
