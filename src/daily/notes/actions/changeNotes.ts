import { changeRecord } from '@/core/records';
import type { Notes } from '../notes';
import { notesRecord } from '../notesRecord';

/** Changes one kind of notes as they are stored by then. True when it went through. */
export function changeNotes<Kind extends keyof Notes>(
  kind: Kind,
  change: (list: Notes[Kind]) => Notes[Kind],
): Promise<boolean> {
  return changeRecord(notesRecord, (notes) => ({ ...notes, [kind]: change(notes[kind]) }));
}
