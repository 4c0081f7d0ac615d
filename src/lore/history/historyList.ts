import { type DateText, dateText } from '@/base/dates';
import { counted } from '@/base/language/counted';
import { onceForEach } from '@/base/once';
import { groupedBy } from '@/base/recordLists';
import { storedRecord } from '@/platform/storage/storedRecord';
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
    if (!Array.isArray(json)) throw new Error('not a list of readings');
    return json
      .map(normalizeRecord)
      .filter((record) => record !== null)
      .sort(byTime);
  },
  backup: {
    name: 'history',
    title: { zh: '记录', en: 'records' },
    merge(stored, restored) {
      const all = [...stored];
      let left = 0;
      for (const record of restored) {
        if (heldReading(all, record)) continue;
        if (all.length < MAX_RECORDS) all.push(record);
        else left += 1;
      }
      return {
        value: all.sort(byTime),
        left: left > 0 ? { zh: `${left} 条记录`, en: counted(left, 'record') } : null,
      };
    },
  },
});

/** The list with a new reading, unless it has that already; the oldest makes room for it. */
export function mergeRecord(list: HistoryRecord[], record: HistoryRecord): HistoryRecord[] {
  return heldReading(list, record) ? list : [record, ...list].sort(byTime).slice(0, MAX_RECORDS);
}

/** A record as a list has it, or the same reading from about the same moment. */
export function heldReading(
  list: readonly HistoryRecord[],
  record: HistoryRecord,
): HistoryRecord | undefined {
  return list.find((other) => other.id === record.id || isDuplicate(other, record));
}

/** The readings of each day, the latest first. */
export function groupByDate(list: readonly HistoryRecord[]): HistoryGroup[] {
  const days = groupedBy(list, ({ createdAt }) => dateText(new Date(createdAt)));
  return [...days].map(([date, records]) => ({ date, records }));
}

function isDuplicate(a: HistoryRecord, b: HistoryRecord): boolean {
  const apart = Math.abs(Date.parse(a.createdAt) - Date.parse(b.createdAt));
  if (a.kind !== b.kind || a.question !== b.question || apart >= DEDUPE_WINDOW_MS) return false;
  return payloadText(a) === payloadText(b);
}

/** Computed once for each record, because a restored list compares each with hundreds of others. */
const payloadText = onceForEach(({ payload }: HistoryRecord) => stableStringify(payload));

function byTime(a: HistoryRecord, b: HistoryRecord): number {
  if (a.createdAt === b.createdAt) return a.id < b.id ? -1 : 1;
  return a.createdAt > b.createdAt ? -1 : 1;
}
