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
  /** The day of the last one; null when there was none. */
  lastDay: DateText | null;
  /** Days since then. */
  daysSince: number | null;
  /** Whether to ask for one now, if there is anything to lose. */
  showBanner: boolean;
}

const INTERVAL_DAYS = 30;
/** How long the user can put it off. */
export const SNOOZE_DAYS = 7;
/** A day more than that, because a screen's clock may be somewhat behind. */
const MOST_AHEAD_MS = (SNOOZE_DAYS + 1) * 86_400_000;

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
  const lastDay = dayOf(state.lastBackupAt, now);
  const today = dateText(now);
  const overdue = today >= dueDay(state, now);
  return {
    lastDay,
    daysSince: lastDay === null ? null : daysBetween(lastDay, today),
    showBanner: state.backupRemind && overdue && now >= snoozeEnd(state, now),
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
  while (morningOf(date) <= now || morningOf(date) < snoozeEnd(state, now)) date = addDays(date, 7);
  const last = dayOf(state.lastBackupAt, now);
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
  return addDays(
    dayOf(lastBackupAt, now) ?? dayOf(firstLaunchAt, now) ?? dateText(now),
    INTERVAL_DAYS,
  );
}

const morningOf = (date: DateText): Date => dateOf(date, '10:00');

const snoozeEnd = ({ backupSnoozeUntil }: BackupState, now: Date): Date =>
  instantOf(backupSnoozeUntil, now) ?? new Date(0);

/** The local day of an instant. */
function dayOf(instant: string | null, now: Date): DateText | null {
  const read = instantOf(instant, now);
  return read && dateText(read);
}

/** Null also for a text that is no instant, and for one that was stored while the clock was ahead. */
function instantOf(text: string | null, now: Date): Date | null {
  const instant = new Date(text ?? Number.NaN);
  return Number(instant) - Number(now) <= MOST_AHEAD_MS ? instant : null;
}
