/*
 * Shows an amount with a button on either side that asks for one less or one more. The amount
 * itself is kept by the caller: a press sends -1 or 1 to onStep, and the display changes when a
 * new value arrives. Both buttons are built from the same exported part, which can also be used
 * alone.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { useA11y } from '../text/contexts';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';

interface StepperProps {
  /**
   * Already formatted text; nothing is calculated from it here.
   */
  value: string;
  unit: string;
  /** The unit in full, for screen readers; left out, they say the short one. */
  unitName?: string;
  /**
   * Gets a direction, not the new amount. Limits are up to the caller, as both buttons stay
   * pressable at whatever value is shown.
   */
  onStep: (by: -1 | 1) => void;
  testID?: string;
}

/** An amount between a minus and a plus. */
export function Stepper({ value, unit, unitName = unit, onStep, testID }: StepperProps) {
  const styles = useStyles(stepperStyles);
  const a11y = useA11y();
  return (
    <View style={styles.stepper} testID={testID}>
      <Step
        icon="remove"
        name={`${a11y('减一', 'Decrease')} ${unitName}`}
        onPress={() => onStep(-1)}
      />
      <View style={styles.amount}>
        <Text style={styles.value} aria-live="polite">
          {value}
        </Text>
        <Text style={styles.unit}>{unit}</Text>
      </View>
      <Step icon="add" name={`${a11y('加一', 'Increase')} ${unitName}`} onPress={() => onStep(1)} />
    </View>
  );
}

interface StepProps {
  /**
   * Also names the button for tests: "step-remove" or "step-add", without the stepper's own
   * testID.
   */
  icon: 'remove' | 'add';
  name: string;
  onPress: () => void;
}

/** The button that takes one away, or adds one. */
export function Step({ icon, name, onPress }: StepProps) {
  const styles = useStyles(stepperStyles);
  const { c } = useTheme();
  return (
    <Pressable
      style={styles.button}
      onPress={onPress}
      hitSlop={4}
      accessibilityLabel={name}
      testID={`step-${icon}`}
    >
      <Ionicons name={icon} size={18} color={c.brand} aria-hidden />
    </Pressable>
  );
}

/**
 * The buttons measure 36, and a hitSlop of 4 on each side brings the touch area to 44. Tabular
 * digits are equally wide, so the amount doesn't jitter as it changes.
 */
const stepperStyles = sheetOf((c) => ({
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 6,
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
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  value: { fontSize: 18, fontWeight: '900', fontVariant: ['tabular-nums'], color: c.ink },
  unit: { fontSize: 12, fontWeight: '700', color: c.muted },
}));
