import type { Anniversary } from '@/birthdays/anniversary';
import { draftFromAnniversary, emptyAnniversaryDraft } from '@/birthdays/anniversaryDraft';
import { open } from '@/core/navigation';
import { app } from '@/core/state';
import { newId } from '@/ids';
import { anniversaryForm } from './screen';

/** A new record has its id from here on, so that saving it again makes no second one. */
export function openNewAnniversary(): void {
  open(anniversaryForm, { id: newId('ann'), draft: emptyAnniversaryDraft(app().now) });
}

export function editAnniversary(record: Anniversary): void {
  open(anniversaryForm, { id: record.id, draft: draftFromAnniversary(record) });
}
