import { heldRecord, noteRecord } from '@/core/records';
import { changedDrafts, type Drafts, draftsRecord } from '../drafts';

/** What was left unfinished, as it is stored at this moment. */
export const heldDrafts = (): Drafts => heldRecord(draftsRecord)?.value ?? draftsRecord.empty();

export function changeDrafts(change: (kept: Drafts) => Partial<Drafts>): void {
  void noteRecord(draftsRecord, (kept) => changedDrafts(kept, change(kept)));
}
