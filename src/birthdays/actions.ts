import { drop, go, leave } from '@/app/navigation';
import { root, setRoot } from '@/app/state';
import { saved, updateAnniversaries, updateSettings, withRecord } from '@/app/stored';
import type { Anniversary } from './anniversary';
import {
  type AnniversaryDraft,
  createAnniversary,
  draftFromAnniversary,
  emptyAnniversaryDraft,
  validateAnniversaryDraft,
} from './anniversaryDraft';

/** The texts that say what keeps a draft from being saved. */
const MESSAGES = { name: 'annErrName', date: 'annErrDate', range: 'annErrRange' } as const;

export function openNewAnniversary(): void {
  openForm(null, emptyAnniversaryDraft());
}

export function editAnniversary(record: Anniversary): void {
  openForm(record.id, draftFromAnniversary(record));
}

export function openAnniversaryDetail({ id }: Pick<Anniversary, 'id'>): void {
  setRoot({ detailAnniversaryId: id });
  go('annDetail');
}

export function editAnniversaryDraft(anniversaryDraft: AnniversaryDraft): void {
  setRoot({ anniversaryDraft, anniversaryError: null, unsavedForm: 'annForm' });
}

/** Stores the record of the form, then leaves the form; a message says what is wrong with it. */
export async function saveAnniversaryDraft(): Promise<void> {
  const { anniversaryDraft, editingAnniversaryId } = root();
  const problem = validateAnniversaryDraft(anniversaryDraft);
  if (problem) {
    setRoot({ anniversaryError: MESSAGES[problem] });
    return;
  }
  const record = createAnniversary(anniversaryDraft, editingAnniversaryId ?? undefined);
  // From here on the form edits this record: saving again after a failure makes no second one.
  setRoot({ editingAnniversaryId: record.id });
  if (await saved(updateAnniversaries((list) => withRecord(list, record)))) leave('annForm');
}

export async function removeAnniversary(id: string): Promise<void> {
  const change = updateAnniversaries((list) => list.filter((record) => record.id !== id));
  if (!(await saved(change))) return;
  if (root().detailAnniversaryId === id) setRoot({ detailAnniversaryId: null });
  const top = root().stack.at(-1);
  if (top === 'annForm' || top === 'annDetail') drop(['annForm', 'annDetail']);
}

/** Marks a birthday as the user's own, or takes the mark off again. */
export function toggleSelf({ id }: Pick<Anniversary, 'id'>): void {
  updateSettings({ selfId: root().settings.selfId === id ? null : id });
}

function openForm(editingAnniversaryId: string | null, anniversaryDraft: AnniversaryDraft): void {
  setRoot({ editingAnniversaryId, anniversaryDraft, anniversaryError: null });
  go('annForm');
}
