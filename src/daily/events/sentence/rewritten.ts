import type { Moment } from '@/base/dates';
import { newId } from '@/base/ids';
import { parseQuickEvent } from './quickEntry';
import type { Written } from './written';

/**
 * The sentence after a change. Whoever goes on with it on a later day finds its 明天 where it was, unless
 * the change names another day or puts another sentence in its place.
 */
export function rewritten(before: Written | null, text: string, now: Moment): Written | null {
  if (!text) return null;
  const isLater = before !== null && before.typed.date !== now.date;
  const isKept = isLater && goesOn(before, text, now);
  return { text, typed: isKept ? before.typed : now, id: newId('evt') };
}

function goesOn({ text: old, typed }: Written, text: string, now: Moment): boolean {
  const was = parseQuickEvent(old, now, typed);
  const is = parseQuickEvent(text, now, typed);
  if (was.dayUnknown || is.dayUnknown || was.date !== is.date) return false;
  // Letters are added or taken away at the end, or the title keeps its beginning or its end: 看牙医dai, then 看牙医带
  return (
    text.startsWith(old) ||
    old.startsWith(text) ||
    was.title.slice(0, 2) === is.title.slice(0, 2) ||
    was.title.slice(-2) === is.title.slice(-2)
  );
}
