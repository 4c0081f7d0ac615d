import type { DateText } from '@/base/dates';
import { type AspectHit, crossAspects } from './aspects';
import type { BodyId } from './bodies';
import { houseOf } from './chartBody';
import { type MovingBody, skyAt } from './ephemeris';
import { certainBodies, type NatalChart, utcDate } from './natalChart';

/** The sky of a day against that of a birth. */
interface TransitChart {
  planets: MovingBody[];
  /** From the day's bodies to those of the birth. */
  aspects: AspectHit[];
}

/** By how many degrees a passing body may miss an aspect, whichever it is. */
const TRANSIT_ORB: Readonly<Record<BodyId, number>> = {
  Sun: 2,
  Moon: 2,
  Mercury: 2,
  Venus: 2,
  Mars: 2,
  Jupiter: 1,
  Saturn: 1,
  Uranus: 1,
  Neptune: 1,
  Pluto: 1,
};

/** The day is taken at noon by the clocks of the birthplace. */
export function transitChart(natal: NatalChart, date: DateText): TransitChart {
  const { ascendant } = natal;
  const planets = skyAt(utcDate(date, '12:00', natal.input.utcOffset)).map((body) => ({
    ...body,
    ...(ascendant && { house: houseOf(body.position, ascendant.position) }),
  }));
  return {
    planets,
    aspects: crossAspects(planets, certainBodies(natal), ({ id }) => TRANSIT_ORB[id]),
  };
}
