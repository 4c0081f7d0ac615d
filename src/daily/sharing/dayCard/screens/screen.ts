import { screen } from '@/core/screen';

export const dayCard = screen({
  key: 'daycard',
  title: { zh: '日签', en: 'Day card' },
  load: () => import('./DayCardScreen').then((file) => file.DayCardScreen),
  given: ({ today }) => ({ today }),
});
