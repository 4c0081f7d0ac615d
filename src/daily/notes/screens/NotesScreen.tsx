/*
 * Shows one of three tabs, picked by local state that starts from where the page was opened. Today
 * and the footnote go to whichever tab is drawn, while the to-dos, memos and habits go just to
 * their own. The notes come in as a prop; the app's state is read here only to learn whether the
 * stored record could be read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DateText } from '@/base/dates';
import { heldRecord } from '@/core/records';
import type { Page } from '@/core/screen';
import { useApp } from '@/core/state';
import type { WeekStart } from '@/daily/calendar/grids';
import { Segment } from '@/ui/forms/Segment';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import type { Notes } from '../notes';
import { notesRecord } from '../notesRecord';
import { HabitTab } from './habits/HabitTab';
import { MemoTab } from './memos/MemoTab';
import { TEXTS } from './notesTexts';
import { TodoTab } from './todos/TodoTab';

interface NotesAt {
  tab?: 'todo' | 'memo' | 'habit';
  /** The day of the memos, unless it is always today. */
  date?: DateText;
}

interface NotesScreenProps {
  today: DateText;
  weekStart: WeekStart;
  notes: Notes;
  remindersOn: boolean;
  page: Page<NotesAt>;
}

/** To-dos, day memos and habits, a tab for each. */
export function NotesScreen(props: NotesScreenProps) {
  const { today, weekStart, notes, remindersOn, page } = props;
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  // page.at.tab counts only at the first render; a later change of it does not switch the tab
  // while the screen stays mounted.
  const [tab, setTab] = useState(page.at.tab ?? 'todo');
  // Stands before the early return, with the other hooks, because React needs the same hooks in
  // the same order at each render. Where heldRecord gives nothing, the screen is shown.
  const isUnread = useApp(({ records }) => heldRecord(notesRecord, records)?.trouble === 'unread');
  // Takes no input that could not be stored. The notice above the screen says why.
  if (isUnread) return null;
  const given = { today, foot: <Text style={shared.footnote}>{t.note}</Text> };
  return (
    <>
      <View style={[shared.content, wide && shared.contentWide, styles.tabs]}>
        <Segment
          label={t.sections}
          bare
          value={tab}
          options={[
            ['todo', t.tabs.todo],
            ['memo', t.tabs.memo],
            ['habit', t.tabs.habit],
          ]}
          onChange={setTab}
          testID="notes-tab"
        />
      </View>
      {tab === 'todo' && (
        <TodoTab {...given} todos={notes.todos} lists={notes.lists} remindersOn={remindersOn} />
      )}
      {tab === 'memo' && <MemoTab {...given} memos={notes.memos} openedAt={page.at.date} />}
      {tab === 'habit' && (
        <HabitTab
          {...given}
          habits={notes.habits}
          weekStart={weekStart}
          remindersOn={remindersOn}
        />
      )}
    </>
  );
}

/**
 * The other half of the gap is the 10 that TabPage puts above its content.
 */
const styles = StyleSheet.create({
  tabs: { paddingBottom: 10 },
});
