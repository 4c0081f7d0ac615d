/*
 * Shows a shortened almanac of one date as a card that is a single press target; where a press
 * leads is up to the caller, through onMore. The day's luck is looked up from the date, and its
 * two lists are cut to a length that depends on the language before YiJi gets them. The uncut luck
 * still feeds the footnote.
 */
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { dayLuckOf } from '@/daily/calendar/almanac/dayAlmanac';
import { YiJi } from '@/daily/calendar/screens/YiJi';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './texts';

/** How many activities the card shows at most; in English each takes a line. */
const MOST_SUITED = { zh: 6, en: 3 };
const MOST_TO_AVOID = { zh: 5, en: 3 };

interface AlmanacSummaryProps {
  date: DateText;
  onMore: () => void;
}

/** The head of the day's almanac: what it is good for, and what better waits. */
export function AlmanacSummary({ date, onMore }: AlmanacSummaryProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(summaryStyles);
  // slice copies, so cutting the lists below leaves this result whole. Of 8 suited activities,
  // Chinese shows the first 6 and English the first 3; a shorter list passes through as it is.
  const luck = dayLuckOf(date);
  return (
    <Pressable style={shared.card} onPress={onMore} testID="almanac-summary">
      <View style={styles.head}>
        <Text style={shared.cardTitle}>{t.almanac}</Text>
        <Text style={shared.quickLink}>{t.more}</Text>
      </View>
      <YiJi
        luck={{
          yi: luck.yi.slice(0, MOST_SUITED[lang]),
          ji: luck.ji.slice(0, MOST_TO_AVOID[lang]),
        }}
        brief={lang === 'zh'}
      />
      <Text style={styles.footnote}>{t.luck(luck)}</Text>
    </Pressable>
  );
}

const summaryStyles = sheetOf((c) => ({
  head: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 4,
  },
  footnote: { marginTop: 10, fontSize: 12, lineHeight: 18, color: c.muted },
}));
