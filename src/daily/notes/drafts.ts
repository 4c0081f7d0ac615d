import { storedRecord } from '@/platform/storedRecord';

/** What has been written and not added yet. */
export interface Drafts {
  todo: string;
  memo: string;
  habit: string;
}

const NOTHING: Drafts = { todo: '', memo: '', habit: '' };

/** They outlive the screen, which is left without a question, and the app, which phones may end. */
export const draftsRecord = storedRecord<Drafts>({
  key: 'lanshu.notesDrafts.v1',
  empty: () => NOTHING,
  restore: (json) => ({ value: { ...NOTHING, ...(json as Drafts) }, whole: true }),
  // Another device may have a draft of its own in that place.
  backup: false,
});
