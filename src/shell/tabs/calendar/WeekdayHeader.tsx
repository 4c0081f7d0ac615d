/*
 * Draws one row of weekday names to stand above a grid of days, turned so that it begins with the
 * first day of the week, with a column before it if asked.
 */
import { View } from 'react-native';
import { WEEKDAY_HEADS } from '@/base/language/weekday';
import type { WeekStart } from '@/daily/calendar/grids';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

interface WeekdayHeaderProps {
  weekStart: WeekStart;
  /** The width of the column before the days, if there is one, and what it holds. */
  gutter: number;
  /**
   * Drawn only when gutter is above 0. Without a title the column stays blank but keeps its width.
   */
  gutterTitle?: string;
}

/**
 * weekStart is an index into WEEKDAY_HEADS: with 1, the name at index 0 moves to the end.
 */
export function WeekdayHeader({ weekStart, gutter, gutterTitle }: WeekdayHeaderProps) {
  const weekdays = useTexts(WEEKDAY_HEADS);
  const styles = useStyles(headerStyles);
  return (
    <View style={styles.header}>
      {gutter > 0 && <Text style={[styles.gutter, { width: gutter }]}>{gutterTitle}</Text>}
      {[...weekdays.slice(weekStart), ...weekdays.slice(0, weekStart)].map((name) => (
        <Text key={name} style={styles.weekday}>
          {name}
        </Text>
      ))}
    </View>
  );
}

const headerStyles = sheetOf((c) => ({
  header: { flexDirection: 'row', alignItems: 'center', paddingBottom: 6 },
  weekday: { flex: 1, textAlign: 'center', fontSize: 12, fontWeight: '800', color: c.muted },
  gutter: { textAlign: 'center', fontSize: 10, color: c.muted },
}));
