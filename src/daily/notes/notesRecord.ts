import { storedRecord } from '@/platform/storedRecord';
import { countNotes, type Notes, normalizeNotes } from './notes';

/** The user's to-dos, memos and habits. */
export const notesRecord = storedRecord<Notes>(
  'lanshu.notes.v1',
  () => normalizeNotes({}),
  (json) => {
    const value = normalizeNotes(json);
    return {
      value,
      whole:
        typeof json === 'object' &&
        json !== null &&
        !Array.isArray(json) &&
        countNotes(value) === countNotes(json),
    };
  },
);
