/*
 * Draws one habit as a card with two separate touch areas: the check button beside the name, and a
 * lower block that opens or closes the detail. The card keeps no state of its own. What it shows
 * is worked out on each render from `habit` and `today`, so a check shows up once a changed
 * `habit` is passed in. The check button lies outside the lower block, so a tap on it doesn't
 * toggle the detail. `HabitDetail` is mounted only while the card is open and loses its local
 * state on closing.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { WeekStart } from '@/daily/calendar/grids';
import { checkDay } from '@/daily/notes/actions/habits';
import { recentDays, streakOf } from '@/daily/notes/habits';
import type { Habit } from '@/daily/notes/notes';
import { Pressable } from '@/ui/controls/Pressable';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { HabitDetail } from './HabitDetail';
import { TEXTS } from './habitTexts';

interface HabitCardProps {
  /**
   * Passed in instead of read from a clock here, so that the streak, the row of days and the check
   * button all speak of the same day.
   */
  today: DateText;
  weekStart: WeekStart;
  habit: Habit;
  /**
   * Not used by the card itself, only handed on to `HabitDetail`.
   */
  remindersOn: boolean;
  /**
   * The parent owns this; a tap only calls `onToggle` and changes nothing until a new value comes
   * back.
   */
  isOpen: boolean;
  onToggle: () => void;
}

/** A habit with its last four weeks, and the button that checks today. */
export function HabitCard(props: HabitCardProps) {
  const { today, weekStart, habit, remindersOn, isOpen, onToggle } = props;
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(cardStyles);
  // Without a `remindAt`, the `filter(Boolean)` below drops the second part, so the streak text
  // stands alone with no dot after it.
  const { id, name, remindAt } = habit;
  // Needed whole, not just for `doneToday`: `t.streak` takes its current, longest and total
  // figures from the same object.
  const streak = streakOf(habit, today);
  const { doneToday } = streak;
  return (
    <View style={[shared.card, styles.card]}>
      <View style={styles.head}>
        <Text style={styles.name}>{name}</Text>
        <Pressable
          role="checkbox"
          accessibilityState={{ checked: doneToday }}
          accessibilityLabel={t.checkInNamed(name)}
          style={({ pressed }) => [
            styles.check,
            doneToday && styles.checked,
            pressed && styles.pressed,
          ]}
          hitSlop={{ top: 4, bottom: 4 }}
          onPress={() => checkDay(habit, today)}
          testID={`habit-${id}-check`}
        >
          {doneToday && <Ionicons name="checkmark" size={16} color={c.ok} aria-hidden />}
          <Text style={[styles.checkText, doneToday && styles.checkedText]}>
            {doneToday ? t.checked : t.checkIn}
          </Text>
        </Pressable>
      </View>
      <Pressable
        onPress={onToggle}
        accessibilityState={{ expanded: isOpen }}
        testID={`habit-${id}`}
      >
        <Text style={styles.streak}>
          {[t.streak(streak), remindAt && t.remindAt(remindAt)].filter(Boolean).join(' · ')}
        </Text>
        <View style={styles.days} aria-hidden>
          {recentDays(habit, today).map(({ date, done }) => (
            <View key={date} style={[styles.day, done && styles.done]} />
          ))}
        </View>
        <Text style={styles.link}>{isOpen ? t.hide : t.show}</Text>
      </Pressable>
      {isOpen && (
        <HabitDetail today={today} weekStart={weekStart} habit={habit} remindersOn={remindersOn} />
      )}
    </View>
  );
}

/**
 * `checked` follows `check` in the style array and so overrides its padding and background. The
 * smaller padding takes back 8 of the 20 points that the icon and its gap add to the button. The
 * button is at least 38 high, and its `hitSlop` of 4 above and below makes that 46 to the touch.
 */
const cardStyles = sheetOf((c) => ({
  card: { marginBottom: 12, paddingTop: 12, paddingBottom: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  name: { flex: 1, fontSize: 17, lineHeight: 23, fontWeight: '800', color: c.ink },
  check: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 38,
    paddingHorizontal: 18,
    borderRadius: 999,
    backgroundColor: c.brand,
  },
  checked: { paddingHorizontal: 14, backgroundColor: c.okBg },
  pressed: { opacity: 0.7 },
  checkText: { fontSize: 14, fontWeight: '800', color: c.onBrand },
  checkedText: { color: c.ok },
  streak: { marginTop: 4, fontSize: 13, lineHeight: 19, color: c.muted },
  days: { flexDirection: 'row', gap: 3, marginTop: 10 },
  day: { flex: 1, aspectRatio: 1, maxWidth: 16, borderRadius: 3, backgroundColor: c.track },
  done: { backgroundColor: c.ok },
  link: { paddingVertical: 12, fontSize: 13, fontWeight: '800', color: c.brand },
}));
