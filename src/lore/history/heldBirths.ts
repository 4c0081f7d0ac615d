import type { Anniversary } from '@/daily/birthdays/anniversary';
import { birthMomentOf } from '@/daily/birthdays/birth/birth';
import { type HeldBirth, kindOf } from './kinds';
import type { HistoryRecord } from './record';

/**
 * The readings that hold a copy of a birth. Those of somebody else who was born at the same time and is
 * still among the birthdays are left out.
 */
export function readingsOf(
  deleted: Anniversary,
  readings: readonly HistoryRecord[],
  others: readonly Anniversary[],
): HistoryRecord[] {
  const isCopy = (held: HeldBirth) =>
    isBirthOf(deleted, held) &&
    !others.some((other) => other.name === held.name && isBirthOf(other, held));
  return readings.filter(({ kind, payload }) => kindOf(kind)?.births?.(payload).some(isCopy));
}

function isBirthOf(record: Anniversary, held: HeldBirth): boolean {
  const { date, calendar, leapMonth, time, hourKnown } = birthMomentOf(record);
  if (date !== held.date || calendar !== held.calendar || leapMonth !== held.leapMonth)
    return false;
  return time === held.time || !hourKnown || held.hourKnown === false;
}
