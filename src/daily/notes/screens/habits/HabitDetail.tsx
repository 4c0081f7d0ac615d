/*
 * Shows the opened part of a habit card: three figures, a month to page through, bars for the
 * recent months, and the fields for name, reminder and removal. The figures and bars come from a
 * single `habitStats` call, while `HabitMonth` works out its own grid. Nothing is held in state
 * here: edits go out through the actions, and the new values return in the `habit` prop.
 */
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { WeekStart } from '@/daily/calendar/grids';
import { deleteHabit } from '@/daily/notes/actions/deleting';
import { remindOfHabit } from '@/daily/notes/actions/habits';
import { type HabitStats, habitStats } from '@/daily/notes/habits';
import { type Habit, MAX_HABIT_NAME } from '@/daily/notes/notes';
import { reminderState } from '@/daily/reminders/actions/reminderState';
import { ReminderHint } from '@/daily/reminders/screens/ReminderHint';
import { Button } from '@/ui/controls/Button';
import { FieldCard } from '@/ui/forms/FieldRow';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { ReminderRow } from '../ReminderRow';
import { WrittenField } from '../WrittenField';
import { HabitMonth } from './HabitMonth';
import { TEXTS } from './habitTexts';

interface HabitDetailProps {
  today: DateText;
  weekStart: WeekStart;
  habit: Habit;
  /**
   * Used twice: it goes to `ReminderHint`, and it decides through `reminderState` whether the
   * general hint is shown.
   */
  remindersOn: boolean;
}

/** How a habit has gone, month by month, and when it reminds. */
export function HabitDetail(props: HabitDetailProps) {
  const { today, weekStart, habit, remindersOn } = props;
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(detailStyles);
  const { id, remindAt } = habit;
  // `months` arrives with the newest first; `MonthBars` relies on that order when it turns the
  // list round.
  const { thisMonth, last30, longest, months } = habitStats(habit, today);
  // A rate of null shows a dash, while a rate of 0 is a real result and shows as 0%. The labels
  // serve as React keys below, so the three must differ within each language. `as const` keeps
  // each entry a pair, so that figure and label keep their own types when taken apart.
  const figures = [
    [thisMonth.rate === null ? '—' : `${thisMonth.rate}%`, t.thisMonth],
    [last30, t.last30],
    [longest, t.longest],
  ] as const;
  // `ReminderHint` appears only once a time is set. The hint after it doesn't depend on a time, so
  // it can also be read before one is chosen; it is left out only where the state is 'impossible'.
  return (
    <View style={styles.detail}>
      <View style={styles.figures}>
        {figures.map(([figure, label]) => (
          <View key={label} style={styles.figure}>
            <Text style={styles.number}>{figure}</Text>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
      <HabitMonth today={today} weekStart={weekStart} habit={habit} />
      <Text style={[shared.label, styles.title]}>{t.recentMonths}</Text>
      <MonthBars months={months} />
      <WrittenField
        label={t.name}
        entry={{ kind: 'habits', id, date: today }}
        text={habit.name}
        max={MAX_HABIT_NAME}
        testID="habit-name"
      />
      <FieldCard>
        <ReminderRow
          time={remindAt}
          usual="21:00"
          onChange={(time) => remindOfHabit(id, time)}
          testID="habit-time"
        />
      </FieldCard>
      {remindAt && <ReminderHint remindersOn={remindersOn} />}
      {reminderState(remindersOn) !== 'impossible' && (
        <Text style={shared.fieldHint}>{t.remindHint}</Text>
      )}
      <Button
        title={t.remove}
        kind="delete"
        onPress={() => deleteHabit(habit)}
        testID="habit-delete"
      />
    </View>
  );
}

/**
 * The height that a count adds to a bar at most. With the base of 4 that each bar has, heights run
 * from 4 for an empty month to 48 for the fullest.
 */
const BAR = 44;

/** Twelve months side by side, the present one at the right. */
function MonthBars({ months }: Pick<HabitStats, 'months'>) {
  // `reverse` changes an array in place, so the loop below works on a copy and leaves the stats as
  // they were. A count of 0 renders as nothing, but its `Text` stays in the column. The month's
  // name is what follows the first five characters of `ym`, made a number to lose the leading
  // zero: '2024-03' gives 3.
  const styles = useStyles(detailStyles);
  // The bars are scaled to the fullest month. The 1 keeps the division below from being 0 / 0 when
  // no month has a check. With counts of 20 and 5, `most` is 20 and the bars are 4 + 44 = 48 and 4
  // + 11 = 15 high.
  const most = Math.max(1, ...months.map(({ count }) => count));
  return (
    <View style={styles.bars}>
      {[...months].reverse().map(({ ym, count }) => (
        <View key={ym} style={styles.month}>
          <Text style={styles.count}>{count > 0 && count}</Text>
          <View
            style={[
              styles.bar,
              count > 0 && styles.filled,
              { height: 4 + Math.round((count / most) * BAR) },
            ]}
          />
          <Text style={styles.monthName}>{Number(ym.slice(5))}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * `flex-end` in `bars` lines the columns up at the bottom, so bars of different heights stand on
 * one line above their month names.
 */
const detailStyles = sheetOf((c) => ({
  detail: { paddingTop: 14, borderTopWidth: 1, borderTopColor: c.lineSoft },
  figures: { flexDirection: 'row', marginBottom: 8 },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
  number: { fontSize: 26, lineHeight: 32, fontWeight: '900', color: c.ink },
  label: { fontSize: 12, fontWeight: '700', color: c.muted },
  title: { marginTop: 20 },
  bars: { flexDirection: 'row', alignItems: 'flex-end', gap: 6, marginBottom: 20 },
  month: { flex: 1, alignItems: 'center', gap: 3 },
  count: { fontSize: 10, fontWeight: '800', color: c.muted },
  bar: { alignSelf: 'stretch', borderRadius: 4, backgroundColor: c.track },
  filled: { backgroundColor: c.ok },
  monthName: { fontSize: 11, fontWeight: '700', color: c.muted },
}));
