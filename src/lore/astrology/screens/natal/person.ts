import { isDateText, isTimeText } from '@/base/dates';
import { type City, findCityByName } from '@/base/places/citySearch';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { birthMomentOf, NOON } from '@/daily/birthdays/birth/birth';
import { utcOffsetAt } from '@/daily/birthdays/birth/trueSolarTime';
import { type ClockPlace, DEFAULT_UTC_OFFSET } from '@/daily/calendar/hours/standardTime';
import { type NatalChart, natalChart } from '../../chart/natalChart';

/** Somebody's birth as it is typed, and the chart cast from it. */
export interface Person {
  date: string;
  time: string;
  hourKnown: boolean;
  city: City | null;
  /** Stays while the birth is being changed, until the next one is cast. */
  chart: NatalChart | null;
  /** What kept the last cast from being one. */
  problem: 'badDate' | 'badTime' | null;
  /** Whether the form lies open. */
  isOpen: boolean;
}

export const NOBODY: Person = {
  date: '',
  time: '',
  hourKnown: true,
  city: null,
  chart: null,
  problem: null,
  isOpen: true,
};

/** What a saved birthday tells, if it is kept in the calendar in which the form is filled in. */
export function personOf(record: Anniversary | undefined): Person {
  if (record?.kind !== 'birthday' || record.calendar !== 'solar') return NOBODY;
  const { date, time, hourKnown, placeName } = birthMomentOf(record);
  if (!date) return NOBODY;
  const city = (placeName && findCityByName(placeName)) || null;
  return { ...NOBODY, date, time: hourKnown ? time : '', hourKnown, city };
}

export function cast(person: Person): Person {
  const { hourKnown, city } = person;
  const date = person.date.trim();
  if (!isDateText(date)) return { ...person, problem: 'badDate' };
  const time = hourKnown ? person.time.trim().padStart(5, '0') : null;
  if (time !== null && !isTimeText(time)) return { ...person, problem: 'badTime' };
  const utcOffset = utcOffsetAt(clocksOf(city), { date, time: time ?? NOON });
  const chart = natalChart({ date, time, utcOffset, lat: city?.lat, lon: city?.lon });
  return { ...person, chart, problem: null, isOpen: false };
}

/** Without a city the clocks are taken for China's. */
export const clocksOf = (city: City | null): ClockPlace => ({
  utcOffset: city?.utc ?? DEFAULT_UTC_OFFSET,
  placeName: city?.name,
});
