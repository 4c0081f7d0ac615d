import { heldRecord, noteRecord } from '@/core/records';
import { hasReading, historyList, withReading } from '../historyList';
import { newRecord } from '../makeRecord';
import type { Reading } from '../record';

/** Keeps a reading. True once the history has it, be it from a moment before. */
export async function keepReading(reading: Reading): Promise<boolean> {
  const record = newRecord(reading);
  if (!record) return false;
  const saved = await noteRecord(historyList, (list) => withReading(list, record));
  return saved && hasReading(heldRecord(historyList)?.value ?? [], record);
}
