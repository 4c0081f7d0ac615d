import { newId } from '@/base/ids';
import { LIST_MAX, normalizeList, normalizeTodo, type Todo } from '../notes';
import { changedTodo, type TodoChanges, toggleTodo } from '../todos';
import { changeNotes } from './changeNotes';

export function addTodo(title: string, options: Omit<TodoChanges, 'title'>): Promise<boolean> {
  const createdAt = new Date().toISOString();
  const todo = normalizeTodo({ ...options, id: newId('todo'), title, createdAt });
  return changeNotes('todos', (todos) => [...todos, todo]);
}

/**
 * Does a to-do that the user saw open, or opens one that was done. It stays as it is if a second tap or
 * another window has changed it meanwhile.
 */
export function tickTodo({ id, done, due }: Todo): Promise<boolean> {
  return changeNotes('todos', (todos) => {
    const isAsSeen = todos.some((todo) => todo.id === id && todo.done === done && todo.due === due);
    return isAsSeen ? toggleTodo(todos, id, new Date().toISOString()) : todos;
  });
}

export function changeTodo(id: string, changes: TodoChanges): Promise<boolean> {
  return changeNotes('todos', (todos) =>
    todos.map((todo) => (todo.id === id ? changedTodo(todo, changes) : todo)),
  );
}

/** Adds a list, unless there are as many as there can be. Gives the id that it will have. */
export function addList(name: string): string {
  const list = normalizeList({ id: newId('list'), name });
  changeNotes('lists', (lists) => [...lists, list].slice(0, LIST_MAX));
  return list.id;
}
