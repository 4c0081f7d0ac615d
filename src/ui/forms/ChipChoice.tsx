import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Chip } from '../controls/Chip';
import { useShown } from '../text/useShown';
import { useTheme } from '../theme/theme';

interface ChipChoiceProps<Key extends string> {
  /** Tells screen readers what is chosen here. */
  label: string;
  value: Key;
  options: readonly (readonly [key: Key, title: string])[];
  onChange: (key: Key) => void;
  style?: StyleProp<ViewStyle>;
  /** Begins the chips' names for tests: "outlook" gives "outlook-day". */
  testID: string;
}

/** Choices that exclude each other, too many or too long for one row. */
export function ChipChoice<Key extends string>({
  label,
  value,
  options,
  onChange,
  style,
  testID,
}: ChipChoiceProps<Key>) {
  const { styles: shared } = useTheme();
  const shown = useShown();
  return (
    <View style={[shared.chipRow, style]} role="group" aria-label={shown(label)}>
      {options.map(([key, title]) => (
        <Chip
          key={key}
          title={title}
          selected={key === value}
          onPress={() => onChange(key)}
          testID={`${testID}-${key}`}
        />
      ))}
    </View>
  );
}
