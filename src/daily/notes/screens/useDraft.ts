import { useState } from 'react';
import { fitted } from '@/base/language/characters';
import { heldRecord, noteRecord } from '@/core/records';
import { type Drafts, draftsRecord } from '../drafts';

/** A text that is being written. */
export interface Draft {
  text: string;
  write: (text: string) => void;
  /** Adds it, unless it is blank, and leaves room for the next one. */
  add: () => void;
}

interface DraftProps {
  kind: keyof Drafts;
  /** In characters. */
  max: number;
  /** True when it has been stored. */
  onAdd: (text: string) => Promise<boolean>;
}

/** Keeps what is being written, also for the next visit. */
export function useDraft({ kind, max, onAdd }: DraftProps): Draft {
  const [text, setText] = useState(() => heldRecord(draftsRecord)?.value[kind] ?? '');
  const keep = (change: (now: string) => string) => {
    setText(change);
    noteRecord(draftsRecord, (kept) => ({ ...kept, [kind]: change(kept[kind]) }));
  };
  return {
    text,
    write: (changed) => {
      const taken = fitted(text, changed, max);
      keep(() => taken);
    },
    add: async () => {
      if (!text.trim()) return;
      keep(() => '');
      // Brings back a text that could not be stored, unless the user is writing another one by then.
      if (!(await onAdd(text))) keep((now) => now || text);
    },
  };
}
