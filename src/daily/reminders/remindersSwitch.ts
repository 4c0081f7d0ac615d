import { storedRecord } from '@/platform/storage/storedRecord';

/** Whether the user wants to be reminded of anything at all: 1 or 0. */
export const remindersSwitch = storedRecord<0 | 1>({
  key: 'lanshu.reminders.v1',
  empty: () => 0,
  restore: (json) => (json === 1 ? 1 : 0),
  // Each device needs its own permission, and two devices would remind the user twice.
  backup: false,
});
