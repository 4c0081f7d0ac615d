import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { deleteTodo } from '@/daily/notes/actions/deleting';
import { changeTodo } from '@/daily/notes/actions/todos';
import { MAX_TODO_TITLE, type Todo, type TodoList } from '@/daily/notes/notes';
import { canBeOnce, type TodoPlan } from '@/daily/notes/todos';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { WrittenField } from '../WrittenField';
import { TodoOptions } from './TodoOptions';
import { TEXTS } from './todoTexts';

interface TodoEditorProps {
  today: DateText;
  todo: Todo;
  lists: readonly TodoList[];
  remindersOn: boolean;
  /** Asks whether a new due date of a repeating one is for good, and stores it then. */
  onMove: (todo: Todo, due: DateText) => void;
  onClose: () => void;
}

/** The fields of a to-do that the user can change. All but `onMove` is stored at once. */
export function TodoEditor(props: TodoEditorProps) {
  const { today, todo, lists, remindersOn, onMove, onClose } = props;
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(editorStyles);
  const choices = [{ id: null, name: t.noList }, ...lists];
  // The hour and the repeat go with the day. Who only tapped on the wrong one gets them back with the next.
  const [lost, setLost] = useState<Partial<TodoPlan>>({});
  // Takes only the fields that changed. A missing `due` means that the day is left alone, whereas
  // null means that it is cleared.
  const change = (changes: Partial<TodoPlan>) => {
    const { due } = changes;
    if (todo.due && due === null) setLost({ time: todo.time, repeat: todo.repeat });
    // Where `canBeOnce` holds, only the new day goes to `onMove`, and nothing is stored here.
    // Otherwise the change is stored, and a to-do without a day gets the remembered values first,
    // so that `changes` wins over them. Example: an 08:00 weekly to-do loses its day, then gets `{
    // due }` for another; 08:00 and weekly are stored along with it.
    if (due && canBeOnce(todo, due)) onMove(todo, due);
    else void changeTodo(todo.id, todo.due ? changes : { ...lost, ...changes });
  };
  return (
    <View style={styles.editor}>
      <WrittenField
        label={t.title}
        entry={{ kind: 'todos', id: todo.id, date: today }}
        text={todo.title}
        max={MAX_TODO_TITLE}
        testID="todo-title"
      />
      <TodoOptions today={today} options={todo} remindersOn={remindersOn} onChange={change} />
      {lists.length > 0 && (
        <>
          <Text style={shared.label}>{t.list}</Text>
          <View style={shared.chipRow}>
            {choices.map(({ id, name }) => (
              <Chip
                key={id}
                title={name}
                selected={id === todo.list}
                onPress={() => changeTodo(todo.id, { list: id })}
                testID={`todo-list-${id ?? 'none'}`}
              />
            ))}
          </View>
        </>
      )}
      <View style={styles.actions}>
        <Button
          title={t.remove}
          kind="delete"
          onPress={() => deleteTodo(todo)}
          testID="todo-delete"
        />
        <Button title={t.close} kind="ghost" onPress={onClose} testID="todo-close" />
      </View>
    </View>
  );
}

const editorStyles = sheetOf((c) => ({
  editor: { marginBottom: 12, padding: 10, borderRadius: 14, backgroundColor: c.cardAlt },
  actions: { flexDirection: 'row', justifyContent: 'space-between' },
}));
