import { type Restored, storedRecord } from '@/platform/storedRecord';
import { type Anniversary, isAnniversary, normalizeAnniversary } from './anniversary';

/** The user's birthdays and anniversaries. */
export const anniversaryList = storedRecord<Anniversary[]>(
  'lanshu.anniversaries.v1',
  () => [],
  restore,
);

/** The records of a backup file, of whatever version, or null when it holds none. */
export function parseAnniversaryBackup(text: string): Anniversary[] | null {
  try {
    const json = JSON.parse(text);
    const { value } = restore(Array.isArray(json) ? json : json.anniversaries);
    return value.length > 0 ? value : null;
  } catch {
    return null;
  }
}

function restore(json: unknown): Restored<Anniversary[]> {
  if (!Array.isArray(json)) throw new Error('not a list of anniversaries');
  const value = json.filter(isAnniversary).map(normalizeAnniversary);
  return { value, whole: value.length === json.length };
}
