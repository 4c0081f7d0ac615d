import type { TimeText } from '@/base/dates';
import { type Edit, withEdit } from '@/base/edits';
import { withoutRecord, withRecord } from '@/base/recordLists';
import { changeSettings } from '@/core/changeSettings';
import { closeRecord } from '@/core/navigation';
import { changeRecord, heldOne } from '@/core/records';
import { app } from '@/core/state';
import {
  type AnniversaryDraft,
  createAnniversary,
  draftFromAnniversary,
} from '../anniversaryDraft';
import { anniversaryList } from '../anniversaryList';
import { offerToDeleteCopies } from '../birthCopies';

const TOGETHER = [
  ['calendar', 'date', 'leapMonth', 'withYear'],
  ['hourKnown', 'birthTime'],
  ['placeName', 'longitude', 'utcOffset'],
] as const;

/** Stores a new record, or what the form has changed in the stored one. The draft can be saved. */
export function saveAnniversary(id: string, edit: Edit<AnniversaryDraft>): Promise<boolean> {
  return changeRecord(anniversaryList, (list) => {
    const stored = list.find((record) => record.id === id);
    if (!stored) return withRecord(list, createAnniversary(edit.draft, id));
    const edited = withEdit(draftFromAnniversary(stored), edit, TOGETHER);
    const { createdAt: _createdAt, ...record } = createAnniversary(edited, id);
    // What a later version of the app has added to the stored one stays with it.
    return withRecord(list, { ...stored, ...record });
  });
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
