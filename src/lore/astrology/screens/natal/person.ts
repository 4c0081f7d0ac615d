import { isDateText, isTimeText } from '@/base/dates';
import { type City, findCityByName } from '@/base/places/citySearch';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { birthMomentOf, type DefaultPlace, NOON } from '@/daily/birthdays/birth/birth';
import { utcOffsetAt } from '@/daily/birthdays/birth/trueSolarTime';
import type { ClockPlace } from '@/daily/calendar/hours/standardTime';
import { type NatalChart, natalChart } from '@/lore/astrology/chart/natalChart';

/** Somebody's birth as it is typed, and the chart cast from it. */
export interface Person {
  date: string;
  time: string;
  hourKnown: boolean;
  city: City | null;
  /** Whose clocks are taken to have shown the time, as long as no city is picked. */
  clocks: ClockPlace;
  /** Stays while the birth is being changed, until the next one is cast. */
  chart: NatalChart | null;
  /** What kept the last cast from being one. */
  problem: 'badDate' | 'noSuchDay' | 'badTime' | null;
  /** Whether the form lies open. */
  isOpen: boolean;
}

/** Where the user lives stands in for a birthplace. */
export const nobody = (home: ClockPlace): Person => ({
  date: '',
  time: '',
  hourKnown: true,
  city: null,
  clocks: home,
  chart: null,
  problem: null,
  isOpen: true,
});

/** What a saved birthday tells, if it is kept in the calendar in which the form is filled in. */
export function personOf(record: Anniversary | undefined, home: ClockPlace & DefaultPlace): Person {
  if (record?.kind !== 'birthday' || record.calendar !== 'solar') return nobody(home);
  const { date, time, hourKnown, ...clocks } = birthMomentOf(record, home);
  if (!date) return nobody(home);
  const city = (record.placeName && findCityByName(record.placeName)) || null;
  return { ...nobody(clocks), date, time: hourKnown ? time : '', hourKnown, city };
}

export function cast(person: Person): Person {
  const { hourKnown, city } = person;
  const date = person.date.trim();
  if (!isDateText(date)) {
    return { ...person, problem: /^\d{4}-\d\d-\d\d$/.test(date) ? 'noSuchDay' : 'badDate' };
  }
  const time = hourKnown ? person.time.trim().padStart(5, '0') : null;
  if (time !== null && !isTimeText(time)) return { ...person, problem: 'badTime' };
  const utcOffset = utcOffsetAt(clocksOf(person), { date, time: time ?? NOON });
  const chart = natalChart({ date, time, utcOffset, lat: city?.lat, lon: city?.lon });
  return { ...person, chart, problem: null, isOpen: false };
}

export const clocksOf = ({ city, clocks }: Person): ClockPlace =>
  city ? { utcOffset: city.utc, placeName: city.name } : clocks;
