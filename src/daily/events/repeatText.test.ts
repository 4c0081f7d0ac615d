import { expect, test } from 'vitest';
import { describeRepeat } from './repeatText';

test.each([
  [{ repeat: 'workdays' }, '法定工作日', 'Workdays (CN)'],
  [{ repeat: 'weekly', interval: 2 }, '每 2 周', 'Every 2 weeks'],
  [{ repeat: 'monthlyLast', interval: 3 }, '每 3 个月的最后一天', 'Last day every 3 months'],
  [{ repeat: 'monthlyNth', nth: -1 }, '每月最后一个周一', 'Monthly on the last Mon'],
  [
    { repeat: 'monthlyNth', nth: 2, interval: 3 },
    '每 3 个月的第二个周一',
    '2nd Mon every 3 months',
  ],
] as const)('%j reads well', (series, chinese, english) => {
  expect(describeRepeat({ date: '2024-05-13', ...series })).toBe(chinese);
  expect(describeRepeat({ date: '2024-05-13', ...series }, 'en')).toBe(english);
});
