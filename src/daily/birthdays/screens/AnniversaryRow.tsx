import { View } from 'react-native';
import { Pressable } from '@/ui/controls/Pressable';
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
  const { daysLeft } = item.next;
  return (
    <Pressable
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
      testID={`upcoming-${item.id}`}
    >
      <View style={styles.body}>
        <Text style={styles.name}>{nameText(item, lang)}</Text>
        <NextDate item={item} style={styles.date} />
      </View>
      <Text style={[styles.badge, daysLeft === 0 && styles.today]}>
        {ANNIVERSARY_TEXTS[lang].daysLeft(daysLeft)}
      </Text>
    </Pressable>
  );
}

const rowStyles = sheetOf((c) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    marginBottom: 8,
    paddingVertical: 11,
    paddingHorizontal: 16,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  pressed: { backgroundColor: c.cardAlt },
  body: { flex: 1, minWidth: 0, gap: 1 },
  name: { fontSize: 15, lineHeight: 20, fontWeight: '800', color: c.ink },
  date: { fontSize: 13, lineHeight: 18, color: c.muted },
  badge: { fontSize: 13, fontWeight: '900', color: c.brand },
  today: { color: c.brandSoft },
}));
