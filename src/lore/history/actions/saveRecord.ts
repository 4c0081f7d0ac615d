import { heldRecord, noteRecord } from '@/core/records';
import { historyList, holdsReading, mergeRecord } from '../historyList';
import { newRecord } from '../makeRecord';
import type { Reading } from '../record';

/** Keeps a reading. True if the history has it now, even if it was kept a moment before. */
export async function saveRecord(reading: Reading): Promise<boolean> {
  const record = newRecord(reading);
  if (!record) return false;
  const saved = await noteRecord(historyList, (list) => mergeRecord(list, record));
  return saved && holdsReading(heldRecord(historyList)?.value ?? [], record);
}
