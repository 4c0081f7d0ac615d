import { withoutDoubled } from '../doubledDays';
import { type Event, FOREIGN, normalizeEvent } from '../event';
import { nextOccurrence } from '../recurrence';
import { partFrom, seriesOf } from '../seriesParts';

/** What a calendar file says of events. */
export interface FileEvents {
  events: readonly Event[];
  /** The ids of the events that it calls off. */
  cancelled: readonly string[];
  /** This app has written the events, and any of them may have been changed since. */
  isExport: boolean;
  /** The file ends too early, and may have had more events. */
  breaksOff: boolean;
}

/** Events that are there already, as a file would touch them. */
interface Touched {
  deleted: Event[];
  changed: Event[];
}

/** Ends the id of a series that stands for one of several days a week. */
const DAY_OF_SERIES = /_(?:MO|TU|WE|TH|FR|SA|SU)$/;

/**
 * The list with the events of a calendar file, without those that it calls off. An event that is there already
 * follows the file, but keeps what the user has added to it and the file says nothing of.
 */
export function importInto(list: readonly Event[], file: FileEvents): Event[] {
  const { events } = file;
  const found = new Map(events.map((event) => [event.id, event]));
  const known = new Set(list.map(({ id }) => id));
  const gone = goneIn(file);
  const moved = new Set(
    list
      .filter((event) => isNamed({ id: seriesOf(event) }, gone) && wasMoved(event, found))
      .map(seriesOf),
  );
  const stays = list.flatMap((event) => {
    const update = found.get(event.id);
    // The days that a moved series leaves out are none of the file's.
    if (update) return withOwn(update, moved.has(event.id) ? { ...event, exDates: [] } : event);
    // The file has called it off, or its series no longer has this day of the week.
    if (isNamed(event, gone)) return [];
    // All days of its series are back where the file has them.
    return moved.has(seriesOf(event)) ? [] : event;
  });
  const all = [...stays, ...events.filter(({ id }) => !known.has(id))];
  return withoutDoubled(
    all,
    all.filter(({ id }) => found.has(id)),
  );
}

/** What a file would delete and change of the user's own events. */
export function touchedOwn(list: readonly Event[], file: FileEvents): Touched {
  const own = ownOf(list, file);
  const found = new Map(file.events.map((event) => [event.id, event]));
  const gone = goneIn(file);
  return {
    deleted: own.filter((event) => !found.has(event.id) && isNamed(event, gone)),
    changed: own.filter((event) => {
      const update = found.get(event.id);
      return update && JSON.stringify(withOwn(update, event)) !== JSON.stringify(event);
    }),
  };
}

/** The events that a file calls off. */
export function calledOff(
  list: readonly Event[],
  { cancelled }: Pick<FileEvents, 'cancelled'>,
): Event[] {
  const gone = new Set(cancelled);
  return list.filter((event) => isNamed(event, gone));
}

/**
 * The events from other calendars that look otherwise after the import. Nothing tells whether the file has changed
 * since the last time, or the user has corrected them here.
 */
export function putBack(list: readonly Event[], { events, isExport }: FileEvents): Event[] {
  const found = new Map(events.map((event) => [event.id, event]));
  return list.filter((event) => {
    const update = found.get(event.id);
    if (!update || isExport || !event.id.startsWith(FOREIGN)) return false;
    // A timetable may leave out the weeks that are over, each time it is written.
    const seen = (each: Event) => JSON.stringify(partFrom(each, update.date));
    return seen(withOwn(update, event)) !== seen(event);
  });
}

/** A file without what it says of the user's own events. */
export function sparingOwn(list: readonly Event[], file: FileEvents): FileEvents {
  const own = new Set(ownOf(list, file).flatMap(({ id }) => [id, id.replace(DAY_OF_SERIES, '')]));
  return {
    ...file,
    events: file.events.filter((event) => !isNamed(event, own)),
    cancelled: file.cancelled.filter((id) => !own.has(id)),
  };
}

/** What a file changes only with the user's leave: events that were entered here; with an export, all. */
const ownOf = (list: readonly Event[], { isExport }: FileEvents): readonly Event[] =>
  list.filter(({ id }) => isExport || !id.startsWith(FOREIGN));

/** The ids of events that go unless the file has them, too. An export may have had the other days of a series further on. */
const goneIn = ({ events, cancelled, isExport, breaksOff }: FileEvents): ReadonlySet<string> =>
  new Set([...(isExport && breaksOff ? [] : events.map(({ id }) => id)), ...cancelled]);

/** Whether its id is among some, or that of the series of which it stands for one day a week. */
const isNamed = ({ id }: Pick<Event, 'id'>, ids: ReadonlySet<string>): boolean =>
  ids.has(id) || ids.has(id.replace(DAY_OF_SERIES, ''));

/** Whether a series from another calendar was moved here, or this is a part that was cut from it for that. */
function wasMoved(event: Event, found: ReadonlyMap<string, Event>): boolean {
  if (event.repeat === 'none' || !seriesOf(event).startsWith(FOREIGN)) return false;
  const update = found.get(event.id);
  if (!update) return event.series !== undefined;
  const fallsOn = (series: Event, { date }: Event) =>
    nextOccurrence({ ...series, exDates: [], repeatUntil: '' }, date)?.date === date;
  return !fallsOn(event, update) && !fallsOn(update, event);
}

/** The event as the file has it. What the file leaves out stays, but for the times and the repeat. */
function withOwn(update: Event, event: Event): Event {
  const { start, end, repeatUntil, interval, nth, ...own } = event;
  const { remind, remindMore } = update.remind === null ? event : update;
  return normalizeEvent({
    ...own,
    ...update,
    remind,
    remindMore,
    exDates: [...(update.exDates ?? []), ...(event.exDates ?? [])],
    createdAt: event.createdAt,
  });
}
