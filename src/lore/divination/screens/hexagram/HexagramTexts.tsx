/*
 * Sets out the texts of a hexagram under a title: two quoted passages, two explanations, then the
 * lines the caller has chosen. `HexagramTexts` settles the order and the labels, while `Quote` and
 * `Told` draw the two sorts of text from one shared style sheet.
 */
import { View } from 'react-native';
import type { LineText, Passage } from '@/lore/divination/bookOfChanges/classics';
import type { HexagramText } from '@/lore/divination/bookOfChanges/hexagramText';
import { useTexts } from '@/ui/text/contexts';
import { OriginalText } from '@/ui/text/OriginalText';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { TEXTS } from '../casts/divinationTexts';

interface HexagramTextsProps {
  title: string;
  text: HexagramText;
  /** Those of its lines that matter here. */
  lines: readonly LineText[];
}

/** What the Book of Changes says of a hexagram, and what that means. */
export function HexagramTexts({ title, text, lines }: HexagramTextsProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(textStyles);
  // The first two are passages in two scripts and go to `Quote`; the others are simple strings for
  // `Told`.
  const { guaCi, xiang, plain, tip } = text;
  // A line's title is both its key and part of its label, so titles within `lines` must differ. An
  // empty list just ends the card after the explanations.
  return (
    <View style={styles.hexagram}>
      <Text style={styles.name}>{title}</Text>
      <Quote label={t.guaCi} passage={guaCi} />
      <Quote label={t.xiang} passage={xiang} />
      <Told label={t.plain} text={plain} />
      <Told label={t.tip} text={tip} />
      {lines.map(({ title: line, trad, hans }) => (
        <Quote key={line} label={`${t.yaoCi} · ${line}`} passage={{ trad, hans }} />
      ))}
    </View>
  );
}

/**
 * An original passage, set off by a bar on its left. Both scripts are passed on to `OriginalText`;
 * none is chosen here.
 */
function Quote({ label, passage }: { label: string; passage: Passage }) {
  const styles = useStyles(textStyles);
  return (
    <View style={styles.quote}>
      <Text style={styles.label}>{label}</Text>
      <OriginalText {...passage} style={styles.original} />
    </View>
  );
}

/**
 * An explanation, without the bar and in smaller, softer type, so that it isn't taken for a
 * quotation.
 */
function Told({ label, text }: { label: string; text: string }) {
  const styles = useStyles(textStyles);
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.plain}>{text}</Text>
    </View>
  );
}

const textStyles = sheetOf((c) => ({
  hexagram: { gap: 8, marginTop: 14 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '900', color: c.ink },
  quote: { paddingLeft: 12, borderLeftWidth: 2, borderLeftColor: c.brand },
  label: { fontSize: 12, lineHeight: 18, color: c.muted },
  original: { fontSize: 17, lineHeight: 28, color: c.ink },
  plain: { fontSize: 15, lineHeight: 24, color: c.inkSoft },
}));
