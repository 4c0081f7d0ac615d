/*
 * Declares the day card as a screen with an optional date, its component loaded only on demand.
 */
import { maybe } from '@/base/checks';
import { isDateText } from '@/base/dates';
import { screen } from '@/core/screen';

export const dayCard = screen({
  key: 'daycard',
  title: { zh: '日签', en: 'Day card' },
  at: { date: maybe(isDateText) },
  load: () => import('./DayCardScreen').then((file) => file.DayCardScreen),
  given: ({ today }) => ({ today }),
});
