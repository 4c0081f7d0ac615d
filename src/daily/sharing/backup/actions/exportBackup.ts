import { dateText } from '@/base/dates';
import { noteSettings } from '@/core/changeSettings';
import { textsOf } from '@/core/texts';
import { notify } from '@/platform/dialog';
import { isPhone } from '@/platform/isPhone';

/** Hands out everything that the user has entered as one file. */
export async function exportFullBackup(): Promise<void> {
  const { title, sheet, failed } = textsOf(TEXTS);
  const now = new Date();
  try {
    const [{ fullBackup }, { shareTextFile }] = await Promise.all([
      import('./contents'),
      import('@/platform/documents/files'),
    ]);
    const text = await fullBackup(now);
    if (text === null) return;
    const shared = await shareTextFile({
      name: `lanshu-backup-${dateText(now)}.json`,
      type: 'application/json',
      text,
      title: sheet,
    });
    if (shared) noteSettings({ lastBackupAt: now.toISOString(), backupSnoozeUntil: null });
  } catch {
    notify(title, failed);
  }
}

const TEXTS = {
  zh: {
    title: '备份',
    sheet: '导出全部数据',
    failed: `没有导出成功。${isPhone ? '看看剩余空间，' : ''}再试一次。`,
  },
  en: {
    title: 'Backup',
    sheet: 'Export all data',
    failed: `The backup was not exported. ${isPhone ? 'Check the free space, then' : 'Please'} try again.`,
  },
};
