import { addDays, type DateText, daysBetween } from '@/base/dates';
import { type Anniversary, saysDeath } from './anniversary';
import { solarBirthOf } from './birth/birth';

/** The days since a birth or a wedding; the first day counts as day 1. */
export interface CountUp {
  origin: DateText;
  /** Today's number; null while the origin is still to come. */
  dayN: number | null;
  /** Days until the origin. */
  startsIn: number;
  /** The next day that people celebrate, today included. */
  next: Milestone;
}

interface Milestone {
  n: number;
  date: DateText;
  daysLeft: number;
}

/** How many days are looked ahead: the next return of a yearly day is always among them. */
export const HORIZON_DAYS = 400;

/** Beyond the last one, every thousandth day counts. */
export const MILESTONES: readonly number[] = [
  100, 200, 300, 500, 520, 1000, 1314, 2000, 3000, 4000, 5000, 6000, 7000, 8000, 9000, 10000,
];

/** They sound like 我爱你 and 一生一世, which nobody wants to hear after a death. */
const OF_LOVE: readonly number[] = [520, 1314];

/** A life is counted in days up to the 10,000th, anything else on and on. */
const LAST_DAY: Record<Anniversary['kind'], number> = {
  birthday: 10_000,
  anniversary: Number.POSITIVE_INFINITY,
};

/** Null without a start year, when the recorded day never was, and after the last day that counts. */
export function countUp(record: Anniversary, today: DateText): CountUp | null {
  const origin = countedBirth(record, today);
  if (!origin) return null;
  const passed = daysBetween(origin, today);
  if (passed < 0) {
    const next = { n: 1, date: origin, daysLeft: -passed };
    return { origin, dayN: null, startsIn: -passed, next };
  }
  const dayN = passed + 1;
  if (dayN > LAST_DAY[record.kind]) return null;
  const n = milestoneFrom(dayN, record);
  const next = { n, date: addDays(origin, n - 1), daysLeft: n - dayN };
  return { origin, dayN, startsIn: 0, next };
}

/** The days that people celebrate from today on, as many days ahead as asked. */
export function milestonesBetween(
  record: Anniversary,
  today: DateText,
  horizon = HORIZON_DAYS,
): Milestone[] {
  const origin = countedBirth(record, today);
  if (!origin) return [];
  const dayN = daysBetween(origin, today) + 1;
  const last = Math.min(dayN + horizon, LAST_DAY[record.kind]);
  const milestones: Milestone[] = [];
  for (let n = milestoneFrom(dayN, record); n <= last; n = milestoneFrom(n + 1, record)) {
    milestones.push({ n, date: addDays(origin, n - 1), daysLeft: n - dayN });
  }
  return milestones;
}

/** The day from which a record counts; null also long after the last day, where a lunar date isn't worth working out. */
function countedBirth(record: Anniversary, today: DateText): DateText | null {
  // The lunar year ends in the year after.
  const years = Number(today.slice(0, 4)) - (record.startYear ?? 0) - 2;
  return years * 365 > LAST_DAY[record.kind] ? null : solarBirthOf(record);
}

function milestoneFrom(dayN: number, { name }: Anniversary): number {
  const counts = (n: number) => n >= dayN && !(OF_LOVE.includes(n) && saysDeath(name));
  return MILESTONES.find(counts) ?? Math.ceil(dayN / 1000) * 1000;
}
