import { storedRecord } from '@/platform/storage/storedRecord';

/** A yes is 'forbidden' as long as the system doesn't let reminders come and the user has been told so. */
const ANSWERS = [1, 0, 'forbidden'] as const;

/** Whether the user wants to be reminded of anything at all; null until they have decided. */
export const remindersSwitch = storedRecord<(typeof ANSWERS)[number] | null>({
  key: 'lanshu.reminders.v1',
  empty: () => null,
  restore: (json) => ANSWERS.find((answer) => answer === json) ?? null,
  // Each device needs its own permission, and two devices would remind the user twice.
  backup: false,
});
