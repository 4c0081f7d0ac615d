import { withRecords } from '@/base/recordLists';
import { storedRecord } from '@/platform/storage/storedRecord';
import { withoutMadeSince } from './doubledDays';
import { cleanList, type Event } from './event';

/** The user's own events. */
export const eventList = storedRecord<Event[]>({
  key: 'lanshu.events.v1',
  empty: () => [],
  restore: cleanList,
  // A later list of holidays may move the first workday, and a single day that repeats leaves its series.
  reckoned: ['date', 'series', 'seriesDay'],
  backup: {
    name: 'events',
    title: { zh: '日程', en: 'events' },
    merge: (stored, restored) => ({
      value: withRecords(withoutMadeSince(stored, restored), restored),
    }),
  },
});
