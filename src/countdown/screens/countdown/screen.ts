import { anniversaryList } from '@/birthdays/anniversaryList';
import { screen } from '@/core/screen';
import { eventList } from '@/events/eventList';

/**
 * Declares the countdown screen: its component is imported only when it is loaded, and it is given
 * the pins together with both lists.
 */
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
