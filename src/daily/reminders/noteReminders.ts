import { addDays, dateOf, dateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { HORIZON_DAYS } from '@/daily/birthdays/countUp';
import { streakOf } from '@/daily/notes/habits';
import type { Habit, Notes, Todo } from '@/daily/notes/notes';
import { comingDays, firstDayAhead } from '@/daily/notes/todos';
import type { PlannedNotification } from './plannedNotification';

/** How many reminders the habits have together, and the repeating to-dos as well. */
const SLOTS = 14;
/** For how many of its next days each of them is planned. */
const LEAST_DAYS = 2;
const MOST_DAYS = 7;

const TEXTS = {
  zh: {
    todo: (title: string) => `待办：${title}`,
    habit: (name: string) => `打卡：${name}`,
    open: '今天还没打卡',
    streak: (days: number) => `已经连续 ${days} 天，今天还没打卡`,
  },
  en: {
    todo: (title: string) => `To-do: ${title}`,
    habit: (name: string) => `Check in: ${name}`,
    open: 'Not checked in yet today',
    streak: (days: number) => `${days}-day streak — not checked in yet today`,
  },
};

/**
 * Reminders of the open to-dos that have a time. A repeating one is announced on its next days, too:
 * its stored day moves on only when it is ticked, and a medicine that was forgotten once is due again
 * tomorrow.
 * @public
 */
export function planTodoNotifications(
  todos: readonly Todo[],
  now: Date,
  lang: Lang,
): PlannedNotification[] {
  const repeating = todos.filter(({ done, time, repeat }) => !done && time && repeat !== 'none');
  const days = daysOfEach(repeating.length);
  return todos.flatMap((todo) => todoRemindersOf(todo, days, now, lang));
}

/** The coming days of each habit that wants reminders; the more there are, the fewer days of each. @public */
export function planHabitNotifications(
  habits: readonly Habit[],
  now: Date,
  lang: Lang,
): PlannedNotification[] {
  const reminded = habits.filter(({ remindAt }) => remindAt !== null);
  const days = daysOfEach(reminded.length);
  return reminded
    .flatMap((habit) => habitRemindersOf(habit, days, now, lang))
    .sort((a, b) => Number(a.fireAt) - Number(b.fireAt))
    .slice(0, SLOTS);
}

/** The reminders of all to-dos and habits, each on so many of its coming days at most. */
export function planNotes(
  { todos, habits }: Notes,
  now: Date,
  lang: Lang,
  days: number,
): PlannedNotification[] {
  const lastDay = addDays(dateText(now), HORIZON_DAYS);
  return [
    ...todos.flatMap((todo) => todoRemindersOf(todo, days, now, lang)),
    ...habits.flatMap((habit) => habitRemindersOf(habit, days, now, lang)),
  ].filter(({ date }) => date <= lastDay);
}

/** For how many days each is planned if there are so many. */
function daysOfEach(count: number): number {
  return Math.min(Math.max(Math.floor(SLOTS / count), LEAST_DAYS), MOST_DAYS);
}

/** @param days on how many of its days it reminds at most; a yearly one does so on its next */
function todoRemindersOf(todo: Todo, days: number, now: Date, lang: Lang): PlannedNotification[] {
  const { id, title, time, repeat, done } = todo;
  if (done || !time) return [];
  const coming = comingDays(todo, firstDayAhead(todo, now), repeat === 'yearly' ? 1 : days);
  return coming.map((date) => ({
    id: `todo:${id}`,
    kind: 'todo',
    date,
    fireAt: dateOf(date, time),
    countsAllDay: true,
    title: TEXTS[lang].todo(title),
    body: `${date} ${time}`,
  }));
}

function habitRemindersOf(
  habit: Habit,
  days: number,
  now: Date,
  lang: Lang,
): PlannedNotification[] {
  const { id, name, remindAt, checks } = habit;
  if (remindAt === null) return [];
  const today = dateText(now);
  const t = TEXTS[lang];
  const streak = streakOf(habit, today).current;
  return Array.from({ length: days }, (_, ahead) => addDays(today, ahead))
    .filter((date) => !checks.includes(date) && dateOf(date, remindAt) > now)
    .map((date) => ({
      id: `habit:${id}:${date}`,
      kind: 'habit',
      date,
      fireAt: dateOf(date, remindAt),
      countsAllDay: true,
      title: t.habit(name),
      // Whether the streak goes on tomorrow isn't known today.
      body: date === today && streak > 0 ? t.streak(streak) : t.open,
    }));
}
