import { storedRecord } from '@/platform/storedRecord';

/** Whether the user wants to be reminded of anything at all: 1 or 0. */
export const remindersSwitch = storedRecord<0 | 1>(
  'lanshu.reminders.v1',
  () => 0,
  (json) => ({ value: json === 1 ? 1 : 0, whole: json === 0 || json === 1 }),
);
