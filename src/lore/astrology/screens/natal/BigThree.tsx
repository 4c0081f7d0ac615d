import { View } from 'react-native';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import type { BigThree as Signs } from '../../chart/natalChart';
import type { Sign } from '../../chart/zodiac';
import { CONSTELLATION_TABLE } from '../../signs/signs';
import { TEXTS } from './natalTexts';

const PLACES = ['sun', 'moon', 'rising'] as const;

/** The three signs that people ask for first. */
export function BigThree({ signs }: { signs: Signs }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(bigStyles);
  return (
    <View style={[shared.card, styles.row]} testID="big-three">
      {PLACES.map((place) => (
        <View key={place} style={styles.cell}>
          <Text style={styles.label}>{t.big3[place]}</Text>
          <Text style={styles.sign}>{signs[place] ? `${signs[place]}座` : t.unknown}</Text>
          {lang === 'en' && <Text style={styles.english}>{englishOf(signs[place])}</Text>}
        </View>
      ))}
    </View>
  );
}

const englishOf = (sign: Sign | null) => sign && CONSTELLATION_TABLE[sign].en;

const bigStyles = sheetOf((c) => ({
  row: { flexDirection: 'row', paddingHorizontal: 8 },
  cell: { flex: 1, alignItems: 'center' },
  label: { fontSize: 13, fontWeight: '800', color: c.muted },
  sign: { marginTop: 2, fontSize: 20, fontWeight: '900', color: c.brand },
  english: { fontSize: 12, lineHeight: 18, color: c.inkSoft },
}));
