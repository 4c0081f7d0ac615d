import type { DateText } from '@/base/dates';
import { onceForEach } from '@/base/once';
import { groupedBy } from '@/base/recordLists';
import { withoutDoubled } from '../doubledDays';
import { type Event, FOREIGN, normalizeEvent } from '../event';
import { isOn } from '../recurrence';
import { partFrom, seriesOf } from '../seriesParts';
import { compact } from './calendarFile';

export interface FileEvents {
  events: readonly Event[];
  /** The ids of the events that it calls off. */
  cancelled: readonly string[];
  /** Days that it has changed of series which it lacks itself, as a mail about a single meeting does. */
  loneDays: readonly ChangedDay[];
  /** This app has written the events, and any of them may have been changed since. */
  isExport: boolean;
  /** The file ends too early, and may have had more events. */
  breaksOff: boolean;
}

/** A day of a series that was called off or has another event in its place. */
export interface ChangedDay {
  /** The id of that event, also if there is none. */
  id: string;
  /** The id of the series. */
  series: string;
  seriesDay: DateText;
}

/** Events that are there already, as a file would touch them. */
interface Touched {
  deleted: Event[];
  changed: Event[];
}

/** Ends the id of a series that stands for one of several days a week. */
const DAY_OF_SERIES = /_(?:MO|TU|WE|TH|FR|SA|SU)$/;

/** The id that a series has in the file, also if it is on several days a week and thus several events. */
const plain = (id: string): string => id.replace(DAY_OF_SERIES, '');

/**
 * The list with the events of a calendar file, without those that it calls off. An event that is there already
 * follows the file, but keeps what the user has added to it and the file says nothing of.
 */
export function importInto(stored: readonly Event[], file: FileEvents): Event[] {
  const together = groupedBy(stored, wholeId);
  // An export has each day as the user has left it.
  const events = file.isExport
    ? file.events
    : file.events.map((event) => inSeries(event, together.get(wholeId(event))));
  const loneDays = groupedBy(file.loneDays, wholeId);
  const list = stored.flatMap((event) => withoutChanged(event, loneDays.get(wholeId(event))));
  const found = new Map(events.map((event) => [event.id, event]));
  const known = new Set(list.map(({ id }) => id));
  const gone = goneIn(file);
  const off = new Set(calledOff(list, file));
  // Parts that the user cut from an imported series: the file has it whole, so their days would come twice.
  // An export of this app has the parts, too.
  const parts = file.isExport ? [] : list.filter((event) => isForeignPart(event, gone));
  // Of the single days of its series, those that the file doesn't have itself.
  const isOnlyHere = (event: Event): event is Event & ChangedDay =>
    isSingleDay(event) && !found.has(event.id) && isOfForeign(event, gone);
  const wholes = groupedBy(list.filter(isWhole), wholeId);
  const inFile = groupedBy(events.filter(isWhole), wholeId);
  const singles = new Map<Event, Event | null>(
    list.filter(isOnlyHere).map((day) => {
      const id = wholeId(day);
      return [day, file.isExport ? day : dayIn(day, wholes.get(id), inFile.get(id))];
    }),
  );
  const ended = groupedBy(
    list.filter((event) => singles.get(event) === null),
    ({ series }) => series,
  );
  const stays = list.flatMap((event) => {
    const update = found.get(event.id);
    if (update) {
      const isOwn = ({ series }: Event) => series === event.id;
      // A day for which a single one stood is no longer left out once that has ended.
      const back = new Set(ended.get(event.id)?.map(({ seriesDay }) => seriesDay));
      const left = [event, ...parts.filter(isOwn)].flatMap(({ exDates = [] }) => exDates);
      // What the user has added to a part goes to the whole series, unless that has something there.
      const { note, location, category } = parts.find(isOwn) ?? {};
      const exDates = left.filter((day) => !back.has(day));
      return withOwn(update, { note, location, category, ...event, exDates });
    }
    // The file has called it off, or its series no longer has this day of the week.
    if (isNamed(event, gone) || off.has(event) || parts.includes(event)) return [];
    return singles.has(event) ? (singles.get(event) ?? []) : event;
  });
  const added = events.filter(({ id }) => !known.has(id));
  const standing = groupedBy(stays.filter(isOnlyHere), wholeId);
  const once = [...stays, ...added].flatMap((event) => {
    // Where only one day is left of a series, that stands.
    const isSingle = event.repeat === 'none' && known.has(event.id);
    return isSingle ? event : withoutChanged(event, standing.get(wholeId(event)));
  });
  const series = groupedBy(once, ({ id }) => plain(id));
  const all = once.map((event) => inOwnSeries(event, series.get(wholeId(event))));
  return withoutDoubled(
    all,
    all.filter(({ id }) => found.has(id)),
  );
}

/**
 * A file without the days of series that stand here. Where iCalendar has no rule for a series, another calendar that
 * has kept it has only its days, whose ids begin with that of the series or its part. What was moved there comes in.
 */
export function withoutSeriesDays<File extends FileEvents>(
  list: readonly Event[],
  file: File,
): File {
  const parts = new Map(list.map((event) => [event.id, seriesOf(event)]));
  const known = new Set([...parts].flat());
  const events = file.events.filter(({ id, date }) => {
    const [, series = '', day] = /^(.+)-(\d{8})$/.exec(id) ?? [];
    return !known.has(series) || day !== compact(date);
  });
  // Nor does it know to which series the part belongs of which it has moved a day.
  const inWhole = <Day extends Pick<Event, 'series'>>(day: Day): Day => {
    const series = parts.get(day.series ?? '');
    return series ? { ...day, series } : day;
  };
  return { ...file, events: events.map(inWhole), loneDays: file.loneDays.map(inWhole) };
}

/** What a file would delete and change of the user's own events. */
export function touchedOwn(list: readonly Event[], file: FileEvents): Touched {
  const own = ownOf(list, file);
  const after = new Map(importInto(list, file).map((event) => [event.id, event]));
  return {
    deleted: own.filter(({ id }) => !after.has(id)),
    changed: own.filter((event) => {
      const now = after.get(event.id);
      return now && JSON.stringify(now) !== JSON.stringify(event);
    }),
  };
}

/**
 * The events that a file calls off. A single day of an imported series goes along with that; where it alone is called
 * off, the series has changed.
 */
export function calledOff(
  list: readonly Event[],
  { cancelled }: Pick<FileEvents, 'cancelled'>,
): Event[] {
  const gone = new Set(cancelled);
  return list.filter((event) => {
    const isDay = event.seriesDay && isForeign(event);
    return isNamed({ id: isDay ? seriesOf(event) : event.id }, gone);
  });
}

/**
 * The events from other calendars that look otherwise after the import, or are gone. Nothing tells whether the file
 * has changed since the last time, or the user has corrected them here.
 */
export function putBack(
  list: readonly Event[],
  file: FileEvents,
  imported: readonly Event[],
): Event[] {
  if (file.isExport) return [];
  const after = new Map(imported.map((event) => [event.id, event]));
  const off = new Set(calledOff(list, file));
  return list.filter((event) => {
    if (!seriesOf(event).startsWith(FOREIGN) || off.has(event)) return false;
    const now = after.get(event.id);
    // Nearly all are as they were, and need no closer look.
    if (JSON.stringify(now) === JSON.stringify(event)) return false;
    // Compared only from the new first day on, as a timetable may leave out the weeks that are over. To which series a
    // day belongs may have become known only now, and changes nothing that the user sees.
    const { date, series, seriesDay } = event;
    const seen = (each: Event) =>
      JSON.stringify(partFrom({ ...each, series, seriesDay }, now?.date ?? date));
    return !now || seen(now) !== seen(event);
  });
}

/** A file without what it says of the user's own events, and of all that comes from their series. */
export function sparingOwn(list: readonly Event[], file: FileEvents): FileEvents {
  // Where a mail has brought a single day alone, the rest of its series comes in.
  const own = new Set(
    ownOf(list, file).flatMap((event) => (isWhole(event) ? [event.id, wholeId(event)] : event.id)),
  );
  const isOthers = (event: Pick<Event, 'id' | 'series'>) =>
    !own.has(event.id) && !own.has(wholeId(event));
  return {
    ...file,
    events: file.events.filter(isOthers),
    cancelled: file.cancelled.filter((id) => !own.has(id)),
    loneDays: file.loneDays.filter(isOthers),
  };
}

/** What a file may change only if the user agrees: events that were entered here; with an export, all. */
const ownOf = (list: readonly Event[], { isExport }: FileEvents): readonly Event[] =>
  list.filter((event) => isExport || !seriesOf(event).startsWith(FOREIGN));

/**
 * The ids of events that go unless the file has them: those that it calls off, and the other days of the week
 * of its series. An export that breaks off may have had these further on.
 */
const goneIn = ({ events, cancelled, isExport, breaksOff }: FileEvents): ReadonlySet<string> =>
  new Set([...(isExport && breaksOff ? [] : events.map(({ id }) => id)), ...cancelled]);

/** Whether the ids have the event's own, or that of the series of which it is one day of the week. */
const isNamed = ({ id }: Pick<Event, 'id'>, ids: ReadonlySet<string>): boolean =>
  ids.has(id) || ids.has(plain(id));

/**
 * Whether the event was cut from an imported series when the user changed some of its days. A part without an
 * end has become a series of the user's own.
 */
const isForeignPart = (event: Event, ids: ReadonlySet<string>): boolean =>
  event.repeatUntil !== undefined && isOfForeign(event, ids);

/** Whether the event is a part or a single day of one of these series, and it or they come from another program. */
const isOfForeign = (event: Event, ids: ReadonlySet<string>): boolean =>
  isForeign(event) && isNamed({ id: event.series ?? '' }, ids);

const isForeign = ({ id, series = id }: Event): boolean =>
  [id, series].some((each) => each.startsWith(FOREIGN));

/** An event of a file, as a single day of its series if it takes the place of one that is there already. */
function inSeries(event: Event, list: readonly Event[] = []): Event {
  const before = isSingleDay(event) && list.find((each) => hasDay(each, event));
  if (!before) return event;
  return normalizeEvent({ ...withOwn(event, before), series: seriesOf(before) });
}

/** A single day with the id of its series: one that is on several days a week is several events. */
function inOwnSeries(event: Event, list: readonly Event[] = []): Event {
  const { series, seriesDay } = event;
  if (!seriesDay) return event;
  const own = list.find(({ exDates }) => exDates?.includes(seriesDay));
  return own && own.id !== series ? normalizeEvent({ ...event, series: own.id }) : event;
}

/**
 * A single day, once its series has come again: null if the file has moved it or called it off. One that a mail had
 * moved also goes if the series has no such day any more, and is among the others if these are at another hour now.
 *
 * @param known its series, on each day of the week, as it was
 * @param inFile the same as the file has it
 */
function dayIn(
  event: Event & ChangedDay,
  known: readonly Event[] = [],
  inFile: readonly Event[] = [],
): Event | null {
  const { id, seriesDay } = event;
  // The file may leave out the weeks that are over.
  if (inFile.every(({ date }) => seriesDay < date)) return event;
  if (inFile.some(({ exDates }) => exDates?.includes(seriesDay))) return null;
  const before = known.find(({ exDates }) => exDates?.includes(seriesDay)) ?? known[0];
  // The user may have moved it. Or the series is new, or lacks the day because only its first one was kept.
  if (!id.startsWith(FOREIGN) || !before || before.repeat === 'none') return event;
  const now = inFile.find((each) => isOn(each, seriesDay));
  if (!now) return null;
  const among = ({ interval, exDates, ...others }: Event) =>
    withOwn({ ...others, id, date: seriesDay, repeat: 'none' }, event);
  const isApart = JSON.stringify(among(before)) !== JSON.stringify(event);
  return isApart && now.start === before.start ? event : among(now);
}

/** An event without those of its series' changed days that it has. */
function withoutChanged(event: Event, changed: readonly ChangedDay[] = []): Event | [] {
  const days = changed.filter((day) => hasDay(event, day)).map(({ seriesDay }) => seriesDay);
  if (days.length === 0) return event;
  const { repeat, exDates = [] } = event;
  return repeat === 'none' ? [] : normalizeEvent({ ...event, exDates: [...exDates, ...days] });
}

/** Whether a day of its series is one of an event's, or was moved to where this one is. */
function hasDay(event: Event, { seriesDay: day }: ChangedDay): boolean {
  const { repeat, date, seriesDay = date } = event;
  return repeat === 'none' ? day === seriesDay : isOn(event, day);
}

const isSingleDay = (event: Event): event is Event & ChangedDay => event.seriesDay !== undefined;

const isWhole = (event: Event): boolean => !event.seriesDay;

/** The id of an event's series, on whichever days of the week that is. */
const wholeId = onceForEach(({ id, series = id }: Pick<Event, 'id' | 'series'>) => plain(series));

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
