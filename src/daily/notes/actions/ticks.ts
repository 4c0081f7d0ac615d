import { sharedState } from '@/base/sharedState';
import type { Todo } from '../notes';
import { toggleTodo } from '../todos';
import { changeNotes } from './changeNotes';

/** How long a repeating to-do stays ticked until it is open again, for its next day. */
const TICKED_MS = 10_000;

/** A repeating to-do as it was and as it is once it has been done. */
interface Tick {
  before: Todo;
  after: Todo;
  /** Until when it can be taken back, since a phone that sleeps holds its timers, too. */
  until: number;
}

/** The latest tick of each to-do, by its id, while it can be taken back. */
const useTicks = sharedState<{ readonly [id: string]: Tick | undefined }>(() => ({}));

/** Whether a repeating to-do was done a moment ago and hasn't changed since. */
export function useJustDone(todo: Todo): boolean {
  return useTicks((ticks) => isFrom(ticks[todo.id], todo));
}

/**
 * Does a to-do that the user saw open, or opens one that was done. It stays as it is if a second tap or
 * another window has changed it meanwhile.
 */
export async function tickTodo(seen: Todo): Promise<boolean> {
  const { id, done, due } = seen;
  const doneAt = new Date().toISOString();
  const [after = seen] = toggleTodo([seen], id, doneAt);
  const until = Date.now() + TICKED_MS;
  const tick = after.due === due ? undefined : { before: seen, after, until };
  // It is known before the change is, so that the row never shows the next day unticked.
  useTicks.setState({ [id]: tick });
  const isStored = await changeNotes('todos', (todos) => {
    const isAsSeen = todos.some((todo) => todo.id === id && todo.done === done && todo.due === due);
    return isAsSeen ? toggleTodo(todos, id, doneAt) : todos;
  });
  setTimeout(() => {
    if (useTicks.getState()[id] === tick) useTicks.setState({ [id]: undefined });
  }, TICKED_MS);
  return isStored;
}

/** Takes back that a repeating to-do was done a moment ago: its day and its count are as before. */
export function takeBackTick({ id }: Todo): Promise<boolean> {
  const tick = useTicks.getState()[id];
  return changeNotes('todos', (todos) =>
    todos.map((todo) => {
      if (!tick || !isFrom(tick, todo)) return todo;
      const { due, doneCount } = tick.before;
      return { ...todo, due, doneCount };
    }),
  );
}

function isFrom(tick: Tick | undefined, { id, due, doneCount }: Todo): boolean {
  if (!tick || Date.now() >= tick.until) return false;
  return tick.after.id === id && tick.after.due === due && tick.after.doneCount === doneCount;
}
