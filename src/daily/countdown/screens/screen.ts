/*
 * Describes the countdown screen: its component is imported when `load` is called, and `given`
 * makes its props from today, the settings and two records.
 */
import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { eventList } from '@/daily/events/eventList';

export const countdown = screen({
  key: 'countdown',
  title: { zh: '倒数日', en: 'Countdown' },
  load: () => import('./CountdownScreen').then((file) => file.CountdownScreen),
  given: ({ today, settings, read }) => ({
    today,
    pins: settings.countdownPins,
    anniversaries: read(anniversaryList),
    events: read(eventList),
  }),
});
