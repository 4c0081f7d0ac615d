import {
  addDays,
  type DateText,
  dateText,
  dayNumber,
  daysBetween,
  daysInMonth,
  lastOfMonth,
  monthNumber,
  monthOfNumber,
  pad2,
  parseDate,
  ymd,
} from '@/base/dates';
import { withRecords } from '@/base/recordLists';
import { layOut, type WeekStart, type Weeks } from '@/daily/calendar/grids';
import { type Habit, normalizeHabit } from './notes';

const DAY_MS = 86_400_000;

export interface HabitStreak {
  /** Days in a row up to today, or up to yesterday while today is still open. */
  current: number;
  longest: number;
  total: number;
  doneToday: boolean;
}

export interface HabitDayCell {
  date: DateText;
  day: number;
  done: boolean;
  future: boolean;
  /** The habit had not begun. */
  before: boolean;
}

export interface HabitMonthGrid {
  year: number;
  month: number;
  weeks: Weeks<HabitDayCell>;
  /** Days on which it was done. */
  count: number;
  /** Days on which it could have been done. */
  days: number;
  /** In whole percent; null for a month without such days. */
  rate: number | null;
}

export interface HabitStats extends HabitStreak {
  /** Of the 30 days that end today. */
  last30: number;
  thisMonth: Pick<HabitMonthGrid, 'count' | 'days' | 'rate'>;
  /** This month first, then the eleven before it. */
  months: { ym: string; count: number; days: number }[];
}

export function streakOf({ checks }: Habit, today: DateText): HabitStreak {
  const doneToday = checks.includes(today);
  const runs = runsOf(checks);
  const last = dayNumber(today) - (doneToday ? 0 : 1);
  return {
    current: runs.get(last) ?? 0,
    longest: Math.max(0, ...runs.values()),
    total: checks.length,
    doneToday,
  };
}

export function habitMonth(
  habit: Habit,
  year: number,
  month: number,
  today: DateText,
  weekStart: WeekStart = 0,
): HabitMonthGrid {
  const { from, to } = eligibleRange(habit, year, month, today);
  const weeks = layOut(year, month, weekStart, (date) => ({
    date,
    day: Number(date.slice(8)),
    done: habit.checks.includes(date),
    future: date > today,
    before: date < from,
  }));
  const count = countIn(habit, year, month);
  const days = Math.max(0, daysBetween(from, to) + 1);
  return {
    year,
    month,
    weeks,
    count,
    days,
    rate: days > 0 ? Math.round((count / days) * 100) : null,
  };
}

export function habitStats(habit: Habit, today: DateText): HabitStats {
  const { year, month } = parseDate(today);
  const { count, days, rate } = habitMonth(habit, year, month, today);
  return {
    ...streakOf(habit, today),
    last30: recentDays(habit, today, 30).filter(({ done }) => done).length,
    thisMonth: { count, days, rate },
    months: Array.from({ length: 12 }, (_, back) => {
      const each = monthOfNumber(monthNumber(year, month) - back);
      return {
        ym: `${each.year}-${pad2(each.month)}`,
        count: countIn(habit, each.year, each.month),
        days: daysInMonth(each.year, each.month),
      };
    }),
  };
}

/** The days that end today, the oldest first. */
export function recentDays(
  { checks }: Habit,
  today: DateText,
  length = 28,
): { date: DateText; done: boolean }[] {
  return Array.from({ length }, (_, index) => {
    const date = addDays(today, index + 1 - length);
    return { date, done: checks.includes(date) };
  });
}

/** Checks a day, or takes its check back. */
export function toggleCheck(habits: readonly Habit[], id: string, date: DateText): Habit[] {
  return habits.map((habit) => {
    if (habit.id !== id) return habit;
    const { checks } = habit;
    return {
      ...habit,
      checks: checks.includes(date)
        ? checks.filter((each) => each !== date)
        : [...checks, date].sort(),
    };
  });
}

/** The habits with others put among them. One that is in both keeps the days of both. */
export function withHabits(habits: readonly Habit[], others: readonly Habit[]): Habit[] {
  const joined = others.map((other) => {
    const { checks = [] } = habits.find(({ id }) => id === other.id) ?? {};
    return normalizeHabit({ ...other, checks: [...checks, ...other.checks] });
  });
  return withRecords(habits, joined);
}

/** How many days in a row end on each checked day; days as numbers, for there may be thousands. */
function runsOf(checks: readonly DateText[]): Map<number, number> {
  const runs = new Map<number, number>();
  for (const date of checks) {
    // They are real days, so that nothing is left to check, which would take most of the time.
    const day = Date.parse(date) / DAY_MS;
    runs.set(day, (runs.get(day - 1) ?? 0) + 1);
  }
  return runs;
}

/** The days of a month on which a habit could be done: since it began, and not after today. */
function eligibleRange(
  { createdAt, checks: [firstCheck] }: Habit,
  year: number,
  month: number,
  today: DateText,
) {
  const first = ymd(year, month, 1);
  const last = lastOfMonth(first);
  const created = new Date(createdAt);
  // Its local day: the habit may have been made in the early morning.
  const begun = Number.isNaN(created.valueOf()) ? first : dateText(created);
  const start = firstCheck && firstCheck < begun ? firstCheck : begun;
  return { from: daysBetween(first, start) > 0 ? start : first, to: today < last ? today : last };
}

function countIn({ checks }: Habit, year: number, month: number): number {
  return checks.filter((date) => date.startsWith(`${year}-${pad2(month)}-`)).length;
}
