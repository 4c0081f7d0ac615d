/*
 * Shows a short form of the day's almanac on a card: a few activities that suit the day, a few to
 * avoid, and a line with the clash and the god of the day. It takes all of this from dayLuckOf for
 * the given date and keeps no state. The whole card is one button that calls onMore.
 */
import { View } from 'react-native';
import { dayLuckOf } from '@/calendar/almanac/dayAlmanac';
import type { DateText } from '@/dates';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { TEXTS } from './texts';

/** How many activities fit into the two lines of each half. */
const MOST_SUITED = 6;
/**
 * Counts activities, not characters; if long ones still need more than two lines, numberOfLines
 * cuts them off.
 */
const MOST_TO_AVOID = 5;

interface AlmanacSummaryProps extends ScreenProps {
  date: DateText;
  onMore: () => void;
}

/** The head of the day's almanac: what it is good for, and what better waits. */
export function AlmanacSummary({ lang, palette, date, onMore }: AlmanacSummaryProps) {
  const t = TEXTS[lang];
  const styles = summaryStyles(palette);
  // The first two are lists of words; the others go straight into the line at the foot.
  const { yi, ji, chong, sha, tianShen, tianShenType } = dayLuckOf(date);
  // An English word is no small round mark: it stands above the activities.
  const half = [styles.half, lang === 'en' && styles.stacked];
  // An empty list joins to an empty text, which counts as false, so the words for nothing suited
  // or nothing to avoid take its place. Of eight suited activities the first six are shown.
  return (
    <Pressable style={styles.card} onPress={onMore} testID="almanac-summary">
      <View style={styles.head}>
        <Text style={styles.title}>{t.almanac}</Text>
        <Text style={styles.more}>{t.more}</Text>
      </View>
      <View style={styles.halves}>
        <View style={half}>
          <Text style={[styles.badge, styles.yi]}>{t.yi}</Text>
          <Text style={styles.activities} numberOfLines={2}>
            {yi.slice(0, MOST_SUITED).join('  ') || t.nothingSuited}
          </Text>
        </View>
        <View style={half}>
          <Text style={[styles.badge, styles.ji]}>{t.ji}</Text>
          <Text style={styles.activities} numberOfLines={2}>
            {ji.slice(0, MOST_TO_AVOID).join('  ') || t.nothingToAvoid}
          </Text>
        </View>
      </View>
      <Text style={styles.footnote}>
        {`${chong} ${t.sha}${sha} · ${tianShen}（${tianShenType}）`}
      </Text>
    </Pressable>
  );
}

/**
 * The badge is 26 high and at least 26 wide with a radius of 13, so one character sits in a circle
 * and a longer word in a pill. Aligning to the start keeps it from stretching across the half when
 * stacked.
 */
const summaryStyles = sheetOf((c) => ({
  card: {
    marginTop: 14,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  title: { fontSize: 15, fontWeight: '900', color: c.brand },
  more: { fontSize: 13, fontWeight: '800', color: c.brand },
  halves: { flexDirection: 'row', gap: 14, marginTop: 12 },
  half: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  stacked: { flexDirection: 'column', gap: 4 },
  badge: {
    overflow: 'hidden',
    minWidth: 26,
    paddingHorizontal: 7,
    borderRadius: 13,
    textAlign: 'center',
    fontSize: 13,
    lineHeight: 26,
    fontWeight: '900',
    color: c.onBrand,
  },
  yi: { backgroundColor: c.ok },
  ji: { backgroundColor: c.danger },
  activities: { flexShrink: 1, fontSize: 14, lineHeight: 22, color: c.inkSoft },
  footnote: { marginTop: 10, fontSize: 12, lineHeight: 18, color: c.mutedSoft },
}));
