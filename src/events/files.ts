/*
 * Carries calendar files and anniversary backups in and out of the app. Exports take the lists as
 * they stand in the app's state and stop with a notice when there is nothing to hand out. Imports
 * read the picked file, merge it into the stored list and announce success only after the change
 * was saved; when the picker gives no text, they end silently.
 */
import { root } from '@/app/state';
import { saved, texts, updateAnniversaries, updateEvents, withRecords } from '@/app/stored';
import { parseAnniversaryBackup } from '@/birthdays/anniversaryList';
import { notify } from '@/platform/dialog';
import { pickTextFile, shareTextFile } from '@/platform/files';
import { todayOf } from '@/shell/derived';

const CALENDAR_TYPES = ['text/calendar', 'text/x-vcalendar', 'application/ics', '*/*'];
/** A file from elsewhere may bring a warning for every event. */
const WARNINGS_SHOWN = 5;

export async function exportIcs(): Promise<void> {
  const { events, anniversaries } = root();
  const { icsTitle, icsEmpty, exportUnavailable } = texts();
  // One list is enough: no events and a single birthday still make a file.
  if (events.length + anniversaries.length === 0) return notify(icsTitle, icsEmpty);
  try {
    const { toICS } = await import('./ical/icalExport');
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
  const { icsTitle, icsImported, icsInvalid } = texts();
  try {
    const text = await pickTextFile(CALENDAR_TYPES);
    if (text === null) return;
    const { fromICS } = await import('./ical/icalImport');
    const { events, warnings } = fromICS(text, { utcOffset: root().settings.utcOffset });
    // A file that can be read but holds no events gets the same notice as one that fails.
    if (events.length === 0) return notify(icsTitle, icsInvalid);
    if (await saved(updateEvents((list) => withRecords(list, events)))) {
      // The warnings are written in Chinese only.
      const shown = root().settings.lang === 'zh' ? warnings.slice(0, WARNINGS_SHOWN) : [];
      notify(icsTitle, [icsImported(events.length, warnings.length), ...shown].join('\n'));
    }
  } catch {
    notify(icsTitle, icsInvalid);
  }
}

/** Hands out all birthdays and anniversaries as one file. */
export async function exportBackup(): Promise<void> {
  // The backup carries no events, so a user who has only events gets the notice that there is
  // nothing to export.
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
    // Sharing may end without success and without an error; then no notice appears.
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
    // Only a missing result counts as invalid here: an empty array is truthy and would go on to be
    // merged.
    if (!records) return notify(backup, importInvalid);
    if (await saved(updateAnniversaries((list) => withRecords(list, records)))) {
      notify(backup, importDone);
    }
  } catch {
    notify(backup, importInvalid);
  }
}
