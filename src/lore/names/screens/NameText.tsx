import type { StyleProp, TextStyle } from 'react-native';
import { TermText } from '@/ui/glossary';
import { OriginalText } from '@/ui/text/OriginalText';
import { Text } from '@/ui/text/Text';

interface NameTextProps {
  text: string;
  style: StyleProp<TextStyle>;
}

/** A name stands in quotes, or before the colon of the text that speaks of it. */
const NAMES = /(「.*?」|[^。：]+(?=：))/;

/** A text that speaks of a name. Names aren't converted, because somebody called 范 isn't called 範. */
export function NameText({ text, style }: NameTextProps) {
  return (
    <Text style={style}>
      {text.split(NAMES).map((piece, index) => {
        const key = `${index}${piece}`;
        const isName = index % 2 === 1;
        return isName ? (
          <OriginalText key={key} hans={piece} trad={piece} />
        ) : (
          <TermText key={key} text={piece} />
        );
      })}
    </Text>
  );
}
