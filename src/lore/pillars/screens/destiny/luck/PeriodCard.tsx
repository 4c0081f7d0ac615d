/*
 * Shows one stretch of luck as a card: a title and the summary, then label–value rows if there are
 * some, and the longer paragraphs inside a fold. PeriodCard keeps no state. The title, the reading
 * and the rows come from its caller, and only the heading of the fold is taken from LUCK_TEXTS.
 */
import { View } from 'react-native';
import type { PeriodReading } from '@/lore/pillars/readings/periods/period';
import { DetailRow } from '@/ui/cards/DetailRow';
import { Fold } from '@/ui/cards/Fold';
import { Paragraphs } from '@/ui/reading/Paragraphs';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { LUCK_TEXTS } from './luckTexts';

interface PeriodCardProps {
  title: string;
  reading: PeriodReading;
  /**
   * Each label is also the React key of its row, so the labels of one card must differ. Left out,
   * no rows are drawn.
   */
  rows?: readonly (readonly [label: string, value: string])[];
}

/** What a decade, a year or a month brings: in one sentence, and at length for those who open it. */
export function PeriodCard({ title, reading, rows = [] }: PeriodCardProps) {
  const t = useTexts(LUCK_TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(cardStyles);
  return (
    <View style={[shared.card, styles.card]}>
      <Text style={shared.cardTitle}>{title}</Text>
      <Text style={styles.summary}>{reading.summary}</Text>
      {rows.map(([label, value]) => (
        <DetailRow key={label} label={label} value={value} />
      ))}
      <Fold title={t.more}>
        <Paragraphs paragraphs={reading.paragraphs} />
      </Fold>
    </View>
  );
}

const cardStyles = sheetOf((c) => ({
  card: { marginTop: 10, paddingBottom: 0 },
  summary: { marginBottom: 8, fontSize: 14, lineHeight: 23, color: c.inkSoft },
}));
