import type { DateText } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import type { Habit, Notes, Todo } from '@/daily/notes/notes';
import { isOverdue, sortTodos } from '@/daily/notes/todos';

/** What the to-do widget lists, and lets the user tick. */
export interface WidgetTasks {
  version: typeof TASKS_VERSION;
  builtFor: DateText;
  /** The to-dos that are due by today, then those without a day. */
  todos: WidgetTodo[];
  /** How many to-dos there was no room for. */
  more: number;
  habits: WidgetHabit[];
}

interface WidgetTodo {
  id: string;
  t: string;
  d: DateText | null;
  /** 1 when it is overdue. */
  o: number;
  p: Todo['priority'];
  /** 1 when it repeats. */
  r: number;
}

interface WidgetHabit {
  id: string;
  n: string;
  /** 1 when it has been done today. */
  c: number;
}

export const TASKS_VERSION = 1;
export const MAX_TODOS = 6;
export const MAX_HABITS = 6;

/** In characters. */
const LONGEST_NAME = 18;

export function buildWidgetTasks(builtFor: DateText, { todos, habits }: Notes): WidgetTasks {
  const listed = sortTodos(todos).filter(
    ({ done, due }) => !done && (due === null || due <= builtFor),
  );
  return {
    version: TASKS_VERSION,
    builtFor,
    todos: listed.slice(0, MAX_TODOS).map((todo) => widgetTodo(todo, builtFor)),
    more: Math.max(0, listed.length - MAX_TODOS),
    habits: habits.slice(0, MAX_HABITS).map((habit) => widgetHabit(habit, builtFor)),
  };
}

function widgetTodo(todo: Todo, today: DateText): WidgetTodo {
  return {
    id: todo.id,
    t: shortened(todo.title, LONGEST_NAME),
    d: todo.due,
    o: Number(isOverdue(todo, today)),
    p: todo.priority,
    r: Number(todo.repeat !== 'none'),
  };
}

function widgetHabit({ id, name, checks }: Habit, today: DateText): WidgetHabit {
  return { id, n: shortened(name, LONGEST_NAME), c: Number(checks.includes(today)) };
}
