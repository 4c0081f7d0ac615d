import { type BodyId, isLuminary } from './bodies';
import type { ChartBody } from './chartBody';
import { separation } from './circle';

/** Two bodies at an angle that counts. */
export interface AspectHit {
  a: string;
  aId: BodyId;
  b: string;
  bId: BodyId;
  /** The name of the aspect. */
  aspect: string;
  id: Aspect['id'];
  /** Degrees away from the exact angle, to one decimal. */
  orb: number;
  /** What the two stand for. */
  plain: string;
}

export type Aspect = (typeof ASPECTS)[number];

/** How many degrees off an aspect may be. */
type OrbRule = (a: ChartBody, b: ChartBody, aspect: Aspect) => number;

export const ASPECTS = [
  { id: 'conjunction', zh: '合相', angle: 0, orb: 8 },
  { id: 'sextile', zh: '六分相', angle: 60, orb: 5 },
  { id: 'square', zh: '四分相', angle: 90, orb: 7 },
  { id: 'trine', zh: '三分相', angle: 120, orb: 7 },
  { id: 'opposition', zh: '对分相', angle: 180, orb: 8 },
] as const;

const LUMINARY_BONUS = 2;

/** In birth charts the Sun and the Moon have wider orbs. */
export const birthOrb: OrbRule = (a, b, { orb }) =>
  isLuminary(a) || isLuminary(b) ? orb + LUMINARY_BONUS : orb;

/** Within one chart, the closest first. */
export function innerAspects(bodies: readonly ChartBody[]): AspectHit[] {
  return closestFirst(
    bodies.flatMap((a, i) => bodies.slice(i + 1).map((b) => aspectBetween(a, b, birthOrb))),
  );
}

/** From the bodies of one chart to those of another, the closest first. */
export function crossAspects(
  first: readonly ChartBody[],
  second: readonly ChartBody[],
  orbRule: OrbRule,
): AspectHit[] {
  return closestFirst(first.flatMap((a) => second.map((b) => aspectBetween(a, b, orbRule))));
}

function aspectBetween(a: ChartBody, b: ChartBody, orbRule: OrbRule): AspectHit | null {
  const apart = separation(a.longitude, b.longitude);
  const missedBy = (aspect: Aspect): number => Math.abs(apart - aspect.angle);
  const aspect = ASPECTS.find((each) => missedBy(each) <= orbRule(a, b, each));
  if (!aspect) return null;
  return {
    ...{ a: a.zh, aId: a.id, b: b.zh, bId: b.id, aspect: aspect.zh, id: aspect.id },
    orb: Math.round(missedBy(aspect) * 10) / 10,
    plain: a.id === b.id ? a.word : `${a.word}和${b.word}`,
  };
}

function closestFirst(found: readonly (AspectHit | null)[]): AspectHit[] {
  return found.filter((hit) => hit !== null).sort((a, b) => a.orb - b.orb);
}
