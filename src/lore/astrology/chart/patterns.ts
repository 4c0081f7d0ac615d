/*
 * Finds figures of three or four bodies, and pairs of bodies in each other's signs. Figures are
 * built up from pairs: every pair is tried as a side of a grand trine and as the base of a yod,
 * while the oppositions among them are the base of T-squares and, two at a time, of crosses and
 * rectangles. Angles are all tested by one function with one table of orbs, apart from those of
 * ordinary aspects.
 */
import type { BodyId } from './bodies';
import type { ChartBody } from './chartBody';
import { separation } from './circle';
import { elementOf, SIGN_RULERS, type Sign } from './zodiac';

/** A figure that three or four bodies draw. */
export interface AspectPattern {
  id: 'grand_trine' | 't_square' | 'grand_cross' | 'mystic_rectangle' | 'yod';
  name: string;
  bodies: string[];
  /** The body that the figure points at. */
  apex?: string;
  plain: string;
}

/** Two bodies, each in a sign that the other rules. */
export interface MutualReception {
  a: string;
  aSign: Sign;
  b: string;
  bSign: Sign;
  plain: string;
}

type Pair = readonly [ChartBody, ChartBody];

/** Figures have orbs of their own, the same for all bodies. */
const FIGURE_ORBS = { 60: 5, 90: 6, 120: 6, 150: 3, 180: 6 } as const;

/**
 * The bodies that rule at least one sign; no other could take part in a mutual reception.
 */
const CLASSICAL: ReadonlySet<BodyId> = new Set(Object.values(SIGN_RULERS));

/** The figures among the bodies; one that is part of another is named too. */
export function detectAspectPatterns(bodies: readonly ChartBody[]): AspectPattern[] {
  // In each pair the earlier body comes first. Grand trines therefore search only the bodies after
  // the second, which finds each triangle once, whereas an apex may stand anywhere in the list and
  // needs all bodies.
  const pairs = pairsOf(bodies);
  const oppositions = pairs.filter(([a, b]) => near(a, b, 180));
  return [
    ...pairs.flatMap(([a, b]) => grandTrines(a, b, bodies.slice(bodies.indexOf(b) + 1))),
    ...oppositions.flatMap(([a, b]) => tSquares(a, b, bodies)),
    ...pairsOf(oppositions).flatMap(([first, second]) => crossOrRectangle(first, second) ?? []),
    ...pairs.flatMap(([a, b]) => yods(a, b, bodies)),
  ];
}

export function findMutualReceptions(bodies: readonly ChartBody[]): MutualReception[] {
  const classical = bodies.filter(({ id }) => CLASSICAL.has(id));
  return pairsOf(classical)
    .filter(([a, b]) => a.position.sign !== b.position.sign && rules(a, b) && rules(b, a))
    .map(([a, b]) => {
      const [aSign, bSign] = [a.position.sign, b.position.sign];
      const plain = `${a.zh}在${aSign}座，归${b.zh}管；${b.zh}在${bSign}座，归${a.zh}管。两颗星互相照应。`;
      return { a: a.zh, aSign, b: b.zh, bSign, plain };
    });
}

function grandTrines(a: ChartBody, b: ChartBody, later: readonly ChartBody[]): AspectPattern[] {
  if (!near(a, b, 120)) return [];
  return later
    .filter((c) => near(a, c, 120) && near(b, c, 120))
    .map((c) => ({
      id: 'grand_trine',
      name: '大三角',
      bodies: namesOf(a, b, c),
      plain: `三颗星两两成三分相，以${elementOf(a.position)}象为主。${a.word}、${b.word}和${c.word}互相接得上，做起来不费力。`,
    }));
}

/**
 * The two ends needn't be excluded from the search: a body is 0 degrees from itself, which is
 * never near 90.
 */
function tSquares(a: ChartBody, b: ChartBody, bodies: readonly ChartBody[]): AspectPattern[] {
  return bodies
    .filter((c) => near(a, c, 90) && near(b, c, 90))
    .map((c) => ({
      id: 't_square',
      name: 'T 三角',
      bodies: namesOf(a, b, c),
      apex: c.zh,
      plain: `${a.zh}和${b.zh}各拉一头，都跟${c.zh}成四分相。最费力的是${c.word}，劲头也从那里来。`,
    }));
}

/** What two oppositions make together. */
function crossOrRectangle([a, b]: Pair, [c, d]: Pair): AspectPattern | null {
  // Two oppositions can share a body: with bodies at 0, 178 and 183, the first opposes both
  // others. Such a pair has only three corners.
  if (new Set([a, b, c, d]).size < 4) return null;
  const bodies = namesOf(a, b, c, d);
  // The sides come as two pairs of facing sides, so the short sides of a rectangle are either the
  // first two or the last two. That is why both orders of 60 and 120 are tried below.
  const sides = [
    [a, c],
    [b, d],
    [a, d],
    [b, c],
  ] as const;
  const angles = (...expected: (keyof typeof FIGURE_ORBS)[]): boolean =>
    sides.every(([x, y], side) => near(x, y, expected[side] as keyof typeof FIGURE_ORBS));
  if (angles(90, 90, 90, 90)) {
    const plain = '四颗星两两对分，又都成四分相。四头都要顾，闲不下来，做事的劲头也大。';
    return { id: 'grand_cross', name: '大十字', bodies, plain };
  }
  if (angles(60, 60, 120, 120) || angles(120, 120, 60, 60)) {
    const plain = `${a.zh}和${b.zh}对分，${c.zh}和${d.zh}也对分，旁边有三分相和六分相连着。意见会相左，台阶也总找得到。`;
    return { id: 'mystic_rectangle', name: '信封格', bodies, plain };
  }
  // Two oppositions that cross at some other angle, say 30 degrees, make no figure.
  return null;
}

function yods(a: ChartBody, b: ChartBody, bodies: readonly ChartBody[]): AspectPattern[] {
  if (!near(a, b, 60)) return [];
  return bodies
    .filter((c) => near(a, c, 150) && near(b, c, 150))
    .map((c) => ({
      id: 'yod',
      name: '上帝手指',
      bodies: namesOf(a, b, c),
      apex: c.zh,
      plain: `${a.zh}和${b.zh}成六分相，都隔着 150° 指向${c.zh}。${c.word}上总觉得差一点，要一回一回地调。`,
    }));
}

/**
 * The limit is inclusive: for a trine, bodies 126 degrees apart still count, and 127 don't.
 */
function near(a: ChartBody, b: ChartBody, angle: keyof typeof FIGURE_ORBS): boolean {
  return Math.abs(separation(a.longitude, b.longitude) - angle) <= FIGURE_ORBS[angle];
}

const rules = (ruler: ChartBody, guest: ChartBody): boolean =>
  SIGN_RULERS[guest.position.sign] === ruler.id;

const namesOf = (...bodies: readonly ChartBody[]): string[] => bodies.map(({ zh }) => zh);

/**
 * Each pair comes once, in the order of the list, and none joins an item to itself: three items
 * give three pairs, fewer than two give none.
 */
function pairsOf<Item>(items: readonly Item[]): (readonly [Item, Item])[] {
  return items.flatMap((a, i) => items.slice(i + 1).map((b) => [a, b] as const));
}
