import type { Anniversary } from '@/birthdays/anniversary';
import { birthMomentOf, type DefaultPlace } from '@/birthdays/birthMoment';
import type { Element } from '@/calendar/ganZhi';
import { type LunarDateError, validateLunarDate } from '@/calendar/lunarMonths';
import { type DateText, isDateText } from '@/dates';
import type { ChartInput } from '@/pillars/birth';
import type { DestinyAt } from '../destinyAt';

/** A birth as the form holds it. */
export type Birth = NonNullable<DestinyAt['birth']>;

/** How the chart of a birth is to be cast and read. */
export interface CastingChoices {
  trueSolarTime: boolean;
  /** The elements that the user holds to be good for the person; none leaves it to the chart. */
  favorable: readonly Element[];
}

/** The birth that a saved birthday tells of; null when it tells no year. */
export function birthOf(record: Anniversary, home: DefaultPlace): Birth | null {
  const { date, ...moment } = birthMomentOf(record, home);
  return date ? { date, ...moment } : null;
}

/** A birth at noon of a day, where the user lives: what the form begins with. */
export function birthOn(date: DateText, { placeName, longitude, utcOffset }: DefaultPlace): Birth {
  return {
    date,
    time: '12:00',
    calendar: 'solar',
    leapMonth: false,
    hourKnown: true,
    gender: null,
    placeName: placeName ?? null,
    longitude: longitude ?? null,
    utcOffset: utcOffset ?? 8,
    placeFromRecord: false,
  };
}

/** What keeps a date from being one: its year may lack the day, or the leap month. */
export function dateProblem({ calendar, date, leapMonth }: Birth): LunarDateError | null {
  if (calendar === 'solar') return isDateText(date) ? null : 'noSuchDay';
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
  return validateLunarDate(year, month, day, leapMonth);
}

export function chartInputOf(
  { gender, placeName: _, placeFromRecord: __, ...birth }: Birth,
  { trueSolarTime, favorable }: CastingChoices,
): ChartInput {
  return {
    ...birth,
    gender: gender ?? 'male',
    trueSolarTime,
    ...(favorable.length > 0 && { customFavorable: favorable }),
  };
}
