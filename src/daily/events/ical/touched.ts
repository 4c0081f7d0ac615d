import { groupedBy } from '@/base/recordLists';
import type { Event } from '../event';
import { isForeign, partFrom } from '../seriesParts';
import { type FileEvents, wholeId } from './listWithFile';

/** Events that were there, as a file has touched them. */
export interface Touched {
  deleted: Event[];
  changed: Event[];
}

/** What a file may change only if the user agrees: series that were entered here; with an export, all. */
export const ownIn = (list: readonly Event[], { isExport }: FileEvents): readonly Event[] =>
  list.filter((event) => isExport || !isForeign(event));

/** What a file has done to series that were there: to the user's own ones, and to others. */
export function touchedBy(
  file: FileEvents,
  list: readonly Event[],
  imported: readonly Event[],
): { own: Touched; others: Touched } {
  const after = groupedBy(imported, wholeId);
  const mine = new Set(ownIn(list, file).map(wholeId));
  const own: Touched = { deleted: [], changed: [] };
  const others: Touched = { deleted: [], changed: [] };
  for (const [id, before] of groupedBy(list, wholeId)) {
    const now = after.get(id);
    // Nearly all are as they were, and need no closer look.
    if (JSON.stringify(now) === JSON.stringify(before)) continue;
    const isMine = mine.has(id);
    const { deleted, changed } = isMine ? own : others;
    const altered = before.filter((event) => !now?.some((each) => looksLike(event, each)));
    if (!now) deleted.push(...before);
    else changed.push(...(isMine && altered.length === 0 ? before : altered));
  }
  return { own, others };
}

/**
 * Whether an event looks as before, from the new first day on: a timetable may leave out the weeks that are over. To
 * which series a day belongs may have become known only now, and changes nothing that the user sees.
 */
function looksLike(before: Event, now: Event): boolean {
  const seen = (event: Event | null) =>
    JSON.stringify({ ...event, id: '', createdAt: '', series: '', seriesDay: '' });
  return seen(partFrom(before, now.date)) === seen(now);
}
