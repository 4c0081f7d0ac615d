/*
 * Merges two birth charts into one by taking the midpoint of each pair of matching points, then
 * derives signs, houses and aspects from those midpoints as for a single chart. What rests on an
 * hour is kept only as far as both births have it.
 */
import { type AspectHit, innerAspects } from './aspects';
import { BODIES } from './bodies';
import { type ChartBody, houseOf } from './chartBody';
import { midpointLon } from './circle';
import {
  angleAt,
  type BigThree,
  type ChartAngle,
  certainBodies,
  type NatalChart,
} from './natalChart';
import type { Sign } from './zodiac';

export interface CompositeBody extends ChartBody {
  /** True for the Moon if either birth lacks its hour. */
  uncertain: boolean;
}

/** One chart for two people, of the points halfway between theirs. */
interface CompositeChart {
  bothHourKnown: boolean;
  ascendant: ChartAngle | null;
  midheaven: ChartAngle | null;
  planets: CompositeBody[];
  aspects: AspectHit[];
  big3: BigThree;
}

/**
 * The order of the charts matters where two points face each other exactly, since the midpoint
 * then lies 90 degrees behind the first.
 */
export function compositeChart(first: NatalChart, second: NatalChart): CompositeChart {
  const bothHourKnown = first.hourKnown && second.hourKnown;
  const ascendant = between(first.ascendant, second.ascendant);
  const planets = BODIES.map((body, index): CompositeBody => {
    // Bodies are paired by index, so both charts must list them in the order of BODIES.
    const [a, b] = [first.planets[index], second.planets[index]] as [ChartBody, ChartBody];
    const { longitude, position } = angleAt(midpointLon(a.longitude, b.longitude));
    return {
      ...body,
      longitude,
      position,
      ...(ascendant && { house: houseOf(position, ascendant.position) }),
      uncertain: body.id === 'Moon' && !bothHourKnown,
    };
  });
  const [sun, moon] = planets.map(({ position }) => position.sign) as [Sign, Sign];
  return {
    bothHourKnown,
    ascendant,
    midheaven: between(first.midheaven, second.midheaven),
    planets,
    aspects: innerAspects(certainBodies({ planets, hourKnown: bothHourKnown })),
    big3: { sun, moon: bothHourKnown ? moon : null, rising: ascendant?.position.sign ?? null },
  };
}

/**
 * Null as soon as either chart lacks the angle.
 */
function between(a: ChartAngle | null, b: ChartAngle | null): ChartAngle | null {
  return a && b && angleAt(midpointLon(a.longitude, b.longitude));
}
