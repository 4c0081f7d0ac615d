import { addDays, type DateText, dateText, daysBetween } from '@/base/dates';
import { withRecords } from '@/base/recordLists';
import { changeRecord, loadRecord } from '@/core/records';
import { app } from '@/core/state';
import { textsOf } from '@/core/texts';
import { ask, notify } from '@/platform/dialog';
import { AGENDA_DAYS } from '../agenda';
import { partRunInto, withoutLater, withoutOvertaken, withoutSingles } from '../doubledDays';
import type { Event } from '../event';
import {
  type EventEdit,
  editedAlong,
  editedEvents,
  isMoved,
  type Reach,
  restAfter,
} from '../eventEdit';
import { eventList } from '../eventList';
import { nextOccurrence, type Occurrence } from '../recurrence';
import { goesWith, type Rest, standingIn, withoutDay, withoutStandingIn } from '../seriesParts';
import { clearSentence } from './writing';

/** Each of these returns whether the store took the change. If it didn't, the user has been told. */

/** Stores what the form has changed; of a series, for the days that are meant. */
export async function saveEvent(edit: EventEdit, reach: Reach | null = null): Promise<boolean> {
  const today = dateText(app().now);
  const along = (series: Event, list: readonly Event[]) =>
    list.map((event) => editedAlong(event, series, edit, reach, today));
  const rest = restAfter(edit, reach, today);
  const endsOthers = rest !== null && (await mayEndOthers(edit, rest, along));
  let edited: Event[] = [];
  let next: Occurrence | undefined;
  const saved = await changeRecord(eventList, (list) => {
    const stored = list.find(({ id }) => id === edit.draft.id);
    let events = stored ? along(stored, list) : list;
    if (stored && endsOthers) events = withoutStandingIn(rest, stored, events);
    edited = editedEvents(stored, edit, reach, today).map((event) => {
      if (event.id !== stored?.id || isMoved(edit)) return event;
      next = partRunInto(event, stored, events);
      return next ? { ...event, repeatUntil: stored.repeatUntil } : event;
    });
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
  if (saved && next) {
    const { endStays, goesOn } = textsOf(TEXTS);
    notify(endStays, goesOn(next.event.title, next.date));
  }
  return saved;
}

/**
 * Who ends a series or lets it pause may not think of the days that were changed alone, nor of those that follow at
 * another hour.
 */
async function mayEndOthers(
  { opened: { id, title }, draft }: EventEdit,
  rest: Rest,
  along: (series: Event, list: readonly Event[]) => Event[],
): Promise<boolean> {
  const events = await loadRecord(eventList);
  const series = events.find((event) => event.id === id);
  const others = series ? standingIn(rest, series, along(series, events)) : [];
  if (others.length === 0) return false;
  const { othersEnd, othersPause, andAfter } = textsOf(TEXTS);
  const days = others
    .map(({ event, date }) => (nextOccurrence(event, addDays(date, 1)) ? andAfter(date) : date))
    .sort();
  return ask(
    rest.before
      ? othersPause(title, draft.date, days)
      : othersEnd(title, addDays(rest.from, -1), days),
  );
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
    othersPause: (title: string, next: DateText, days: string[]) => ({
      title: '单独改过的，也一起停吗？',
      message: `「${title}」到 ${next} 才继续，但你单独改过的还在这之前：${days.join('、')}。`,
      yes: '一起停',
      no: '保留',
    }),
    andAfter: (date: DateText) => `${date} 起的每一次`,
    endStays: '重复截止没有改',
    goesOn: (title: string, date: DateText) =>
      `从 ${date} 起是你单独改过的「${title}」。它到哪天为止，点开 ${date} 那一次再改。`,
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
    othersPause: (title: string, next: DateText, days: string[]) => ({
      title: 'Skip the ones you changed, too?',
      message: `“${title}” pauses until ${next}, but some that you changed separately come before: ${days.join(', ')}.`,
      yes: 'Skip them, too',
      no: 'Keep',
    }),
    andAfter: (date: DateText) => `${date} and all later ones`,
    endStays: 'The end stays as it was',
    goesOn: (title: string, date: DateText) =>
      `From ${date} on it is “${title}”, which you changed separately. To end that, open it on ${date}.`,
  },
};
