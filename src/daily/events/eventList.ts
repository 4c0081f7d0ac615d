import { withRecords } from '@/base/recordLists';
import { storedRecord } from '@/platform/storedRecord';
import { cleanList, type Event } from './event';

/** The user's own events. */
export const eventList = storedRecord<Event[]>({
  key: 'lanshu.events.v1',
  empty: () => [],
  restore: (json) => {
    const value = cleanList(json);
    return { value, whole: Array.isArray(json) && value.length === json.length };
  },
  backup: { name: 'events', title: { zh: '日程', en: 'events' }, merge: withRecords },
});
