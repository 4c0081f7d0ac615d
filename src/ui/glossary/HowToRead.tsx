/*
 * Lays out the steps as numbered rows in a folding card, with each text drawn through `TermText`
 * so that known terms in it can be tapped. The folding and the dialog are left to `FoldingCard`.
 */
import { View } from 'react-native';
import { useStyles } from '@/ui/theme/theme';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { FoldingCard } from './FoldingCard';
import { TermText } from './Term';

interface HowToReadProps {
  title: string;
  /**
   * Each text is also its row's key, so no two steps may be the same.
   */
  steps: readonly string[];
  /**
   * Left out, it is passed on as undefined, and the card's own default keeps it closed.
   */
  defaultOpen?: boolean;
}

/** Tells in numbered steps how a chart or a cast is read; its terms explain themselves. */
export function HowToRead({ title, steps, defaultOpen }: HowToReadProps) {
  const styles = useStyles(stepStyles);
  return (
    <FoldingCard name="how-to-read" title={title} defaultOpen={defaultOpen}>
      {steps.map((step, index) => (
        <View key={step} style={styles.step}>
          <View style={styles.badge}>
            <Text style={styles.number}>{index + 1}</Text>
          </View>
          <TermText text={step} style={styles.text} />
        </View>
      ))}
    </FoldingCard>
  );
}

/**
 * A radius of half the badge's width makes it a circle.
 */
const stepStyles = sheetOf((c) => ({
  step: { flexDirection: 'row', gap: 10, paddingBottom: 12 },
  badge: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: c.brand,
  },
  number: { fontSize: 12, fontWeight: '800', color: c.onBrand },
  text: { flex: 1, fontSize: 14, lineHeight: 22, color: c.ink },
}));
