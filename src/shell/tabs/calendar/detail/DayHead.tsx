/*
 * Draws the heading of a day in two lines: the date with its weekday and its distance from today,
 * then the lunar date with the pillars of the year, the month and the day. Weekday, lunar date and
 * pillars come from one call of dayInfo; today serves for the distance alone.
 */
import { View } from 'react-native';
import { type DateText, daysBetween } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { inDays } from '@/base/language/inDays';
import { longWeekday } from '@/base/language/weekday';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { lunarDateOfYearIn } from '@/daily/calendar/englishNames';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

const TEXTS = { zh: { lunar: '农历' }, en: { lunar: 'Lunar' } };

interface DayHeadProps {
  date: DateText;
  today: DateText;
}

/** Which day it is: two lines, so that the day's events stand in sight below the month. */
export function DayHead({ date, today }: DayHeadProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(headStyles);
  // The distance is counted from today to the date, in that order of arguments. The pillars are
  // shown in Chinese in either language.
  const { weekday, lunar, ganZhi } = dayInfo(date);
  return (
    <View testID="day-head">
      <View style={styles.line}>
        <Text style={styles.date} role="heading">
          {`${date} ${longWeekday(lang, weekday)}`}
        </Text>
        <Text style={styles.distance}>{capitalized(inDays(daysBetween(today, date), lang))}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.detail}>{`${t.lunar} ${lunarDateOfYearIn(lang, lunar)}`}</Text>
        <Text style={styles.detail}>{`${ganZhi.year} ${ganZhi.month} ${ganZhi.day}`}</Text>
      </View>
    </View>
  );
}

/**
 * Where a line is too narrow for both texts, the right one moves below the left. The equal line
 * heights keep the first line at 24 although its texts differ in size.
 */
const headStyles = sheetOf((c) => ({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  date: { fontSize: 16, lineHeight: 24, fontWeight: '900', color: c.ink },
  distance: { fontSize: 14, lineHeight: 24, fontWeight: '800', color: c.brand },
  detail: { fontSize: 13, lineHeight: 20, fontWeight: '700', color: c.muted },
}));
