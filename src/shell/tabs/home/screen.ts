import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { eventList } from '@/daily/events/eventList';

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
