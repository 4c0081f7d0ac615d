import { View } from 'react-native';
import type { LiuyaoPayload } from '@/lore/divination/liuyao/history';
import { Segment } from '@/ui/forms/Segment';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../divinationTexts';

type Gender = LiuyaoPayload['gender'];

interface GenderFieldProps {
  lang: ScreenProps['lang'];
  gender: Gender;
  onChange: (gender: Gender) => void;
}

/** Who asks about love: for a man and a woman it is seen in different lines. */
export function GenderField({ lang, gender, onChange }: GenderFieldProps) {
  const t = TEXTS[lang];
  const { c, styles: shared } = useTheme();
  const styles = genderStyles(c);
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
