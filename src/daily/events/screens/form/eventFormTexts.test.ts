import { expect, test } from 'vitest';
import { remindText } from './eventFormTexts';

test.each([
  [15, false, '提前 15 分钟', '15 min before'],
  [120, false, '提前 2 小时', '2 hours before'],
  [4320, true, '提前 3 天', '3 days before'],
])('a reminder %i minutes ahead', (minutes, allDay, chinese, english) => {
  expect(remindText(minutes, allDay, 'zh')).toBe(chinese);
  expect(remindText(minutes, allDay, 'en')).toBe(english);
});
