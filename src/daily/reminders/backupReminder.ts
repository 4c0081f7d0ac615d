import { addDays, type DateText, dateOf, dateText, daysBetween } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import type { Settings } from '@/core/settings';
import type { PlannedNotification } from './plannedNotification';

/** What the settings know of backups. */
export type BackupState = Pick<
  Settings,
  'lastBackupAt' | 'firstLaunchAt' | 'backupSnoozeUntil' | 'backupRemind'
>;

export interface BackupStatus {
  /** Days since the last one; null when there was none. */
  daysSince: number | null;
  /** Whether to ask for one now, if there is anything to lose. */
  showBanner: boolean;
}

const INTERVAL_DAYS = 30;
/** How long the user can put it off. */
export const SNOOZE_DAYS = 7;

const TEXTS = {
  zh: {
    title: '该备份岚书的数据了',
    never: '还没导出过备份。数据存在这台设备上，打开岚书 →「我的 → 设置 → 导出全部数据」。',
    last: (days: number) => `上次备份是 ${days} 天前。打开岚书 →「我的 → 设置 → 导出全部数据」。`,
  },
  en: {
    title: 'Time to back up Lanshu',
    never: 'You have never exported a backup. Open Lanshu → Me → Settings → Export.',
    last: (days: number) => `Last backup ${days} days ago. Open Lanshu → Me → Settings → Export.`,
  },
};

export function backupStatus(state: BackupState, now: Date): BackupStatus {
  const last = dayOf(state.lastBackupAt);
  const today = dateText(now);
  const overdue = today >= dueDay(state, now);
  return {
    daysSince: last === null ? null : daysBetween(last, today),
    showBanner: state.backupRemind && overdue && now >= snoozeEnd(state),
  };
}

/**
 * The next reminder to make a backup: at the due day, then every week.
 *
 * @param hasData whether the user has entered anything that could be lost
 */
export function planBackupReminder(
  state: BackupState,
  now: Date,
  hasData: boolean,
  lang: Lang,
): PlannedNotification[] {
  if (!state.backupRemind || !hasData) return [];
  let date = dueDay(state, now);
  while (morningOf(date) <= now || morningOf(date) < snoozeEnd(state)) date = addDays(date, 7);
  const last = dayOf(state.lastBackupAt);
  const t = TEXTS[lang];
  return [
    {
      id: 'backup',
      kind: 'backup',
      date,
      fireAt: morningOf(date),
      title: t.title,
      body: last ? t.last(daysBetween(last, date)) : t.never,
    },
  ];
}

function dueDay({ lastBackupAt, firstLaunchAt }: BackupState, now: Date): DateText {
  return addDays(dayOf(lastBackupAt) ?? dayOf(firstLaunchAt) ?? dateText(now), INTERVAL_DAYS);
}

const morningOf = (date: DateText): Date => dateOf(date, '10:00');

const snoozeEnd = ({ backupSnoozeUntil }: BackupState): Date =>
  instantOf(backupSnoozeUntil) ?? new Date(0);

/** The local day of an instant. */
function dayOf(instant: string | null): DateText | null {
  const read = instantOf(instant);
  return read && dateText(read);
}

/** Null also for a text that is no instant. */
function instantOf(text: string | null): Date | null {
  const instant = new Date(text ?? Number.NaN);
  return Number.isNaN(instant.valueOf()) ? null : instant;
}
