import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DateText } from '@/base/dates';
import { useTexts } from '@/ui/text/contexts';
import { addTodo } from '../../actions/todos';
import { MAX_TODO_TITLE, type TodoList } from '../../notes';
import type { TodoPlan } from '../../todos';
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
}

const PLAIN = { time: null, repeat: 'none', priority: 0 } as const;

/** The box for a new to-do. Its options open with the first word, and stay for the next ones. */
export function TodoEntry(props: TodoEntryProps) {
  const { today, list, remindersOn, isAside, onWrite } = props;
  const t = useTexts(TEXTS);
  const [chosen, setChosen] = useState<{ on: DateText; options: TodoPlan }>({
    on: today,
    options: { due: null, ...PLAIN },
  });
  // A day that has passed since it was chosen would make the next to-do overdue from the start.
  const isPast = chosen.on < today && chosen.options.due !== null && chosen.options.due < today;
  const options = isPast ? { ...chosen.options, due: today } : chosen.options;
  const setOptions = (changed: TodoPlan) => setChosen({ on: today, options: changed });
  const [isWriting, setIsWriting] = useState(false);
  const draft = useDraft({
    kind: 'todo',
    max: MAX_TODO_TITLE,
    onAdd: async (title) => {
      // Keeps the day, because people often plan several things for it.
      setOptions({ due: options.due, ...PLAIN });
      const isAdded = await addTodo(title, { ...options, list });
      if (!isAdded) setOptions(options);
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
          <TodoOptions
            today={today}
            options={options}
            remindersOn={remindersOn}
            onChange={(changes) => setOptions({ ...options, ...changes })}
          />
        </View>
      )}
    </>
  );
}

const entryStyles = StyleSheet.create({ options: { marginTop: 12 } });
