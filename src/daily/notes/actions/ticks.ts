import { type DateText, dateText, daysBetween } from '@/base/dates';
import { nearDay } from '@/base/language/inDays';
import { shortDate } from '@/base/language/shortDate';
import { sharedState } from '@/base/sharedState';
import { app } from '@/core/state';
import { ask } from '@/platform/dialog';
import type { Todo } from '../notes';
import { isDoneForNow, toggleTodo } from '../todos';
import { changeNotes } from './changeNotes';

/** How long a repeating to-do stays ticked until it is open again, for its next day. */
const TICKED_MS = 10_000;

/** A repeating to-do as it was and as it is once it has been done. */
interface Tick {
  before: Todo;
  after: Todo;
  /** Until when it can be taken back. The timer alone doesn't tell, because it stops while a phone sleeps. */
  until: number;
}

/** The latest tick of each to-do, by its id, while it can be taken back. */
const useTicks = sharedState<ReadonlyMap<string, Tick | undefined>>(() => new Map());

/** Whether a repeating to-do was done a moment ago and hasn't changed since. */
export function useJustDone(todo: Todo): boolean {
  return useTicks((ticks) => isFrom(ticks.get(todo.id), todo));
}

/**
 * Ticks a to-do that the user saw open, or opens one again that was done. Nothing changes if a second tap or
 * another window has changed it meanwhile. If a repeating one was last done nearer to today than it is due,
 * the user may have forgotten that and is asked before the next time is skipped.
 */
export async function tickTodo(seen: Todo): Promise<boolean> {
  const today = dateText(new Date());
  if (isDoneForNow(seen, today) && !(await isAlsoDone(seen, today))) return false;
  const { id, done, due } = seen;
  const doneAt = new Date().toISOString();
  const [after = seen] = toggleTodo([seen], id, doneAt);
  const until = Date.now() + TICKED_MS;
  const tick = after.due === due ? undefined : { before: seen, after, until };
  // Kept before the change is stored, or the row would show the next day unticked for a moment.
  keepTick(id, tick);
  const isStored = await changeNotes('todos', (todos) => {
    const isAsSeen = todos.some((todo) => todo.id === id && todo.done === done && todo.due === due);
    return isAsSeen ? toggleTodo(todos, id, doneAt) : todos;
  });
  setTimeout(() => {
    if (useTicks.getState().get(id) === tick) keepTick(id, undefined);
  }, TICKED_MS);
  return isStored;
}

/** Takes back that a repeating to-do was done a moment ago: all is as before. */
export function takeBackTick({ id }: Todo): Promise<boolean> {
  const tick = useTicks.getState().get(id);
  return changeNotes('todos', (todos) =>
    todos.map((todo) => {
      if (!tick || !isFrom(tick, todo)) return todo;
      const { due, usual, doneCount, lastDone } = tick.before;
      return { ...todo, due, usual, doneCount, lastDone };
    }),
  );
}

function keepTick(id: string, tick: Tick | undefined): void {
  useTicks.setState((ticks) => new Map([...ticks, [id, tick]]), true);
}

function isFrom(tick: Tick | undefined, { id, due, doneCount }: Todo): boolean {
  if (!tick || Date.now() >= tick.until) return false;
  return tick.after.id === id && tick.after.due === due && tick.after.doneCount === doneCount;
}

function isAlsoDone({ title, lastDone, due }: Todo, today: DateText): Promise<boolean> {
  const { lang } = app().settings;
  const { question, yes, no } = TEXTS[lang];
  const dayName = (date: DateText | null) =>
    date && (nearDay(daysBetween(today, date), lang) ?? shortDate(lang, date, today));
  return ask({ title, message: question(dayName(lastDone), dayName(due)), yes, no });
}

const TEXTS = {
  zh: {
    question: (last: string | null, next: string | null) =>
      `${last}已经做过了。${next}的也算做完吗？`,
    yes: '也算做完',
    no: '取消',
  },
  en: {
    question: (last: string | null, next: string | null) =>
      `Last done ${last}. Count the one due ${next} as done, too?`,
    yes: 'Count it',
    no: 'Cancel',
  },
};
