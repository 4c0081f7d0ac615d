import { root, setRoot } from '@/app/state';
import { texts, updateSettings } from '@/app/stored';
import { dateText } from '@/dates';
import { todayOf } from '@/shell/derived';
import {
  loadSystemOccurrences,
  removeSystemCalendarSync,
  requestSystemCalendar,
  syncToSystemCalendar,
} from './systemCalendar';

/** Switches the copy of the events in a calendar of the app's own on the device. */
export async function toggleSync(): Promise<void> {
  if (root().settings.syncToSystem) {
    updateSettings({ syncToSystem: false });
    const removed = await removeSystemCalendarSync();
    setRoot({ syncStatus: removed ? null : texts().syncLeft });
  } else if (await requestSystemCalendar()) {
    updateSettings({ syncToSystem: true });
    await syncNow(true);
  } else {
    setRoot({ syncStatus: texts().syncDenied });
  }
}

/** Copies the events to the device's calendar; `force` rewrites them even when nothing changed. */
export async function syncNow(force = false): Promise<void> {
  const { syncDone, syncDenied, syncFailed } = texts();
  const { ok, written, truncated, error } = await syncToSystemCalendar(
    root().events,
    todayOf(root()),
    force,
  );
  if (!root().settings.syncToSystem) return;
  const failure = error === 'denied' ? syncDenied : syncFailed;
  setRoot({ syncStatus: ok ? syncDone(written, truncated) : failure });
}

/** Switches the events of the device's other calendars on or off. */
export async function toggleSystemEvents(): Promise<void> {
  if (root().settings.showSystemEvents) return updateSettings({ showSystemEvents: false });
  const granted = await requestSystemCalendar();
  setRoot({ systemDenied: !granted });
  if (granted) updateSettings({ showSystemEvents: true });
}

/** Reads the other calendars' events, from half a year back to the end of this month next year. */
export async function loadSystemEvents(): Promise<void> {
  const { now } = root();
  const from = dateText(new Date(now.getFullYear(), now.getMonth() - 6, 1));
  const to = dateText(new Date(now.getFullYear() + 1, now.getMonth() + 1, 0));
  const systemOccurrences = await loadSystemOccurrences(from, to);
  if (root().settings.showSystemEvents) setRoot({ systemOccurrences });
}
