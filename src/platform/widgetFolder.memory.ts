/*
 * Keeps files as texts by name in a Map, and hands out that map and the failure flags beside the
 * folder's methods.
 */
import type { WidgetFolder } from './widgetFolder';

/** A folder in memory for tests, which can be told to fail as a device's does. */
export function memoryFolder() {
  const files = new Map<string, string>();
  const failing = { reads: false, deletions: false };
  const refuse = (when: boolean) => {
    if (when) throw new Error('the device refuses');
  };
  const service: WidgetFolder = {
    async read(name) {
      refuse(failing.reads);
      return files.get(name) ?? null;
    },
    async replace(name, text) {
      files.set(name, text);
    },
    async rename(name, newName) {
      const text = files.get(name);
      if (text === undefined) return;
      // Comes after the check for a missing file, which is passed over even when the new name is
      // taken.
      refuse(files.has(newName));
      files.set(newName, text);
      files.delete(name);
    },
    async delete(name) {
      // With the flag set, `||` stops before the deletion and the file stays; otherwise a missing
      // file is refused.
      refuse(failing.deletions || !files.delete(name));
    },
  };
  return { ...service, files, failing };
}
