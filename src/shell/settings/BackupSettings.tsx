/*
 * Draws the backup section: a switch for the regular reminder, the day of the last backup, and the
 * buttons that export and import a file. What it shows comes from the app's settings and its
 * clock. The switch writes through changeSettings and shows its new position once the state has
 * changed, while the two file actions are handed to the buttons as they are.
 */
import { changeSettings } from '@/core/changeSettings';
import { useApp } from '@/core/state';
import { backupStatus } from '@/daily/reminders/backupReminder';
import { exportFullBackup } from '@/daily/sharing/backup/actions/exportBackup';
import { importFullBackup } from '@/daily/sharing/backup/actions/importBackup';
import { FileButtons } from '@/ui/controls/FileButtons';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { PHONE_BACKUP } from '../phoneBackup';
import { Note, Switch } from './controls';

const TEXTS = {
  zh: {
    title: '备份与恢复',
    note: '导出 / 导入全部数据：生日、日程、记录与设置',
    remind: '定期提醒备份（每 30 天）',
    last: (day: string) => `上次备份：${day}`,
    never: '还没备份过',
    exportAll: '导出全部数据',
    importAll: '从备份恢复',
  },
  en: {
    title: 'Backup & restore',
    note: 'Export / import everything: birthdays, events, history, settings',
    remind: 'Remind me to back up (every 30 days)',
    last: (day: string) => `Last backup: ${day}`,
    never: 'Never backed up',
    exportAll: 'Export all data',
    importAll: 'Restore from backup',
  },
};

/** Exports everything that the user has entered, and restores it. */
export function BackupSettings() {
  const t = useTexts(TEXTS);
  // May come out empty, and then the extra note below is left out.
  const phone = useTexts(PHONE_BACKUP);
  const backupRemind = useApp(({ settings }) => settings.backupRemind);
  // Worked out from the settings together with the app's current time. Without a day, the note
  // says that no backup was made yet.
  const lastDay = useApp(({ settings, now }) => backupStatus(settings, now).lastDay);
  return (
    <>
      <SectionTitle>{t.title}</SectionTitle>
      <Note>{t.note}</Note>
      <Switch
        label={t.remind}
        on={backupRemind}
        onToggle={() => changeSettings({ backupRemind: !backupRemind })}
        testID="settings-backup-remind"
      />
      <Note>{lastDay ? t.last(lastDay) : t.never}</Note>
      {phone && <Note>{phone}</Note>}
      <FileButtons
        exportTitle={t.exportAll}
        importTitle={t.importAll}
        onExport={exportFullBackup}
        onImport={importFullBackup}
        testID="backup"
      />
    </>
  );
}
