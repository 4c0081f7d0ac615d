import type { Anniversary } from '@/daily/birthdays/anniversary';
import { birthMomentOf } from '@/daily/birthdays/birth/birth';
import { type HeldBirth, kindOf } from './kinds';
import type { HistoryRecord } from './record';

/**
 * The readings that hold a copy of a birth, also as it was before it was corrected. Those of somebody else who is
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
  // Only the birth of a saved birthday has a name. It may have been corrected since the reading.
  const isFormer = (held: HeldBirth) =>
    held.name !== '' &&
    held.name === deleted.name &&
    !others.some((other) => other.name === held.name || isBirthOf(other, held));
  return readings.filter(({ kind, payload, createdAt }) =>
    kindOf(kind)
      ?.births?.(payload)
      .some((held) => isCopy(held) || (createdAt > deleted.createdAt && isFormer(held))),
  );
}

function isBirthOf(record: Anniversary, held: HeldBirth): boolean {
  const { date, calendar, leapMonth, time, hourKnown } = birthMomentOf(record);
  if (date !== held.date || calendar !== held.calendar || leapMonth !== held.leapMonth)
    return false;
  return time === held.time || !hourKnown || held.hourKnown === false;
}
