/*
 * Declares the search screen, whose component is imported on demand and which is given today, the
 * events and the anniversaries.
 */
import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { eventList } from '@/daily/events/eventList';

export const search = screen({
  key: 'search',
  title: { zh: '搜索', en: 'Search' },
  load: () => import('./SearchScreen').then((file) => file.SearchScreen),
  given: ({ today, read }) => ({
    today,
    events: read(eventList),
    anniversaries: read(anniversaryList),
  }),
});
