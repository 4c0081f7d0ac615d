/*
 * Draws the row of weekday names over a calendar, beginning with the chosen first day, and on
 * request a narrow head for the week numbers.
 */
import { View } from 'react-native';
import type { WeekStart } from '@/calendar/grids';
import type { ScreenProps } from '@/ui/screen';
import { sheetOf } from '@/ui/styles';
import { Text } from '@/ui/Text';
import { TEXTS } from './texts';

interface WeekdayHeaderProps extends ScreenProps {
  weekStart: WeekStart;
  /** A column of week numbers stands before the days. */
  withNumbers?: boolean;
}

export function WeekdayHeader({ lang, palette, weekStart, withNumbers }: WeekdayHeaderProps) {
  const t = TEXTS[lang];
  const styles = headerStyles(palette);
  // Turns the list round without changing it: a weekStart of 1 puts entries 1 to 6 first and entry
  // 0 last, and 0 leaves the order alone.
  const weekdays = [...t.weekdays.slice(weekStart), ...t.weekdays.slice(0, weekStart)];
  return (
    <View style={styles.header}>
      {withNumbers && <Text style={[styles.name, styles.number]}>{t.weekNumberHead}</Text>}
      {weekdays.map((name) => (
        <Text key={name} style={styles.name}>
          {name}
        </Text>
      ))}
    </View>
  );
}

/**
 * The number column has a fixed width; the names share the rest equally.
 */
const headerStyles = sheetOf((c) => ({
  header: { flexDirection: 'row', paddingVertical: 6 },
  name: { flex: 1, textAlign: 'center', fontSize: 12, fontWeight: '800', color: c.mutedSoft },
  number: { flex: 0, width: 22, fontSize: 10, alignSelf: 'center' },
}));
