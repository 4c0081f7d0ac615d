/*
 * Draws a calendar month of one habit in which each day is a checkbox, with a bar above to step
 * through the months. The only state is the month on show; `habitMonth` builds the grid from it,
 * the habit and the week start on each render. A tap hands the day to `checkDay`, and the grid
 * changes when the new `habit` comes in. The same grid also feeds the title, so its figures match
 * the days below.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type DateText, monthNumber, monthOfNumber, parseDate } from '@/base/dates';
import type { WeekStart } from '@/daily/calendar/grids';
import { checkDay } from '@/daily/notes/actions/habits';
import { habitMonth } from '@/daily/notes/habits';
import type { Habit } from '@/daily/notes/notes';
import { Pressable } from '@/ui/controls/Pressable';
import { StepBar } from '@/ui/controls/StepBar';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { TEXTS } from './habitTexts';

interface HabitMonthProps {
  today: DateText;
  weekStart: WeekStart;
  habit: Habit;
}

/** The days of a month, those in a row joined. A tap checks a day that the user forgot to check. */
export function HabitMonth({ today, weekStart, habit }: HabitMonthProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(monthStyles);
  // The function runs on the first render only, so the month on show stays put even if `today`
  // moves into the next one. A month is held as one running number, which lets a step past
  // December or January be a plain addition.
  const [shown, setShown] = useState(() => {
    const { year, month } = parseDate(today);
    return monthNumber(year, month);
  });
  const { year, month } = monthOfNumber(shown);
  // Each week is a row in which a place outside the month is empty. Such places are still drawn,
  // as blank cells, to keep the days under their weekday.
  const grid = habitMonth(habit, year, month, today, weekStart);
  // The texts begin with Sunday, and this turns them to the user's first day. With a `weekStart`
  // of 1, index 0 takes entry 1 (Monday) and index 6 takes entry 7 % 7 = 0 (Sunday).
  const heads = t.heads.map((_, index) => t.heads[(index + weekStart) % 7]);
  // A row is keyed by its first real day, because the places before it may be empty. Joining looks
  // only at neighbours within the row: at either end the neighbour is undefined, so a streak that
  // runs on into the next week keeps its rounded end. Future days are faint and disabled, whereas
  // those marked `before` are faint but can still be checked.
  return (
    <View>
      <StepBar period="month" onStep={(by) => setShown(shown + by)}>
        <Text style={styles.title} aria-live="polite">
          {t.month(grid)}
        </Text>
      </StepBar>
      <View style={styles.week} aria-hidden>
        {heads.map((head, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two English days begin with the same letter
          <Text key={index} style={styles.head}>
            {head}
          </Text>
        ))}
      </View>
      {grid.weeks.map((week) => (
        <View key={week.find(Boolean)?.date} style={styles.week}>
          {week.map((cell, index) =>
            cell ? (
              <Pressable
                key={cell.date}
                role="checkbox"
                accessibilityState={{ checked: cell.done, disabled: cell.future }}
                accessibilityLabel={t.day(habit.name, cell.date)}
                disabled={cell.future}
                style={styles.cell}
                onPress={() => checkDay(habit, cell.date)}
                testID={`habit-day-${cell.date}`}
              >
                <View
                  style={[
                    styles.day,
                    cell.done && styles.done,
                    cell.done && week[index - 1]?.done && styles.joinedBefore,
                    cell.done && week[index + 1]?.done && styles.joinedAfter,
                    (cell.future || cell.before) && styles.faint,
                    cell.date === today && styles.today,
                  ]}
                >
                  <Text style={[styles.number, cell.done && styles.doneNumber]}>{cell.day}</Text>
                </View>
              </Pressable>
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: an empty place is known by nothing else
              <View key={index} style={styles.cell} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Two done neighbours each drop the margin of 3 and the corners on the side where they meet, which
 * closes the gap of 6 between them. Each day has a border of 2, transparent except for today, so
 * that marking today doesn't shift its number.
 */
const monthStyles = sheetOf((c) => ({
  title: { flexShrink: 1, textAlign: 'center', fontSize: 15, fontWeight: '800', color: c.ink },
  week: { flexDirection: 'row' },
  head: { flex: 1, textAlign: 'center', fontSize: 12, fontWeight: '700', color: c.muted },
  cell: { flex: 1, minHeight: 44, justifyContent: 'center' },
  day: {
    height: 36,
    marginHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 2,
    borderColor: 'transparent',
  },
  done: { backgroundColor: c.ok },
  joinedBefore: { marginLeft: 0, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  joinedAfter: { marginRight: 0, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  faint: { opacity: 0.35 },
  today: { borderColor: c.ink },
  number: { fontSize: 14, fontWeight: '700', fontVariant: ['tabular-nums'], color: c.inkSoft },
  doneNumber: { fontWeight: '900', color: c.card },
}));
