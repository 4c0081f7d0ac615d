/*
 * Applies widget operations to one fixed set of notes and compares what is left of two to-dos and
 * a habit, including operations that must change nothing.
 */
import { expect, test, vi } from 'vitest';
import { normalizeNotes } from '@/daily/notes/notes';
import { applyWidgetOps } from './operations';

const NOW = new Date('2025-10-08T12:00:00Z');

const NOTES = normalizeNotes({
  todos: [
    { id: 'rent', title: '交房租' },
    { id: 'water', title: '浇花', due: '2025-10-05', repeat: 'daily' },
  ],
  habits: [{ id: 'read', name: '晨读', checks: ['2025-10-05'] }],
});

/** What the operations left of the to-dos and the habit, each ticked as the widget showed it. */
function ticked(...operations: unknown[]) {
  // Every case starts from the same NOTES, so the operations must return new notes; changing the
  // given ones would carry over into later cases.
  const { todos, habits } = applyWidgetOps(NOTES, operations, NOW);
  const [rent, water] = todos;
  return { rent: rent?.doneAt, water: [water?.due, water?.doneCount], read: habits[0]?.checks };
}

const UNTOUCHED = { rent: null, water: ['2025-10-05', 0], read: ['2025-10-05'] };

test('a tick counts on the local day of the tap, whenever the app hears of it', () => {
  vi.stubEnv('TZ', 'Asia/Shanghai');
  // In Shanghai this instant is already 00:30 on 6 October, so the daily to-do is next due on the
  // 7th. Counted by the UTC day it would be the 6th.
  const water = { k: 'todo', id: 'water', d: '2025-10-05', at: '2025-10-05T16:30:00Z' };
  expect(ticked(water)).toEqual({ ...UNTOUCHED, water: ['2025-10-07', 1] });
  // The first tick moves the due date on, so the second names a date that no longer matches and is
  // ignored.
  expect(ticked(water, water)).toEqual(ticked(water));
});

test.each([
  [
    'a to-do',
    { k: 'todo', id: 'rent', at: '2025-10-06T08:00:00+08:00' },
    { rent: '2025-10-06T00:00:00.000Z' },
  ],
  ['no readable instant', { k: 'todo', id: 'rent', at: 'soon' }, { rent: NOW.toISOString() }],
  [
    'a habit',
    { k: 'habit', id: 'read', d: '2025-10-04', v: 1 },
    { read: ['2025-10-04', '2025-10-05'] },
  ],
  ['a habit once more', { k: 'habit', id: 'read', d: '2025-10-05', v: 1 }, {}],
  ['a check taken back', { k: 'habit', id: 'read', d: '2025-10-05', v: 0 }, { read: [] }],
  ['another due date', { k: 'todo', id: 'water', d: '2025-10-04' }, {}],
  ['a to-do that is gone', { k: 'todo', id: 'milk' }, {}],
  ['a habit without a day', { k: 'habit', id: 'read', v: 1 }, {}],
  ['nothing', null, {}],
])('the widget leaves %s', (_, operation, changes) => {
  // A row lists only what differs from the untouched notes; an empty one means that the operation
  // is ignored or changes nothing.
  expect(ticked(operation)).toEqual({ ...UNTOUCHED, ...changes });
});
