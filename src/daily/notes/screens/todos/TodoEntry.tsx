import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { DateText } from '@/base/dates';
import { changeDrafts, heldDrafts } from '@/daily/notes/actions/drafting';
import { addTodo } from '@/daily/notes/actions/todos';
import { planOn } from '@/daily/notes/draftPlan';
import { MAX_TODO_TITLE, type TodoList } from '@/daily/notes/notes';
import { asksForReminder, type TodoPlan } from '@/daily/notes/todos';
import { isPhone } from '@/platform/isPhone';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { EntryLine } from '../EntryLine';
import { useDraft } from '../useDraft';
import { TodoOptions } from './TodoOptions';
import { TEXTS } from './todoTexts';

interface TodoEntryProps {
  today: DateText;
  /** The list that a new to-do joins. */
  list: TodoList['id'] | null;
  remindersOn: boolean;
  /** Another to-do is being changed: one panel of options at a time is enough. */
  isAside: boolean;
  onWrite: () => void;
  /** No text is left, because it was deleted or added. */
  onEmpty: () => void;
}

const PLAIN = { time: null, repeat: 'none', priority: 0 } as const;

/** The box for a new to-do. Its options open with the first word, and stay for the next ones. */
export function TodoEntry(props: TodoEntryProps) {
  const { today, list, remindersOn, isAside, onWrite, onEmpty } = props;
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const [chosen, setChosen] = useState(
    () => heldDrafts().todoPlan ?? { due: null, ...PLAIN, list, on: today },
  );
  const plan = { ...planOn(chosen, today), list };
  // There is no hour without a day. The plan keeps it, in case a day is chosen again.
  const time = plan.due && plan.time;
  const choose = (changes: Partial<TodoPlan>) => {
    const todoPlan = { ...plan, ...changes };
    setChosen(todoPlan);
    changeDrafts(() => ({ todoPlan }));
  };
  const [isWriting, setIsWriting] = useState(false);
  const draft = useDraft({
    kind: 'todo',
    chosen: { todoPlan: plan },
    max: MAX_TODO_TITLE,
    onEmpty,
    onAdd: async (title) => {
      // Keeps the day, because people often plan several things for it.
      setChosen({ ...plan, ...PLAIN });
      // The question whether reminders may come waits for the keyboard to go.
      if (time && isPhone) Keyboard.dismiss();
      const isAdded = await addTodo(title, plan);
      if (!isAdded) setChosen(plan);
      return isAdded;
    },
  });
  return (
    <>
      <EntryLine
        draft={draft}
        placeholder={t.placeholder}
        onFocus={() => {
          setIsWriting(true);
          onWrite();
        }}
        testID="todo-new"
      />
      {!isAside && (isWriting || draft.text !== '') && (
        <View style={entryStyles.options}>
          {time === null && asksForReminder(draft.text) && (
            <Text style={shared.fieldHint} role="status">
              {t.onlyTitle}
            </Text>
          )}
          <TodoOptions today={today} options={plan} remindersOn={remindersOn} onChange={choose} />
        </View>
      )}
    </>
  );
}

const entryStyles = StyleSheet.create({ options: { marginTop: 12 } });
