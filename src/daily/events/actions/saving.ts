import { addDays, type DateText, dateText, daysBetween } from '@/base/dates';
import { withRecords } from '@/base/recordLists';
import { changeRecord, loadRecord } from '@/core/records';
import { app } from '@/core/state';
import { textsOf } from '@/core/texts';
import { ask, notify } from '@/platform/dialog';
import { AGENDA_DAYS } from '../agenda';
import { withoutLater, withoutOvertaken, withoutSingles } from '../doubledDays';
import type { Event } from '../event';
import type { EventDraft } from '../eventDraft';
import {
  type EventEdit,
  earlierEnd,
  editedAlong,
  editedEvents,
  isMoved,
  type Reach,
} from '../eventEdit';
import { eventList } from '../eventList';
import { nextOccurrence } from '../recurrence';
import { goesWith, othersAfter, withOthersEnded, withoutDay } from '../seriesParts';
import { clearSentence } from './writing';

/** Each of these returns whether the store took the change. If it didn't, the user has been told. */

/** Stores what the form has changed; of a series, for the days that are meant. */
export async function saveEvent(edit: EventEdit, reach: Reach | null = null): Promise<boolean> {
  const today = dateText(app().now);
  const end = earlierEnd(edit, reach, today);
  const endsOthers = end !== null && (await mayEndOthers(edit.opened, end));
  let edited: Event[] = [];
  const saved = await changeRecord(eventList, (list) => {
    const stored = list.find(({ id }) => id === edit.draft.id);
    let events = list;
    if (stored) events = list.map((event) => editedAlong(event, stored, edit, reach, today));
    if (stored && endsOthers) events = withOthersEnded(end, stored, events);
    edited = editedEvents(stored, edit, reach, today);
    const [changed, ...others] = edited;
    if (reach !== 'later' || !stored || !changed) return withRecords(events, edited);
    const from = edit.opened.date;
    const moved = withoutSingles(changed, from, events);
    edited = [moved, ...others];
    // A series that goes to a later day keeps all its days, so that none is missing when it is moved back.
    if (edit.draft.date > from) return withRecords(events, edited);
    edited = [withoutLater(moved, stored, events), ...others];
    return withRecords(withoutOvertaken(events, moved, from), edited);
  });
  if (saved) clearSentence(edit.draft.id);
  // Whoever leaves a stored event where it is has found it already.
  const isPlaced = !edit.opened.createdAt || isMoved(edit);
  if (saved && isPlaced && edited[0]) confirmIfLater(edited[0]);
  return saved;
}

/** Who ends a series may not think of the days that were moved, nor of those that follow at another hour. */
async function mayEndOthers({ id, title }: EventDraft, end: DateText): Promise<boolean> {
  const events = await loadRecord(eventList);
  const series = events.find((event) => event.id === id);
  const others = series ? othersAfter(end, series, events) : [];
  if (others.length === 0) return false;
  const { othersEnd, andAfter } = textsOf(TEXTS);
  const days = others.map(({ event, date }) =>
    nextOccurrence(event, addDays(date, 1)) ? andAfter(date) : date,
  );
  return ask(othersEnd(title, end, days.sort()));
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
    othersEnd: (title: string, end: DateText, days: string[]) => ({
      title: '单独改过的，也一起结束吗？',
      message: `「${title}」到 ${end} 为止，但你单独改过的还在后面：${days.join('、')}。`,
      yes: '一起结束',
      no: '保留',
    }),
    andAfter: (date: DateText) => `${date} 起的每一次`,
  },
  en: {
    saved: 'Saved',
    later: (title: string, date: DateText, days: number) =>
      `“${title}” is on ${date}, in ${days} days. You find it at the end of the list of events.`,
    othersEnd: (title: string, end: DateText, days: string[]) => ({
      title: 'End the ones you changed, too?',
      message: `“${title}” ends on ${end}, but some that you changed separately come later: ${days.join(', ')}.`,
      yes: 'End them, too',
      no: 'Keep',
    }),
    andAfter: (date: DateText) => `${date} and all later ones`,
  },
};
