/*
 * Moves the user's records in and out of the app as files: events and anniversaries as a calendar,
 * anniversaries alone as a JSON backup. Exports read the present state and stop with a message if
 * there is nothing to write. Imports pick a file, parse it, merge its records through the update
 * functions and report success only once saved has confirmed it.
 */
import type { Anniversary } from '@/events/anniversaries/anniversary';
import { parseAnniversaryBackup } from '@/events/anniversaries/anniversaryStore';
import type { Event } from '@/events/event';
import { noteLines } from '@/events/ical/importNotes';
import { EncodingError } from '@/platform/decodeText';
import { notify } from '@/platform/dialog';
import { pickTextFile, shareTextFile } from '@/platform/files';
import { todayOf } from '../derived';
import { root } from '../state';
import { saved, texts, updateAnniversaries, updateEvents, withRecords } from './stored';

/**
 * The last entry admits files of any type, so what was picked may be no calendar at all; the
 * import has to find that out.
 */
const CALENDAR_TYPES = ['text/calendar', 'text/x-vcalendar', 'application/ics', '*/*'];

export async function exportIcs(): Promise<void> {
  const { events, anniversaries } = root();
  const { icsTitle, icsEmpty, exportUnavailable } = texts();
  if (events.length + anniversaries.length === 0) return notify(icsTitle, icsEmpty);
  try {
    // Loaded only when needed, and within the try, so that a failed load ends in the same message
    // as a failed share.
    const { toICS } = await import('@/events/ical/icalExport');
    await shareTextFile({
      name: `lanshu-${todayOf(root())}.ics`,
      type: 'text/calendar',
      text: toICS(events, anniversaries, { calName: '岚书' }),
      title: icsTitle,
    });
  } catch {
    notify(icsTitle, exportUnavailable);
  }
}

export async function importIcs(): Promise<void> {
  const { icsTitle, icsImported, icsInvalid, icsEncoding } = texts();
  try {
    const text = await pickTextFile(CALENDAR_TYPES);
    // Null means that no text was picked, which ends the import without a message.
    if (text === null) return;
    const { fromICS } = await import('@/events/ical/icalImport');
    const { events, anniversaries, notes } = fromICS(text);
    // Notes count as content: a file that yields nothing but notes still goes on to the report,
    // with zero events and zero anniversaries.
    if (events.length + anniversaries.length + notes.length === 0) {
      return notify(icsTitle, icsInvalid);
    }
    if (await saved(keepImported(events, anniversaries))) {
      const imported = icsImported(events.length, anniversaries.length);
      notify(icsTitle, [imported, ...noteLines(notes, root().settings.lang)].join('\n'));
    }
  } catch (error) {
    // A text that couldn't be decoded gets its own message; any other failure counts as an invalid
    // file.
    notify(icsTitle, error instanceof EncodingError ? icsEncoding : icsInvalid);
  }
}

/**
 * The order of withRecords' arguments decides who wins for the same record: the second list does.
 * Imported events therefore replace the stored ones, while for anniversaries the stored ones
 * prevail. An empty list causes no write.
 */
async function keepImported(events: Event[], anniversaries: Anniversary[]): Promise<void> {
  if (events.length > 0) await updateEvents((list) => withRecords(list, events));
  if (anniversaries.length === 0) return;
  // The store's own records stay as they are: they may hold more than the file.
  await updateAnniversaries((list) => withRecords(anniversaries, list));
}

/** Hands out all birthdays and anniversaries as one file. */
export async function exportBackup(): Promise<void> {
  const { anniversaries } = root();
  const { backup, exportData, exportDone, exportEmpty, exportUnavailable } = texts();
  if (anniversaries.length === 0) return notify(backup, exportEmpty);
  try {
    const shared = await shareTextFile({
      name: `lanshu-backup-${todayOf(root())}.json`,
      type: 'application/json',
      text: JSON.stringify({ app: 'lanshu', version: 1, anniversaries }, null, 2),
      title: exportData,
    });
    // Sharing may end without an error and yet not happen; then nothing is said.
    if (shared) notify(backup, exportDone);
  } catch {
    notify(backup, exportUnavailable);
  }
}

export async function importBackup(): Promise<void> {
  const { backup, importDone, importInvalid } = texts();
  try {
    const text = await pickTextFile(['application/json']);
    if (text === null) return;
    const records = parseAnniversaryBackup(text);
    if (!records) return notify(backup, importInvalid);
    // Here the file's records come second, unlike the anniversaries of a calendar import, so a
    // backup overrides what is stored.
    if (await saved(updateAnniversaries((list) => withRecords(list, records)))) {
      notify(backup, importDone);
    }
  } catch {
    notify(backup, importInvalid);
  }
}
