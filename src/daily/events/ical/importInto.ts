import { type Event, normalizeEvent } from '../event';

/** Ends the id of a series that stands for one of several days a week. */
const DAY_OF_SERIES = /_(?:MO|TU|WE|TH|FR|SA|SU)$/;

/**
 * The list with the events of a calendar file. An event that is there already follows the file, but
 * keeps what the user has added to it and the file says nothing of.
 *
 * @param cancelled the ids of the events that the file calls off, which go
 */
export function importInto(
  list: readonly Event[],
  events: readonly Event[],
  cancelled: readonly string[] = [],
): Event[] {
  const found = new Map(events.map((event) => [event.id, event]));
  const known = new Set(list.map(({ id }) => id));
  const gone = new Set([...found.keys(), ...cancelled]);
  const stays = list.flatMap((event) => {
    const update = found.get(event.id);
    if (update) return withOwn(update, event);
    // The file has called it off, or its series no longer has this day of the week.
    return gone.has(event.id.replace(DAY_OF_SERIES, '')) ? [] : event;
  });
  return [...stays, ...events.filter(({ id }) => !known.has(id))];
}

function withOwn(update: Event, event: Event): Event {
  const { remind, remindMore } = update.remind === null ? event : update;
  return normalizeEvent({
    ...update,
    remind,
    remindMore,
    category: update.category ?? event.category,
    location: update.location ?? event.location,
    note: update.note ?? event.note,
    exDates: [...(update.exDates ?? []), ...(event.exDates ?? [])],
    createdAt: event.createdAt,
  });
}
