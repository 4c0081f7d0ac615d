import { type DateText, dateText } from '@/base/dates';
import { storedRecord } from '@/platform/storedRecord';
import { normalizeRecord, stableStringify } from './makeRecord';
import type { HistoryRecord } from './record';

interface HistoryGroup {
  date: DateText;
  records: HistoryRecord[];
}

export const MAX_RECORDS = 300;
/** A reading that comes again within this time is the same one. */
const DEDUPE_WINDOW_MS = 60_000;

/** The readings that the user has had, the latest first. */
export const historyList = storedRecord<HistoryRecord[]>({
  key: 'lanshu.history.v1',
  empty: () => [],
  restore: (json) => {
    const records = Array.isArray(json) ? json.map(normalizeRecord) : [null];
    const kept = records.filter((record) => record !== null);
    return { value: capRecords(kept), whole: kept.length === records.length };
  },
  backup: {
    name: 'history',
    title: { zh: '记录', en: 'records' },
    merge: (stored, restored) => restored.reduce(mergeRecord, stored),
  },
});

/** The list with a record in its place, unless it has that reading already. */
export function mergeRecord(list: HistoryRecord[], record: HistoryRecord): HistoryRecord[] {
  return holdsReading(list, record) ? list : capRecords([record, ...list]);
}

/** Whether a list has a record, or the same reading from about the same moment. */
export function holdsReading(list: readonly HistoryRecord[], record: HistoryRecord): boolean {
  return list.some((other) => other.id === record.id || isDuplicate(other, record));
}

/** The readings of each day, the latest first. */
export function groupByDate(list: readonly HistoryRecord[]): HistoryGroup[] {
  const groups: HistoryGroup[] = [];
  for (const record of list) {
    const date = dateText(new Date(record.createdAt));
    const last = groups.at(-1);
    if (last?.date === date) last.records.push(record);
    else groups.push({ date, records: [record] });
  }
  return groups;
}

function capRecords(records: readonly HistoryRecord[]): HistoryRecord[] {
  return [...records].sort(byTime).slice(0, MAX_RECORDS);
}

function isDuplicate(a: HistoryRecord, b: HistoryRecord): boolean {
  const apart = Math.abs(Date.parse(a.createdAt) - Date.parse(b.createdAt));
  if (a.kind !== b.kind || apart >= DEDUPE_WINDOW_MS) return false;
  return stableStringify(a.payload) === stableStringify(b.payload);
}

function byTime(a: HistoryRecord, b: HistoryRecord): number {
  if (a.createdAt === b.createdAt) return a.id < b.id ? -1 : 1;
  return a.createdAt > b.createdAt ? -1 : 1;
}
