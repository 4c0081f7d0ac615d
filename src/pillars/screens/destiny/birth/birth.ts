import type { Anniversary } from '@/birthdays/anniversary';
import { birthMomentOf, type DefaultPlace } from '@/birthdays/birthMoment';
import type { DestinyAt } from '../../destinyAt';

/** A birth as the form holds it. */
export type Birth = NonNullable<DestinyAt['birth']>;

/** The birth that a saved birthday tells of; null when it tells no year. */
export function birthOf(record: Anniversary, home: DefaultPlace): Birth | null {
  const { date, ...moment } = birthMomentOf(record, home);
  return date ? { date, ...moment } : null;
}
