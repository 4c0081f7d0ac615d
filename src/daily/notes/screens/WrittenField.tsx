import { useEffect, useRef, useState } from 'react';
import { fitted } from '@/base/language/characters';
import { TextField } from '@/ui/forms/TextField';

/** Storing goes through all notes, which is too much for every letter. */
const PAUSE_MS = 400;

interface WrittenFieldProps {
  label: string;
  /** What is stored. */
  text: string;
  /** In characters. */
  max: number;
  onChange: (text: string) => void;
  multiline?: boolean;
  autoFocus?: boolean;
  bare?: boolean;
  testID: string;
}

/**
 * A stored text that the user can change in place. It is stored in each pause, and at the latest when the
 * field closes. One that is left blank stays as it was.
 */
export function WrittenField({ text: stored, max, onChange, ...field }: WrittenFieldProps) {
  const [original] = useState(stored);
  const [text, setText] = useState(stored);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const save = useRef<(() => void) | null>(null);
  useEffect(() => () => save.current?.(), []);
  const write = (changed: string) => {
    const taken = fitted(text, changed, max);
    setText(taken);
    clearTimeout(timer.current);
    save.current = () => {
      clearTimeout(timer.current);
      save.current = null;
      onChange(taken.trim() ? taken : original);
    };
    timer.current = setTimeout(save.current, PAUSE_MS);
  };
  return <TextField {...field} value={text} onChange={write} placeholder={original} />;
}
