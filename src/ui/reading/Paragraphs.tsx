import { View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import type { ReadingParagraph } from './paragraph';

/** What a reading says, each paragraph with the rule and the facts that it rests on. */
export function Paragraphs({ paragraphs }: { paragraphs: readonly ReadingParagraph[] }) {
  const styles = useStyles(paragraphStyles);
  return (
    <View style={styles.list}>
      {paragraphs.map(({ text, basis }) => (
        <View key={text}>
          <Text style={styles.text}>{text}</Text>
          <Text style={styles.basis}>{`依据：${basis}`}</Text>
        </View>
      ))}
    </View>
  );
}

const paragraphStyles = sheetOf((c) => ({
  list: { gap: 14 },
  text: { fontSize: 15, lineHeight: 25, color: c.inkSoft },
  basis: { marginTop: 4, fontSize: 12, lineHeight: 19, color: c.muted },
}));
