/*
 * Draws a heading between two arrow buttons and reports each press as a step. It keeps no period
 * of its own: the parent adds the step to what it holds and passes a new title down, as the solar
 * term screen does with its year.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';

interface StepBarProps {
  title: string;
  /** What a step back and a step on are called aloud. */
  previous: string;
  next: string;
  /**
   * Gets -1 for back and 1 for on, so the parent can simply add it.
   */
  onStep: (by: -1 | 1) => void;
}

/** The title of a period between the ways to its neighbours. */
export function StepBar({ title, previous, next, onStep }: StepBarProps) {
  const { c } = useTheme();
  const styles = barStyles(c);
  return (
    <View style={styles.bar}>
      <Pressable
        style={styles.step}
        onPress={() => onStep(-1)}
        accessibilityLabel={previous}
        testID="step-back"
      >
        <Ionicons name="chevron-back" size={22} color={c.brand} />
      </Pressable>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      <Pressable
        style={styles.step}
        onPress={() => onStep(1)}
        accessibilityLabel={next}
        testID="step-on"
      >
        <Ionicons name="chevron-forward" size={22} color={c.brand} />
      </Pressable>
    </View>
  );
}

/**
 * Both buttons are equally wide, which keeps the title in the middle.
 */
const barStyles = sheetOf((c) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 10,
  },
  step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 20, fontWeight: '900', color: c.ink },
}));
