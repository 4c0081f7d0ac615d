import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useLang } from '@/ui/text/contexts';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';
import { Pressable } from './Pressable';

/** How screen readers call the steps back and on. */
const STEPS = {
  zh: {
    day: ['前一天', '后一天'],
    week: ['上一周', '下一周'],
    month: ['上个月', '下个月'],
    year: ['上一年', '下一年'],
    decade: ['上一限', '下一限'],
  },
  en: {
    day: ['Previous day', 'Next day'],
    week: ['Previous week', 'Next week'],
    month: ['Previous month', 'Next month'],
    year: ['Previous year', 'Next year'],
    decade: ['Previous decade', 'Next decade'],
  },
} as const;

interface StepBarProps {
  period: keyof (typeof STEPS)['zh'];
  onStep: (by: -1 | 1) => void;
  /** The title of the period, or something that shows it. */
  children: ReactNode;
}

/** A period's title between the buttons that lead to its neighbours. */
export function StepBar({ period, onStep, children }: StepBarProps) {
  const lang = useLang();
  const [previous, next] = STEPS[lang][period];
  const { c } = useTheme();
  const styles = useStyles(barStyles);
  return (
    <View style={styles.bar}>
      <Pressable
        style={styles.step}
        onPress={() => onStep(-1)}
        accessibilityLabel={previous}
        testID="step-back"
      >
        <Ionicons name="chevron-back" size={24} color={c.brand} aria-hidden />
      </Pressable>
      {typeof children === 'string' ? <PeriodTitle>{children}</PeriodTitle> : children}
      <Pressable
        style={styles.step}
        onPress={() => onStep(1)}
        accessibilityLabel={next}
        testID="step-on"
      >
        <Ionicons name="chevron-forward" size={24} color={c.brand} aria-hidden />
      </Pressable>
    </View>
  );
}

/** It is read aloud whenever a step changes it. */
export function PeriodTitle({ children }: { children: string }) {
  const styles = useStyles(barStyles);
  return (
    <Text style={styles.title} role="heading" aria-live="polite">
      {children}
    </Text>
  );
}

const barStyles = sheetOf((c) => ({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // The arrows themselves stand at the page's edges, not their boxes.
  step: {
    width: 44,
    height: 44,
    marginHorizontal: -8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: 19,
    lineHeight: 24,
    fontWeight: '900',
    color: c.ink,
  },
}));
