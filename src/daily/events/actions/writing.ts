import { localMoment } from '@/base/dates';
import { sharedState } from '@/base/sharedState';
import { heldRecord, noteRecord } from '@/core/records';
import { rewritten } from '../sentence/rewritten';
import { type Written, writtenRecord } from '../sentence/written';
import { setSavedLast } from './savedLast';

/** What this window has in the box: the store takes each letter a moment later. Null before the first. */
const useBox = sharedState<{ written: Written | null } | null>(() => null);

/** The sentence in the box of quick entry. */
export const useWritten = (): Written | null => useBox(inBox);

export function writeSentence(text: string): void {
  const written = rewritten(inBox(useBox.getState()), text, localMoment(new Date()));
  useBox.setState({ written }, true);
  setSavedLast(null);
  void noteRecord(writtenRecord, () => written);
}

/** Empties the box if the event that has been saved was made of its sentence. */
export function clearSentence(id: string | undefined): void {
  const isOf = (written: Written | null) => written !== null && written.id === id;
  // The page that shows it comes back before the store has taken the change.
  if (isOf(inBox(useBox.getState()))) useBox.setState({ written: null }, true);
  void noteRecord(writtenRecord, (written) => (isOf(written) ? null : written));
}

function inBox(box: ReturnType<typeof useBox.getState>): Written | null {
  return box ? box.written : (heldRecord(writtenRecord)?.value ?? null);
}
