import { expect, test } from 'vitest';
import { dateText, timeText } from '@/base/dates';
import { type Habit, normalizeHabit, normalizeTodo, type Todo } from '@/daily/notes/notes';
import { planHabitNotifications, planTodoNotifications } from './noteReminders';

const NOW = new Date('2026-05-20T20:00');

const todo = (given: Partial<Todo>) =>
  normalizeTodo({ id: 't', title: '吃药', due: '2026-05-21', time: '09:00', ...given });
const habit = (given: Partial<Habit> = {}) =>
  normalizeHabit({ id: 'h', name: '早睡', remindAt: '21:00', ...given });

test('only an open to-do with a time still to come is announced', () => {
  const todos = [
    todo({}),
    todo({ done: true }),
    todo({ time: null }),
    todo({ due: '2026-05-20', time: '20:00' }),
  ];
  expect(planTodoNotifications(todos, NOW, 'zh')).toEqual([
    {
      id: 'todo:t',
      kind: 'todo',
      date: '2026-05-21',
      fireAt: new Date('2026-05-21T09:00'),
      countsAllDay: true,
      title: expect.stringContaining('吃药'),
      body: '2026-05-21 09:00',
    },
  ]);
});

// A repeated to-do gets seven reminders. At 09:00 sharp today's counts as given, so the days move
// on by one. The weekdays from Friday the 22nd skip the weekend and end on Monday, 1 June.
test.each<[Partial<Todo>, string, string[]]>([
  // Forgotten for two days: today's reminder is still to come, or it is too late for that.
  [{ repeat: 'daily', due: '2026-05-18' }, '08:00', ['20', '21', '22', '23', '24', '25', '26']],
  [{ repeat: 'daily', due: '2026-05-18' }, '09:00', ['21', '22', '23', '24', '25', '26', '27']],
  // Ticked ahead of its time.
  [{ repeat: 'weekdays', due: '2026-05-22' }, '08:00', ['22', '25', '26', '27', '28', '29', '01']],
])('%j is announced until it is ticked; at %s on %j', (given, time, days) => {
  const planned = planTodoNotifications([todo(given)], new Date(`2026-05-20T${time}`), 'zh');
  expect(planned.map(({ date }) => date.slice(8))).toEqual(days);
  expect(planned.map(({ fireAt }) => dateText(fireAt).slice(8))).toEqual(days);
});

test('a habit is announced for a week without the days that are checked, today with its streak', () => {
  const checks = ['2026-05-17', '2026-05-18', '2026-05-19', '2026-05-22'];
  const planAt = (now: Date, lang: 'zh' | 'en' = 'zh') =>
    planHabitNotifications([habit({ checks })], now, lang).map(
      ({ fireAt, body }) =>
        `${dateText(fireAt).slice(8)} ${timeText(fireAt)} ${body.match(/\d+/) ?? '-'}`,
    );
  // The 22nd is checked already. No later day names a streak, since it isn't known yet whether
  // today will be checked; today's 3 stands for the 17th to the 19th.
  const later = ['21', '23', '24', '25', '26'].map((day) => `${day} 21:00 -`);
  expect(planAt(NOW)).toEqual(['20 21:00 3', ...later]);
  expect(planAt(new Date('2026-05-20T21:00'))).toEqual(later);
  expect(planAt(NOW, 'en')).toEqual(planAt(NOW));
});

// One habit gets its whole week; three get 12 places and five get 10, fewer for each as they
// become more. The habit added without a time takes no place, as the case of 0 shows.
test.each([
  [0, 0],
  [1, 7],
  [3, 12],
  [5, 10],
  [8, 14],
])('%i habits share their places: %i', (count, places) => {
  const habits = Array.from({ length: count }, () => habit());
  const planned = planHabitNotifications([...habits, habit({ remindAt: null })], NOW, 'zh');
  expect(planned).toHaveLength(places);
});
