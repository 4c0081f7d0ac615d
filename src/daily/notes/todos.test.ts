/*
 * Checks the rules by which to-dos move, reopen, sort and ask for a reminder. Most cases are
 * tables whose rows hold a to-do, what happens to it and the expected result. The days are fixed
 * texts and are passed in, so no result depends on the date of the run. Two notions return
 * throughout: `anchor`, the day that a repeat counts from, and `usual`, the regular day of a to-do
 * that was moved for once.
 */
import { expect, test } from 'vitest';
import { normalizeTodo, type Todo } from './notes';
import {
  asksForReminder,
  canBeOnce,
  changedTodo,
  comingDays,
  nextDue,
  sortTodos,
  type TodoChanges,
  todoSummary,
  toggleTodo,
} from './todos';

/**
 * Lets each row name only the fields that matter to it. `given` comes last, so it can replace the
 * default id 'a', which the cases with `toggleTodo` look for.
 */
const todo = (given: Partial<Todo>): Todo => normalizeTodo({ id: 'a', title: '交房租', ...given });

// The next day lies after both the due day and the day of the tick, yet keeps the rhythm. Weekly
// from Wednesday 18 February and done on Thursday 12 March, it is due on Wednesday 18 March, and
// the Wednesdays between are skipped. Null means that no day is left.
test.each<[Partial<Todo>, string, string | null]>([
  // An overdue one moves past today, never onto it; a future one past its own day.
  [{ repeat: 'daily', due: '2026-03-01' }, '2026-03-10', '2026-03-11'],
  [{ repeat: 'daily', due: '2026-03-20' }, '2026-03-10', '2026-03-21'],
  [{ repeat: 'weekly', due: '2026-02-18' }, '2026-03-12', '2026-03-18'],
  // A daily one that has become weekly since.
  [{ repeat: 'weekly', due: '2026-03-12', anchor: '2026-03-09' }, '2026-03-12', '2026-03-19'],
  [{ repeat: 'weekdays', due: '2026-10-09' }, '2026-10-09', '2026-10-12'],
  // Over the National Day holiday, and onto a make-up Saturday.
  [{ repeat: 'workdays', due: '2026-09-30' }, '2026-09-30', '2026-10-08'],
  [{ repeat: 'workdays', due: '2026-10-09' }, '2026-10-09', '2026-10-10'],
  [{ repeat: 'monthly', due: '2026-01-15' }, '2026-03-20', '2026-04-15'],
  // The anchor's day comes back after a shorter month.
  [{ repeat: 'monthly', due: '2027-02-28', anchor: '2027-01-31' }, '2027-02-28', '2027-03-31'],
  [{ repeat: 'yearly', due: '2031-02-28', anchor: '2028-02-29' }, '2031-02-28', '2032-02-29'],
  // The calendar ends here.
  [{ repeat: 'daily', due: '9999-12-31' }, '2026-03-10', null],
  [{ repeat: 'weekly', due: '9999-12-20', usual: '9999-12-27' }, '2026-03-10', null],
])('%j done on %s is due again on %s', (given, after, next) => {
  expect(nextDue(todo(given), after)).toBe(next);
});

// For once, the old rhythm goes on after the moved day; for good, the moved day sets a new one.
// Moved from Monday the 9th to Wednesday the 18th, it returns on the 23rd or on the 25th. Brought
// forward to the 7th for once, it skips the 9th, because the 7th stands in for that day.
test.each<[Partial<Todo>, string, string, string]>([
  [{ repeat: 'weekly', due: '2026-03-09' }, '2026-03-10', '03-16 03-23', '03-17 03-24'],
  // Past the next usual day, onto the day before one, and brought forward.
  [{ repeat: 'weekly', due: '2026-03-09' }, '2026-03-18', '03-23 03-30', '03-25 04-01'],
  [{ repeat: 'weekly', due: '2026-03-09' }, '2026-03-15', '03-16 03-23', '03-22 03-29'],
  [{ repeat: 'weekly', due: '2026-03-09' }, '2026-03-07', '03-16 03-23', '03-14 03-21'],
  [{ repeat: 'monthly', due: '2026-01-31' }, '2026-02-01', '02-28 03-31', '03-01 04-01'],
  [{ repeat: 'yearly', due: '2026-12-31' }, '2027-01-02', '12-31 12-31', '01-02 01-02'],
])('%j, moved to %s, goes on %s if that is for once, else %s', (given, to, once, forGood) => {
  const moved = (isOnce: boolean) => changedTodo(todo(given), { due: to }, isOnce);
  // The first of the three days is the moved day itself, and the table holds the two after it. The
  // year is cut off, so '12-31 12-31' means two years in a row.
  const next = (of: Todo) => comingDays(of, to, 3).map((date) => date.slice(5));
  expect(next(moved(true))).toEqual([to.slice(5), ...once.split(' ')]);
  expect(next(moved(false))).toEqual([to.slice(5), ...forGood.split(' ')]);
  // Going back to the first day has to restore the whole to-do, so the move for once may leave
  // nothing behind, such as a value in `usual`.
  const back = changedTodo(moved(true), { due: given.due });
  expect(back).toEqual(todo(given));
});

test.each<[Partial<Todo>, string]>([
  // Weekly since the second, and put off from the ninth for once.
  [{ repeat: 'weekly', due: '2026-03-09', anchor: '2026-03-02' }, '2026-04-09'],
  [{ repeat: 'weekly', due: '2026-03-10', usual: '2026-03-09' }, '2026-04-10'],
])('%j becomes monthly from the day that is due, and is next due on %s', (given, next) => {
  // The day of the month comes from `due`, not from `anchor` or `usual`: due on 9 March with an
  // anchor on the 2nd, it goes on to 9 April.
  const monthly = changedTodo(todo(given), { repeat: 'monthly' });
  expect(nextDue(monthly, given.due ?? '')).toBe(next);
});

// A move can be for once only if it leaves the rhythm. The anchor decides what that is: with one
// on 31 January, 31 March is a regular day and gives false, while 28 March is not and gives true.
test.each<[Partial<Todo>, string, boolean]>([
  [{ repeat: 'weekly', due: '2026-03-09' }, '2026-03-10', true],
  [{ repeat: 'weekly', due: '2026-03-09' }, '2026-03-16', false],
  // Brought forward for good, it is due on its usual day, too.
  [{ repeat: 'weekly', due: '2026-03-09' }, '2026-03-02', true],
  // For once already, and now for good.
  [{ repeat: 'weekly', due: '2026-03-10', usual: '2026-03-09' }, '2026-03-10', true],
  [{ repeat: 'monthly', due: '2026-02-28', anchor: '2026-01-31' }, '2026-03-28', true],
  [{ repeat: 'monthly', due: '2026-02-28', anchor: '2026-01-31' }, '2026-03-31', false],
  [{ repeat: 'yearly', due: '2026-03-09' }, '2026-04-09', true],
  [{ repeat: 'yearly', due: '2028-02-29' }, '2028-02-28', true],
  [{ repeat: 'workdays', due: '2026-03-09' }, '2026-03-10', false],
  [{ repeat: 'none', due: '2026-03-09' }, '2026-03-10', false],
])('%j may be moved to %s for once: %s', (given, to, may) => {
  expect(canBeOnce(todo(given), to)).toBe(may);
});

test('a repeating to-do moves on, others are done and opened again', () => {
  // Built from local parts, so it is noon on 10 March in the zone of the run, and `lastDone` can
  // be expected as that day. Months count from 0, so 2 is March.
  const at = new Date(2026, 2, 10, 12).toISOString();
  const todos = [todo({ repeat: 'monthly', due: '2026-03-10', time: '09:00' }), todo({ id: 'b' })];
  const moved = toggleTodo(todos, 'a', at);
  // The repeating one gets a new day, a count and `lastDone`, but stays open. Comparing the whole
  // list also shows that the other to-do is untouched.
  expect(moved).toEqual([
    { ...todos[0], due: '2026-04-10', doneCount: 1, lastDone: '2026-03-10' },
    todos[1],
  ]);
  const done = toggleTodo(todos, 'b', at);
  expect(done[1]).toEqual({ ...todos[1], done: true, doneAt: at });
  // The second toggle has to clear `doneAt` along with `done`, or the list would differ from the
  // first one.
  expect(toggleTodo(done, 'b', at)).toEqual(todos);
});

// A new day opens a done to-do again only if it is later than both the old due day and the day it
// was done. From the 10th to the 12th it reopens; from the 13th to the 12th it stays done. A new
// repeat counts the tick as its first time and moves on to the 11th.
test.each<[Partial<Todo>, TodoChanges, Partial<Todo>]>([
  [{ due: '2026-03-10' }, { repeat: 'daily' }, { done: false, due: '2026-03-11', doneCount: 1 }],
  [{ due: '2026-03-10' }, { due: '2026-03-12' }, { done: false, due: '2026-03-12', doneCount: 0 }],
  // Nothing new has to be done.
  [{ due: '2026-03-09' }, { due: '2026-03-10' }, { done: true, due: '2026-03-10' }],
  [{ due: '2026-03-13' }, { due: '2026-03-12' }, { done: true, due: '2026-03-12' }],
  [{ due: '2026-03-10', repeat: 'daily' }, { priority: 1 }, { done: true, due: '2026-03-10' }],
])('%j, done on 10 March and then changed to %j, is %j', (given, changes, expected) => {
  const doneAt = new Date(2026, 2, 10, 12).toISOString();
  expect(changedTodo(todo({ ...given, done: true, doneAt }), changes)).toMatchObject(expected);
});

// Until its hour comes round again, a tick still counts for yesterday's: with 07:30, one at 07:10
// leaves it due today, while one at 07:30 sharp moves it to tomorrow. Without a time, today is
// skipped at once.
test.each([
  ['07:30', '07:10', '2026-03-10'],
  ['07:30', '07:30', '2026-03-11'],
  ['23:30', '00:10', '2026-03-10'],
  [null, '07:10', '2026-03-11'],
])("yesterday's of %s, done today at %s, is due again on %s", (time, clock, next) => {
  const yesterdays = todo({ repeat: 'daily', due: '2026-03-09', time });
  // A date text with a time and no zone is read as local time, so the clocks in the table are
  // local.
  const doneAt = new Date(`2026-03-10T${clock}`).toISOString();
  expect(toggleTodo([yesterdays], 'a', doneAt)).toMatchObject([{ due: next, doneCount: 1 }]);
});

// Both a request to be reminded and an hour of the clock are needed. '3小时后' is a span of time,
// '两点建议' counts two suggestions, and '早一点' means a little earlier, so none of them is an hour.
test.each([
  ['明天下午五点提醒我交报告', true],
  ['提醒我17：30接孩子', true],
  ['中午一點提醒我吃藥', true],
  ['一点半提醒我', true],
  ['Remind me at 5:30 to call', true],
  ['Remind me at 5pm', true],
  ['17时提醒我', true],
  ['3小时后提醒我', false],
  ['下午五点交报告', false],
  ['提醒老王两点建议', false],
  ['提醒孩子早一点睡', false],
  ['提醒我交报告', false],
])('%s asks for a reminder at an hour: %s', (title, asks) => {
  expect(asksForReminder(title)).toBe(asks);
});

test('open to-dos come first by day, priority and age, then the latest done', () => {
  // The done ones stand first and 'today' before 'today, older', so a sort that left the order
  // alone would fail.
  const todos = [
    todo({ id: 'done early', done: true, doneAt: '2026-03-01T00:00:00.000Z' }),
    todo({ id: 'done late', done: true, doneAt: '2026-03-02T00:00:00.000Z' }),
    todo({ id: 'undated' }),
    todo({ id: 'urgent', priority: 3 }),
    todo({ id: 'today', due: '2026-03-10' }),
    todo({ id: 'today, older', due: '2026-03-10', createdAt: '1969-01-01T00:00:00.000Z' }),
    todo({ id: 'overdue', due: '2026-03-09' }),
  ];
  // The day outweighs the priority: 'urgent' has priority 3 but no day, and comes after all open
  // ones with a day.
  expect(sortTodos(todos).map(({ id }) => id)).toEqual([
    'overdue',
    'today, older',
    'today',
    'urgent',
    'undated',
    'done late',
    'done early',
  ]);
  // The five open ones include the overdue one and the two due today; the two done ones are not
  // counted.
  expect(todoSummary(todos, '2026-03-10')).toEqual({ open: 5, overdue: 1, dueToday: 2 });
});
