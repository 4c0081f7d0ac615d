/*
 * Adds habits, checks their days and sets their reminders, each time on the habits as stored by
 * then rather than those on the screen.
 */
import type { DateText } from '@/base/dates';
import { newId } from '@/base/ids';
import { toggleCheck } from '../habits';
import { type Habit, normalizeHabit } from '../notes';
import { changeNotes } from './changeNotes';

export function addHabit(name: string): Promise<boolean> {
  const habit = normalizeHabit({ id: newId('habit'), name, createdAt: new Date().toISOString() });
  return changeNotes('habits', (habits) => [...habits, habit]);
}

/** Checks a day that the user saw open, or takes a check back; once, however often it is tapped. */
export function checkDay({ id, checks }: Habit, date: DateText): Promise<boolean> {
  const wasChecked = checks.includes(date);
  return changeNotes('habits', (habits) => {
    // A second tap still brings `checks` without the date, but the stored habit has it by now, so
    // nothing is toggled back. A habit deleted meanwhile matches nothing either.
    const isAsSeen = habits.some(
      (habit) => habit.id === id && habit.checks.includes(date) === wasChecked,
    );
    return isAsSeen ? toggleCheck(habits, id, date) : habits;
  });
}

export function remindOfHabit(id: string, remindAt: Habit['remindAt']): Promise<boolean> {
  return changeNotes('habits', (habits) =>
    habits.map((habit) => (habit.id === id ? { ...habit, remindAt } : habit)),
  );
}
