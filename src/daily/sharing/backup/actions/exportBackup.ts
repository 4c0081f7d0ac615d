import { dateText } from '@/base/dates';
import { late } from '@/base/lateModule';
import { noteSettings } from '@/core/changeSettings';
import { unlocked } from '@/core/lock';
import { app } from '@/core/state';
import { reasonOf, textsOf } from '@/core/texts';
import { ask, notify } from '@/platform/dialog';
import { isPhone } from '@/platform/isPhone';

/** Hands out everything that the user has entered as one file. */
export async function exportFullBackup(): Promise<void> {
  const { title, sheet, failed } = textsOf(TEXTS);
  const now = new Date();
  try {
    const [{ fullBackup }, { shareTextFile }] = await late(
      Promise.all([import('./fullBackup'), import('@/platform/documents/files')]),
    );
    const text = await fullBackup(now);
    if (text === null) return;
    const shared = await shareTextFile({
      name: `lanshu-backup-${dateText(now)}.json`,
      type: 'application/json',
      text,
      title: sheet,
    });
    if (!shared) return;
    if (isPhone && !(await isSaved())) return;
    noteSettings({ lastBackupAt: now.toISOString(), backupSnoozeUntil: null });
  } catch (error) {
    notify(title, reasonOf(error, failed));
  }
}

/** Asks the user, because a phone doesn't tell whether anything was done in its share sheet. */
async function isSaved(): Promise<boolean> {
  await unlocked();
  const yes = await ask({ ...textsOf(TEXTS).question, harmless: true });
  // Who was away for long finds the app locked, which has taken the question away.
  return yes || (app().locked && isSaved());
}

const TEXTS = {
  zh: {
    title: '备份',
    sheet: '导出全部数据',
    question: {
      title: '备份存好了吗？',
      message: '把文件存下来，或者发到别的地方，才算备份过。',
      yes: '存好了',
      no: '还没有',
    },
    failed: `没有导出成功。${isPhone ? '看看剩余空间，' : ''}再试一次。`,
  },
  en: {
    title: 'Backup',
    sheet: 'Export all data',
    question: {
      title: 'Is the backup saved?',
      message: 'It counts once you have saved the file or sent it somewhere.',
      yes: 'Saved',
      no: 'Not yet',
    },
    failed: `The backup was not exported. ${isPhone ? 'Check the free space, then' : 'Please'} try again.`,
  },
};
