import { withRecords } from '@/base/recordLists';
import { applySettings } from '@/core/preferences';
import { applyChange, loadForFile, refuseFile } from '@/core/records';
import type { Bilingual } from '@/core/screen';
import { settingsRecord } from '@/core/settings';
import { app } from '@/core/state';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { eventList } from '@/daily/events/eventList';
import { type Notes, normalizeNotes } from '@/daily/notes/notes';
import { notesRecord } from '@/daily/notes/notesRecord';
import { historyList, mergeRecord } from '@/lore/history/historyList';
import type { StoredRecord } from '@/platform/storedRecord';
import {
  type BackupFault,
  buildBackup,
  type Contents,
  carriedSettings,
  parseBackup,
} from '../backupFile';

/** One of the things that a backup carries. */
interface Part {
  name: keyof Contents;
  title: Bilingual;
  /** All that is stored; null when it can't be had, which the user is told. */
  load: () => Promise<unknown>;
  /** Looks through what a file has of it. */
  read: (json: unknown) => Found;
}

interface Found {
  count: number;
  unreadable: number;
  /** Puts it among what is there. Throws when the store refuses. */
  restore: () => Promise<unknown>;
}

/** What has come of a backup. */
export interface Restoration {
  saved: Bilingual[];
  /** What the store has refused. */
  refused: Bilingual[];
  /** How many records could not be read. */
  unreadable: number;
}

/** Everything that a backup carries, a line each. */
const PARTS: readonly Part[] = [
  part('anniversaries', anniversaryList, withRecords, {
    zh: '生日与纪念日',
    en: 'birthdays and anniversaries',
  }),
  part('events', eventList, withRecords, { zh: '日程', en: 'events' }),
  part('history', historyList, (stored, restored) => restored.reduce(mergeRecord, stored), {
    zh: '记录',
    en: 'records',
  }),
  part('notes', notesRecord, withNotes, { zh: '待办、记事与打卡', en: 'to-dos, notes and habits' }),
  {
    name: 'settings',
    title: { zh: '设置', en: 'settings' },
    load: async () =>
      settingsRecord.trouble() === 'unread' ? refuseFile() : carriedSettings(app().settings),
    read(json) {
      const settings = carriedSettings(json);
      return {
        count: Object.keys(settings).length,
        unreadable: 0,
        restore: () => applySettings(settings),
      };
    },
  },
];

/** The text of a backup of everything; null when something can't be had, which the user is told. */
export async function fullBackup(now: Date): Promise<string | null> {
  const contents: Contents = {};
  for (const { name, load } of PARTS) {
    contents[name] = await load();
    if (contents[name] === null) return null;
  }
  return buildBackup(contents, now);
}

/**
 * Puts what a backup carries among what is there, once the whole file has been looked through.
 *
 * @param only the one part that is wanted of it
 */
export async function restoreBackup(
  text: string,
  only?: keyof Contents,
): Promise<Restoration | BackupFault> {
  const backup = parseBackup(text);
  if (typeof backup === 'string') return backup;
  const wanted = PARTS.filter(({ name }) => only === undefined || name === only);
  const found = wanted.map(({ name, title, read }) => ({ title, ...read(backup[name]) }));
  const unreadable = found.reduce((sum, part) => sum + part.unreadable, 0);
  const restoration: Restoration = { saved: [], refused: [], unreadable };
  for (const { title, count, restore } of found) {
    if (count === 0) continue;
    try {
      await restore();
      restoration.saved.push(title);
    } catch {
      restoration.refused.push(title);
    }
  }
  return restoration;
}

/** @param merge puts what was read from a file among what is stored */
function part<T>(
  name: Part['name'],
  record: StoredRecord<T>,
  merge: (stored: T, restored: T) => T,
  title: Bilingual,
): Part {
  return {
    name,
    title,
    load: () => loadForFile(record),
    read(json) {
      const value = readable(record, json);
      const count = countEntries(value);
      return {
        count,
        unreadable: countEntries(json) - count,
        restore: () => applyChange(record, (stored) => merge(stored, value)),
      };
    },
  };
}

function readable<T>({ restore, empty }: StoredRecord<T>, json: unknown): T {
  try {
    return restore(json).value;
  } catch {
    return empty();
  }
}

/** How many entries a list has, or an object of lists. */
function countEntries(value: unknown): number {
  return Object.values(value ?? {}).flat().length;
}

function withNotes(stored: Notes, restored: Notes): Notes {
  // Together they may have more lists than there can be.
  return normalizeNotes({
    todos: withRecords(stored.todos, restored.todos),
    memos: withRecords(stored.memos, restored.memos),
    habits: withRecords(stored.habits, restored.habits),
    lists: withRecords(stored.lists, restored.lists),
  });
}
