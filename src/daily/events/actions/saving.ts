import { addDays, type DateText, dateText, daysBetween } from '@/base/dates';
import { withRecords } from '@/base/recordLists';
import { changeRecord } from '@/core/records';
import { app } from '@/core/state';
import { textsOf } from '@/core/texts';
import { notify } from '@/platform/dialog';
import { AGENDA_DAYS } from '../agenda';
import { withoutLater, withoutOvertaken } from '../doubledDays';
import type { Event } from '../event';
import { type EventEdit, editedAlong, editedEvents, isMoved, type Reach } from '../eventEdit';
import { eventList } from '../eventList';
import { nextOccurrence } from '../recurrence';
import { goesWith, withoutDay } from '../seriesParts';
import { clearSentence } from './writing';

/** Each of these returns whether the store took the change. If it didn't, the user has been told. */

/** Stores what the form has changed; of a series, for the days that are meant. */
export async function saveEvent(edit: EventEdit, reach: Reach | null = null): Promise<boolean> {
  const today = dateText(app().now);
  let edited: Event[] = [];
  const saved = await changeRecord(eventList, (list) => {
    const stored = list.find(({ id }) => id === edit.draft.id);
    let events = list;
    if (stored) events = list.map((event) => editedAlong(event, stored, edit, reach, today));
    edited = editedEvents(stored, edit, reach, today);
    const [moved, ...others] = edited;
    // A series that goes to a later day keeps all its days, so that none is missing when it is moved back.
    const staysWhole = reach !== 'later' || edit.draft.date > edit.opened.date;
    if (staysWhole || !stored || !moved) return withRecords(events, edited);
    edited = [withoutLater(moved, stored, events), ...others];
    return withRecords(withoutOvertaken(events, moved, edit.opened.date), edited);
  });
  if (saved) clearSentence(edit.draft.id);
  // Whoever leaves a stored event where it is has found it already.
  const isPlaced = !edit.opened.createdAt || isMoved(edit);
  if (saved && isPlaced && edited[0]) confirmIfLater(edited[0]);
  return saved;
}

/** The user comes back to the days right ahead, where such an event can't be seen. */
function confirmIfLater(event: Event): void {
  const today = dateText(app().now);
  const next = nextOccurrence(event, today)?.date;
  if (!next || next <= addDays(today, AGENDA_DAYS)) return;
  const { saved, later } = textsOf(TEXTS);
  notify(saved, later(event.title, next, daysBetween(today, next)));
}

/** Deletes an event, or a series with all that was made of its days. */
export function deleteEvent(deleted: Event): Promise<boolean> {
  return changeRecord(eventList, (events) => events.filter((event) => !goesWith(deleted, event)));
}

/** Leaves one occurrence out of a repeating event. */
export function skipOccurrence(id: string, date: DateText): Promise<boolean> {
  return changeRecord(eventList, (events) =>
    events.map((event) => (event.id === id ? withoutDay(event, date) : event)),
  );
}

const TEXTS = {
  zh: {
    saved: '已保存',
    later: (title: string, date: DateText, days: number) =>
      `「${title}」在 ${date}，还有 ${days} 天。日程列表的最后能找到它。`,
  },
  en: {
    saved: 'Saved',
    later: (title: string, date: DateText, days: number) =>
      `“${title}” is on ${date}, in ${days} days. You find it at the end of the list of events.`,
  },
};
