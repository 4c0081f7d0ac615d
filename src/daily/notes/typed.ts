import { fields, isText, listOf, oneOf } from '@/base/checks';
import { type DateText, isDateText } from '@/base/dates';
import { newId } from '@/base/ids';
import { storedRecord } from '@/platform/storage/storedRecord';
import { type Memo, type Notes, normalizeMemo } from './notes';

/** Where each kind of notes has the text that can be changed in place. */
const TEXT_OF = { todos: 'title', memos: 'text', habits: 'name' } as const;

/** What a text is changed in. */
export interface TypedIn {
  kind: keyof typeof TEXT_OF;
  id: string;
  /** The day to which a text belongs that has lost its place. */
  date: DateText;
}

/** A text that is being changed in place, as long as the notes don't have it. */
export interface Typed extends TypedIn {
  text: string;
  /** What the entry has had while it was changed here; anything else comes from elsewhere. */
  had: readonly string[];
}

/**
 * Each letter is stored here before the notes have it, because pages are closed and phones end apps in the
 * middle of a word. The next start puts what is left into the notes.
 */
export const typedRecord = storedRecord<Typed[]>({
  key: 'lanshu.notesTyped.v1',
  empty: () => [],
  restore: (json) => (json as Typed[]).filter(isTyped),
  atOnce: true,
  backup: false,
});

const isTyped = fields<Typed>({
  kind: oneOf(Object.keys(TEXT_OF)),
  id: isText,
  date: isDateText,
  text: isText,
  had: listOf(isText),
});

/** Puts a text into its entry; one that has been deleted stays deleted. */
export function withText(notes: Notes, { kind, id, text }: Typed): Notes {
  const changes =
    kind === 'memos'
      ? { text, updatedAt: new Date().toISOString() }
      : { [TEXT_OF[kind]]: text.trim() };
  const list = notes[kind].map((entry) => (entry.id === id ? { ...entry, ...changes } : entry));
  return { ...notes, [kind]: list };
}

/**
 * Puts a text into its entry that was left by an earlier run. If the entry has been changed or deleted
 * elsewhere since, that stands, and the text becomes a memo of its own.
 */
export function withLeftText(notes: Notes, typed: Typed): Notes {
  const { kind, id, date, text, had } = typed;
  const entry = notes[kind].find((each) => each.id === id) as Record<string, string> | undefined;
  const stored = entry?.[TEXT_OF[kind]]?.trim();
  if (stored === text.trim()) return notes;
  if (had.some((each) => each.trim() === stored)) return withText(notes, typed);
  // Another window may have taken it at the same moment.
  const isMemo = (memo: Memo) => memo.date === date && memo.text === text;
  if (notes.memos.some(isMemo)) return notes;
  const createdAt = new Date().toISOString();
  const memo = normalizeMemo({ id: newId('memo'), date, text, createdAt });
  return { ...notes, memos: [...notes.memos, memo] };
}
