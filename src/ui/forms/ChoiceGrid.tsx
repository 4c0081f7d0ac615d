import { View } from 'react-native';
import { Pressable } from '../Pressable';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useTheme } from '../theme/theme';

interface ChoiceGridProps {
  /** Only for screen readers. */
  label: string;
  /** Short words. */
  options: readonly string[];
  value: string;
  onChange: (option: string) => void;
  testID?: string;
}

/** A dozen choices that exclude each other, six in a row. */
export function ChoiceGrid({ label, options, value, onChange, testID }: ChoiceGridProps) {
  const styles = gridStyles(useTheme().c);
  return (
    <View style={styles.grid} role="group" aria-label={label}>
      {options.map((option) => (
        <Pressable
          key={option}
          style={[styles.cell, option === value && styles.chosen]}
          accessibilityState={{ selected: option === value }}
          onPress={() => onChange(option)}
          testID={testID && `${testID}-${option}`}
        >
          <Text style={[styles.text, option === value && styles.chosenText]}>{option}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const gridStyles = sheetOf((c) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: {
    flexGrow: 1,
    flexBasis: '14%',
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  chosen: { borderColor: c.brand, backgroundColor: c.brand },
  text: { fontSize: 17, fontWeight: '800', color: c.ink },
  chosenText: { color: c.onBrand },
}));
