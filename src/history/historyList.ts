import { storedRecord } from '@/platform/storedRecord';
import { cleanRecord, payloadText } from './makeRecord';
import type { HistoryRecord } from './record';

export const MAX_RECORDS = 300;
/** A reading that comes again within this time is the same one. */
const SAME_READING_MS = 60_000;

/** The readings that the user has had, the latest first. */
export const historyList = storedRecord<HistoryRecord[]>(
  'lanshu.history.v1',
  () => [],
  (json) => {
    const records = Array.isArray(json) ? json.map(cleanRecord) : [null];
    const kept = records.filter((record) => record !== null);
    return { value: latest(kept), whole: kept.length === records.length };
  },
);

/** The list with a record in its place, unless it has that reading already. */
export function withReading(list: HistoryRecord[], record: HistoryRecord): HistoryRecord[] {
  return hasReading(list, record) ? list : latest([record, ...list]);
}

/** Whether a list has a record, or the same reading from about the same moment. */
export function hasReading(list: readonly HistoryRecord[], record: HistoryRecord): boolean {
  const moment = Date.parse(record.createdAt);
  return list.some(
    (other) =>
      other.id === record.id ||
      (other.kind === record.kind &&
        Math.abs(Date.parse(other.createdAt) - moment) < SAME_READING_MS &&
        payloadText(other) === payloadText(record)),
  );
}

function latest(records: readonly HistoryRecord[]): HistoryRecord[] {
  return [...records].sort(byTime).slice(0, MAX_RECORDS);
}

function byTime(a: HistoryRecord, b: HistoryRecord): number {
  if (a.createdAt === b.createdAt) return a.id < b.id ? -1 : 1;
  return a.createdAt > b.createdAt ? -1 : 1;
}
