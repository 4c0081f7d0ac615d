import { withoutRecord } from '@/base/recordLists';
import { heldRecord, noteRecord } from '@/core/records';
import { textsOf } from '@/core/texts';
import { notify } from '@/platform/dialog';
import { heldReading, historyList, mergeRecord } from '../historyList';
import { newRecord } from '../makeRecord';
import type { Reading } from '../record';

/**
 * Keeps a reading, in the place of the record `formerId` if there is one. Gives the id under which the
 * history has it, which may be that of the same reading from a moment before; null if it could not be kept.
 */
export async function saveRecord(reading: Reading, formerId = ''): Promise<string | null> {
  const record = newRecord(reading);
  if (!record) return null;
  const saved = await noteRecord(historyList, (list) =>
    mergeRecord(withoutRecord(list, formerId), record),
  );
  return (saved && heldReading(heldRecord(historyList)?.value ?? [], record)?.id) || null;
}

/** Says that a reading which the user has asked for isn't in the history. Some can't be had again. */
export function tellNotKept(): void {
  const { title, message } = textsOf(NOT_KEPT);
  notify(title, message);
}

const NOT_KEPT = {
  zh: {
    title: '没有记入记录',
    message:
      '这次的结果没能写进这台设备的存储，离开这一页就没有了。想留下它，点「分享」把文字存到别处。',
  },
  en: {
    title: 'Not saved to records',
    message:
      'This reading could not be written to this device and will be lost once you leave the page. To keep it, tap “Share” and save the text elsewhere.',
  },
};
