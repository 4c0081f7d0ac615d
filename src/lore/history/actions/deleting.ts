import { withoutRecord } from '@/base/recordLists';
import { changeRecord, clearRecord } from '@/core/records';
import { textsOf } from '@/core/texts';
import { ask } from '@/platform/dialog';
import { historyList } from '../historyList';

export async function removeHistory(id: string): Promise<void> {
  await changeRecord(historyList, (list) => withoutRecord(list, id));
}

/** Asks first. */
export async function clearHistory(): Promise<void> {
  if (await ask(textsOf(TEXTS))) await clearRecord(historyList);
}

const TEXTS = {
  zh: { title: '清空全部记录？', message: '删掉后无法恢复。', yes: '清空', no: '取消' },
  en: {
    title: 'Clear all records?',
    message: 'This cannot be undone.',
    yes: 'Clear',
    no: 'Cancel',
  },
};
