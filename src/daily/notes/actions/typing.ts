import { withRecord } from '@/base/recordLists';
import { changeRecord, noteRecord } from '@/core/records';
import { notesRecord } from '../notesRecord';
import { type Typed, type TypedIn, typedRecord, withLeftText, withText } from '../typed';

/** Storing goes through all notes, which is too much for every letter. */
const PAUSE_MS = 400;

/** What this window has typed in place and the notes haven't taken yet. */
let held: readonly Typed[] = [];

let pause: ReturnType<typeof setTimeout>;

/** The text of an entry that is on its way into the notes. */
export const heldText = (id: string): string | undefined =>
  held.find((typed) => typed.id === id)?.text;

/**
 * Stores a text at once under a key of its own, holds it until the notes have it, and puts it into them
 * in the next pause.
 *
 * @param stored what the notes have in its place
 */
export function holdText(entry: TypedIn, text: string, stored: string): void {
  const { had } = held.find(({ id }) => id === entry.id) ?? { had: [stored] };
  const typed = { ...entry, text, had };
  held = withRecord(held, typed);
  typedRecord.change((list) => withRecord(list, typed)).catch(() => undefined);
  clearTimeout(pause);
  pause = setTimeout(saveTexts, PAUSE_MS);
}

/** Puts all that is held into the notes. What the store refuses stays held, and the user is told. */
export async function saveTexts(): Promise<void> {
  clearTimeout(pause);
  if (held.length === 0) return;
  held = held.map((typed) => ({ ...typed, had: [...new Set([...typed.had, typed.text])] }));
  const saved = held;
  if (await changeRecord(notesRecord, (notes) => saved.reduce(withText, notes))) release(saved);
}

/** Puts into the notes what an earlier run was left in the middle of. */
export async function saveLeftTexts(): Promise<void> {
  const left = await typedRecord.load();
  if (left.length === 0) return;
  if (await noteRecord(notesRecord, (notes) => left.reduce(withLeftText, notes))) release(left);
}

/** What has been typed on since stays. */
function release(saved: readonly Typed[]): void {
  const isLeft = ({ id, text }: Typed) =>
    !saved.some((typed) => typed.id === id && typed.text === text);
  held = held.filter(isLeft);
  typedRecord.change((list) => list.filter(isLeft)).catch(() => undefined);
}
