/*
 * Declares the home screen, which takes the settings as a whole along with the time, the events
 * and the anniversaries.
 */
import { anniversaryList } from '@/birthdays/anniversaryList';
import { screen } from '@/core/screen';
import { eventList } from '@/events/eventList';

export const home = screen({
  key: 'home',
  load: () => import('./HomeScreen').then((file) => file.HomeScreen),
  given: ({ now, settings, read }) => ({
    now,
    settings,
    events: read(eventList),
    anniversaries: read(anniversaryList),
  }),
});
