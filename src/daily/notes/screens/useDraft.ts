import { useState } from 'react';
import { fitted } from '@/base/language/characters';
import { changeDrafts, heldDrafts } from '../actions/drafting';
import type { Drafts } from '../drafts';

/** A text that is being written. */
export interface Draft {
  text: string;
  write: (text: string) => void;
  /** Adds it, unless it is blank, and leaves room for the next one. */
  add: () => void;
}

interface DraftProps {
  kind: 'todo' | 'memo' | 'habit';
  /** What has been chosen for it. */
  chosen?: Partial<Pick<Drafts, 'todoPlan' | 'memoDate' | 'memoPicked'>>;
  /** In characters. */
  max: number;
  /** No text is left, because it was deleted or added. */
  onEmpty?: () => void;
  /** True when it has been stored. */
  onAdd: (text: string) => Promise<boolean>;
}

/** Keeps what is being written, also for the next visit. */
export function useDraft({ kind, chosen, max, onEmpty, onAdd }: DraftProps): Draft {
  const [text, setText] = useState(() => heldDrafts()[kind]);
  const keep = (change: (now: string) => string) => {
    setText(change);
    changeDrafts((kept) => ({ ...chosen, [kind]: change(kept[kind]) }));
  };
  return {
    text,
    write: (changed) => {
      const taken = fitted(text, changed, max);
      keep(() => taken);
      if (!taken) onEmpty?.();
    },
    add: async () => {
      if (!text.trim()) return;
      setText('');
      onEmpty?.();
      // The stored draft stays until the text has its place: the page may close before that.
      if (await onAdd(text)) changeDrafts((kept) => (kept[kind] === text ? { [kind]: '' } : {}));
      // Brings back a text that could not be stored, unless the user is writing another one by then.
      else keep((now) => now || text);
    },
  };
}
