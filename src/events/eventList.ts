import { storedRecord } from '@/platform/storedRecord';
import { cleanList, type Event } from './event';

export const EVENTS_STORAGE_KEY = 'lanshu.events.v1';

const stored = storedRecord<Event[]>(
  EVENTS_STORAGE_KEY,
  () => [],
  (json) => {
    const value = cleanList(json);
    return { value, whole: Array.isArray(json) && value.length === json.length };
  },
);

export const loadEvents = stored.load;
export const saveEvents = stored.save;
/** True while the store has not given what it holds; nothing can be saved then. */
export const eventsUnread = stored.isUnread;
