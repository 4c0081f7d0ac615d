import { type ReactElement, useState } from 'react';
import { Keyboard, View } from 'react-native';
import type { DateText } from '@/base/dates';
import { deleteList } from '@/daily/notes/actions/deleting';
import { changeDrafts, heldDrafts } from '@/daily/notes/actions/drafting';
import { tickTodo } from '@/daily/notes/actions/ticks';
import { changeTodo } from '@/daily/notes/actions/todos';
import type { Todo, TodoList } from '@/daily/notes/notes';
import { sortTodos, todoSummary } from '@/daily/notes/todos';
import { reminderState } from '@/daily/reminders/actions/reminderState';
import { Button } from '@/ui/controls/Button';
import { Toggle } from '@/ui/controls/Toggle';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { isWindowOpen } from '@/ui/windows/openWindows';
import { TabPage } from '../TabPage';
import { ListBar, type ListFilter } from './ListBar';
import { TodoEditor } from './TodoEditor';
import { TodoEntry } from './TodoEntry';
import { TodoRow } from './TodoRow';
import { TEXTS } from './todoTexts';

/** How long a closing window takes to disappear. Until then, an iPhone shows no other one. */
const GOING_MS = 500;

interface TodoTabProps {
  today: DateText;
  todos: readonly Todo[];
  lists: readonly TodoList[];
  remindersOn: boolean;
  foot: ReactElement;
}

/** What there is to do, of all lists or of one. */
export function TodoTab(props: TodoTabProps) {
  const styles = useStyles(todoStyles);
  const { today, todos, lists, remindersOn, foot } = props;
  const t = useTexts(TEXTS);
  const [chosen, setChosen] = useState<ListFilter>('all');
  const list = lists.find(({ id }) => id === chosen);
  // The chosen list may have been deleted, and "in no list" is a choice only while there are lists.
  const filter = list || (chosen === null && lists.length > 0) ? chosen : 'all';
  const [showsDone, setShowsDone] = useState(false);
  const { openId, earlier, tick, toggle, close, letGo } = useTouched(today);
  const [moved, setMoved] = useState<{ id: string; due: DateText } | null>(null);
  const move = ({ id }: Todo, due: DateText) => {
    if (isWindowOpen()) setTimeout(setMoved, GOING_MS, { id, due });
    else setMoved({ id, due });
  };
  // A new to-do joins the list in view, and one that was begun earlier the list that it was begun in.
  const [joined, setJoined] = useState(() => heldDrafts().todoPlan?.list ?? null);
  const show = (wanted: ListFilter) => {
    setChosen(wanted);
    setJoined(listIn(wanted));
    changeDrafts(({ todoPlan }) => ({
      todoPlan: todoPlan && { ...todoPlan, list: listIn(wanted) },
    }));
    letGo();
  };

  const reminds = reminderState(remindersOn) === 'on';
  const shown = todos.filter((todo) => filter === 'all' || todo.list === filter);
  const sorted = sortTodos(shown, earlier);
  const isDone = (todo: Todo) => (earlier.get(todo.id) ?? todo).done;
  const done = sorted.filter(isDone);
  const rowOf = (todo: Todo) => {
    const isOpen = todo.id === openId;
    return (
      <View key={todo.id}>
        <TodoRow
          today={today}
          {...todo}
          listName={filter === 'all' ? lists.find(({ id }) => id === todo.list)?.name : undefined}
          reminds={reminds}
          isOpen={isOpen}
          onTick={tick}
          onToggle={toggle}
        />
        {isOpen && (
          <TodoEditor
            today={today}
            todo={todo}
            lists={lists}
            remindersOn={remindersOn}
            onMove={move}
            onClose={close}
          />
        )}
      </View>
    );
  };
  return (
    <TabPage
      entry={
        <>
          <ListBar lists={lists} filter={filter} onFilter={show} />
          {list && (
            <Button
              title={t.removeList(list.name)}
              kind="delete"
              onPress={() => deleteList(list)}
              testID="list-delete"
            />
          )}
          <TodoEntry
            today={today}
            list={joined}
            remindersOn={remindersOn}
            isAside={openId !== undefined}
            onWrite={close}
            onEmpty={() => setJoined(listIn(filter))}
          />
        </>
      }
      head={
        <>
          <Text style={styles.summary} aria-live="polite" testID="todo-summary">
            {shown.length > 0 ? t.summary(todoSummary(shown, today)) : t.empty}
          </Text>
          {moved && (
            <ChoiceSheet
              title={t.which}
              choices={[
                { key: 'one', text: t.onlyOnce },
                { key: 'later', text: t.fromNowOn },
              ]}
              onPick={(reach) => changeTodo(moved.id, { due: moved.due }, reach === 'one')}
              onClose={() => setMoved(null)}
            />
          )}
        </>
      }
      rows={[
        ...sorted.filter((todo) => !isDone(todo)).map(rowOf),
        ...(done.length > 0
          ? [
              <Toggle
                key="done"
                title={t.doneOnes(done.length)}
                open={showsDone}
                onToggle={setShowsDone}
                testID="todos-done"
              />,
            ]
          : []),
        ...(showsDone ? done.map(rowOf) : []),
      ]}
      foot={foot}
    />
  );
}

/** To-dos that were ticked on a day, each as it was before. */
interface Ticked {
  on: DateText;
  todos: readonly Todo[];
}

/**
 * Remembers the to-dos that the user has opened or ticked as they were before. The list is sorted by that, so
 * that a row doesn't move away under the finger. On the next day, the ticked ones are sorted anew.
 */
function useTouched(today: DateText) {
  const [opened, setOpened] = useState<Todo | null>(null);
  const [ticked, setTicked] = useState<Ticked>({ on: today, todos: [] });
  const touched = [...(opened ? [opened] : []), ...tickedOn(today, ticked)];
  return {
    openId: opened?.id,
    earlier: new Map(touched.map((todo) => [todo.id, todo])),
    tick: (todo: Todo) => {
      // New ones go in front, as the last one of a to-do counts: its state before the first tick of the day.
      if (!todo.done) setTicked((now) => ({ on: today, todos: [todo, ...tickedOn(today, now)] }));
      void tickTodo(todo);
    },
    toggle: (todo: Todo) => {
      // Takes the focus from the field for a new to-do, whose options would open again with it.
      Keyboard.dismiss();
      setOpened((now) => (now?.id === todo.id ? null : todo));
    },
    close: () => setOpened(null),
    letGo: () => {
      setOpened(null);
      setTicked({ on: today, todos: [] });
    },
  };
}

const listIn = (filter: ListFilter): TodoList['id'] | null => (filter === 'all' ? null : filter);

const tickedOn = (day: DateText, { on, todos }: Ticked) => (on === day ? todos : []);

const todoStyles = sheetOf((c) => ({
  summary: { marginBottom: 10, fontSize: 14, fontWeight: '700', color: c.muted },
}));
