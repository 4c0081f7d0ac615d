import { fields, isText } from '@/base/checks';
import { type DateText, isDateText } from '@/base/dates';
import { readText, writeText } from '@/platform/storage/storedTexts';

/** What the app remembers of its own calendar on the device, and of the copy in it. */
export interface SystemSyncState {
  calendarId: string | null;
  /** Tells this calendar from those of other devices, also once its id has changed. */
  color: string | null;
  /** Every event that was written and not yet deleted. */
  copies: readonly EventCopy[];
  /** The event that is being written. If the app ends meanwhile, nobody has learnt its id. */
  writing: EventBeingWritten | null;
  /** The last day on which the device was asked whether it still has all as it was written. */
  checkedOn: DateText | null;
}

export interface EventCopy {
  id: string;
  /** Stands for all that was written; empty for an event that has to go. */
  mark: string;
}

interface EventBeingWritten {
  title: string;
  /** The first day of a series. */
  date: DateText;
}

export const NOTHING_COPIED: SystemSyncState = {
  calendarId: null,
  color: null,
  copies: [],
  writing: null,
  checkedOn: null,
};

const KEY = 'lanshu.syscal.sync.v1';

const isCopy = fields<EventCopy>({ id: isText, mark: isText });
const isBeingWritten = fields<EventBeingWritten>({ title: isText, date: isDateText });

/** Fails when the store can't be read. If that meant "nothing copied", all would be copied twice. */
export async function syncState(): Promise<SystemSyncState> {
  const stored = await readText(KEY);
  if (stored.status === 'failed') throw new Error(`${KEY} could not be read`);
  const { calendarId, color, copies, eventIds, writing, checkedOn } = parsed(
    stored.status === 'found' ? stored.text : '{}',
  );
  // Earlier versions remembered the ids alone.
  const unmarked = listOrNone(eventIds).map((id) => ({ id, mark: '' }));
  return {
    calendarId: typeof calendarId === 'string' ? calendarId : null,
    color: typeof color === 'string' ? color : null,
    copies: [...listOrNone(copies), ...unmarked].filter(isCopy),
    writing: isBeingWritten(writing) ? writing : null,
    checkedOn: isDateText(checkedOn) ? checkedOn : null,
  };
}

export function saveSyncState(state: SystemSyncState): Promise<void> {
  return writeText(KEY, JSON.stringify(state));
}

const listOrNone = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

function parsed(text: string): Record<string, unknown> {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
