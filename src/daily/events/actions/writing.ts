import { localMoment } from '@/base/dates';
import { sharedState } from '@/base/sharedState';
import { heldRecord, noteRecord } from '@/core/records';
import { rewritten } from '../sentence/rewritten';
import { type Written, writtenRecord } from '../sentence/written';

/** What this window has in the box: the store takes each letter a moment later. Null before the first. */
const useBox = sharedState<{ written: Written | null } | null>(() => null);

/** The sentence in the box of quick entry. */
export const useWritten = (): Written | null => useBox(inBox);

export function writeSentence(text: string): void {
  const written = rewritten(inBox(useBox.getState()), text, localMoment(new Date()));
  useBox.setState({ written }, true);
  noteRecord(writtenRecord, () => written);
}

/** Empties the box if the event that has been saved was made of its sentence. */
export function clearSentence(id: string | undefined): void {
  const without = (written: Written | null) => (written?.id === id ? null : written);
  useBox.setState((box) => box && { written: without(box.written) }, true);
  noteRecord(writtenRecord, without);
}

function inBox(box: ReturnType<typeof useBox.getState>): Written | null {
  return box ? box.written : (heldRecord(writtenRecord)?.value ?? null);
}
