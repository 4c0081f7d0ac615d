/*
 * Deletes to-dos, memos, habits and lists once the user has agreed. `isSure` puts the question
 * with a name and what is lost, and a no leaves the notes untouched. After a yes the record is
 * taken by its id out of the notes as stored by then, not as they were when the question appeared.
 */
import { firstCharacters } from '@/base/language/characters';
import { withoutRecord } from '@/base/recordLists';
import { changeRecord } from '@/core/records';
import { textsOf } from '@/core/texts';
import { ask } from '@/platform/dialog';
import type { Habit, Memo, Todo, TodoList } from '../notes';
import { notesRecord } from '../notesRecord';
import { changeNotes } from './changeNotes';

/** Each of them asks first. */

const NAME_OF_MEMO = 12;

export async function deleteTodo({ id, title }: Todo): Promise<void> {
  if (await isSure(title, 'todo')) await changeNotes('todos', (list) => withoutRecord(list, id));
}

export async function deleteMemo({ id, text }: Memo): Promise<void> {
  // A memo has no title, so the start of its text names it. Trimming first keeps leading blanks
  // from using up the 12 characters.
  const name = firstCharacters(text.trim(), NAME_OF_MEMO);
  if (await isSure(name, 'memo')) await changeNotes('memos', (list) => withoutRecord(list, id));
}

export async function deleteHabit({ id, name }: Habit): Promise<void> {
  if (await isSure(name, 'habit')) await changeNotes('habits', (list) => withoutRecord(list, id));
}

/** Its to-dos stay, in no list. */
export async function deleteList({ id, name }: TodoList): Promise<void> {
  if (!(await isSure(name, 'list'))) return;
  // Lists and to-dos change in one step, so no to-do is ever stored with the id of a list that
  // this has removed.
  await changeRecord(notesRecord, ({ lists, todos, ...notes }) => ({
    ...notes,
    lists: withoutRecord(lists, id),
    todos: todos.map((todo) => (todo.list === id ? { ...todo, list: null } : todo)),
  }));
}

function isSure(name: string, kind: keyof typeof TEXTS.zh.lost): Promise<boolean> {
  const { title, lost, yes, no } = textsOf(TEXTS);
  return ask({ title: title(name, kind), message: lost[kind], yes, no });
}

const TEXTS = {
  zh: {
    // Only a list is named by its kind: 「工作」 is asked about as 删除清单「工作」？, a to-do without 清单.
    title: (name: string, kind: string) => `删除${kind === 'list' ? '清单' : ''}「${name}」？`,
    lost: {
      todo: '删掉就找不回来了。',
      memo: '删掉就找不回来了。',
      habit: '打过的卡也会一起删掉。',
      list: '里面的待办不会删，回到未分组。',
    },
    yes: '删除',
    no: '取消',
  },
  en: {
    title: (name: string, kind: string) => `Delete ${kind === 'list' ? 'list ' : ''}“${name}”?`,
    lost: {
      todo: 'It can’t be brought back.',
      memo: 'It can’t be brought back.',
      habit: 'All its check-ins are deleted with it.',
      list: 'Its to-dos are kept.',
    },
    yes: 'Delete',
    no: 'Cancel',
  },
};
