import type { Moment } from '@/base/dates';
import { newId } from '@/base/ids';
import { parseQuickEvent } from './quickEntry';
import type { Written } from './written';

/**
 * The sentence after a change. Whoever goes on with it on a later day finds its 明天 where it was, unless
 * the change names another day.
 */
export function rewritten(before: Written | null, text: string, now: Moment): Written | null {
  if (!text) return null;
  const dayOf = (sentence: string, typed: Moment) => {
    const { date, dayUnknown } = parseQuickEvent(sentence, now, typed);
    return dayUnknown ? null : date;
  };
  const isLater = before !== null && before.typed.date !== now.date;
  const day = isLater ? dayOf(before.text, before.typed) : null;
  const isKept = isLater && day !== null && day === dayOf(text, before.typed);
  return { text, typed: isKept ? before.typed : now, id: newId('evt') };
}
