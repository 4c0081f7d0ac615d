import { type DateText, dateOf, dateText } from '@/base/dates';
import { type Edit, withEdit } from '@/base/edits';
import { newId } from '@/base/ids';
import { withoutOvertaken } from './doubledDays';
import { type Event, normalizeEvent } from './event';
import { draftFromEvent, type EventDraft, newEventDraft, setDate, usualRemind } from './eventDraft';
import { exDatesMoved, partBefore, partFrom, seriesOf, withoutDay } from './seriesParts';

/** What the event form has changed. A series is opened on one of its days. */
export type EventEdit = Edit<EventDraft>;

/** A new event for which nobody has chosen a day. */
export interface Offered extends EventEdit {
  /** The day on which it was offered. */
  on: DateText;
}

/**
 * The form of a new event may be left open overnight. Once what it holds is over, the day, the time and the
 * reminder are offered anew, as far as nobody has touched them.
 */
export function offeredAnew(offered: Offered, now: Date): Offered {
  const { draft } = offered;
  const today = dateText(now);
  if (offered.on === today || dateOf(draft.date, draft.start) > now) return offered;
  const opened = newEventDraft(undefined, now);
  const { date, ...edited } = withEdit(opened, offered, TOGETHER);
  const moved = setDate({ ...edited, date: draft.date }, date);
  const isUsual = draft.remind === offered.opened.remind;
  const remind = isUsual ? usualRemind(moved, now) : moved.remind;
  return { ...offered, on: today, opened: { ...opened, remind }, draft: { ...moved, remind } };
}

/**
 * Which days of a series are meant: the one that was opened, or the later ones as well. What has been
 * stays: from a day that is over, the later ones begin today.
 */
export type Reach = 'one' | 'later';

const TOGETHER = [
  ['allDay', 'start', 'end'],
  ['repeat', 'interval', 'nth'],
  ['remind', 'remindMore'],
] as const;

/** Whether the day, the time or the repeat was changed: that can't be meant for the past of a series. */
export function isMoved({ opened, draft }: EventEdit): boolean {
  return daysOf(draft) !== daysOf(opened) || timesOf(draft) !== timesOf(opened);
}

/**
 * The events that an edit makes of the one that is stored by now, the changed one first. Throws an
 * EventError if there can't be such an event.
 *
 * @param reach null where nobody was asked, because there was no series yet
 */
export function editedEvents(
  stored: Event | undefined,
  edit: EventEdit,
  reach: Reach | null,
  today: DateText,
): Event[] {
  const { opened, draft } = edit;
  // A series that is only proposed can have begun years ago, too.
  const event = stored ?? (opened.since && normalizeEvent({ ...opened, date: opened.since }));
  if (!event) return [normalizeEvent(draft)];
  const isSeries = event.repeat !== 'none';
  const day = isSeries ? opened.date : event.date;
  const edited = withEdit(draftFromEvent(event, day), edit, TOGETHER);
  if (!isSeries) return [normalizeEvent(edited)];
  if (!isMoved(edit)) return [normalizeEvent({ ...edited, date: event.date })];
  if (!stored || !reach) return [goneOn(event, day, edited)];
  return reach === 'one'
    ? [aloneOn(event, day, edited), withoutDay(event, day)]
    : splitOn(event, day, edited, today);
}

/** One day of a series as an event of its own. */
function aloneOn(series: Event, day: DateText, edited: EventDraft): Event {
  const { id: _id, createdAt: _createdAt, ...single } = edited;
  return normalizeEvent({
    ...single,
    repeat: 'none',
    interval: 1,
    series: seriesOf(series),
    seriesDay: day,
  });
}

function splitOn(series: Event, day: DateText, edited: EventDraft, today: DateText): Event[] {
  const isOver = day < today;
  const before = partBefore(series, isOver ? today : day);
  const changed = goneOn(series, day, edited);
  const after = isOver ? partFrom(changed, today) : changed;
  // What is still to come keeps the id: a countdown to the series goes on with it.
  if (!after) return [before ?? series];
  if (!before) return [after];
  const old = normalizeEvent({ ...before, id: newId('evt'), series: seriesOf(series) });
  return [after, ...withoutOvertaken([old], after, day)];
}

/** The series from one of its days on, as it was edited. */
function goneOn(series: Event, day: DateText, edited: EventDraft): Event {
  const rest = partFrom(series, day);
  if (rest && daysOf(edited) === daysOf(draftFromEvent(series, day))) {
    return normalizeEvent({ ...edited, date: rest.date, exDates: rest.exDates });
  }
  const moved = normalizeEvent({ ...edited, exDates: [] });
  return normalizeEvent({ ...moved, exDates: exDatesMoved(series, day, moved) });
}

function daysOf({ date, repeat, interval, nth }: EventDraft): string {
  return [date, repeat, interval, nth].join();
}

function timesOf({ allDay, start, end }: EventDraft): string {
  return allDay ? '' : [start, end].join();
}
