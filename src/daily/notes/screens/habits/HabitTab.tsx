import { type ReactElement, useState } from 'react';
import type { DateText } from '@/base/dates';
import type { WeekStart } from '@/daily/calendar/grids';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import { addHabit } from '../../actions/habits';
import { type Habit, MAX_HABIT_NAME } from '../../notes';
import { EntryLine } from '../EntryLine';
import { TabPage } from '../TabPage';
import { useDraft } from '../useDraft';
import { HabitCard } from './HabitCard';
import { TEXTS } from './habitTexts';

interface HabitTabProps extends ScreenProps {
  today: DateText;
  weekStart: WeekStart;
  habits: readonly Habit[];
  remindersOn: boolean;
  foot: ReactElement;
}

/** What the user wants to do every day. */
export function HabitTab(props: HabitTabProps) {
  const { lang, palette, today, weekStart, habits, remindersOn, foot } = props;
  const [openId, setOpenId] = useState<string | null>(null);
  return (
    <TabPage
      entry={<HabitEntry lang={lang} palette={palette} isFirst={!habits.length} />}
      rows={habits.map((habit) => {
        const isOpen = habit.id === openId;
        return (
          <HabitCard
            key={habit.id}
            lang={lang}
            palette={palette}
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

interface HabitEntryProps extends ScreenProps {
  isFirst: boolean;
}

function HabitEntry({ lang, isFirst }: HabitEntryProps) {
  const t = TEXTS[lang];
  const { styles } = useTheme();
  const draft = useDraft({ kind: 'habit', max: MAX_HABIT_NAME, onAdd: addHabit });
  return (
    <>
      <EntryLine lang={lang} draft={draft} placeholder={t.placeholder} testID="habit-new" />
      {isFirst && <Text style={styles.footnote}>{t.empty}</Text>}
    </>
  );
}
