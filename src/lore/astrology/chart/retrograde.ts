import { type DateText, dateOfDayNumber, dayNumber } from '@/base/dates';
import { BODIES, type BodyId, isLuminary } from './bodies';
import { speedAt } from './ephemeris';
import { utcDate } from './natalChart';

/** The first and the last day on which a planet seems to go back. */
export interface Retrograde {
  from: DateText;
  to: DateText;
}

/** No planet goes back for longer, and none for as short a time as a step. */
const LONGEST = 170;
const STEP = 8;

/** The planets; the Sun and the Moon always go ahead. */
export const PLANETS = BODIES.filter((body) => !isLuminary(body));

/** By the clocks of China. */
export const noonOf = (date: DateText): Date => utcDate(date, '12:00', 8);

/** When a planet goes back, from a day on: the time that runs, if it does, and those that follow. */
export function retrogradesFrom(planet: BodyId, date: DateText, count: number): Retrograde[] {
  const found: Retrograde[] = [];
  const today = dayNumber(date);
  let day = today - LONGEST;
  while (found.length < count) {
    const from = turnAfter(planet, day, true);
    day = turnAfter(planet, from, false);
    if (day > today) found.push({ from: dateOfDayNumber(from), to: dateOfDayNumber(day - 1) });
  }
  return found;
}

/** The first day from one on that goes back, or doesn't. */
function turnAfter(planet: BodyId, from: number, back: boolean): number {
  let day = from;
  while (goesBack(planet, day) !== back) day += STEP;
  while (day > from && goesBack(planet, day - 1) === back) day -= 1;
  return day;
}

const goesBack = (planet: BodyId, day: number): boolean =>
  speedAt(planet, noonOf(dateOfDayNumber(day))) < 0;
