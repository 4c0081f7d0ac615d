/*
 * Checks which to-dos buildWidgetTasks picks, their order and their compact fields. The notes pass
 * through normalizeNotes first, which fills in what the short test data leaves out, such as a
 * priority of 0.
 */
import { expect, test } from 'vitest';
import { normalizeNotes } from '@/daily/notes/notes';
import { buildWidgetTasks } from './tasks';

const TODAY = '2025-10-06';

test('the widget lists what is due, then what has no day, as far as there is room', () => {
  const due = (id: string, day: string | null, more = {}) => ({ id, title: id, due: day, ...more });
  const { todos, more } = buildWidgetTasks(
    TODAY,
    normalizeNotes({
      todos: [
        ...['a', 'b', 'c', 'd', 'e'].map((id) => due(id, null)),
        due('tomorrow', '2025-10-07'),
        due('done', TODAY, { done: true }),
        due('today', TODAY, { repeat: 'daily' }),
        due('late', '2025-10-05', { priority: 3 }),
      ],
    }),
  );
  // Of nine to-dos, the finished one and tomorrow's drop out. Seven remain for six places, so 'e'
  // is only counted in more.
  expect(todos.map(({ id }) => id)).toEqual(['late', 'today', 'a', 'b', 'c', 'd']);
  expect(more).toBe(1);
  expect(todos.slice(0, 3)).toEqual([
    { id: 'late', t: 'late', d: '2025-10-05', o: 1, p: 3, r: 0 },
    { id: 'today', t: 'today', d: TODAY, o: 0, p: 0, r: 1 },
    { id: 'a', t: 'a', d: null, o: 0, p: 0, r: 0 },
  ]);
});
