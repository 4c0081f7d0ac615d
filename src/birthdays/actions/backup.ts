/*
 * Writes the list of birthdays and anniversaries to a JSON file and reads such a file back into
 * the stored list. Both ways end in a notice whose texts come from `TEXTS`, except where a step
 * yields nothing to go on with, which ends them silently.
 */
import { changeRecord, loadForFile, withRecords } from '@/core/records';
import { app } from '@/core/state';
import { textsOf } from '@/core/texts';
import { dateText } from '@/dates';
import { notify } from '@/platform/dialog';
import { pickTextFile, shareTextFile } from '@/platform/files';
import { anniversaryList, parseAnniversaryBackup } from '../anniversaryList';

/** Hands out all birthdays and anniversaries as one file. */
export async function exportBackup(): Promise<void> {
  const { title, sheet, nothing, done, unavailable } = textsOf(TEXTS);
  const anniversaries = await loadForFile(anniversaryList);
  if (!anniversaries) return;
  if (anniversaries.length === 0) return notify(title, nothing);
  try {
    // `parseAnniversaryBackup` looks for the list under `anniversaries`, so renaming that key
    // would make new files unreadable to the import.
    const shared = await shareTextFile({
      name: `lanshu-birthdays-${dateText(app().now)}.json`,
      type: 'application/json',
      text: JSON.stringify({ app: 'lanshu', version: 1, anniversaries }, null, 2),
      title: sheet,
    });
    if (shared) notify(title, done);
  } catch {
    notify(title, unavailable);
  }
}

/** Adds the records of a file to those that are there; one that is there already is replaced. */
export async function importBackup(): Promise<void> {
  const { title, imported, invalid } = textsOf(TEXTS);
  try {
    const text = await pickTextFile(['application/json']);
    if (text === null) return;
    const records = parseAnniversaryBackup(text);
    // Entries that fail `isAnniversary` are dropped first: with one malformed entry among three,
    // two go on. Null means that none was left.
    if (!records) return notify(title, invalid);
    // The merge works on the list handed in here, not on one read before the file was picked.
    if (await changeRecord(anniversaryList, (list) => withRecords(list, records))) {
      notify(title, imported);
    }
  } catch {
    notify(title, invalid);
  }
}

const TEXTS = {
  zh: {
    title: '备份',
    sheet: '导出',
    nothing: '还没有可导出的纪念日。',
    done: '已生成备份文件，可保存到「文件」或其他位置。',
    unavailable: '当前设备暂不支持系统分享。',
    imported: '导入完成。',
    invalid: '备份文件格式不正确。',
  },
  en: {
    title: 'Backup',
    sheet: 'Export',
    nothing: 'Nothing to export yet.',
    done: 'Backup file created — save it wherever you like.',
    unavailable: 'Sharing is not available on this device.',
    imported: 'Import complete.',
    invalid: 'That backup file could not be read.',
  },
};
