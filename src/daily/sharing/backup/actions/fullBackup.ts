import { isInstant } from '@/base/checks';
import { holdsAll } from '@/base/holdsAll';
import { applyTogether, loadForFile } from '@/core/records';
import type { Bilingual } from '@/core/screen';
import { allRecords, type Backup, type StoredRecord } from '@/platform/storage/storedRecord';
import { type BackupFault, buildBackup, parseBackup } from '../backupFile';

/** What a file has of a record. */
interface Part<T = unknown> {
  title: Bilingual;
  record: StoredRecord<T>;
  count: number;
  unreadable: number;
  /** Puts it among what is there. */
  change: (stored: T) => T;
  /** What the last change found no room for. */
  left: () => Bilingual | null;
}

/** A backup that has been looked through, and not restored yet. */
export interface FoundBackup {
  /** Null for the first ones, which don't say it. */
  madeAt: Date | null;
  parts: readonly Part[];
  /** How many records could not be read. */
  unreadable: number;
}

/** What has come of a backup. */
export interface Restoration {
  saved: Bilingual[];
  /** What the store has refused. */
  refused: Bilingual[];
  /** What there was no room for. */
  left: Bilingual[];
}

/** The text of a backup of everything; null when something can't be had, which the user is told. */
export async function fullBackup(now: Date): Promise<string | null> {
  const contents: Record<string, unknown> = {};
  for (const { record, backup } of carriedRecords()) {
    const value = await loadForFile(record);
    if (value === null) return null;
    contents[backup.name] = 'fields' in backup ? fieldsOf(value, backup.fields) : value;
  }
  return buildBackup(contents, now);
}

/**
 * Looks through a whole backup.
 *
 * @param only the one record that is wanted of it
 */
export function findBackup(text: string, only?: { key: string }): FoundBackup | BackupFault {
  const contents = parseBackup(text);
  if (typeof contents === 'string') return contents;
  const { exportedAt } = contents;
  const found = carriedRecords()
    .filter(({ record }) => !only || record.key === only.key)
    .map(({ record, backup }) => partOf(contents[backup.name], record, backup));
  return {
    madeAt: isInstant(exportedAt) ? new Date(exportedAt) : null,
    parts: found.filter(({ count }) => count > 0),
    unreadable: found.reduce((sum, { unreadable }) => sum + unreadable, 0),
  };
}

/**
 * Puts what a backup carries among what is there. All of it is stored in one go, so that nothing is left
 * half restored; only when the store has no room for all does each part try its luck.
 */
export async function restoreBackup({ parts }: FoundBackup): Promise<Restoration> {
  const refused: Part[] = [];
  try {
    await applyTogether(parts);
  } catch {
    for (const part of parts) await applyTogether([part]).catch(() => refused.push(part));
  }
  const saved = parts.filter((part) => !refused.includes(part));
  return {
    saved: saved.map(({ title }) => title),
    refused: refused.map(({ title }) => title),
    left: saved.flatMap(({ left }) => left() ?? []),
  };
}

const carriedRecords = () =>
  allRecords().flatMap((record) => (record.backup ? [{ record, backup: record.backup }] : []));

function partOf<T>(json: unknown, record: StoredRecord<T>, backup: Backup<T>): Part<T> {
  const value = readable(record, json);
  const { title } = backup;
  if ('fields' in backup) {
    const raw = Object(json) as Partial<T>;
    // Who had chosen nothing, an empty text or list, takes no choice away.
    const given = backup.fields.filter((field) => Object(raw[field] ?? '').length !== 0);
    const readable = given.filter((field) => holdsAll(value[field], raw[field]));
    return {
      title,
      record,
      count: readable.length,
      unreadable: given.length - readable.length,
      change: (stored) => ({ ...stored, ...fieldsOf(value, readable) }),
      left: () => null,
    };
  }
  const count = countEntries(value);
  let left: Bilingual | null = null;
  return {
    title,
    record,
    count,
    unreadable: countEntries(json) - count,
    change(stored) {
      const merged = backup.merge(stored, value);
      left = merged.left ?? null;
      return merged.value;
    },
    left: () => left,
  };
}

function readable<T>({ restore, empty }: StoredRecord<T>, json: unknown): T {
  try {
    return restore(json);
  } catch {
    return empty();
  }
}

/** How many entries a list has, or an object of lists. */
function countEntries(value: unknown): number {
  return Object.values(value ?? {}).flat().length;
}

function fieldsOf<T>(value: T, fields: readonly (keyof T)[]): Partial<T> {
  return Object.fromEntries(fields.map((field) => [field, value[field]])) as Partial<T>;
}
