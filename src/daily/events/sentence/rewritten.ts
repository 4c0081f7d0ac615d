import type { Moment } from '@/base/dates';
import { newId } from '@/base/ids';
import { parseQuickEvent, type QuickEvent } from './quickEntry';
import type { Written } from './written';

/**
 * The sentence after a change. Whoever goes on with it on a later day finds its 明天 where it was, unless
 * the change names another day or puts another sentence in its place.
 */
export function rewritten(before: Written | null, text: string, now: Moment): Written | null {
  if (!text) return null;
  const isLater = before !== null && before.typed.date !== now.date;
  const read = (sentence: string) => parseQuickEvent(sentence, now, before?.typed);
  const isKept = isLater && isSame(read(before.text), read(text));
  return { text, typed: isKept ? before.typed : now, id: newId('evt') };
}

function isSame(old: QuickEvent, changed: QuickEvent): boolean {
  if (old.dayUnknown || changed.dayUnknown || old.date !== changed.date) return false;
  // While somebody types, a title changes by several letters at once: 看牙医dai becomes 看牙医带.
  return old.title[0] === changed.title[0] || old.title.at(-1) === changed.title.at(-1);
}
