/*
 * Checks the card that todayCard builds for one January day, with a longitude and without.
 */
import { expect, test } from 'vitest';
import { todayCard } from './today';

test('the hour, the terms around it and the next holiday join the day', () => {
  const card = todayCard({ date: '2025-01-05', time: '9:05', longitude: 116.41 });
  // 小寒 falls later on this same day, so at 9:05 it is still the next term, with 0 days left.
  expect(card).toMatchObject({
    time: '09:05',
    shichen: { branch: '巳', ganZhi: '己巳' },
    nextHoliday: { name: '春节', days: 8, daysLeft: 23 },
    jieQiFlow: { prev: { name: '冬至', daysSince: 15 }, next: { name: '小寒', daysLeft: 0 } },
    trueSolar: { trueSolar: '08:45' },
  });
  expect(todayCard({ date: '2025-01-05', time: '23:30' }).trueSolar).toBeNull();
});
