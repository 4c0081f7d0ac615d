import { withRecords } from '@/base/recordLists';
import { isTwice, partsRunInto, withoutOvertaken, withoutSingles } from './doubledDays';
import { type Event, normalizeEvent } from './event';
import { editedAlong, editedEvents, isMoved, isOnlyEnded, type SeriesEdit } from './eventEdit';
import type { Occurrence } from './recurrence';
import { type Rest, standingIn, withoutStandingIn } from './seriesParts';

/** The list of events after an edit. */
export interface EditedList {
  events: Event[];
  /** What the opened day belongs to now: its series, or a new single day. */
  changed?: Event;
  /** Where a later part of its series begins into which it would have run: the end stays as it was. */
  next?: Occurrence;
}

/**
 * @param rest when the series' other parts and single days end, too; null if they stay
 * @param mayRunOn whether it may run on beside later parts that are at other hours or on other days
 */
export function editedList(
  list: readonly Event[],
  edit: SeriesEdit,
  rest: Rest | null,
  mayRunOn: boolean,
): EditedList {
  const stored = list.find(({ id }) => id === edit.draft.id);
  if (!stored) {
    const edited = editedEvents(stored, edit);
    return { events: withRecords(list, edited), changed: edited[0] };
  }
  const along = list.map((event) => editedAlong(event, stored, edit));
  const events = rest ? withoutStandingIn(rest, stored, along) : along;
  // Looked up again, as it may have got days back.
  const series = events.find(({ id }) => id === stored.id);
  const edited = editedEvents(series, edit);
  // If only one day was meant, `changed` below is that day, and this is the series without it.
  const part = edited.find(({ id }) => id === stored.id);
  const ahead = part && !isMoved(edit) ? partsRunInto(part, stored, events) : [];
  const twice = ahead.find((later) => part && isTwice(part, later));
  const next = twice ?? (mayRunOn ? undefined : ahead[0]);
  const [changed, ...others] = edited.map((event) =>
    next && event === part ? normalizeEvent({ ...event, repeatUntil: stored.repeatUntil }) : event,
  );
  if (!changed) return { events };
  if (edit.reach !== 'later' || isOnlyEnded(edit))
    return { events: withRecords(events, [changed, ...others]), changed, next };
  const from = edit.opened.date;
  const moved = withoutSingles(changed, from, events);
  // A series that goes to a later day keeps all its days, so that none is missing when it is moved back.
  const isLater = edit.draft.date > from;
  const kept = isLater ? events : withoutOvertaken(events, moved, from);
  return { events: withRecords(kept, [moved, ...others]), changed: moved, next };
}

/** The parts and single days that would go on while their series rests, each on its first such day. */
export function leftStanding(list: readonly Event[], edit: SeriesEdit, rest: Rest): Occurrence[] {
  const series = list.find(({ id }) => id === edit.draft.id);
  if (!series) return [];
  const along = list.map((event) => editedAlong(event, series, edit));
  return standingIn(rest, series, along);
}
