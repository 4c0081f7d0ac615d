import type { Event } from '../event';
import { type IcsBlock, type IcsProperty, propertyIn, readBlocks, textIn, valueIn } from './block';
import { PRODUCT } from './calendarFile';
import { changedDayOf, hasRule, ownSeriesId, readEntry, uidOf } from './entry';
import { foreignId, idOf, type Place, placeOf } from './fileIds';
import type { ImportNote, NoteKind } from './importNotes';
import type { FileEvents } from './listWithFile';
import { timeZonesOf } from './timeZones';

export interface IcsImportResult extends FileEvents {
  events: Event[];
  /** What could not be kept. */
  notes: ImportNote[];
}

const CANCELLED: IcsProperty = { name: 'STATUS', params: {}, value: 'CANCELLED' };

/** Reads the events of an iCalendar file. Never throws: what can't be held is left out with a note. */
export function fromICS(text: string): IcsImportResult {
  const { blocks, breaksOff } = readBlocks(text);
  for (const { properties, parts } of blocks) {
    const method = valueIn(properties, 'METHOD').toUpperCase();
    for (const part of parts) {
      // A mail that calls something off may say so only once, for all that it holds.
      if (method === 'CANCEL') part.properties.unshift(CANCELLED);
      // Somebody's answer to an invitation repeats only some of it, and what they propose isn't agreed on.
      if (method === 'REPLY' || method === 'COUNTER') part.name = method;
    }
  }
  const entries = withoutRevised(blocks.filter(({ name }) => name === 'VEVENT'));
  const timeZones = timeZonesOf(blocks);
  const isExport = blocks.some(
    ({ name, properties }) =>
      name === 'VCALENDAR' && valueIn(properties, 'PRODID').includes(PRODUCT),
  );
  const changedDays = changedDaysOf(entries);
  /** The UIDs of events that the file has as a whole, and not only some day of theirs. */
  const wholes = new Set(
    entries
      .filter(({ properties }) => !propertyIn(properties, 'RECURRENCE-ID'))
      .map(({ properties }) => uidOf(properties)),
  );
  const daysOff: Required<Place>[] = [];
  const events = new Map<string, Event>();
  const cancelled = new Set<string>();
  /** This app's anniversaries, which have an entry for each day and are noted once. */
  const anniversaries = new Set<string>();
  const notes = new Map<NoteKind, ImportNote>();

  const read = (entry: IcsBlock, kinds: Set<NoteKind>) => {
    const { properties } = entry;
    // Other calendars keep the UID, and little else that is the app's own.
    const [, anniversary] = /^(ann-.+)-\d{8}@lanshu$/.exec(uidOf(properties)) ?? [];
    if (anniversary) {
      if (!anniversaries.has(anniversary)) kinds.add('anniversaries');
      anniversaries.add(anniversary);
      return;
    }
    if (isCancelled(properties)) {
      const replaced = changedDayOf(properties, timeZones);
      // A single cancelled day isn't noted if its series is in the file: that leaves it out.
      if (replaced && wholes.has(uidOf(properties))) return;
      const { id, series, seriesDay } = replaced ?? placeOf(idOf(uidOf(properties)));
      const isDay = series !== undefined && seriesDay !== undefined;
      kinds.add(isDay ? 'dayCancelled' : 'cancelled');
      if (isDay) daysOff.push({ id, series, seriesDay });
      else cancelled.add(id);
      return;
    }
    // This app wrote the series out day by day. The first entry has all of it, so the others are skipped.
    if (events.has(ownSeriesId(properties))) return;
    const uid = uidOf(properties);
    const surroundings = { timeZones, changedDays: changedDays.get(uid) ?? [], isExport };
    // Where several series share a UID, the changed days belong to the first one.
    if (hasRule(properties)) changedDays.delete(uid);
    const found = readEntry(entry, surroundings, kinds);
    // A series that ends before it begins was changed from its first day on: its days are in another entry.
    if (found.length === 0 && !kinds.has('noRepeat')) {
      kinds.clear();
      // Where the file breaks off, that entry may be missing.
      if (!breaksOff) cancelled.add(idOf(uid));
    }
    for (const event of found) {
      const own = withOwnId(event, events);
      events.set(own.id, own);
    }
  };

  for (const entry of entries) {
    const kinds = new Set<NoteKind>();
    try {
      read(entry, kinds);
    } catch {
      kinds.clear();
      kinds.add('unreadable');
    }
    for (const kind of kinds) {
      const { count = 0, example = '' } = notes.get(kind) ?? {};
      const title = textIn(entry.properties, 'SUMMARY');
      notes.set(kind, { kind, count: count + 1, example: example || title });
    }
  }
  return {
    events: [...events.values()],
    cancelled: [...cancelled].filter((id) => !events.has(id)),
    daysOff,
    isExport,
    notes: [...notes.values()],
    breaksOff,
  };
}

/** The entries without those that the file also has in a later revision, or as called off in the same one. */
function withoutRevised(entries: IcsBlock[]): IcsBlock[] {
  const nameOf = ({ properties }: IcsBlock) =>
    `${uidOf(properties)}|${valueIn(properties, 'RECURRENCE-ID')}`;
  const latest = lastOfEach(entries, nameOf, ({ properties }) =>
    valueIn(properties, 'SEQUENCE').padStart(9, '0'),
  );
  // Of different events that share a UID, only the one with the same start is called off.
  return lastOfEach(
    latest,
    (entry) =>
      propertyIn(entry.properties, 'RECURRENCE-ID')
        ? nameOf(entry)
        : `${nameOf(entry)}|${valueIn(entry.properties, 'DTSTART')}`,
    ({ properties }) => (isCancelled(properties) ? '2' : '1'),
  );
}

/** Of the entries with one name, those whose rank comes last. */
function lastOfEach(
  entries: IcsBlock[],
  nameOf: (entry: IcsBlock) => string,
  rankOf: (entry: IcsBlock) => string,
): IcsBlock[] {
  const last = new Map<string, string>();
  for (const entry of entries) {
    if (rankOf(entry) > (last.get(nameOf(entry)) ?? '')) last.set(nameOf(entry), rankOf(entry));
  }
  return entries.filter((entry) => rankOf(entry) === last.get(nameOf(entry)));
}

function isCancelled(properties: IcsProperty[]): boolean {
  return valueIn(properties, 'STATUS').toUpperCase() === 'CANCELLED';
}

/** By the UID of a series, its days that have entries of their own. */
function changedDaysOf(entries: IcsBlock[]): Map<string, IcsProperty[]> {
  const days = new Map<string, IcsProperty[]>();
  for (const { properties } of entries) {
    const day = propertyIn(properties, 'RECURRENCE-ID');
    const uid = uidOf(properties);
    if (!day) continue;
    const known = days.get(uid);
    if (known) known.push(day);
    else days.set(uid, [day]);
  }
  return days;
}

/** Some files give different events one name; the later ones are known by their start and title. */
function withOwnId(event: Event, others: ReadonlyMap<string, Event>): Event {
  const { id, date, start, title } = event;
  const other = others.get(id);
  const isFirst = !other || (other.date === date && other.start === start && other.title === title);
  return isFirst ? event : { ...event, id: foreignId([id, date, start, title].join('|')) };
}
