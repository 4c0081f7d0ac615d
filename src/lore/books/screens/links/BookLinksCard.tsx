import { View } from 'react-native';
import { lateModule } from '@/base/lateModule';
import type { NatalPillars } from '@/lore/pillars/natal';
import { Fold } from '@/ui/cards/Fold';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/timing/useModule';
import { TEXTS } from './linksTexts';

interface BookLinksCardProps {
  chart: NatalPillars;
}

/** The books are big, so they are loaded only when the user opens the card. */
const LINKS = lateModule(() => import('../withBooks').then((file) => file.BookLinks));

/** Leads from a chart to the passages of the old books that speak of it. */
export function BookLinksCard({ chart }: BookLinksCardProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View style={[shared.card, { marginTop: 14, paddingVertical: 0 }]}>
      <Fold title={t.title} testID="book-links">
        <Opened chart={chart} />
      </Fold>
    </View>
  );
}

function Opened({ chart }: BookLinksCardProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const [BookLinks, missing] = useModule(LINKS);
  return (
    <>
      <Text style={shared.hint}>{t.note}</Text>
      {BookLinks ? <BookLinks chart={chart} /> : missing}
    </>
  );
}
