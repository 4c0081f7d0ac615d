import { fields, isText, oneOf } from '@/base/checks';
import { type DateText, isDateText, isTimeText } from '@/base/dates';
import { storedRecord } from '@/platform/storage/storedRecord';
import { PRIORITIES, TODO_REPEATS, type TodoList } from './notes';
import type { TodoPlan } from './todos';

/** The texts that the user has written and not added yet, with what was chosen for them. */
export interface Drafts {
  todo: string;
  /** Null while there is no text. */
  todoPlan: DraftPlan | null;
  memo: string;
  /** The day of the memo; null while there is no text. */
  memoDate: DateText | null;
  /** That day was picked; else the memo was only begun on it. */
  memoPicked: boolean;
  habit: string;
}

export interface DraftPlan extends TodoPlan {
  /** The list that the to-do joins. */
  list: TodoList['id'] | null;
  /** The day on which this was chosen. */
  on: DateText;
}

/** They are stored, because the user can leave the screen without being asked, and phones may end the app. */
export const draftsRecord = storedRecord<Drafts>({
  key: 'lanshu.notesDrafts.v1',
  empty: () => ({
    todo: '',
    todoPlan: null,
    memo: '',
    memoDate: null,
    memoPicked: false,
    habit: '',
  }),
  restore: (json) => {
    const { todo, todoPlan, memo, memoDate, memoPicked, habit } = Object(json);
    return {
      todo: textOf(todo),
      todoPlan: isPlan(todoPlan) ? todoPlan : null,
      memo: textOf(memo),
      memoDate: isDateText(memoDate) ? memoDate : null,
      memoPicked: memoPicked === true,
      habit: textOf(habit),
    };
  },
  atOnce: true,
  // Another device may have a draft of its own in that place.
  backup: false,
});

/** What was chosen is kept as long as there is a text that it belongs to. */
export function changedDrafts(drafts: Drafts, changes: Partial<Drafts>): Drafts {
  const changed = { ...drafts, ...changes };
  return {
    ...changed,
    todoPlan: changed.todo ? changed.todoPlan : null,
    memoDate: changed.memo ? changed.memoDate : null,
    memoPicked: changed.memo !== '' && changed.memoPicked,
  };
}

const isPlan = fields<DraftPlan>({
  due: (value) => value === null || isDateText(value),
  time: (value) => value === null || isTimeText(value),
  repeat: oneOf(TODO_REPEATS),
  priority: oneOf(PRIORITIES),
  list: (value) => value === null || isText(value),
  on: isDateText,
});

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
