/*
 * Draws the card of counted-down days: a row per item with title, date and the days left, or a
 * hint when there are no items. The items come finished from the caller and are shown in the order
 * given; nothing here sorts or limits them. A lone item gets a layout of its own, and the same
 * flag goes on to the number, so that row and number change together.
 */
import { View } from 'react-native';
import { capitalized } from '@/base/language/capitalized';
import { nearDay } from '@/base/language/inDays';
import type { Countdown } from '@/daily/countdown/countdowns';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { clausesOf, Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './countdownTexts';

interface CountdownPreviewProps {
  items: readonly Countdown[];
}

/** What comes, and in how many days. */
export function CountdownPreview({ items }: CountdownPreviewProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(previewStyles);
  const { styles: shared } = useTheme();
  // Exactly one item turns the row into a column and lets the number grow from size 44 to 88. With
  // two or more the rows stay flat, and from the second on they have a line above them.
  const isAlone = items.length === 1;
  return (
    <View style={styles.card} testID="countdown-preview">
      {items.length === 0 && <Text style={[shared.hint, styles.none]}>{t.noneComing}</Text>}
      {items.map(({ key, title, date, sub, daysLeft }, index) => (
        <View key={key} style={[styles.row, index > 0 && styles.next, isAlone && styles.leaf]}>
          <View style={isAlone ? styles.head : styles.body}>
            <Text style={styles.title}>{title}</Text>
            <View style={styles.clauses}>
              <Words words={clausesOf(sub ? `${date} · ${sub}` : date)} style={styles.date} />
            </View>
          </View>
          <DaysLeft days={daysLeft} isAlone={isAlone} />
        </View>
      ))}
    </View>
  );
}

/** The number, or the word that people have for so near a day. */
function DaysLeft({ days, isAlone }: { days: number; isAlone: boolean }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(previewStyles);
  // Without a word for the day, the number and its unit are drawn further down.
  const near = nearDay(days, lang);
  if (near) {
    // Later styles win: a word is set at 28 instead of the number's 44, and on the leaf at 44
    // instead of 88. There it keeps the line height of the number, 92, so that one line of either
    // is equally tall.
    const look = [styles.days, styles.near, isAlone && styles.leafNear];
    return <Text style={look}>{capitalized(near)}</Text>;
  }
  return (
    <Text style={[styles.days, isAlone && styles.leafDays]}>
      {days}
      <Text style={styles.unit}>{t.unit}</Text>
    </Text>
  );
}

/**
 * The least width of `body` grows with the letters: at a fontScale of 1.5 it is 165 instead of
 * 110, which is what pushes the days onto the next line.
 */
const previewStyles = sheetOf((c) => ({
  card: {
    paddingHorizontal: 18,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  none: { paddingVertical: 18 },
  // Where large letters leave the title too little room, the days stand below it.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 16,
    paddingVertical: 14,
  },
  next: { borderTopWidth: 1, borderTopColor: c.lineSoft },
  body: { flex: 1, minWidth: Math.round(110 * c.fontScale), gap: 2 },
  title: { fontSize: 18, lineHeight: 25, fontWeight: '800', color: c.ink },
  clauses: { flexDirection: 'row', flexWrap: 'wrap' },
  date: { fontSize: 13, lineHeight: 19, color: c.muted },
  days: {
    fontSize: 44,
    lineHeight: 50,
    fontWeight: '900',
    fontVariant: ['tabular-nums'],
    letterSpacing: -0.5,
    color: c.ink,
  },
  near: { fontSize: 28 },
  unit: { fontSize: 14, fontWeight: '700', letterSpacing: 0, color: c.muted },
  // A single one has the card to itself, like the leaf of a calendar.
  leaf: {
    flexDirection: 'column',
    flexWrap: 'nowrap',
    rowGap: 4,
    paddingTop: 24,
    paddingBottom: 4,
  },
  head: { alignItems: 'center', gap: 2 },
  leafDays: { fontSize: 88, lineHeight: 92, letterSpacing: -2 },
  leafNear: { fontSize: 44, lineHeight: 92 },
}));
