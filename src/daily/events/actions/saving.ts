import { addDays, type DateText, dateText, daysBetween, type TimeText } from '@/base/dates';
import { monthDay } from '@/base/language/shortDate';
import type { TabKey } from '@/core/navigation';
import { changeRecord } from '@/core/records';
import { app } from '@/core/state';
import { textsOf } from '@/core/texts';
import { ask, notify } from '@/platform/dialog';
import { AGENDA_DAYS } from '../agenda';
import { isTwice } from '../doubledDays';
import { type EditedList, editedList, leftStanding } from '../editedList';
import type { Event } from '../event';
import { type EventEdit, isMoved, type Reach, restAfter, type SeriesEdit } from '../eventEdit';
import { eventList } from '../eventList';
import { nextOccurrence, type Occurrence } from '../recurrence';
import { goesWith, type Rest, withoutDay } from '../seriesParts';
import { setSavedLast } from './savedLast';
import { clearSentence } from './writing';

/** The page with the list of events. */
const EVENTS: TabKey = 'events';

/** Each of these returns whether the store took the change. If it didn't, the user knows. */

/** Stores what the form has changed; of a series, for the days that are meant. */
export async function saveEvent(edit: EventEdit, reach: Reach | null = null): Promise<boolean> {
  const meant: SeriesEdit = { ...edit, reach, today: dateText(app().now) };
  const rest = restAfter(meant);
  let left: Occurrence[] = [];
  let longer: EditedList = { events: [] };
  // Changes nothing, but finds what to ask; the user learns of a fault here as in the change itself.
  const isFound = await changeRecord(eventList, (list) => {
    if (rest) left = leftStanding(list, meant, rest);
    else if (!isMoved(edit)) longer = editedList(list, meant, null, false);
    return list;
  });
  if (!isFound) return false;
  const endsLeft = rest !== null && left.length > 0 && (await mayEnd(left, edit, rest));
  const mayRunOn = await askToRunOn(longer);
  // Who closes a question without an answer goes back to the form.
  if (endsLeft === null || mayRunOn === null) return false;
  let edited: EditedList = { events: [] };
  const saved = await changeRecord(eventList, (list) => {
    edited = editedList(list, meant, endsLeft ? rest : null, mayRunOn);
    return edited.events;
  });
  if (!saved) return false;
  const { changed, next } = edited;
  clearSentence(edit.draft.id);
  // An event that keeps its day stands where the user has just tapped it.
  const isNew = !edit.opened.createdAt;
  if (changed && (isNew || isMoved(edit))) {
    const isOverList = app().stack.at(-2)?.screen === EVENTS;
    if (isOverList) setSavedLast(changed.id);
    // The list tells of it at its top, which is out of sight for whoever tapped a row further down.
    if (!isOverList || !isNew) confirmIfLater(changed);
  }
  // The end stays as it was. Who has answered so knows, but may believe that the later part got the new one.
  if (changed && next && (isTwice(changed, next) || edit.draft.repeatUntil)) {
    const { endStays, goesOn } = textsOf(TEXTS);
    notify(endStays, goesOn(next.event.title, next.date));
  }
  return true;
}

/** Asks whether the parts and single days end as well: whoever ends or pauses a series may not think of them. */
function mayEnd(
  left: readonly Occurrence[],
  { opened: { title }, draft }: EventEdit,
  { from, before }: Rest,
): Promise<boolean | null> {
  const { andAfter, ended, paused, question } = textsOf(TEXTS);
  const days = left
    .map(({ event, date }) => (nextOccurrence(event, addDays(date, 1)) ? andAfter(date) : date))
    .sort();
  const message = before ? paused(title, draft.date, days) : ended(title, addDays(from, -1), days);
  return ask({ ...question, message }, null);
}

/**
 * Asks whether a part with a later end goes on beside the next one. A pill in the morning may go on beside one in the
 * evening; but whoever changes the end of a lesson may not think of its new hour.
 */
async function askToRunOn({ changed, next }: EditedList): Promise<boolean | null> {
  if (!changed?.repeatUntil || !next || isTwice(changed, next)) return false;
  const { alsoGoOn, alsoAtHour, goOn, endOn } = textsOf(TEXTS);
  const { title, start, repeatUntil } = changed;
  const { start: later } = next.event;
  const isAtHour = start && later && start !== later;
  const message = isAtHour ? alsoAtHour(next.date, later, start) : alsoGoOn(next.date);
  return ask({ title, message, yes: goOn, no: endOn(repeatUntil), harmless: true }, null);
}

/** Says where an event is that lies beyond the days with which the list begins. */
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

/** Leaves one occurrence out of a repeating event, which goes with its last one. */
export function skipOccurrence(id: string, date: DateText): Promise<boolean> {
  return changeRecord(eventList, (events) =>
    events.flatMap((event) => {
      if (event.id !== id) return event;
      const rest = withoutDay(event, date);
      return nextOccurrence(rest, rest.date) ? rest : [];
    }),
  );
}

const TEXTS = {
  zh: {
    saved: '已保存',
    later: (title: string, date: DateText, days: number) =>
      `「${title}」在 ${date}，还有 ${days} 天。日程列表的最后能找到它。`,
    question: { title: '单独改过的，也一起停吗？', yes: '一起停', no: '保留' },
    ended: (title: string, end: DateText, days: string[]) =>
      `「${title}」到 ${end} 为止，但你单独改过的还在后面：${days.join('、')}。`,
    paused: (title: string, next: DateText, days: string[]) =>
      `「${title}」到 ${next} 才继续，但你单独改过的还在这之前：${days.join('、')}。`,
    andAfter: (date: DateText) => `${date} 起的每一次`,
    alsoAtHour: (from: DateText, now: TimeText, before: TimeText) =>
      `从 ${monthDay('zh', from)} 起改到了 ${now}，${before} 的也继续吗？`,
    alsoGoOn: (from: DateText) => `从 ${monthDay('zh', from)} 起是你单独改过的，之前的也继续吗？`,
    goOn: '也继续',
    endOn: (end: DateText) => `到 ${monthDay('zh', end)} 为止`,
    endStays: '重复截止没有改',
    goesOn: (title: string, date: DateText) =>
      `从 ${date} 起是你单独改过的「${title}」。它到哪天为止，点开 ${date} 那一次再改。`,
  },
  en: {
    saved: 'Saved',
    later: (title: string, date: DateText, days: number) =>
      `“${title}” is on ${date}, in ${days} days. You’ll find it at the end of the list of events.`,
    question: { title: 'Stop the ones you changed, too?', yes: 'Stop them, too', no: 'Keep' },
    ended: (title: string, end: DateText, days: string[]) =>
      `“${title}” ends on ${end}, but some that you changed separately come later: ${days.join(', ')}.`,
    paused: (title: string, next: DateText, days: string[]) =>
      `“${title}” pauses until ${next}, but some that you changed separately come before: ${days.join(', ')}.`,
    andAfter: (date: DateText) => `${date} and all later ones`,
    alsoAtHour: (from: DateText, now: TimeText, before: TimeText) =>
      `From ${monthDay('en', from)} on it is at ${now}. Do those at ${before} go on, too?`,
    alsoGoOn: (from: DateText) =>
      `From ${monthDay('en', from)} on you changed it separately. Do the earlier ones go on, too?`,
    goOn: 'They go on, too',
    endOn: (end: DateText) => `End on ${monthDay('en', end)}`,
    endStays: 'The end stays as it was',
    goesOn: (title: string, date: DateText) =>
      `From ${date} on it is “${title}”, which you changed separately. To end that, open it on ${date}.`,
  },
};
