import { View } from 'react-native';
import { Chip } from '@/ui/Chip';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import { MATTER_KEYS, MATTERS, type Matter } from '../matters';

interface MatterChipsProps {
  lang: ScreenProps['lang'];
  matter: Matter;
  onChange: (matter: Matter) => void;
}

/** What the question is about. */
export function MatterChips({ lang, matter, onChange }: MatterChipsProps) {
  const { styles } = useTheme();
  return (
    <View
      // Reaches a little into the margin, which spares a phone the third row.
      style={[styles.chipRow, { marginRight: -6 }]}
      role="group"
      aria-label={lang === 'en' ? 'Asking about' : '所问之事'}
    >
      {MATTER_KEYS.map((key) => (
        <Chip
          key={key}
          title={MATTERS[key][lang]}
          selected={key === matter}
          onPress={() => onChange(key)}
          testID={`matter-${key}`}
        />
      ))}
    </View>
  );
}
