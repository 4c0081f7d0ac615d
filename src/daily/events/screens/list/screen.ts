import { screen } from '@/core/screen';
import { eventList } from '@/daily/events/eventList';
import { writtenRecord } from '@/daily/events/sentence/written';

export const eventsScreen = screen({
  key: 'events',
  title: { zh: '日程', en: 'Events' },
  load: () => import('./EventsScreen').then((file) => file.EventsScreen),
  given: ({ today, settings, read }) => {
    // Loads the sentence without passing it on, or each letter would redraw the whole screen.
    read(writtenRecord);
    return { today, events: read(eventList), systemOn: settings.showSystemEvents };
  },
});
