import { holdsAll } from '@/base/holdsAll';
import { kindOf } from './kinds';
import { type HistoryRecord, KINDS, type KindKey, type Reading } from './record';

/** The record of a reading; null when its payload can't be what it was made from. */
export function newRecord(reading: Reading, now = new Date()): HistoryRecord | null {
  const record = normalizeRecord({ ...reading, id: 'new', createdAt: now.toISOString() });
  if (!record) return null;
  const { matter } = record.payload as { matter?: string };
  return { ...record, id: idOf(record), ...(matter && { matter }) };
}

/**
 * A record as it must be, or null when it can't be one. The payload of an unknown kind stays as it is,
 * because its tool may be declared later.
 */
export function normalizeRecord(raw: unknown): HistoryRecord | null {
  const { id, kind: key, createdAt, title, subtitle, payload, question, matter } = Object(raw);
  const instant = new Date(text(createdAt));
  if (!text(id) || !KINDS.includes(key) || Number.isNaN(instant.getTime())) return null;
  if (typeof payload !== 'object' || payload === null) return null;
  const kind = kindOf(key);
  const checked = kind ? kind.check(payload) : payload;
  if (!checked) return null;
  const record: HistoryRecord = {
    id,
    kind: key,
    createdAt: instant.toISOString(),
    title: text(title) || (kind?.label.zh ?? ''),
    subtitle: text(subtitle),
    payload: checked,
  };
  if (text(question).trim()) record.question = question.trim();
  if (text(matter)) record.matter = matter;
  return record;
}

/** Says of a value whether it is a record of one of these kinds, with nothing that would need mending. */
export const isRecordOf =
  (...kinds: readonly KindKey[]) =>
  (value: unknown): boolean => {
    const record = normalizeRecord(value);
    return record !== null && kinds.includes(record.kind) && holdsAll(record, value);
  };

/** JSON in which the order of an object's fields makes no difference. */
export function stableStringify(json: object): string {
  return JSON.stringify(json, (_, value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return value;
    return Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1)));
  });
}

/** "xlr-m5d6x0g0-1ew3z7a": the kind, the moment, and a hash of the payload (FNV-1a). */
function idOf(record: HistoryRecord): string {
  let hash = 2166136261;
  for (const unit of stableStringify(record.payload).split('')) {
    hash = Math.imul(hash ^ unit.charCodeAt(0), 16777619);
  }
  const moment = Date.parse(record.createdAt);
  return `${record.kind}-${moment.toString(36)}-${(hash >>> 0).toString(36)}`;
}

const text = (value: unknown): string => (typeof value === 'string' ? value : '');
