/*
 * Prints two lines over the board, both read from the chart: what the plate is called, then the
 * lunar date with the four pillars. Nothing is cast or kept here, so what it shows follows from
 * the chart, the language and the theme.
 */
import { View } from 'react-native';
import { lunarTextIn } from '@/daily/calendar/englishNames';
import { TermText } from '@/ui/glossary';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import type { QimenChart } from '../castQimen';
import { TEXTS } from './qimenTexts';

/** Which plate it is, and the moment that gives it. */
export function PlateHead({ chart }: { chart: QimenChart }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(headStyles);
  // An empty geju draws nothing at all; otherwise its entries are joined with spaces, so that
  // TermText gets them as one text.
  const { juName, yuan, lunarDate, siZhu, geju } = chart;
  // Goes to t.pillars in this order, which makes five words with the lunar date in front.
  const { year, month, day, hour } = siZhu;
  return (
    <View>
      <View style={styles.line}>
        <Text style={styles.ju} role="heading" testID="qimen-ju">
          {juName}
        </Text>
        <Text style={styles.yuan}>{yuan}</Text>
        {geju.length > 0 && <TermText text={geju.join(' ')} style={styles.geju} />}
      </View>
      <View style={styles.line}>
        <Words
          words={[lunarTextIn(lang, lunarDate), ...t.pillars(year, month, day, hour)]}
          style={styles.pillar}
        />
      </View>
    </View>
  );
}

const headStyles = sheetOf((c) => ({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10 },
  ju: { fontSize: 22, lineHeight: 32, fontWeight: '900', color: c.ink },
  yuan: { fontSize: 15, fontWeight: '700', color: c.inkSoft },
  geju: { fontSize: 14, fontWeight: '800', color: c.gold },
  pillar: { fontSize: 13, lineHeight: 20, color: c.muted },
}));
