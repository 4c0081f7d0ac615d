import { type DateText, isDateText } from '@/base/dates';
import { toggleCheck } from '@/daily/notes/habits';
import type { Notes } from '@/daily/notes/notes';
import { toggleTodo } from '@/daily/notes/todos';

/** A tick on the to-do widget, as it leaves it for the app. */
export type WidgetOp =
  | {
      k: 'todo';
      id: string;
      /** The due date that stood there. */
      d: DateText | null;
      /** The instant of the tap. */
      at: string | null;
    }
  | {
      k: 'habit';
      id: string;
      d: DateText;
      /** Whether the day was checked or the check taken back. */
      v: boolean;
    };

/** Null for what is no operation. */
export function normalizeOp(raw: unknown): WidgetOp | null {
  const { k, id, d, v, at } = (raw ?? {}) as { [Field in 'k' | 'id' | 'd' | 'v' | 'at']?: unknown };
  if (typeof id !== 'string' || id === '') return null;
  const day = isDateText(d) ? d : null;
  if (k === 'todo') return { k, id, d: day, at: typeof at === 'string' ? at : null };
  return k === 'habit' && day ? { k, id, d: day, v: Boolean(v) } : null;
}

/**
 * Applies the widget's ticks to the notes. Operations that have been applied before change nothing, so a
 * caller in doubt may apply them again.
 */
export function applyWidgetOps(notes: Notes, operations: unknown, now: Date): Notes {
  if (!Array.isArray(operations)) return notes;
  return operations
    .map(normalizeOp)
    .reduce<Notes>((held, each) => (each ? applied(held, each, now) : held), notes);
}

function applied(notes: Notes, operation: WidgetOp, now: Date): Notes {
  const { id, d } = operation;
  if (operation.k === 'habit') {
    const habit = notes.habits.find((each) => each.id === id);
    if (!habit || habit.checks.includes(operation.d) === operation.v) return notes;
    return { ...notes, habits: toggleCheck(notes.habits, id, operation.d) };
  }
  const todo = notes.todos.find((each) => each.id === id);
  if (!todo || todo.done || todo.due !== d) return notes;
  const tapped = new Date(operation.at ?? now);
  const doneAt = Number.isNaN(tapped.valueOf()) ? now : tapped;
  return { ...notes, todos: toggleTodo(notes.todos, id, doneAt.toISOString()) };
}
