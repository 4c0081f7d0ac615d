import { type AspectHit, birthOrb, crossAspects } from './aspects';
import { HOUSE_THEMES, houseOf } from './chartBody';
import { certainBodies, type NatalChart } from './natalChart';
import type { Sign } from './zodiac';

/** A body of one person in a house of the other. */
export interface HouseOverlay {
  planet: string;
  sign: Sign;
  house: number;
  theme: string;
}

/** The charts of two people, one laid over the other. */
interface SynastryChart {
  /** From the first person's bodies to the second's. */
  aspects: AspectHit[];
  /** The first person's bodies in the second's houses; null where those aren't known. */
  aInB: HouseOverlay[] | null;
  bInA: HouseOverlay[] | null;
}

export function synastryChart(first: NatalChart, second: NatalChart): SynastryChart {
  return {
    aspects: crossAspects(certainBodies(first), certainBodies(second), birthOrb),
    aInB: overlay(first, second),
    bInA: overlay(second, first),
  };
}

function overlay(guest: NatalChart, { ascendant }: NatalChart): HouseOverlay[] | null {
  if (!ascendant) return null;
  return certainBodies(guest).map(({ zh, position }) => {
    const house = houseOf(position, ascendant.position);
    return { planet: zh, sign: position.sign, house, theme: HOUSE_THEMES[house - 1] as string };
  });
}
