import { holdsAll } from '@/base/holdsAll';
import { applyChange, loadForFile } from '@/core/records';
import type { Bilingual } from '@/core/screen';
import { allRecords, type Backup, type StoredRecord } from '@/platform/storedRecord';
import { type BackupFault, buildBackup, parseBackup } from '../backupFile';

/** What a file has of a record. */
interface Found {
  count: number;
  unreadable: number;
  /**
   * Puts it among what is there, and says what there was no room for. Throws when the store refuses.
   */
  restore: () => Promise<Bilingual | null>;
}

/** What has come of a backup. */
export interface Restoration {
  saved: Bilingual[];
  /** What the store has refused. */
  refused: Bilingual[];
  /** What there was no room for. */
  left: Bilingual[];
  /** How many records could not be read. */
  unreadable: number;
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
 * Puts what a backup carries among what is there, once the whole file has been looked through.
 *
 * @param only the one record that is wanted of it
 */
export async function restoreBackup(
  text: string,
  only?: { key: string },
): Promise<Restoration | BackupFault> {
  const contents = parseBackup(text);
  if (typeof contents === 'string') return contents;
  const found = carriedRecords()
    .filter(({ record }) => !only || record.key === only.key)
    .map(({ record, backup }) => ({
      title: backup.title,
      ...findIn(contents[backup.name], record, backup),
    }));
  const unreadable = found.reduce((sum, part) => sum + part.unreadable, 0);
  const restoration: Restoration = { saved: [], refused: [], left: [], unreadable };
  for (const { title, count, restore } of found) {
    if (count === 0) continue;
    try {
      const left = await restore();
      restoration.saved.push(title);
      if (left) restoration.left.push(left);
    } catch {
      restoration.refused.push(title);
    }
  }
  return restoration;
}

const carriedRecords = () =>
  allRecords().flatMap((record) => (record.backup ? [{ record, backup: record.backup }] : []));

function findIn<T>(json: unknown, record: StoredRecord<T>, backup: Backup<T>): Found {
  const value = readable(record, json);
  if ('fields' in backup) {
    const raw = Object(json) as Partial<T>;
    const given = backup.fields.filter((field) => field in raw);
    const readable = given.filter((field) => holdsAll(value[field], raw[field]));
    return {
      count: readable.length,
      unreadable: given.length - readable.length,
      async restore() {
        await applyChange(record, (stored) => ({ ...stored, ...fieldsOf(value, readable) }));
        return null;
      },
    };
  }
  const count = countEntries(value);
  return {
    count,
    unreadable: countEntries(json) - count,
    async restore() {
      let left: Bilingual | null = null;
      await applyChange(record, (stored) => {
        const merged = backup.merge(stored, value);
        left = merged.left ?? null;
        return merged.value;
      });
      return left;
    },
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
