import { addDays, type DateText, dateOf, dateText, daysBetween } from '@/base/dates';
import { type Edit, withEdit } from '@/base/edits';
import { withoutOvertaken } from './doubledDays';
import { type Event, normalizeEvent } from './event';
import { draftFromEvent, type EventDraft, newEventDraft, setDate, usualRemind } from './eventDraft';
import { nextOccurrence } from './recurrence';
import {
  exDatesMoved,
  goesWith,
  IN_EACH_WEEK,
  isForeign,
  isJourney,
  newDayId,
  newPartId,
  partBefore,
  partFrom,
  type Rest,
  seriesOf,
  withoutDay,
} from './seriesParts';

/** What the event form has changed. A series is opened on one of its days. */
export type EventEdit = Edit<EventDraft>;

/** An edit with the days of the series for which it is meant. */
export interface SeriesEdit extends EventEdit {
  /** Null where nobody was asked. */
  reach: Reach | null;
  today: DateText;
}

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
 * Which days of a series are meant: the one that was opened, the later ones as well, or each. What has been can't be
 * moved: from a day that is over, the later ones begin today.
 */
export type Reach = 'one' | 'later' | 'all';

const TOGETHER = [
  ['allDay', 'start', 'end'],
  ['repeat', 'interval', 'nth'],
  ['remind', 'remindMore'],
] as const;

/** Whether the day, the time or the repeat was changed: that can't be meant for the past of a series. */
export function isMoved({ opened, draft }: EventEdit): boolean {
  return daysOf(draft) !== daysOf(opened) || timesOf(draft) !== timesOf(opened);
}

/** Whether an event was put on a day that is over: in December, one sets a day of January and forgets the year. */
export function isPutInPast({ opened, draft }: EventEdit, today: DateText): boolean {
  const isPast = draft.date !== opened.date && draft.date < today;
  // One that lasts for days may still go on. It needs a title to be looked at, and may have none yet.
  return isPast && opened.repeat === 'none' && !nextOccurrence({ ...draft, title: '-' }, today);
}

/**
 * The answers to the question which days of a series are meant; none if nobody has to be asked, because the
 * whole series is.
 */
export function reachesOf(
  series: Event,
  edit: EventEdit,
  events: readonly Event[],
  today: DateText,
): Reach[] {
  const { date: day } = edit.opened;
  const { repeatUntil, dayId } = edit.draft;
  // Where the page has closed while this day was saved, its form is back.
  if (events.some(({ id }) => id === dayId)) return ['one'];
  const goesOn = (date: DateText) => nextOccurrence({ ...series, repeatUntil }, date) !== null;
  if (isMoved(edit)) {
    // A series that is over has no days left that could change with this one.
    if (day < today && !goesOn(today)) return ['one'];
    if (hasNewRepeat(edit)) return ['later'];
    return isMovable(edit) ? ['one', 'later'] : ['one'];
  }
  // The next import of its file would bring the words of the other days back.
  if (!isReworded(edit) || isForeign(series) || isJourney(series) || !goesOn(day)) return [];
  const along = (reach: Reach) =>
    events.filter((event) => editedAlong(event, series, { ...edit, reach, today }) !== event)
      .length;
  const isFirst = nextOccurrence(series, series.date)?.date === day;
  const hasLater = goesOn(addDays(day, 1)) || along('later') > 0;
  const hasOthers = !isFirst || along('all') > along('later');
  if (!hasLater) return hasOthers ? ['one', 'all'] : [];
  return hasOthers ? ['one', 'later', 'all'] : ['one', 'later'];
}

/** Whether a series was ended on the opened day, and nothing else: that stays its last day, and it may go on again. */
export function isOnlyEnded({ opened, draft, reach }: SeriesEdit): boolean {
  const { repeat, interval, nth } = opened;
  const goingOn = { opened, draft: { ...draft, repeat, interval, nth } };
  const isEnded = reach === 'later' && draft.repeat === 'none';
  return isEnded && !isMoved(goingOn) && !isReworded(goingOn);
}

/** When a series rests after an edit: after an earlier end, or in a break. An end that only moved along is none. */
export function restAfter(edit: SeriesEdit): Rest | null {
  const { opened, draft, reach, today } = edit;
  if (opened.repeat === 'none' || (reach === 'one' && isMoved(edit))) return null;
  // What has been stays, whatever day it was opened on.
  const from = (date: DateText) => (date < today ? today : addDays(date, 1));
  if (draft.repeat === 'none') return { from: from(draft.date) };
  const { repeatUntil: end } = draft;
  const { repeatUntil: usual } = setDate(opened, draft.date);
  if (end && (!usual || end < usual)) return { from: addDays(end, 1) };
  const isBreak = reach === 'later' && daysBetween(opened.date, draft.date) >= 7;
  return isBreak ? { from: from(opened.date), before: draft.date } : null;
}

/**
 * The events that an edit makes of the one that is stored by now, the changed one first. Throws an
 * EventError if there can't be such an event.
 */
export function editedEvents(stored: Event | undefined, edit: SeriesEdit): Event[] {
  const { opened, draft, reach } = edit;
  // A series that quick entry proposes can have begun years ago.
  const event = stored ?? (opened.since && normalizeEvent({ ...opened, date: opened.since }));
  if (!event) return [normalizeEvent(draft)];
  const isSeries = event.repeat !== 'none';
  const day = isSeries ? opened.date : event.date;
  const edited = withEdit(draftFromEvent(event, day), edit, TOGETHER);
  if (!isSeries) return [normalizeEvent(edited)];
  if (reach === 'all' || (!reach && !isMoved(edit))) {
    return [normalizeEvent({ ...edited, date: event.date })];
  }
  if (!stored || !reach) return [goneOn(event, day, edited)];
  // If no other day is left, it is no series any more.
  if (isOnlyEnded(edit) && (day < edit.today || partBefore(event, day))) {
    const { date, repeat, interval, nth } = event;
    const repeatUntil = day < edit.today ? addDays(edit.today, -1) : day;
    return [normalizeEvent({ ...edited, date, repeat, interval, nth, repeatUntil })];
  }
  if (reach !== 'one') return splitOn(event, day, edited, firstMeant(edit));
  // The end has only moved along with this day: the series keeps its own.
  const { repeatUntil } = isMoved(edit) ? event : edited;
  const single = singleDay(event, day, { ...edited, id: draft.dayId ?? newDayId(event) });
  return [single, withoutDay({ ...event, repeatUntil }, day)];
}

/**
 * A part or single day of a series after an edit that is meant for it, too. What it has of its own, such as
 * another title or hour, it keeps.
 */
export function editedAlong(event: Event, series: Event, edit: SeriesEdit): Event {
  if (event.id === series.id || !goesWith(series, event)) return event;
  const { opened, draft, reach } = edit;
  const { date, seriesDay = '', repeatUntil, allDay, start, end } = event;
  const own = draftFromEvent(event);
  const hasSameHours = timesOf(own) === timesOf(opened);
  const isLater = seriesDay >= firstMeant(edit) && seriesDay <= (series.repeatUntil ?? seriesDay);
  // A reminder, for which nobody is asked, is meant for all that are at the same hours.
  const isMeant =
    reach === 'all' || (reach === 'later' && isLater) || (reach === null && hasSameHours);
  if (!isMeant) return event;
  // A single day that the user has moved stays there. One that was only reworded moves with its series, or stays if
  // that pauses then.
  const place = date === seriesDay && hasSameHours && placeOf(date, series, edit);
  const when = place ? { date: place, seriesDay: place } : { date, allDay, start, end };
  const edited = withEdit(draft, { opened, draft: own }, TOGETHER);
  const along = normalizeEvent({ ...edited, series: event.series, repeatUntil, ...when });
  return JSON.stringify(along) === JSON.stringify(event) ? event : along;
}

/** One day of a series as a single day. */
function singleDay(series: Event, day: DateText, edited: EventDraft): Event {
  const { createdAt: _createdAt, ...single } = edited;
  return normalizeEvent({
    ...single,
    repeat: 'none',
    interval: 1,
    series: seriesOf(series),
    seriesDay: day,
  });
}

/** Cuts a series that was edited on one of its days; the edit is meant from this or a later day on. */
function splitOn(series: Event, day: DateText, edited: EventDraft, from: DateText): Event[] {
  const before = partBefore(series, from);
  const changed = goneOn(series, day, edited);
  const after = from > day ? partFrom(changed, from) : changed;
  // What is still to come keeps the id: a countdown to the series goes on with it.
  if (!after) return [before ?? series];
  if (!before) return [after];
  const old = normalizeEvent({ ...before, id: newPartId(series), series: seriesOf(series) });
  return [after, ...withoutOvertaken([old], after, day)];
}

/** The series from one of its days on, as it was edited. */
function goneOn(series: Event, day: DateText, edited: EventDraft): Event {
  const left = partFrom(series, day);
  if (left && daysOf(edited) === daysOf(draftFromEvent(series, day))) {
    return normalizeEvent({ ...edited, date: left.date, exDates: left.exDates });
  }
  const moved = normalizeEvent({ ...edited, exDates: [] });
  return normalizeEvent({ ...moved, exDates: exDatesMoved(series, day, moved) });
}

/** The first day for which an edit can be meant if the later ones are. */
function firstMeant(edit: SeriesEdit): DateText {
  const { opened, today } = edit;
  return isMoved(edit) && opened.date < today ? today : opened.date;
}

/** Where a day comes to stand that moves with its series, if anywhere. */
function placeOf(
  date: DateText,
  series: Event,
  { opened, draft }: EventEdit,
): DateText | undefined {
  if (draft.date === opened.date) return date;
  const moved = normalizeEvent({ ...draft, exDates: [] });
  return exDatesMoved({ ...series, exDates: [date] }, opened.date, moved)[0];
}

/**
 * Whether a series goes along when one of its days is moved. What comes on the last of each month stays there; what comes
 * on workdays and is put on a Sunday goes on from the Monday after it, where it may stand already.
 */
function isMovable({ opened, draft }: EventEdit): boolean {
  const { date } = normalizeEvent({ ...draft, repeatUntil: '' });
  return date === draft.date || (IN_EACH_WEEK.includes(draft.repeat) && date !== opened.date);
}

/** Whether another repeat was chosen, which a single day can't have. With another date, `nth` changes by itself. */
function hasNewRepeat({ opened, draft }: EventEdit): boolean {
  const { date, nth } = draft;
  const before = date === opened.date ? opened : { ...opened, date, nth };
  return draft.repeat !== 'none' && daysOf(draft) !== daysOf(before);
}

function isReworded({ opened, draft }: EventEdit): boolean {
  const wordsOf = ({ title, location, note }: EventDraft) =>
    [title, location, note].map((text) => text.trim()).join('\0');
  return wordsOf(draft) !== wordsOf(opened);
}

function daysOf({ date, repeat, interval, nth }: EventDraft): string {
  return [date, repeat, interval, nth].join();
}

function timesOf({ allDay, start, end }: EventDraft): string {
  return allDay ? '' : [start, end].join();
}
