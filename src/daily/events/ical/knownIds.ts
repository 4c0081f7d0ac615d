import { groupedBy } from '@/base/recordLists';
import { type Event, normalizeEvent } from '../event';
import { isForeign } from '../seriesParts';
import { type FileEvents, wholeId } from './listWithFile';

/**
 * A file with the ids that its series have here: some timetables get new ones in every download. Where only a few look
 * the same, they are others: two children of one school have their exams at one hour.
 */
export function withKnownIds<File extends FileEvents>(file: File, list: readonly Event[]): File {
  const here = groupedBy(list, wholeId);
  const inFile = groupedBy(file.events, wholeId);
  const unknown = [...inFile].filter(([id]) => !here.has(id));
  // What was entered here isn't taken for something of a file.
  const missing = [...here].filter(([id, events]) => !inFile.has(id) && events.every(isForeign));
  const alike = groupedBy(missing, ([, events]) => looksOf(events));
  const ids = new Map<string, string>();
  for (const [id, events] of unknown) {
    const [known] = alike.get(looksOf(events))?.shift() ?? [];
    if (known) ids.set(id, known);
  }
  if (ids.size < 2 || ids.size * 2 <= unknown.length) return file;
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
