/*
 * Feeds normalizeNotes one record full of faults and checks what it repairs, empties or drops.
 */
import { expect, test } from 'vitest';
import { LIST_MAX, normalizeNotes } from './notes';

const AT = '2026-05-01T08:00:00.000Z';

test('a stored record is completed, and what does not go together is taken off', () => {
  // One list more than fits: list20 is cut off, so to-do a, which names it, ends up in no list.
  const lists = Array.from({ length: LIST_MAX + 1 }, (_, index) => ({
    id: `list${index}`,
    name: ` 第 ${index} 个 `,
  }));
  const { todos, memos, habits, ...notes } = normalizeNotes({
    todos: [
      {
        id: 7,
        title: ` ${'🥟'.repeat(130)}`,
        repeat: 'daily',
        time: '09:00',
        anchor: '2026-05-01',
      },
      { id: 'a', title: '交房租', due: '2026-02-30', doneAt: AT, list: `list${LIST_MAX}` },
      { id: 'b', title: '吃药', due: '2026-05-01', time: '9:00', repeat: 'daily', priority: '2' },
      { id: 'c', title: '  ' },
      null,
    ],
    memos: [
      { id: 'm', date: '2026-05-01', text: ' 晴 ', createdAt: AT },
      { id: 'n', date: '2026-05-01', text: ' ' },
    ],
    habits: [
      { id: 'h', name: '早睡', checks: ['2026-05-02', '2026-05-01', '2026-05-02', 'May 3'] },
    ],
    lists,
  });
  const undated = { due: null, time: null, repeat: 'none', anchor: null, done: false };
  // Three of five are left, as a blank title and null make normalizeTodo throw. February 30 is no
  // real day, so a has no due date; b takes its anchor from its due date, while the time 9:00 and
  // a priority given as text are refused.
  expect(todos).toMatchObject([
    { ...undated, id: '7', title: '🥟'.repeat(120) },
    { ...undated, id: 'a', doneAt: null, list: null },
    { id: 'b', anchor: '2026-05-01', time: null, repeat: 'daily', priority: 0, doneCount: 0 },
  ]);
  // The text keeps its spaces, since trimming only decides whether a memo is blank; updatedAt
  // falls back to createdAt.
  expect(memos).toEqual([
    { id: 'm', date: '2026-05-01', text: ' 晴 ', createdAt: AT, updatedAt: AT },
  ]);
  expect(habits).toMatchObject([{ checks: ['2026-05-01', '2026-05-02'], remindAt: null }]);
  expect(notes.lists).toHaveLength(LIST_MAX);
  expect(notes.lists[0]).toEqual({ id: 'list0', name: '第 0 个' });
});
