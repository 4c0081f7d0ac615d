import { newId } from '@/base/ids';
import { changeRecord } from '@/core/records';
import { inKnownList, LIST_MAX, normalizeList, normalizeTodo } from '../notes';
import { notesRecord } from '../notesRecord';
import { changedTodo, type TodoChanges } from '../todos';
import { changeNotes } from './changeNotes';

export function addTodo(title: string, options: TodoChanges): Promise<boolean> {
  const createdAt = new Date().toISOString();
  const todo = normalizeTodo({ ...options, id: newId('todo'), title, createdAt });
  return changeRecord(notesRecord, (notes) => ({
    ...notes,
    // Its list may have been deleted since it was begun.
    todos: [...notes.todos, inKnownList(todo, notes.lists)],
  }));
}

/** @param once a new due date is for this one time of a repeating to-do alone */
export function changeTodo(id: string, changes: TodoChanges, once = false): Promise<boolean> {
  return changeNotes('todos', (todos) =>
    todos.map((todo) => (todo.id === id ? changedTodo(todo, changes, once) : todo)),
  );
}

/** Adds a list, unless there are as many as there can be. Gives the id that it will have. */
export function addList(name: string): string {
  const list = normalizeList({ id: newId('list'), name });
  void changeNotes('lists', (lists) => [...lists, list].slice(0, LIST_MAX));
  return list.id;
}
