import { View } from 'react-native';
import { soundOf } from '@/daily/calendar/englishNames';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useShown } from '@/ui/text/useShown';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

interface ChoicesProps<Option> {
  /** Names the choice for screen readers. */
  label: string;
  options: readonly Option[];
  chosen: Option | null;
  /** Whether an option goes with what has been chosen before; all do unless told. */
  fits?: (option: Option) => boolean;
  onChoose: (option: Option) => void;
  testID: string;
}

/** Stems, branches or whole pillars in two rows, of which one is chosen. */
export function Choices<Option extends string>({
  label,
  options,
  chosen,
  fits = () => true,
  onChoose,
  testID,
}: ChoicesProps<Option>) {
  const lang = useLang();
  const styles = useStyles(choiceStyles);
  const shown = useShown();
  if (options.length === 0) return null;
  return (
    <View style={styles.grid} role="radiogroup" aria-label={shown(label)}>
      {options.map((option) => {
        const disabled = !fits(option);
        const checked = option === chosen && !disabled;
        return (
          <Pressable
            key={option}
            role="radio"
            style={[
              styles.option,
              options.length === 10 && styles.fifth,
              lang === 'en' && option.length === 2 && styles.fourth,
              checked && styles.checked,
              disabled && styles.disabled,
            ]}
            accessibilityState={{ checked, disabled }}
            disabled={disabled}
            onPress={() => onChoose(option)}
            testID={`${testID}-${option}`}
          >
            <Text style={[styles.text, checked && styles.checkedText]}>{option}</Text>
            {lang === 'en' && (
              <Text style={[styles.sound, checked && styles.checkedText]}>{soundOf(option)}</Text>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

const choiceStyles = sheetOf((c) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  // Six in a row, and five of the ten stems.
  option: {
    flexGrow: 1,
    flexBasis: '14%',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  fifth: { flexBasis: '17%' },
  // Holds the sound of a whole pillar, such as "gengshen".
  fourth: { flexBasis: '22%' },
  checked: { borderColor: c.brand, backgroundColor: c.brand },
  disabled: { opacity: 0.3 },
  text: { fontSize: 16, fontWeight: '800', color: c.ink },
  sound: { fontSize: 12, lineHeight: 15, color: c.muted },
  checkedText: { color: c.onBrand },
}));
