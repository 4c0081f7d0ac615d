import type { DateText } from '@/base/dates';
import { withoutRecord, withRecord } from '@/base/recordLists';
import { changeRecord } from '@/core/records';
import { normalizeEvent } from '../event';
import type { EventDraft } from '../eventDraft';
import { eventList } from '../eventList';

/** Each of these returns whether the store took the change. If it didn't, the user has been told. */

export function saveEvent(draft: EventDraft): Promise<boolean> {
  const event = normalizeEvent(draft);
  return changeRecord(eventList, (events) => withRecord(events, event));
}

export function deleteEvent(id: string): Promise<boolean> {
  return changeRecord(eventList, (events) => withoutRecord(events, id));
}

/** Leaves one occurrence out of a repeating event. */
export function skipOccurrence(id: string, date: DateText): Promise<boolean> {
  return changeRecord(eventList, (events) =>
    events.map((event) =>
      event.id === id
        ? { ...event, exDates: [...new Set([...(event.exDates ?? []), date])].sort() }
        : event,
    ),
  );
}
