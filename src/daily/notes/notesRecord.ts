import { withRecords } from '@/base/recordLists';
import { storedRecord } from '@/platform/storedRecord';
import { countNotes, type Notes, normalizeNotes } from './notes';

/** The user's to-dos, memos and habits. */
export const notesRecord = storedRecord<Notes>({
  key: 'lanshu.notes.v1',
  empty: () => normalizeNotes({}),
  restore: (json) => {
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
  backup: {
    name: 'notes',
    title: { zh: '待办、记事与打卡', en: 'to-dos, notes and habits' },
    merge: (stored, restored) =>
      // Together they may have more lists than there can be.
      normalizeNotes({
        todos: withRecords(stored.todos, restored.todos),
        memos: withRecords(stored.memos, restored.memos),
        habits: withRecords(stored.habits, restored.habits),
        lists: withRecords(stored.lists, restored.lists),
      }),
  },
});
