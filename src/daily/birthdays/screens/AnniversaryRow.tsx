/*
 * Draws one pressable row from a record whose next date is already worked out. The name and date
 * stand on the left and the days left on the right, and nothing is calculated here.
 */
import { View } from 'react-native';
import { CardRow } from '@/ui/cards/CardRow';
import { useLang } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import type { AnniversaryWithNext } from '../nextAnniversary';
import { ANNIVERSARY_TEXTS, nameText } from './anniversaryTexts';
import { NextDate } from './NextDate';

interface AnniversaryRowProps {
  item: AnniversaryWithNext;
  onPress: () => void;
}

/** A coming birthday or anniversary in two lines, with the days until then. */
export function AnniversaryRow({ item, onPress }: AnniversaryRowProps) {
  const lang = useLang();
  const styles = useStyles(rowStyles);
  // Zero means the day is today: the today style then follows badge in the array and overrides its
  // colour. On other days the entry is false, which React Native ignores.
  const { daysLeft } = item.next;
  return (
    <CardRow onPress={onPress} testID={`upcoming-${item.id}`}>
      <View style={styles.body}>
        <Text style={styles.name}>{nameText(item, lang)}</Text>
        <NextDate item={item} style={styles.date} />
      </View>
      <Text style={[styles.badge, daysLeft === 0 && styles.today]}>
        {ANNIVERSARY_TEXTS[lang].daysLeft(daysLeft)}
      </Text>
    </CardRow>
  );
}

/**
 * The body takes the width that the badge leaves, and minWidth 0 lets it shrink below the width of
 * a long name.
 */
const rowStyles = sheetOf((c) => ({
  body: { flex: 1, minWidth: 0, gap: 1 },
  name: { fontSize: 15, lineHeight: 20, fontWeight: '800', color: c.ink },
  date: { fontSize: 13, lineHeight: 18, color: c.muted },
  badge: { fontSize: 13, fontWeight: '900', color: c.brand },
  today: { color: c.brandSoft },
}));
