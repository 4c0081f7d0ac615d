import { fields, isText } from '@/base/checks';
import { isDateText, isTimeText, type Moment } from '@/base/dates';
import { storedRecord } from '@/platform/storage/storedRecord';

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
