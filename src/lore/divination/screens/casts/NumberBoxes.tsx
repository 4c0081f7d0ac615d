import { View } from 'react-native';
import { digitsIn } from '@/base/language/typedNumbers';
import { useTexts } from '@/ui/text/contexts';
import { TextInput } from '@/ui/text/TextInput';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './divinationTexts';

/** Longer ones can't be counted exactly. */
const MOST_DIGITS = 15;

interface NumberBoxesProps {
  /** What is typed in the three boxes. */
  texts: readonly string[];
  onChange: (texts: readonly string[]) => void;
}

/** Takes the numbers that come to the user's mind. */
export function NumberBoxes({ texts, onChange }: NumberBoxesProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  return (
    <View style={shared.inlineFields}>
      {texts.map((text, index) => (
        <TextInput
          // biome-ignore lint/suspicious/noArrayIndexKey: the boxes never move
          key={index}
          style={[shared.input, shared.field, { flex: 1 }]}
          value={text}
          onChangeText={(typed) =>
            onChange(texts.map((each, at) => (at === index ? digitsIn(typed) : each)))
          }
          placeholder={`${index + 1}`}
          placeholderTextColor={c.muted}
          accessibilityLabel={t.number(index + 1)}
          keyboardType="number-pad"
          maxLength={MOST_DIGITS}
          testID={`cast-number-${index + 1}`}
        />
      ))}
    </View>
  );
}

/** The numbers in the boxes; a later one moves up where a box is empty. */
export function numbersIn(texts: readonly string[]): number[] {
  return texts.map(Number).filter((number) => number > 0);
}
