import type { TimeText } from '@/base/dates';
import { withoutRecord, withRecord } from '@/base/recordLists';
import { closeRecord } from '@/core/navigation';
import { changeSettings } from '@/core/preferences';
import { changeRecord, heldOne } from '@/core/records';
import { app } from '@/core/state';
import { type AnniversaryDraft, createAnniversary } from '../anniversaryDraft';
import { anniversaryList } from '../anniversaryList';
import { offerToDeleteCopies } from '../birthCopies';

/** Stores the record of a draft that can be saved, as a new one or in the place of the one it edits. */
export function saveAnniversary(id: string, draft: AnniversaryDraft): Promise<boolean> {
  const record = createAnniversary(draft, id);
  // What a later version of the app has added to the stored one stays with it.
  return changeRecord(anniversaryList, (list) =>
    withRecord(list, { ...list.find((stored) => stored.id === id), ...record }),
  );
}

/** Adds the time of birth to a birthday, once it is known. */
export function saveBirthTime(id: string, birthTime: TimeText): Promise<boolean> {
  return changeRecord(anniversaryList, (list) =>
    list.map((record) => (record.id === id ? { ...record, birthTime, hourKnown: true } : record)),
  );
}

/** Deletes a record, with the screens that show it. What else holds its birth is then offered. */
export async function deleteAnniversary(id: string): Promise<void> {
  const record = heldOne(anniversaryList, id);
  if (!(await changeRecord(anniversaryList, (list) => withoutRecord(list, id)))) return;
  closeRecord(id);
  if (record) await offerToDeleteCopies(record);
}

/** Marks a birthday as the user's own, or takes the mark off again. */
export function toggleSelf(id: string): void {
  changeSettings({ selfId: app().settings.selfId === id ? null : id });
}
