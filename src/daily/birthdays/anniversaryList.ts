import { type Restored, storedRecord } from '@/platform/storedRecord';
import { type Anniversary, isAnniversary, normalizeAnniversary } from './anniversary';

/** The user's birthdays and anniversaries. */
export const anniversaryList = storedRecord<Anniversary[]>(
  'lanshu.anniversaries.v1',
  () => [],
  restore,
);

function restore(json: unknown): Restored<Anniversary[]> {
  if (!Array.isArray(json)) throw new Error('not a list of anniversaries');
  const value = json.filter(isAnniversary).map(normalizeAnniversary);
  return { value, whole: value.length === json.length };
}
