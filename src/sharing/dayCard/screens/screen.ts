/*
 * Declares the day card screen, which is loaded on demand and given today's date.
 */
import { screen } from '@/core/screen';

export const dayCard = screen({
  key: 'daycard',
  title: { zh: '日签', en: 'Day card' },
  words: '日签、日历图片、分享图片、今日图片、壁纸、day card',
  load: () => import('./DayCardScreen').then((file) => file.DayCardScreen),
  given: ({ today }) => ({ today }),
});
