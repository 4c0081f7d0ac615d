import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import { useA11y } from '../contexts';
import { Pressable } from '../Pressable';
import { sheetOf } from '../styles';
import { Text } from '../Text';
import { useTheme } from '../theme';

interface StepperProps {
  value: string;
  /** Stands small beside the value. */
  unit?: string;
  onStep: (by: 1 | -1) => void;
  testID?: string;
}

/** An amount between a minus and a plus. In a wrapping row two stand side by side. */
export function Stepper({ value, unit, onStep, testID }: StepperProps) {
  const { c } = useTheme();
  const styles = stepperStyles(c);
  const a11y = useA11y();
  return (
    <View style={styles.stepper} role="group" aria-label={unit} testID={testID}>
      <Pressable
        style={styles.button}
        onPress={() => onStep(-1)}
        hitSlop={4}
        accessibilityLabel={a11y('减一', 'Decrease')}
        testID={testID && `${testID}-minus`}
      >
        <Ionicons name="remove" size={20} color={c.brand} aria-hidden />
      </Pressable>
      <Text style={styles.value} numberOfLines={1} aria-live="polite">
        {value}
        {unit && <Text style={styles.unit}>{` ${unit}`}</Text>}
      </Text>
      <Pressable
        style={styles.button}
        onPress={() => onStep(1)}
        hitSlop={4}
        accessibilityLabel={a11y('加一', 'Increase')}
        testID={testID && `${testID}-plus`}
      >
        <Ionicons name="add" size={20} color={c.brand} aria-hidden />
      </Pressable>
    </View>
  );
}

const stepperStyles = sheetOf((c) => ({
  stepper: {
    flexGrow: 1,
    minWidth: '46%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 7,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: c.track,
  },
  value: { flexShrink: 1, textAlign: 'center', fontSize: 18, fontWeight: '900', color: c.ink },
  unit: { fontSize: 12, fontWeight: '700', color: c.muted },
}));
