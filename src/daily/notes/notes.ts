import { type DateText, isDateText, isTimeText, type TimeText } from '@/base/dates';
import { firstCharacters } from '@/base/language/characters';

/** To-dos, day memos and habits. They are kept together, as one record. */
export interface Notes {
  todos: Todo[];
  memos: Memo[];
  habits: Habit[];
  lists: TodoList[];
}

export const TODO_REPEATS = [
  'none',
  'daily',
  /** Monday to Friday. */
  'weekdays',
  /** China's statutory working days, make-up days on a weekend included. */
  'workdays',
  'weekly',
  'monthly',
  'yearly',
] as const;

export type TodoRepeat = (typeof TODO_REPEATS)[number];

export const PRIORITIES = [0, 1, 2, 3] as const;

export interface Todo {
  id: string;
  title: string;
  /** Null for a to-do without a day; such a one has no time, no repeat and no anchor. */
  due: DateText | null;
  /** When to be reminded on that day. */
  time: TimeText | null;
  repeat: TodoRepeat;
  /** The due date that the user chose: monthly and yearly repeats keep its day of the month. */
  anchor: DateText | null;
  /**
   * Only while a single time is moved: the day on which it would be due otherwise, from which the next ones
   * are counted. The anchor can't tell that, as it may be from before the to-do repeated weekly.
   */
  usual?: DateText;
  /** How often a repeating to-do has been done. */
  doneCount: number;
  /** The day on which a repeating to-do was last done; not the one on which it was due. */
  lastDone: DateText | null;
  /** The id of the list that holds it. */
  list: string | null;
  /** 3 is the highest. */
  priority: (typeof PRIORITIES)[number];
  done: boolean;
  /** An ISO instant; null for an open to-do. */
  doneAt: string | null;
  createdAt: string;
}

/** A note written for one day. */
export interface Memo {
  id: string;
  date: DateText;
  text: string;
  createdAt: string;
  updatedAt: string;
}

export interface Habit {
  id: string;
  name: string;
  createdAt: string;
  /** The days on which it was done, each once and in order. */
  checks: DateText[];
  /** When to be reminded each day. */
  remindAt: TimeText | null;
}

export interface TodoList {
  id: string;
  name: string;
}

/** In characters. */
export const MAX_TODO_TITLE = 120;
export const MAX_MEMO = 4000;
export const MAX_HABIT_NAME = 40;
export const MAX_LIST_NAME = 20;
export const LIST_MAX = 20;

const LONG_AGO = '1970-01-01T00:00:00.000Z';

type Raw<T> = { readonly [Field in keyof T]?: unknown };

export function normalizeTodo(raw: Raw<Todo> = {}): Todo {
  const title = lineOf(raw.title, MAX_TODO_TITLE);
  const id = idOf(raw);
  if (!id || !title) throw new Error('待办缺 id 或标题');
  const due = isDateText(raw.due) ? raw.due : null;
  const done = raw.done === true;
  return {
    id,
    title,
    due,
    time: due && isTimeText(raw.time) ? raw.time : null,
    repeat: (due && TODO_REPEATS.find((repeat) => repeat === raw.repeat)) || 'none',
    anchor: due && isDateText(raw.anchor) ? raw.anchor : due,
    usual: due && isDateText(raw.usual) && raw.usual !== due ? raw.usual : undefined,
    doneCount: Math.max(Number.isInteger(raw.doneCount) ? (raw.doneCount as number) : 0, 0),
    lastDone: isDateText(raw.lastDone) ? raw.lastDone : null,
    list: textOr(raw.list, null) || null,
    priority: PRIORITIES.find((priority) => priority === raw.priority) ?? 0,
    done,
    doneAt: done ? textOr(raw.doneAt, null) : null,
    createdAt: textOr(raw.createdAt, LONG_AGO),
  };
}

export function normalizeMemo(raw: Raw<Memo> = {}): Memo {
  const text = firstCharacters(textOr(raw.text, ''), MAX_MEMO);
  const id = idOf(raw);
  if (!id || !isDateText(raw.date) || !text.trim()) throw new Error('记事缺 id、日期或内容');
  const createdAt = textOr(raw.createdAt, LONG_AGO);
  const updatedAt = textOr(raw.updatedAt, createdAt);
  return { id, date: raw.date, text, createdAt, updatedAt };
}

export function normalizeHabit(raw: Raw<Habit> = {}): Habit {
  const name = lineOf(raw.name, MAX_HABIT_NAME);
  const id = idOf(raw);
  if (!id || !name) throw new Error('打卡项缺 id 或名称');
  return {
    id,
    name,
    createdAt: textOr(raw.createdAt, LONG_AGO),
    checks: [...new Set(listOf(raw.checks).filter(isDateText))].sort(),
    remindAt: isTimeText(raw.remindAt) ? raw.remindAt : null,
  };
}

export function normalizeList(raw: Raw<TodoList> = {}): TodoList {
  const name = lineOf(raw.name, MAX_LIST_NAME);
  const id = idOf(raw);
  if (!id || !name) throw new Error('清单缺 id 或名称');
  return { id, name };
}

/** Turns any value into a complete record; entries that can't be read are left out. */
export function normalizeNotes(raw: unknown): Notes {
  const from = (typeof raw === 'object' && raw !== null ? raw : {}) as Raw<Notes>;
  const lists = readable(from.lists, normalizeList).slice(0, LIST_MAX);
  const todos = readable(from.todos, normalizeTodo).map((todo) => inKnownList(todo, lists));
  return {
    todos,
    memos: readable(from.memos, normalizeMemo),
    habits: readable(from.habits, normalizeHabit),
    lists,
  };
}

/** The to-do, without its list if that doesn't exist. */
export function inKnownList(todo: Todo, lists: readonly TodoList[]): Todo {
  const isKnown = todo.list === null || lists.some(({ id }) => id === todo.list);
  return isKnown ? todo : { ...todo, list: null };
}

/** How many entries a record has, also one that hasn't been checked. */
export function countNotes(raw: unknown): number {
  const from = (typeof raw === 'object' && raw !== null ? raw : {}) as Raw<Notes>;
  return [from.todos, from.memos, from.habits, from.lists].flatMap(listOf).length;
}

function readable<T>(list: unknown, normalize: (raw: Raw<T>) => T): T[] {
  return listOf(list).flatMap((raw) => {
    try {
      return normalize((raw ?? undefined) as Raw<T>);
    } catch {
      return [];
    }
  });
}

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Ids of earlier versions may be numbers. */
const idOf = ({ id }: { readonly id?: unknown }): string =>
  typeof id === 'string' || typeof id === 'number' ? String(id) : '';

const lineOf = (value: unknown, max: number): string =>
  firstCharacters(textOr(value, '').trim(), max);

function textOr<T extends string | null>(value: unknown, fallback: T): string | T {
  return typeof value === 'string' ? value : fallback;
}
