/*
 * Declares how the notes are stored, restored and merged with a backup; what is restored or merged
 * goes through normalizeNotes, so that the value is a complete record.
 */
import { counted } from '@/base/language/counted';
import { withRecords } from '@/base/recordLists';
import { storedRecord } from '@/platform/storage/storedRecord';
import { withHabits } from './habits';
import { LIST_MAX, type Notes, normalizeNotes, type TodoList } from './notes';

/** The user's to-dos, memos and habits. */
export const notesRecord = storedRecord<Notes>({
  key: 'lanshu.notes.v1',
  empty: () => normalizeNotes({}),
  restore: normalizeNotes,
  apart: { memos: withRecords, habits: withHabits },
  backup: {
    name: 'notes',
    title: { zh: '待办、记事与打卡', en: 'to-dos, notes and habits' },
    merge(stored, restored) {
      const isThere = ({ id }: TodoList) => stored.lists.some((list) => list.id === id);
      const added = restored.lists.filter((list) => !isThere(list));
      // With 18 stored lists and 5 new ones, 3 have no room: slice(3) then drops the first 3 of
      // the new ones and keeps the last 2.
      const left = Math.max(stored.lists.length + added.length - LIST_MAX, 0);
      // The newest stand last. Without its list, a to-do belongs to none.
      const lists = [...restored.lists.filter(isThere), ...added.slice(left)];
      // Normalizing comes last because it has to see the joined lists to take those left out off
      // their to-dos.
      return {
        value: normalizeNotes({
          todos: withRecords(stored.todos, restored.todos),
          memos: withRecords(stored.memos, restored.memos),
          habits: withHabits(stored.habits, restored.habits),
          lists: withRecords(stored.lists, lists),
        }),
        left: left > 0 ? LEFT(left) : null,
      };
    },
  },
});

const LEFT = (count: number) => ({
  zh: `${count} 个清单（里面的待办都在，只是没有分组）`,
  en: `${counted(count, 'list')} (their to-dos are there, in no list)`,
});
