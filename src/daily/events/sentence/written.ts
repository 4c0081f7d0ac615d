import { fields, isText } from '@/base/checks';
import { isDateText, isTimeText, type Moment } from '@/base/dates';
import { newId } from '@/base/ids';
import { storedRecord } from '@/platform/storage/storedRecord';
import { parseQuickEvent } from './quickEntry';

/** The sentence in the box of quick entry. */
export interface Written {
  text: string;
  /** When it was typed: its 明天 is the day after. */
  typed: Moment;
  /** The id of the event that it is going to be. */
  id: string;
}

/** It is stored, because it stands there until its event is saved, and pages are closed before that. */
export const writtenRecord = storedRecord<Written | null>({
  key: 'lanshu.quickEntry.v1',
  empty: () => null,
  restore: (json) => (isWritten(json) ? json : null),
  atOnce: true,
  // Another device may have a sentence of its own in that place.
  backup: false,
});

const isMoment = fields<Moment>({ date: isDateText, time: isTimeText });
const isWritten = fields<Written>({ text: isText, typed: isMoment, id: isText });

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
