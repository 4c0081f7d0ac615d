import { givesUp, go, leave } from '@/app/navigation';
import { root, setRoot } from '@/app/state';
import { saved, updateEvents, withRecord } from '@/app/stored';
import { type DateText, pad2 } from '@/dates';
import { todayOf } from '@/shell/derived';
import { type Event, normalizeEvent, type RawEvent } from './event';
import { draftFromEvent, type EventDraft, emptyEventDraft, rawFromDraft } from './eventDraft';

interface NewEvent {
  date?: DateText;
  /** 0 to 23: the new event fills this hour. */
  hour?: number;
}

/** Opens the form on a new event. */
export function openNewEvent({ date = todayOf(root()), hour }: NewEvent = {}): void {
  const draft = emptyEventDraft(date);
  openForm(hour === undefined ? draft : { ...draft, ...timesOfHour(hour) });
}

/** Opens the form on a stored event, at the occurrence that was tapped. */
export function openEvent(event: Event, occurrenceDate: DateText | null = null): void {
  openForm(draftFromEvent(event), occurrenceDate);
}

/** Opens the form on what quick entry made of a sentence; saving it adds a new event. */
export function openQuickEvent(raw: RawEvent): void {
  try {
    const { id: _id, createdAt: _createdAt, ...draft } = draftFromEvent(normalizeEvent(raw));
    openForm(draft);
  } catch {
    openForm({ ...emptyEventDraft(todayOf(root())), title: String(raw.title ?? '') });
  }
  // The user has written the sentence: leaving the form asks before it is lost.
  setRoot({ unsavedForm: 'eventForm' });
}

export function editEventDraft(eventDraft: EventDraft): void {
  setRoot({ eventDraft, unsavedForm: 'eventForm' });
}

/** Stores the event of the form, then leaves the form; when storing fails, the form stays. */
export async function saveEventDraft(): Promise<void> {
  const event = normalizeEvent(rawFromDraft(root().eventDraft));
  // From here on the draft is this event: saving again after a failure makes no second one.
  setRoot(({ eventDraft }) => ({
    eventDraft: { ...eventDraft, id: event.id, createdAt: event.createdAt },
  }));
  if (await saved(updateEvents((events) => withRecord(events, event)))) leave('eventForm');
}

export async function deleteEvent(id: string): Promise<void> {
  const change = updateEvents((events) => events.filter((event) => event.id !== id));
  if (await saved(change)) leave('eventForm');
}

/** Leaves one occurrence out of a repeating event. */
export async function skipOccurrence(id: string, date: DateText): Promise<void> {
  if (root().unsavedForm && !(await givesUp())) return;
  const change = updateEvents((events) =>
    events.map((event) =>
      event.id === id
        ? { ...event, exDates: [...new Set([...(event.exDates ?? []), date])].sort() }
        : event,
    ),
  );
  if (await saved(change)) leave('eventForm');
}

function openForm(eventDraft: EventDraft, occurrenceDate: DateText | null = null): void {
  setRoot({ eventDraft, occurrenceDate });
  go('eventForm');
}

/** Hour 9 is 09:00 to 10:00; the last hour of the day ends at 23:59. */
function timesOfHour(hour: number): Pick<EventDraft, 'start' | 'end'> {
  return {
    start: `${pad2(hour)}:00`,
    end: hour >= 23 ? '23:59' : `${pad2(hour + 1)}:00`,
  };
}
