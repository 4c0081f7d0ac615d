import {
  addDays,
  compareDates,
  type DateText,
  dateOf,
  dateText,
  daysBetween,
  daysInMonth,
  monthNumber,
  monthOfNumber,
  parseDate,
  weekdayOf,
  ymd,
} from '@/base/dates';
import { isOffDay } from '@/daily/calendar/festivals/holidays';
import { normalizeTodo, type Todo } from './notes';

/** How far ahead a working day is looked for. */
const MAX_DAYS_OFF = 30;
const LAST_MONTH = monthNumber(9999, 12);
/** A week later no date is left, because years have four digits. */
const LAST_WEEK = '9999-12-24';
/** 17:30, 5pm, 17时, 五点 and 下午一点, but not 早一点, 两点建议 and 2时间段 */
const HOUR =
  /\d[:：]\d\d|\d ?[ap]\.?m\b|(?:[\d零二两兩三四五六七八九十]|[午晨夜上天十]一|一(?=.[半钟鐘])) ?[点點](?!建|意|要求|注意)|(?<!\d)[12]?\d ?[时時](?![间間段刻令差])/i;

/** When a to-do is due and how urgently. */
export type TodoPlan = Pick<Todo, 'due' | 'time' | 'repeat' | 'priority'>;

export type TodoChanges = Partial<TodoPlan & Pick<Todo, 'list'>>;

/** How many to-dos wait, and how urgently. */
export interface TodoSummary {
  open: number;
  overdue: number;
  dueToday: number;
}

/**
 * The next day on which a repeating to-do is due, later than both its present one and another day; null
 * when there is none.
 */
export function nextDue(
  { due, usual, repeat, anchor }: Pick<Todo, 'due' | 'usual' | 'repeat' | 'anchor'>,
  after: DateText,
): DateText | null {
  if (due === null) return null;
  const from = usual ?? due;
  const base = due > after ? due : after;
  if (from > LAST_WEEK || base > LAST_WEEK) return null;
  switch (repeat) {
    case 'none':
      return null;
    case 'daily':
      return addDays(base, 1);
    case 'weekdays':
      return firstDay(base, (date) => weekdayOf(date) % 6 !== 0);
    case 'workdays':
      return firstDay(base, (date) => !isOffDay(date));
    case 'weekly':
      // One that was brought forward isn't due once more on its usual day.
      return addDays(from, 7 * Math.max(Math.floor(daysBetween(from, base) / 7) + 1, 1));
    case 'monthly':
      return nextInMonths(from, anchor ?? from, base, 1);
    case 'yearly':
      return nextInMonths(from, anchor ?? from, base, 12);
  }
}

/**
 * The first day on which a to-do's moment is still to come: today until its time. Without a time, the
 * whole of today counts as past.
 */
export function firstDayAhead({ time }: Todo, now: Date): DateText {
  const today = dateText(now);
  return time && dateOf(today, time) > now ? today : addDays(today, 1);
}

/**
 * The days on which an open to-do is due from a date on, so many at most. A repeating one that was
 * missed comes back on its next day, and not twice on that.
 */
export function comingDays(todo: Todo, from: DateText, most: number): DateText[] {
  const days: DateText[] = [];
  const isMissed = todo.due !== null && todo.due < from;
  let due = isMissed ? nextDue(todo, addDays(from, -1)) : todo.due;
  while (due !== null && days.length < most) {
    days.push(due);
    due = nextDue({ ...todo, due }, due);
  }
  return days;
}

/** Whether the next days of a repeating to-do depend on whether a new due date is for this one time alone. */
export function canBeOnce(todo: Todo, chosen: DateText): boolean {
  // Five, because a yearly one is on 29 February only every four years.
  const next = (once: boolean) => comingDays(changedTodo(todo, { due: chosen }, once), chosen, 5);
  return next(true).join() !== next(false).join();
}

/**
 * A new due date is also the one from which a to-do repeats, unless it is for this one time alone or the
 * usual one again.
 */
export function changedTodo(stored: Todo, changes: TodoChanges, once = false): Todo {
  // Another repeat begins with the day that is due now.
  const isOther = changes.repeat !== undefined && changes.repeat !== stored.repeat;
  const todo = isOther ? { ...stored, anchor: stored.due, usual: undefined } : stored;
  const usual = todo.usual ?? todo.due;
  const { due = usual } = changes;
  const anchor = once || due === usual ? todo.anchor : due;
  const changed = normalizeTodo({ ...todo, ...changes, anchor, usual: once ? usual : due });
  const isPlanned = changes.due !== undefined || changes.repeat !== undefined;
  return changed.done && isPlanned ? changedWhenDone(changed, stored) : changed;
}

/**
 * Does a to-do, or takes that back. A repeating one moves on instead, to the first moment after its present
 * one that is still to come: when yesterday's pill is ticked this morning, today's reminder still comes.
 */
export function toggleTodo(todos: readonly Todo[], id: string, doneAt: string): Todo[] {
  return todos.map((todo) => {
    if (todo.id !== id) return todo;
    if (todo.done) return { ...todo, done: false, doneAt: null };
    const moment = new Date(doneAt);
    const due = nextDue(todo, addDays(firstDayAhead(todo, moment), -1));
    if (!due) return { ...todo, done: true, doneAt };
    const doneCount = todo.doneCount + 1;
    return { ...todo, due, usual: undefined, doneCount, lastDone: dateText(moment) };
  });
}

/** Whether a repeating to-do was done nearer to this day than it is due again, which a tick would skip. */
export function isDoneForNow({ repeat, due, lastDone }: Todo, today: DateText): boolean {
  if (repeat === 'none' || due === null || lastDone === null) return false;
  return daysBetween(lastDone, today) < daysBetween(today, due);
}

/**
 * Puts open to-dos first, by their day and then their priority, and the finished ones after them, the
 * latest first.
 *
 * @param earlier earlier versions of some to-dos by their ids, which decide on their places
 */
export function sortTodos(
  todos: readonly Todo[],
  earlier: ReadonlyMap<string, Todo> = new Map(),
): Todo[] {
  const placed = (todo: Todo) => earlier.get(todo.id) ?? todo;
  return [...todos].sort((a, b) => compareTodos(placed(a), placed(b)));
}

/** Whether a title asks for a reminder at an hour. The title doesn't set one, so the user is told. */
export function asksForReminder(title: string): boolean {
  return /提醒|remind/i.test(title) && HOUR.test(title);
}

/** Those of a day, done ones included. */
export function todosDue(todos: readonly Todo[], date: DateText): Todo[] {
  return todos.filter(({ due }) => due === date);
}

export function todoSummary(todos: readonly Todo[], today: DateText): TodoSummary {
  const open = todos.filter(({ done }) => !done);
  return {
    open: open.length,
    overdue: open.filter((todo) => isOverdue(todo, today)).length,
    dueToday: todosDue(open, today).length,
  };
}

export function isOverdue({ due, done }: Todo, today: DateText): boolean {
  return !done && due !== null && due < today;
}

/**
 * A to-do that was done before it was changed. On a later day it is to be done again; one that repeats moves on
 * as if it had repeated by then.
 */
function changedWhenDone(todo: Todo, { due: before }: Todo): Todo {
  const { id, due, repeat, doneAt } = todo;
  if (!due || !doneAt) return todo;
  const open = { ...todo, done: false, doneAt: null };
  if (due > (before ?? '') && due > dateText(new Date(doneAt))) return open;
  if (repeat === 'none') return todo;
  return toggleTodo([open], id, doneAt)[0] ?? todo;
}

function compareTodos(a: Todo, b: Todo): number {
  if (a.done !== b.done) return Number(a.done) - Number(b.done);
  if (a.done) return compareDates(b.doneAt ?? '', a.doneAt ?? '');
  return (
    Number(a.due === null) - Number(b.due === null) ||
    compareDates(a.due ?? '', b.due ?? '') ||
    b.priority - a.priority ||
    compareDates(a.createdAt, b.createdAt)
  );
}

function firstDay(after: DateText, suits: (date: DateText) => boolean): DateText {
  for (let days = 1; days <= MAX_DAYS_OFF; days += 1) {
    const date = addDays(after, days);
    if (suits(date)) return date;
  }
  return addDays(after, MAX_DAYS_OFF + 1);
}

/** Keeps the anchor's day of the month, or takes the last one where the month is shorter. */
function nextInMonths(
  due: DateText,
  anchor: DateText,
  base: DateText,
  step: number,
): DateText | null {
  const { day } = parseDate(anchor);
  const from = parseDate(due);
  for (
    let number = monthNumber(from.year, from.month) + step;
    number <= LAST_MONTH;
    number += step
  ) {
    const { year, month } = monthOfNumber(number);
    const date = ymd(year, month, Math.min(day, daysInMonth(year, month)));
    if (date > base) return date;
  }
  return null;
}
