import { OwnFault } from '@/base/ownWork';
import { notify } from '@/platform/dialog';
import {
  changeTogether,
  type RecordChange,
  type StoredRecord,
} from '@/platform/storage/storedRecord';
import { needSettings, readSettingsAgain } from './changeSettings';
import { MAKE_ROOM } from './makeRoom';
import { settingsRecord } from './settings';
import { app, type HeldRecord, setApp } from './state';
import { textsOf } from './texts';

/**
 * The stored records while the app runs. A record is read when a screen first asks for it, and every
 * change goes to the store before it is shown: a list that could not be written is not shown as if
 * it were.
 */

/** The records that have been read so far. */
const known = new Set<StoredRecord<unknown>>();

export function heldRecord<T>(
  record: StoredRecord<T>,
  records = app().records,
): (HeldRecord & { value: T }) | undefined {
  return records[record.key] as (HeldRecord & { value: T }) | undefined;
}

/** One entry of a stored list, as it is at this moment. */
export function heldOne<T extends { id: string }>(
  list: StoredRecord<T[]>,
  id: string,
): T | undefined {
  return heldRecord(list)?.value.find((entry) => entry.id === id);
}

/** Reads a record, unless that has been done. Never fails. */
export async function loadRecord<T>(record: StoredRecord<T>): Promise<T> {
  const held = heldRecord(record);
  return held && held.trouble !== 'unread' ? held.value : readRecord(record);
}

/**
 * Reads a record for a file that has to be complete. It asks the store again, because another window of the
 * browser may have saved something since. Null when the store refuses; the user is told so.
 */
export async function loadForFile<T>(record: StoredRecord<T>): Promise<T | null> {
  // Settings that failed to load at the start are read by a reaction, which then also locks the app.
  const value = isSettings(record) ? (app().settings as T) : await record.load();
  if (record.trouble() !== 'unread') return value;
  // Without what the store can't give, the file would still look complete.
  const { title, message } = textsOf(NOT_READ);
  notify(title, message);
  return null;
}

/** Tries again to read the records that could not be read; until then the user can't change them. */
export async function readUnread(): Promise<void> {
  for (const record of known) await loadRecord(record);
}

/** Shows what another window of the app has stored. */
export async function readAgain(key: string): Promise<void> {
  if (isSettings({ key })) await readSettingsAgain();
  for (const record of known) if (record.keys.includes(key)) await readRecord(record);
}

/** Runs changes of several records, which are stored in one go. Throws when the store refuses any. */
export async function applyTogether(changes: readonly RecordChange[]): Promise<void> {
  if (changes.some(({ record }) => isSettings(record))) needSettings();
  await changeTogether(changes);
  for (const { record } of changes) {
    if (isSettings(record)) await readSettingsAgain();
    else await readRecord(record);
  }
}

/** Runs a change that the user asked for; says so when it fails. True when it went through. */
export function changeRecord<T>(
  record: StoredRecord<T>,
  change: (value: T) => T,
): Promise<boolean> {
  return noteRecord(record, change, tellNotSaved);
}

/** Runs a change that the app makes by itself: the caller alone learns of a failure. */
export async function noteRecord<T>(
  record: StoredRecord<T>,
  change: (value: T) => T,
  onFailure?: (failure: unknown) => void,
): Promise<boolean> {
  try {
    hold(record, await record.change(change));
    return true;
  } catch (failure) {
    onFailure?.(failure);
    return false;
  }
}

/** Removes all that is stored of a record, also what could not be read; says so when that fails. */
export async function clearRecord<T>(record: StoredRecord<T>): Promise<void> {
  try {
    await record.clear();
    const held = { value: record.empty(), trouble: null };
    setApp(({ records }) => ({ records: { ...records, [record.key]: held } }));
  } catch (failure) {
    tellNotSaved(failure);
  }
}

async function readRecord<T>(record: StoredRecord<T>): Promise<T> {
  const value = await record.load();
  hold(record, value);
  return value;
}

/** The app holds the settings apart from the other records, and shows a change before it is stored. */
const isSettings = ({ key }: { key: string }) => key === settingsRecord.key;

function hold<T>(record: StoredRecord<T>, value: T): void {
  known.add(record as StoredRecord<unknown>);
  setApp(({ records }) => {
    // Once written again, a damaged record gives no trouble, but what could not be read is still missing.
    const wasDamaged = records[record.key]?.trouble === 'damaged';
    const trouble = record.trouble() ?? (wasDamaged ? 'damaged' : null);
    return { records: { ...records, [record.key]: { value, trouble } } };
  });
}

function tellNotSaved(failure: unknown): void {
  const { title, message, fault } = textsOf(NOT_SAVED);
  notify(title, failure instanceof OwnFault ? fault : message);
}

const NOT_READ = {
  zh: {
    title: '没有导出',
    message: '这台设备的存储暂时读不出来，导出的文件会缺内容。保存过的都还在，稍后再试一次。',
  },
  en: {
    title: 'Not exported',
    message:
      'This device’s storage can’t be read right now, so the file would lack what you saved. Nothing is lost; please try again shortly.',
  },
};

const NOT_SAVED = {
  zh: {
    title: '没有保存成功',
    message: `刚才的改动没能写进这台设备的存储。${MAKE_ROOM.zh}，再试一次。`,
    fault: '岚书自己出了错，刚才的改动没有存下来。重新打开岚书，再试一次。',
  },
  en: {
    title: 'Not saved',
    message: `The change could not be written to this device. ${MAKE_ROOM.en}, then try again.`,
    fault:
      'An error in Lanshu itself kept the change from being saved. Restart it, then try again.',
  },
};
