import { useEffect, useState } from 'react';
import type { Recorded } from '@/daily/sharing/text/screens/ShareRow';
import { saveRecord, tellNotKept } from '../actions/saveRecord';
import type { Reading } from '../record';

/** A user who tries one choice after another wants to keep only the last. */
const REST_MS = 1200;

/** Records that the user has shared. They stay in the history: no later reading takes their place. */
const shared = new Set<string>();

/** Who has asked for a reading: nobody yet, where the screen shows it by itself. */
export type AskedBy = 'user' | 'history' | 'screen';

interface ShownReading {
  /**
   * The user's input as plain data, without a time that follows the clock. A change in it makes another
   * reading. Null while there is nothing to keep.
   */
  chosen: unknown;
  /** The result as plain data. If it changes later, the history no longer has what the screen shows. */
  result: unknown;
  /** What the screen shows by itself is kept only if the user shares it; the history has its own already. */
  askedBy: AskedBy;
  /** For whom or for which day it is. */
  about?: string;
  /**
   * The user has probably not finished: after the date, the hour is picked. So the next reading with the same
   * `about` takes the place of this one.
   */
  isDraft?: boolean;
  /** The reading can't be repeated, as with a toss of coins, and is therefore kept at once. */
  atOnce?: boolean;
  reading: () => Reading;
}

/** What the row under a reading is given. */
interface KeptReading {
  recorded: Recorded;
  onShare: () => void;
}

/**
 * Keeps each new reading that the user has asked for in the history, once, and tells what the history has
 * of it. Says so when it can't be kept.
 */
export function useRecorded({
  askedBy,
  atOnce = false,
  about,
  isDraft = false,
  reading,
  ...shown
}: ShownReading): KeptReading {
  const chosen = JSON.stringify(shown.chosen);
  const result = JSON.stringify(shown.result);
  const [kept, setKept] = useState<Kept | null>(
    askedBy === 'history' ? { chosen, result, as: 'from-history' } : null,
  );
  const isNew = shown.chosen !== null && chosen !== kept?.chosen;
  const due = isNew && askedBy !== 'screen' ? chosen : null;
  const draft = kept?.draft;
  const keep = async () => {
    const mayGo = draft && draft.about === about && !shared.has(draft.id);
    const id = await saveRecord(reading(), mayGo ? draft.id : undefined);
    if (id) setKept({ chosen, result, as: 'saved', ...(isDraft && { draft: { id, about } }) });
    return id;
  };
  // No effect event: in a memoized component, as screens are, React 19.2 leaves it with old values.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the clock may change the rest, not begin anew
  useEffect(() => {
    if (due === null) return;
    // The pause begins anew when the user comes back from a screen over this one.
    const keepOrTell = async () => {
      if (!(await keep())) tellNotKept();
    };
    const timer = setTimeout(keepOrTell, atOnce ? 0 : REST_MS);
    return () => clearTimeout(timer);
  }, [due]);
  const recorded = kept && kept.chosen === chosen && kept.result === result ? kept.as : null;
  return {
    recorded,
    async onShare() {
      // A cast that is only read for another matter isn't kept again.
      const id = (atOnce ? isNew : recorded === null) ? await keep() : draft?.id;
      if (id) shared.add(id);
    },
  };
}

interface Kept {
  chosen: string;
  result: string;
  as: Recorded;
  draft?: { id: string; about: string | undefined };
}
