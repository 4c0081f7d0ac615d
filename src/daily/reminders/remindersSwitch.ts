import { storedRecord } from '@/platform/storage/storedRecord';

/** Whether the user wants to be reminded of anything at all: 1 or 0, and null until they have decided. */
export const remindersSwitch = storedRecord<0 | 1 | null>({
  key: 'lanshu.reminders.v1',
  empty: () => null,
  restore: (json) => (json === 1 || json === 0 ? json : null),
  // Each device needs its own permission, and two devices would remind the user twice.
  backup: false,
});
