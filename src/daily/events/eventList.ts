import { storedRecord } from '@/platform/storedRecord';
import { cleanList, type Event } from './event';

/** The user's own events. */
export const eventList = storedRecord<Event[]>(
  'lanshu.events.v1',
  () => [],
  (json) => {
    const value = cleanList(json);
    return { value, whole: Array.isArray(json) && value.length === json.length };
  },
);
