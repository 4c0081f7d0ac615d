import { memo } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { Pressable } from '@/ui/controls/Pressable';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import type { DayCellFacts } from './dayCells';
import { TEXTS } from './texts';

/** The most by which its texts are enlarged: seven cells stand side by side on a phone. */
export const CELL_SCALE = 1.15;

interface DayCellProps {
  day: DayCellFacts;
  selected: boolean;
  onSelect: (date: DateText) => void;
}

/** A day of the month or week view. With `memo`, a tap redraws two cells and no others. */
export const DayCell = memo(function DayCell({ day, selected, onSelect }: DayCellProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(cellStyles);
  const { dayOff, isToday } = day;
  const badge = [styles.badge, day.captions.length > 1 && styles.raised];
  return (
    <Pressable
      style={[styles.cell, isToday && styles.today, selected && styles.selected]}
      onPress={() => onSelect(day.date)}
      accessibilityState={{ selected }}
      accessibilityLabel={t.dayName(day)}
      testID={`day-${day.date}`}
    >
      {day.isFast && <Text style={[badge, styles.fast, selected && styles.onSelected]}>斋</Text>}
      {dayOff && (
        <Text style={[badge, styles[dayOff], selected && styles.onSelected]}>
          {dayOff === 'holiday' ? '休' : '班'}
        </Text>
      )}
      <Text style={[styles.number, isToday && styles.todayNumber, selected && styles.onSelected]}>
        {day.day}
      </Text>
      {day.captions.map(({ text, kind }) => (
        <Text
          key={kind}
          style={[styles.caption, styles[kind], selected && styles.captionSelected]}
          numberOfLines={1}
        >
          {text}
        </Text>
      ))}
      {day.hasEvents && <View style={[styles.dot, selected && styles.dotSelected]} />}
    </Pressable>
  );
});

const cellStyles = sheetOf((c) => ({
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 1,
    borderRadius: 10,
  },
  today: { borderWidth: 1, borderColor: c.goldSoft },
  selected: { backgroundColor: c.brand },
  onSelected: { color: c.card },
  number: { fontSize: 17, lineHeight: 22, fontWeight: '700', color: c.inkSoft },
  todayNumber: { color: c.brand, fontWeight: '900' },
  caption: { fontSize: 11, lineHeight: 15, color: c.muted },
  captionSelected: { color: c.cardAlt },
  // The largest size at which the names of most anniversaries stand in full.
  anniversary: { fontSize: 10, fontWeight: '900', color: c.gold },
  monthStart: { fontWeight: '800', color: c.gold },
  festival: { fontWeight: '900', color: c.brand },
  term: { fontWeight: '800', color: c.brandSoft },
  day: {},
  pillar: {},
  // Badges stand at the upper corners of the number, which two captions push up, and never leave their
  // cell: where it is selected, the next one would cover them.
  badge: {
    position: 'absolute',
    top: '50%',
    marginTop: Math.round(-25 * c.fontScale),
    width: 19 * c.fontScale,
    maxWidth: '50%',
    fontSize: 10,
    lineHeight: 13,
    fontWeight: '900',
  },
  raised: { marginTop: Math.round(-32 * c.fontScale) },
  holiday: { left: '50%', textAlign: 'right', color: c.ok },
  workday: { left: '50%', textAlign: 'right', color: c.gold },
  fast: { right: '50%', color: c.gold },
  dot: {
    position: 'absolute',
    bottom: 3,
    width: 5,
    height: 5,
    borderRadius: 3,
    backgroundColor: c.gold,
  },
  dotSelected: { backgroundColor: c.card },
}));
