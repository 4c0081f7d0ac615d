import type { Settings } from '@/core/settings';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { eventList } from '@/daily/events/eventList';
import { notesRecord } from '@/daily/notes/notesRecord';

/** The records that reminders tell of. When one of them changes, they are planned anew. */
export const REMINDER_RECORDS = {
  anniversaries: anniversaryList,
  events: eventList,
  notes: notesRecord,
};

/** The settings that they go by. The others change with every screen, and plan nothing anew. */
export const REMINDER_SETTINGS = [
  'lang',
  'script',
  'dailyBrief',
  'festivalAlerts',
  'backupRemind',
  'lastBackupAt',
  'firstLaunchAt',
  'backupSnoozeUntil',
] as const satisfies readonly (keyof Settings)[];

type Records = typeof REMINDER_RECORDS;

/** All that reminders are planned from. */
export type ReminderSources = { [Name in keyof Records]: ReturnType<Records[Name]['empty']> } & {
  settings: Pick<Settings, (typeof REMINDER_SETTINGS)[number]>;
};
