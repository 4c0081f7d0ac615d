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
  // A title that goes on keeps its beginning or its end. Several letters change at once: 看牙医dai, then 看牙医带
  const parts = ({ title }: QuickEvent) => [title.slice(0, 2), title.slice(-2)];
  return parts(old).some((part, index) => part === parts(changed)[index]);
}
