/*
 * Checks the numbers that remindText names in both languages, leaving the wording itself open.
 */
import { expect, test } from 'vitest';
import { remindText } from './eventFormTexts';

// All-day reminders count back from 9:00: 840 minutes are 14 hours, which leads to 19:00 on the
// day before.
test.each([
  [15, false, ['15']],
  [120, false, ['2']],
  [1530, false, ['1', '1', '30']],
  [4320, true, ['3']],
  [60, true, ['8', '00']],
  [840, true, ['19', '00']],
  [3720, true, ['3', '19', '00']],
])(
  'a reminder %i minutes ahead (all day: %s) names days, hours and minutes, or its own hour',
  (minutes, allDay, numbers) => {
    for (const lang of ['zh', 'en'] as const) {
      expect(remindText(minutes, allDay, lang).match(/\d+/g)).toEqual(numbers);
    }
  },
);
