import { type DateText, dateText } from '@/base/dates';
import { newId } from '@/base/ids';
import { open } from '@/core/navigation';
import { heldOne } from '@/core/records';
import { app } from '@/core/state';
import { normalizeEvent, type RawEvent } from '@/daily/events/event';
import {
  draftFromEvent,
  type EventDraft,
  emptyEventDraft,
  newEventDraft,
  timesOfHour,
  usualRemind,
} from '@/daily/events/eventDraft';
import type { Offered } from '@/daily/events/eventEdit';
import { eventList } from '@/daily/events/eventList';
import { nextOccurrence } from '@/daily/events/recurrence';
import { newDayId } from '@/daily/events/seriesParts';
import type { EventFormAt } from './EventForm';
import { eventForm } from './screen';

/** Opens the form on a new event, on a chosen day, or in an hour (0 to 23) of it. */
export function openNewEvent(date?: DateText, hour?: number): void {
  const offered = offeredOn(date);
  const { opened, on } = offered;
  const draft =
    hour === undefined ? opened : { ...emptyEventDraft(opened.date), ...timesOfHour(hour) };
  // The calendar stands at today until a day is chosen.
  openDraft(draft, date && date !== on ? {} : offered);
}

/** Opens the form on a stored event, or on the day of a series that was tapped. */
export function openEvent(id: string, day: DateText): void {
  const event = heldOne(eventList, id);
  if (!event) return;
  const draft = draftFromEvent(event, event.repeat === 'none' ? event.date : day);
  openDraft({ ...draft, dayId: newDayId(event) });
}

/**
 * Opens the form on what quick entry made of a sentence; saving it adds a new event with this id. Leaving
 * it unchanged loses nothing: the sentence stays in its box.
 *
 * @param dayUnknown the sentence names no day, which the form says beside the one that it shows
 */
export function openQuickEvent(raw: RawEvent, id: string, dayUnknown = false): void {
  const draft = { ...draftFromRaw(raw), id };
  const { opened, on } = offeredOn(draft.date);
  const remind = usualRemind(draft, app().now);
  openDraft(draft, dayUnknown ? { dayUnknown, opened: { ...opened, remind }, on } : {});
}

/** What the app offers by itself: where a draft differs from it, somebody has chosen. */
function offeredOn(date?: DateText): Pick<Offered, 'opened' | 'on'> {
  const { now } = app();
  return { opened: newEventDraft(date, now), on: dateText(now) };
}

/** What is new has its id from here on, so that saving it again makes no second one. */
function openDraft(
  { id = newId('evt'), ...given }: EventDraft,
  more: Partial<EventFormAt> = {},
): void {
  const draft = { ...given, id };
  open(eventForm, { draft, opened: draft, ...more });
}

function draftFromRaw(raw: RawEvent): EventDraft {
  try {
    const event = normalizeEvent(raw);
    // A series may have begun years ago, on the last day that has all that it asks for.
    const next = nextOccurrence(event, event.date);
    const { id: _id, createdAt: _createdAt, ...draft } = draftFromEvent(event, next?.date);
    return draft;
  } catch {
    return { ...emptyEventDraft(dateText(app().now)), title: String(raw.title ?? '') };
  }
}
