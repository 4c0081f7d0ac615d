import type { TimeText } from '@/base/dates';
import { withoutRecord, withRecord } from '@/base/recordLists';
import { closeRecord } from '@/core/navigation';
import { changeSettings } from '@/core/preferences';
import { changeRecord } from '@/core/records';
import { app } from '@/core/state';
import { type AnniversaryDraft, createAnniversary } from '../anniversaryDraft';
import { anniversaryList } from '../anniversaryList';

/** Stores the record of a draft that can be saved, as a new one or in the place of the one it edits. */
export function saveAnniversary(id: string, draft: AnniversaryDraft): Promise<boolean> {
  const record = createAnniversary(draft, id);
  return changeRecord(anniversaryList, (list) => withRecord(list, record));
}

/** Adds the time of birth to a birthday, once it is known. */
export function saveBirthTime(id: string, birthTime: TimeText): Promise<boolean> {
  return changeRecord(anniversaryList, (list) =>
    list.map((record) => (record.id === id ? { ...record, birthTime, hourKnown: true } : record)),
  );
}

/** Deletes a record, with the screens that show it. */
export async function deleteAnniversary(id: string): Promise<void> {
  if (await changeRecord(anniversaryList, (list) => withoutRecord(list, id))) closeRecord(id);
}

/** Marks a birthday as the user's own, or takes the mark off again. */
export function toggleSelf(id: string): void {
  changeSettings({ selfId: app().settings.selfId === id ? null : id });
}
