/*
 * Offers three choices of gender with a hint below; it holds no state, so a pick shows only once
 * the parent passes the new value back.
 */
import { View } from 'react-native';
import type { LiuyaoPayload } from '@/lore/divination/liuyao/history';
import { Segment } from '@/ui/forms/Segment';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../divinationTexts';

/**
 * Taken from the payload, so that what can be picked here and what the history keeps stay one
 * type; a value added there needs an option and a text here as well.
 */
type Gender = LiuyaoPayload['gender'];

interface GenderFieldProps {
  gender: Gender;
  onChange: (gender: Gender) => void;
}

/** Asks whether a man or a woman asks about love, because different lines stand for it. */
export function GenderField({ gender, onChange }: GenderFieldProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(genderStyles);
  return (
    <View>
      <Segment
        label={t.gender}
        bare
        value={gender}
        options={[
          ['unknown', t.genders.unknown],
          ['male', t.genders.male],
          ['female', t.genders.female],
        ]}
        onChange={onChange}
        testID="cast-gender"
      />
      <Text style={[shared.fieldHint, styles.hint]}>{t.genderHint}</Text>
    </View>
  );
}

const genderStyles = sheetOf(() => ({ hint: { marginTop: 8 } }));
