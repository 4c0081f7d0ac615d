import { type DateText, dateOfDayNumber, dayNumber, daysBetween } from '@/base/dates';
import { holidayTable, isOffDay } from './holidays';

/** Leave days that turn a holiday into a longer break. */
export interface LeavePlan {
  leave: number;
  leaveDates: DateText[];
  /** The whole break, both days included. */
  from: DateText;
  to: DateText;
  days: number;
}

export interface PlannedHoliday {
  name: string;
  /** The official span. */
  from: DateText;
  to: DateText;
  days: number;
  /** The official span with the free days that adjoin it. */
  spanFrom: DateText;
  spanTo: DateText;
  spanDays: number;
  /** The weekend days that are worked in exchange. */
  makeupWorkdays: DateText[];
  status: 'past' | 'ongoing' | 'upcoming';
  /** Days until the holiday begins; 0 once it has. */
  daysLeft: number;
  plans: LeavePlan[];
}

export interface HolidayYearPlan {
  year: number;
  announced: boolean;
  /** The notice that fixed the year's holidays. */
  source: string | null;
  holidays: PlannedHoliday[];
  totalDays: number;
  /** The holiday days from today on. */
  remainingDays: number;
}

/** The most leave days that a plan spends. */
export const MAX_LEAVE = 5;

const MAX_STEPS = 30;

/** A run of days by their day numbers, both ends included. */
interface Span {
  from: number;
  to: number;
}

/** A year's statutory holidays as seen from today, each with the leave that pays off best. */
export function holidayPlan(
  year: number,
  today: DateText,
  { maxLeave = MAX_LEAVE }: { maxLeave?: number } = {},
): HolidayYearPlan {
  const table = holidayTable(year);
  const holidays = (table?.holidays ?? []).map(({ name, from, to, workdays }): PlannedHoliday => {
    const span = naturalSpan(from, to);
    const status = today > to ? 'past' : today < from ? 'upcoming' : 'ongoing';
    return {
      name,
      from,
      to,
      days: daysBetween(from, to) + 1,
      spanFrom: dateOfDayNumber(span.from),
      spanTo: dateOfDayNumber(span.to),
      spanDays: lengthOf(span),
      makeupWorkdays: workdays,
      status,
      daysLeft: status === 'upcoming' ? daysBetween(today, from) : 0,
      plans: status === 'past' ? [] : leavePlans(from, to, maxLeave, today),
    };
  });
  return {
    year,
    announced: table !== null,
    source: table?.source ?? null,
    holidays,
    totalDays: sum(holidays.map(({ days }) => days)),
    remainingDays: sum(
      holidays
        .filter(({ status }) => status !== 'past')
        .map(({ from, to }) => daysBetween(from > today ? from : today, to) + 1),
    ),
  };
}

/**
 * The worthwhile ways to prolong a holiday, by rising number of leave days: each further day of
 * leave must buy more than one further day off. With a `today`, no leave lies before it.
 */
export function leavePlans(
  from: DateText,
  to: DateText,
  maxLeave = MAX_LEAVE,
  today: DateText | null = null,
): LeavePlan[] {
  const span = naturalSpan(from, to);
  const earliest = today === null ? undefined : dayNumber(today);
  const plans: LeavePlan[] = [];
  let last = { leave: 0, days: lengthOf(span) };
  for (let leave = 1; leave <= maxLeave; leave++) {
    const plan = longestBreak(span, leave, earliest);
    if (plan && plan.days - last.days > leave - last.leave) {
      plans.push(plan);
      last = plan;
    }
  }
  return plans;
}

function naturalSpan(from: DateText, to: DateText): Span {
  return { from: walk(dayNumber(from), -1).edge, to: walk(dayNumber(to), 1).edge };
}

/** Tries every way to share the leave out before and after; of equals, most of it comes after. */
function longestBreak(span: Span, leave: number, earliest?: number): LeavePlan | null {
  let best: LeavePlan | null = null;
  for (let before = 0; before <= leave; before++) {
    const back = walk(span.from, -1, before, earliest);
    const on = walk(span.to, 1, leave - before, earliest);
    const leaveDays = [...back.leave.reverse(), ...on.leave];
    const days = on.edge - back.edge + 1;
    if (leaveDays.length !== leave || (best && days <= best.days)) continue;
    best = {
      leave,
      leaveDates: leaveDays.map(dateOfDayNumber),
      from: dateOfDayNumber(back.edge),
      to: dateOfDayNumber(on.edge),
      days,
    };
  }
  return best;
}

/** Moves an edge outwards over free days, and over working days as long as there is leave. */
function walk(
  start: number,
  step: 1 | -1,
  budget = 0,
  earliest = Number.NEGATIVE_INFINITY,
): { edge: number; leave: number[] } {
  const leave: number[] = [];
  let edge = start;
  for (let i = 0; i < MAX_STEPS; i++) {
    const next = edge + step;
    if (!isOffDay(dateOfDayNumber(next))) {
      if (leave.length >= budget || next < earliest) break;
      leave.push(next);
    }
    edge = next;
  }
  return { edge, leave };
}

function lengthOf({ from, to }: Span): number {
  return to - from + 1;
}

function sum(numbers: number[]): number {
  return numbers.reduce((total, number) => total + number, 0);
}
