/*
 * Writes the birthdays and anniversaries to a JSON text and hands it to the system's share sheet.
 * The list is loaded first, and nothing is shared when it can't be had or is empty. The user is
 * told how it ended in the language that was set at the start.
 */
import { dateText } from '@/base/dates';
import { loadForFile } from '@/core/records';
import { app } from '@/core/state';
import { textsOf } from '@/core/texts';
import { notify } from '@/platform/dialog';
import { shareTextFile } from '@/platform/documents/files';
import { anniversaryList } from '../anniversaryList';

/** Hands out all birthdays and anniversaries as one file. */
export async function exportBackup(): Promise<void> {
  const { title, sheet, nothing, done, unavailable } = textsOf(TEXTS);
  const anniversaries = await loadForFile(anniversaryList);
  // No list is not the same as an empty one: "nothing to export" would be untrue here.
  if (!anniversaries) return;
  if (anniversaries.length === 0) return notify(title, nothing);
  try {
    const shared = await shareTextFile({
      name: `lanshu-birthdays-${dateText(app().now)}.json`,
      type: 'application/json',
      text: JSON.stringify({ app: 'lanshu', version: 1, anniversaries }, null, 2),
      title: sheet,
    });
    // When the file wasn't shared, no message claims that it was.
    if (shared) notify(title, done);
  } catch {
    notify(title, unavailable);
  }
}

const TEXTS = {
  zh: {
    title: '备份',
    sheet: '导出',
    nothing: '还没有可导出的纪念日。',
    done: '已生成备份文件，可保存到「文件」或其他位置。',
    unavailable: '当前设备暂不支持系统分享。',
  },
  en: {
    title: 'Backup',
    sheet: 'Export',
    nothing: 'Nothing to export yet.',
    done: 'Backup file created — save it wherever you like.',
    unavailable: 'Sharing is not available on this device.',
  },
};
