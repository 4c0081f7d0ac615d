import type { Anniversary } from '@/birthdays/anniversary';
import { birthMomentOf, type DefaultPlace } from '@/birthdays/birthMoment';
import type { DateText } from '@/dates';
import type { Settings } from '@/settings/settings';
import type { DestinyAt } from '../../destinyAt';

/** A birth as the form holds it. */
export type Birth = NonNullable<DestinyAt['birth']>;

/** The birth that a saved birthday tells of; null when it tells no year. */
export function birthOf(record: Anniversary, home: DefaultPlace): Birth | null {
  const { date, ...moment } = birthMomentOf(record, home);
  return date ? { date, ...moment } : null;
}

/** A birth at noon of a day, where the user lives: what the form begins with. */
export function birthOn(date: DateText, { placeName, longitude, utcOffset }: Settings): Birth {
  return {
    date,
    time: '12:00',
    calendar: 'solar',
    leapMonth: false,
    hourKnown: true,
    gender: null,
    placeName,
    longitude,
    utcOffset,
    placeFromRecord: false,
  };
}
