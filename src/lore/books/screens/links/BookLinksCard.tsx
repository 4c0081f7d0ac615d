import { View } from 'react-native';
import { lateModule } from '@/base/lateModule';
import type { NatalPillars } from '@/lore/pillars/natal';
import { Fold } from '@/ui/Fold';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/useModule';
import { TEXTS } from './linksTexts';

interface BookLinksCardProps {
  lang: keyof typeof TEXTS;
  chart: NatalPillars;
}

/** The books are big: they come when somebody wants to see what they say. */
const LINKS = lateModule(() => import('../withBooks').then((file) => file.BookLinks));

/** Leads from a chart to the passages of the old books that speak of it. */
export function BookLinksCard({ lang, chart }: BookLinksCardProps) {
  const { styles } = useTheme();
  return (
    <View style={[styles.card, { marginTop: 14, paddingVertical: 0 }]}>
      <Fold title={TEXTS[lang].title} testID="book-links">
        <Opened lang={lang} chart={chart} />
      </Fold>
    </View>
  );
}

function Opened({ lang, chart }: BookLinksCardProps) {
  const { styles } = useTheme();
  const BookLinks = useModule(LINKS);
  return (
    <>
      <Text style={styles.hint}>{TEXTS[lang].note}</Text>
      {BookLinks && <BookLinks lang={lang} chart={chart} />}
    </>
  );
}
