/*
 * Shows a sun, a moon and a rising sign side by side in one card. Both the birth chart and the
 * composite chart of two people pass their signs in, and a sign that is missing shows as unknown
 * instead of leaving its cell out, so there are three cells in either case.
 */
import { View } from 'react-native';
import type { BigThree as Signs } from '@/lore/astrology/chart/natalChart';
import { Cells } from '@/ui/cards/Cells';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './natalTexts';

/**
 * These keys look up both the label in the texts and the sign in the chart, and their order is the
 * order of the cells.
 */
const PLACES = ['sun', 'moon', 'rising'] as const;

/** The three signs that people ask for first. */
export function BigThree({ signs }: { signs: Signs }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(bigStyles);
  return (
    <Cells style={[shared.card, styles.row]} testID="big-three">
      {PLACES.map((place) => (
        <View key={place} style={styles.cell}>
          <Text style={styles.label}>{t.big3[place]}</Text>
          <Text style={styles.sign}>{signs[place] ? t.sign(signs[place]) : t.unknown}</Text>
        </View>
      ))}
    </Cells>
  );
}

const bigStyles = sheetOf((c) => ({
  row: { columnGap: 12, rowGap: 10, paddingHorizontal: 8 },
  cell: { alignItems: 'center' },
  label: { fontSize: 13, fontWeight: '800', color: c.muted },
  sign: { marginTop: 2, fontSize: 20, fontWeight: '900', color: c.brand },
}));
