import { View } from 'react-native';
import { TermText } from '../glossary';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useStyles } from '../theme/theme';
import type { ReadingParagraph } from './paragraph';

interface ParagraphsProps {
  paragraphs: readonly ReadingParagraph[];
  /** Stands closer, and the terms in what it rests on explain themselves. A long reading has too many. */
  brief?: boolean;
}

/** What a reading says, each paragraph with the rule and the facts that it rests on. */
export function Paragraphs({ paragraphs, brief = false }: ParagraphsProps) {
  const styles = useStyles(paragraphStyles);
  return (
    <View style={brief ? styles.brief : styles.list}>
      {paragraphs.map(({ text, basis }) => (
        <View key={text + basis}>
          <Text style={styles.text}>{text}</Text>
          {brief ? (
            <TermText text={basis} style={styles.basis} />
          ) : (
            <Text style={styles.basis}>{`依据：${basis}`}</Text>
          )}
        </View>
      ))}
    </View>
  );
}

const paragraphStyles = sheetOf((c) => ({
  list: { gap: 14 },
  brief: { gap: 8, marginTop: 8 },
  text: { fontSize: 15, lineHeight: 24, color: c.inkSoft },
  basis: { marginTop: 2, fontSize: 12, lineHeight: 19, color: c.muted },
}));
