/*
 * Deletes from the history: one record, all of them, or those that hold a copy of a deleted birth.
 * The last two ask the user first and do nothing on a no.
 */
import { counted } from '@/base/language/counted';
import { withoutRecord } from '@/base/recordLists';
import { changeRecord, clearRecord, loadRecord } from '@/core/records';
import { textsOf } from '@/core/texts';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { ask } from '@/platform/dialog';
import { readingsOf } from '../heldBirths';
import { historyList } from '../historyList';

export async function removeHistory(id: string): Promise<void> {
  await changeRecord(historyList, (list) => withoutRecord(list, id));
}

/** Asks first. */
export async function clearHistory(): Promise<void> {
  if (await ask(textsOf(TEXTS))) await clearRecord(historyList);
}

/** Offers to delete the readings that hold a copy of a birth, once its birthday has been deleted. */
export async function offerToDeleteReadings(deleted: Anniversary): Promise<void> {
  // The birthday must already be gone from the stored list. If it were still there, it would count
  // as somebody else with the same name and birth, and its named readings would be spared.
  const [readings, others] = [await loadRecord(historyList), await loadRecord(anniversaryList)];
  const held = new Set(readingsOf(deleted, readings, others).map(({ id }) => id));
  // No question is put when there is nothing to delete.
  if (held.size === 0 || !(await ask(textsOf(COPIES)(deleted.name, held.size)))) return;
  // Filters by id the list as it is after the answer, not the one loaded before the question.
  await changeRecord(historyList, (list) => list.filter(({ id }) => !held.has(id)));
}

/**
 * Functions, unlike `TEXTS`, because the name and the number go into the words. In English the
 * verb and pronoun follow the count: 1 “holds … it”, 2 “hold … them”.
 */
const COPIES = {
  zh: (name: string, count: number) => ({
    title: `「${name}」的生辰还在记录里`,
    message: `「我的记录」里有 ${count} 条推算存着这个生辰，要一起删掉吗？`,
    yes: '一起删掉',
    no: '留着',
  }),
  en: (name: string, count: number) => ({
    title: `The birth of “${name}” is still in your history`,
    message: `${counted(count, 'record')} there ${count === 1 ? 'holds' : 'hold'} a copy of it. Delete ${count === 1 ? 'it' : 'them'}, too?`,
    yes: 'Delete',
    no: 'Keep',
  }),
};

const TEXTS = {
  zh: { title: '清空全部记录？', message: '删掉后无法恢复。', yes: '清空', no: '取消' },
  en: {
    title: 'Clear all records?',
    message: 'This cannot be undone.',
    yes: 'Clear',
    no: 'Cancel',
  },
};
