import { newId } from '@/base/ids';
import { open } from '@/core/navigation';
import { heldOne } from '@/core/records';
import { app } from '@/core/state';
import {
  type AnniversaryDraft,
  draftFromAnniversary,
  emptyAnniversaryDraft,
} from '@/daily/birthdays/anniversaryDraft';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { anniversaryForm } from './screen';

/** A new record has its id from here on, so that saving it again makes no second one. */
export function openNewAnniversary(): void {
  openDraft(newId('ann'), emptyAnniversaryDraft(app().now));
}

/** Opens a blank form for the user's own birth. */
export function openOwnBirth(): void {
  const { now, settings } = app();
  const draft = { ...emptyAnniversaryDraft(now), name: settings.lang === 'zh' ? '我' : 'Me' };
  openDraft(newId('ann'), draft, { isSelf: true });
}

/** Opens the form on a stored record, as it is by then. */
export function editAnniversary(id: string): void {
  const record = heldOne(anniversaryList, id);
  if (record) openDraft(id, draftFromAnniversary(record), { isDated: true });
}

function openDraft(
  id: string,
  draft: AnniversaryDraft,
  more: { isSelf?: true; isDated?: true } = {},
): void {
  open(anniversaryForm, { id, draft, opened: draft, ...more });
}
