import { useEffect, useState } from 'react';
import { fitted } from '@/base/language/characters';
import { TextField } from '@/ui/forms/TextField';
import { heldText, holdText, saveTexts } from '../actions/typing';
import type { TypedIn } from '../typed';

interface WrittenFieldProps {
  label: string;
  entry: TypedIn;
  /** What is stored. */
  text: string;
  /** In characters. */
  max: number;
  multiline?: boolean;
  autoFocus?: boolean;
  bare?: boolean;
  testID: string;
}

/**
 * A stored text that the user can change in place. It is put into the notes in each pause, and at the latest
 * when the field closes. One that is left blank stays as it was.
 */
export function WrittenField({ entry, text: stored, max, ...field }: WrittenFieldProps) {
  const { id } = entry;
  const [original] = useState(stored);
  const [text, setText] = useState(() => heldText(id) ?? stored);
  useEffect(() => () => void saveTexts(), []);
  // What another window has written in its place is shown, unless the user is changing it here, too.
  useEffect(() => {
    const isOwn = (now: string) => !now.trim() || now.trim() === stored.trim();
    setText((now) => (heldText(id) !== undefined || isOwn(now) ? now : stored));
  }, [id, stored]);
  const write = (changed: string) => {
    const taken = fitted(text, changed, max);
    setText(taken);
    holdText(entry, taken.trim() ? taken : original, stored);
  };
  return <TextField {...field} value={text} onChange={write} placeholder={original} />;
}
