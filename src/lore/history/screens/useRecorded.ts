import { useEffect, useState } from 'react';
import type { Recorded } from '@/daily/sharing/text/screens/ShareRow';
import { saveRecord } from '../actions/saveRecord';
import type { Reading } from '../record';

/** A user who tries one choice after another wants to keep only the last. */
const REST_MS = 1200;

interface ShownReading {
  /**
   * The user's input as plain data, without a time that follows the clock. A change in it makes another
   * reading. Null while there is nothing to keep.
   */
  chosen: unknown;
  /** The result as plain data. If it changes later, the history no longer has what the screen shows. */
  result: unknown;
  /** The screen was opened at a record and begins with its reading. */
  opened: boolean;
  /** The reading can't be repeated, as with a toss of coins, and is therefore kept at once. */
  atOnce?: boolean;
  reading: () => Reading;
}

/** Keeps each new reading of a screen in the history, once, and tells what the history has of it. */
export function useRecorded({ opened, atOnce = false, reading, ...shown }: ShownReading): Recorded {
  const chosen = JSON.stringify(shown.chosen);
  const result = JSON.stringify(shown.result);
  const [kept, setKept] = useState<Kept | null>(
    opened ? { chosen, result, as: 'from-history' } : null,
  );
  const isNew = shown.chosen !== null && chosen !== kept?.chosen;
  const due = isNew ? chosen : null;
  // No effect event: in a memoized component, as screens are, React 19.2 leaves it with old values.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the clock may change the rest, not begin anew
  useEffect(() => {
    if (due === null) return;
    const keep = async () => {
      if (await saveRecord(reading())) setKept({ chosen, result, as: 'saved' });
    };
    // The pause begins anew when the user comes back from a screen over this one.
    const timer = setTimeout(keep, atOnce ? 0 : REST_MS);
    return () => clearTimeout(timer);
  }, [due]);
  return kept && kept.chosen === chosen && kept.result === result ? kept.as : null;
}

interface Kept {
  chosen: string;
  result: string;
  as: Recorded;
}
