import { screen } from '@/core/screen';
import { eventList } from '@/daily/events/eventList';

export const eventsScreen = screen({
  key: 'events',
  title: { zh: '日程', en: 'Events' },
  load: () => import('./EventsScreen').then((file) => file.EventsScreen),
  given: ({ today, settings, read }) => ({
    today,
    events: read(eventList),
    systemOn: settings.showSystemEvents,
  }),
});
