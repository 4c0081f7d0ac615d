import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { isWindowOpen } from '@/ui/windows/openWindows';
import { deleteTodo } from '../../actions/deleting';
import { changeTodo } from '../../actions/todos';
import { MAX_TODO_TITLE, type Todo, type TodoList } from '../../notes';
import { canBeOnce, type TodoPlan } from '../../todos';
import { WrittenField } from '../WrittenField';
import { TodoOptions } from './TodoOptions';
import { TEXTS } from './todoTexts';

/** How long a window takes to go. An iPhone shows no other one until then. */
const GOING_MS = 500;

interface TodoEditorProps {
  today: DateText;
  todo: Todo;
  lists: readonly TodoList[];
  remindersOn: boolean;
  onClose: () => void;
}

/**
 * The fields of a to-do that the user can change. Each change is stored at once, but whoever moves a
 * repeating one is asked first whether that is for good.
 */
export function TodoEditor(props: TodoEditorProps) {
  const { today, todo, lists, remindersOn, onClose } = props;
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(editorStyles);
  const choices = [{ id: null, name: t.noList }, ...lists];
  const [moved, setMoved] = useState<DateText | null>(null);
  const change = (changes: Partial<TodoPlan>) => {
    const { due } = changes;
    if (!due || !canBeOnce(todo, due)) changeTodo(todo.id, changes);
    else if (isWindowOpen()) setTimeout(setMoved, GOING_MS, due);
    else setMoved(due);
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
      {moved && (
        <ChoiceSheet
          title={t.which}
          choices={[
            { key: 'one', text: t.onlyOnce },
            { key: 'later', text: t.fromNowOn },
          ]}
          onPick={(reach) => changeTodo(todo.id, { due: moved }, reach === 'one')}
          onClose={() => setMoved(null)}
        />
      )}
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
