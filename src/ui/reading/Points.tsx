/*
 * Draws each finding of a reading as its text with the smaller basis under it, straight into the
 * parent's layout, since no box goes around them all.
 */
import { View } from 'react-native';
import { TermText } from '@/ui/glossary';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import type { ReadingParagraph } from './paragraph';

/** What a reading finds, each with the rule and the facts that it rests on. */
export function Points({ points }: { points: readonly ReadingParagraph[] }) {
  const styles = useStyles(pointStyles);
  // The basis alone is the key, so two points of one list mustn't share it.
  return points.map(({ text, basis }) => (
    <View key={basis} style={styles.point}>
      <Text style={styles.text}>{text}</Text>
      <TermText text={basis} style={styles.basis} />
    </View>
  ));
}

const pointStyles = sheetOf((c) => ({
  point: { marginTop: 8 },
  text: { fontSize: 15, lineHeight: 23, color: c.inkSoft },
  basis: { fontSize: 12, lineHeight: 18, color: c.muted },
}));
