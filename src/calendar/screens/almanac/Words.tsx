import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/ui/text/Text';

interface WordsProps {
  words: readonly string[];
  style: StyleProp<TextStyle>;
}

/** Each word is a text of its own, because within one text Chinese breaks anywhere. */
export function Words({ words, style }: WordsProps) {
  return words.map((word) => (
    <Text key={word} style={style}>
      {word}
    </Text>
  ));
}
