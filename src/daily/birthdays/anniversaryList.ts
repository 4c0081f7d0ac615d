/*
 * Stores the list under one key, rejects JSON that is no array, and merges a restored backup into
 * the stored records.
 */
import { withRecords } from '@/base/recordLists';
import { storedRecord } from '@/platform/storage/storedRecord';
import { type Anniversary, isAnniversary, normalizeAnniversary } from './anniversary';

/** The user's birthdays and anniversaries. */
export const anniversaryList = storedRecord<Anniversary[]>({
  key: 'lanshu.anniversaries.v1',
  empty: () => [],
  restore: (json) => {
    if (!Array.isArray(json)) throw new Error('not a list of anniversaries');
    // The guard runs before the normalizing, so an entry that isn't an anniversary is dropped and
    // the others are kept.
    return json.filter(isAnniversary).map(normalizeAnniversary);
  },
  backup: {
    name: 'anniversaries',
    title: { zh: '生日与纪念日', en: 'birthdays and anniversaries' },
    merge: (stored, restored) => ({ value: withRecords(stored, restored) }),
  },
});
