/*
 * Runs the actions on to-dos, habits and lists against a text store in memory, with dialogs mocked
 * and the clock set to nine on 6 October 2025. A test calls actions one after another and reads
 * the outcome from the held notes through `shown`. To play another window it writes straight into
 * `device.texts`, and to play a broken store it sets `device.failing`. Answers for `ask` have to
 * be queued before the tick or deletion that asks, because the bare mock gives undefined, which
 * counts as no.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { heldRecord, readAgain } from '@/core/records';
import { initialState, setApp } from '@/core/state';
import { ask, notify } from '@/platform/dialog';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import type { Notes, Todo } from '../notes';
import { notesRecord } from '../notesRecord';
import { deleteList } from './deleting';
import { addHabit, checkDay } from './habits';
import { takeBackTick, tickTodo } from './ticks';
import { addList, addTodo, changeTodo } from './todos';

vi.mock('@/platform/dialog', () => ({ ask: vi.fn(), notify: vi.fn() }));

let device: ReturnType<typeof memoryTextStore>;
beforeEach(() => {
  vi.clearAllMocks();
  // Only `Date` is faked, so timers stay real; a test that has to move them fakes `setTimeout`
  // too. Months count from 0, so 9 is October.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2025, 9, 6, 9) });
  device = memoryTextStore();
  replaceTextStore(device);
  setApp(initialState(), true);
});

/**
 * Gives what is held in memory, not the device's texts, so it has to be called after an action has
 * loaded the notes.
 */
const shown = () => heldRecord(notesRecord)?.value as Notes;

test('a second tap changes nothing more: it meant what the user saw', async () => {
  await addTodo('吃药', { due: '2025-10-06', repeat: 'daily' });
  await addTodo('交房租', {});
  await addHabit('早睡');
  const { todos, habits } = shown();
  // The second round passes the same objects as the first. They still say due on the 6th or not
  // done, which the stored to-dos no longer match, so `tickTodo` leaves them alone.
  for (const todo of [...todos, ...todos]) await tickTodo(todo);
  for (const habit of [...habits, ...habits]) await checkDay(habit, '2025-10-06');
  expect(shown()).toMatchObject({
    todos: [{ due: '2025-10-07', doneCount: 1 }, { done: true }],
    habits: [{ checks: ['2025-10-06'] }],
  });
});

test('a repeating to-do can be opened again for ten seconds, on its day and with its count', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout'], now: new Date(2025, 9, 6, 9) });
  await addTodo('吃药', { due: '2025-10-06', repeat: 'daily' });
  const [medicine] = shown().todos as [Todo];
  await tickTodo(medicine);
  vi.advanceTimersByTime(6_000);
  // The first call puts the due date back to the 6th. The tick still expects the 7th, so the
  // second call finds nothing to take back.
  for (const _ of ['a tap', 'another']) await takeBackTick(medicine);
  expect(shown().todos).toEqual([medicine]);

  await tickTodo(medicine);
  // The first tick's timer runs out during these six seconds. It clears only its own tick, so the
  // second can still be taken back, and what prevents that below is the changed due date.
  vi.advanceTimersByTime(6_000);
  await changeTodo(medicine.id, { due: '2025-10-09' });
  await takeBackTick(medicine);
  expect(shown().todos).toMatchObject([{ due: '2025-10-09', doneCount: 1 }]);

  // Two answers, for this tick and the one after the sleep: the to-do was done today and is due
  // only days later, so both ask.
  vi.mocked(ask).mockResolvedValueOnce(true).mockResolvedValueOnce(true);
  await tickTodo(shown().todos[0] as Todo);
  // Exactly ten seconds is already too late, as `isFrom` compares with `>=`.
  vi.advanceTimersByTime(10_000);
  await takeBackTick(medicine);
  expect(shown().todos).toMatchObject([{ due: '2025-10-10', doneCount: 2 }]);

  // The phone sleeps from the tick to the next morning, and no timer runs.
  await tickTodo(shown().todos[0] as Todo);
  // Setting the time fires no timer, so the tick is still kept and only its `until` refuses it.
  vi.setSystemTime(new Date(2025, 9, 11, 9));
  await takeBackTick(medicine);
  expect(shown().todos).toMatchObject([{ due: '2025-10-11', doneCount: 3 }]);
});

test('a tick that is taken back leaves a to-do put off for once, and once more', async () => {
  await addTodo('倒垃圾', { due: '2025-10-06', repeat: 'weekly' });
  await changeTodo(shown().todos[0]?.id ?? '', { due: '2025-10-07' }, true);
  await changeTodo(shown().todos[0]?.id ?? '', { due: '2025-10-08' }, true);
  const [rubbish] = shown().todos as [Todo];
  await tickTodo(rubbish);
  // The next week counts from the 6th, the day before it was put off; from the 8th it would be the
  // 15th.
  expect(shown().todos).toMatchObject([{ due: '2025-10-13' }]);
  await takeBackTick(rubbish);
  // Compares the whole to-do, so `usual` has to come back along with the due date.
  expect(shown().todos).toEqual([rubbish]);
});

// A row holds the plan, the day in October of the second tick and the start of the question. In
// the third, the last time is one day back and the next, 6 November, thirty days ahead.
test.each([
  [{ repeat: 'daily', due: '2025-10-06' }, 6, '今天已经做过了。明天'],
  // Last week's was done late, on the 6th, and the next one is due on the 9th.
  [{ repeat: 'weekly', due: '2025-10-02' }, 6, '今天已经做过了。10/9 周四'],
  [{ repeat: 'monthly', due: '2025-10-06' }, 7, '昨天已经做过了。11/6 周四'],
] as const)('%j, done on the 6th, is skipped on the %ith if meant', async (plan, day, said) => {
  await addTodo('吃药', plan);
  await tickTodo(shown().todos[0] as Todo);
  expect(ask).not.toHaveBeenCalled();
  const [done] = shown().todos as [Todo];
  vi.setSystemTime(new Date(2025, 9, day, 9));
  vi.mocked(ask).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await tickTodo(done);
  expect(ask).toHaveBeenCalledWith(expect.objectContaining({ message: `${said}的也算做完吗？` }));
  // The first answer was no, so `done` is still as stored and can be ticked again below.
  expect(shown().todos).toEqual([done]);
  await tickTodo(done);
  expect(shown().todos).toMatchObject([{ doneCount: 2 }]);
});

test('a bill that is paid three days early is ticked without a question', async () => {
  await addTodo('交房租', { repeat: 'monthly', due: '2025-10-06' });
  await tickTodo(shown().todos[0] as Todo);
  // On 3 November the last time is 28 days back and the due date three days ahead, so the tick can
  // only mean the coming one.
  vi.setSystemTime(new Date(2025, 10, 3, 9));
  await tickTodo(shown().todos[0] as Todo);
  expect(ask).not.toHaveBeenCalled();
  expect(shown().todos).toMatchObject([{ due: '2025-12-06', doneCount: 2 }]);
});

test('a change goes into what another window has stored meanwhile', async () => {
  await addTodo('交房租', { due: '2026-01-31', repeat: 'monthly' });
  const { todos, ...others } = shown();
  const elsewhere = todos.map((todo) => ({ ...todo, due: '2026-02-28', priority: 3 }));
  // Goes past the records, so the held notes still have the old to-do. A change based on those
  // would lose the priority and the later date.
  device.texts.set(notesRecord.key, JSON.stringify({ ...others, todos: elsewhere }));
  await changeTodo(todos[0]?.id ?? '', { time: '09:00' });
  expect(shown().todos).toMatchObject([
    { due: '2026-02-28', anchor: '2026-01-31', priority: 3, time: '09:00' },
  ]);
  // A due date chosen without `once` becomes the new anchor, while the time set before stays.
  await changeTodo(todos[0]?.id ?? '', { due: '2026-03-15' });
  expect(shown().todos).toMatchObject([{ anchor: '2026-03-15', time: '09:00' }]);
});

test('what another window has done to a list that lies apart is shown', async () => {
  await addHabit('早睡');
  const habits = shown().habits.map((habit) => ({ ...habit, checks: ['2025-10-05'] }));
  const key = `${notesRecord.key}.habits`;
  device.texts.set(key, JSON.stringify(habits));
  // The key is that of the habits alone, yet the notes held as a whole have to take them over.
  await readAgain(key);
  expect(shown().habits).toEqual(habits);
});

test('a list is deleted when the user is sure, and its to-dos stay', async () => {
  // Gives the id without waiting for the store. The list has to be in the notes before `addTodo`
  // looks it up there.
  const list = addList('工作');
  await addTodo('季度总结', { list });
  const [work] = shown().lists;
  if (!work) throw new Error('no list was added');
  vi.mocked(ask).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await deleteList(work);
  expect(shown()).toMatchObject({ lists: [{ name: '工作' }], todos: [{ list }] });
  await deleteList(work);
  expect(shown()).toMatchObject({ lists: [], todos: [{ title: '季度总结', list: null }] });
});

test.each(['reads', 'writes'] as const)(
  'nothing is shown as saved when the %s fail',
  async (kind) => {
    await addTodo('交房租', {});
    const before = device.texts.get(notesRecord.key);
    device.failing[kind] = true;
    expect(await addTodo('看牙', {})).toBe(false);
    expect(notify).toHaveBeenCalledOnce();
    expect(shown().todos).toHaveLength(1);
    // If reads fail, a change made on empty notes would overwrite the first to-do, which the same
    // text as before rules out.
    expect(device.texts.get(notesRecord.key)).toBe(before);
  },
);
