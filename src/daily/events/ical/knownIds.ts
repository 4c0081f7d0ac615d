import { groupedBy } from '@/base/recordLists';
import { type Event, normalizeEvent } from '../event';
import { isForeign } from '../seriesParts';
import { type FileEvents, wholeId } from './listWithFile';

/** By its id in a file, the id that a series has here. */
export type KnownIds = ReadonlyMap<string, string>;

/**
 * The series of a file that are here under other ids, if they are most of it. Some timetables get new ids in every
 * download; but two classes may have most of their days in common, too, and nothing in a file tells the two apart.
 */
export function knownIds(file: FileEvents, list: readonly Event[]): KnownIds {
  const here = groupedBy(list, wholeId);
  // What people have entered themselves isn't compared.
  const inFile = groupedBy(file.events.filter(isForeign), wholeId);
  const unknown = [...inFile].filter(([id]) => !here.has(id));
  const missing = [...here].filter(([id, events]) => !inFile.has(id) && events.every(isForeign));
  const alike = groupedBy(missing, ([, events]) => looksOf(events));
  const alikeTo = (events: readonly Event[]) => alike.get(looksOf(events)) ?? [];
  // Where both classes are here, the notes of some events tell which one the file is of.
  const place = unknown.reduce((most, [, events]) => {
    const isSame = ([, [event]]: [string, Event[]]) =>
      event?.note && event.note === events[0]?.note;
    return Math.max(most, alikeTo(events).findIndex(isSame));
  }, 0);
  const ids = new Map<string, string>();
  for (const [id, events] of unknown) {
    const found = alikeTo(events);
    const [known] = found.splice(Math.min(place, found.length - 1), 1);
    if (known) ids.set(id, known[0]);
  }
  // An export of this app may have several timetables.
  const compared = file.isExport ? unknown.length : inFile.size;
  return ids.size < 2 || ids.size * 2 <= compared ? new Map() : ids;
}

/** The file with the ids that its series have here. */
export function withKnownIds<File extends FileEvents>(file: File, ids: KnownIds): File {
  const renamed = (event: Event) => {
    const series = wholeId(event);
    const inList = (id = '') => id.replace(series, () => ids.get(series) ?? series);
    return normalizeEvent({ ...event, id: inList(event.id), series: inList(event.series) });
  };
  return { ...file, events: file.events.map(renamed) };
}

/** The title, the beginning, the repeat and the place of a series, also where its first day was moved. */
function looksOf(events: readonly Event[]): string {
  const dayOf = ({ date, seriesDay = date }: Event) => seriesDay;
  const first = events.reduce((one, other) => (dayOf(other) < dayOf(one) ? other : one));
  return JSON.stringify([first.title, first.date, first.start, first.repeat, first.location]);
}
