/*
 * Lays out the habits page: a line for a new habit, one card per habit, and the foot it was given.
 * It holds which card is open and tells each card, whose tap then sets or clears that id. The
 * habits themselves come in as a prop, and a new one goes out through `addHabit`.
 */
import { type ReactElement, useState } from 'react';
import type { DateText } from '@/base/dates';
import type { WeekStart } from '@/daily/calendar/grids';
import { addHabit } from '@/daily/notes/actions/habits';
import { type Habit, MAX_HABIT_NAME } from '@/daily/notes/notes';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { EntryLine } from '../EntryLine';
import { TabPage } from '../TabPage';
import { useDraft } from '../useDraft';
import { HabitCard } from './HabitCard';
import { TEXTS } from './habitTexts';

interface HabitTabProps {
  today: DateText;
  weekStart: WeekStart;
  habits: readonly Habit[];
  remindersOn: boolean;
  /**
   * Passed to `TabPage` as it is.
   */
  foot: ReactElement;
}

/** What the user wants to do every day. */
export function HabitTab(props: HabitTabProps) {
  const { today, weekStart, habits, remindersOn, foot } = props;
  // A single id, so at most one card is open and opening another closes the first. If the open
  // habit is deleted, the id matches no card and does no harm.
  const [openId, setOpenId] = useState<string | null>(null);
  return (
    <TabPage
      entry={<HabitEntry isFirst={!habits.length} />}
      rows={habits.map((habit) => {
        const isOpen = habit.id === openId;
        return (
          <HabitCard
            key={habit.id}
            today={today}
            weekStart={weekStart}
            habit={habit}
            remindersOn={remindersOn}
            isOpen={isOpen}
            onToggle={() => setOpenId(isOpen ? null : habit.id)}
          />
        );
      })}
      foot={foot}
    />
  );
}

interface HabitEntryProps {
  /**
   * True while there are no habits at all, which is when the note on the empty list appears.
   */
  isFirst: boolean;
}

function HabitEntry({ isFirst }: HabitEntryProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The same length limit applies in `HabitDetail` when the name is changed later.
  const draft = useDraft({ kind: 'habit', max: MAX_HABIT_NAME, onAdd: addHabit });
  return (
    <>
      <EntryLine draft={draft} placeholder={t.placeholder} testID="habit-new" />
      {isFirst && <Text style={shared.footnote}>{t.empty}</Text>}
    </>
  );
}
