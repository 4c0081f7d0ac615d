/*
 * Turns the meeting of a birth chart with one or two calendar pillars into whole-number scores.
 * For each dimension, `scoresOf` asks `effectOf` for a signed sum built from the ten gods, the
 * chart's likes, harmony and clashes, then scales it around 62 and clamps it. The total is a
 * weighted blend of the finished dimension scores, not a separate reading of the pillars. `meanOf`
 * condenses several such results into one, and `clashesOf` serves both the arithmetic and callers
 * that want the clashing pillars themselves. Everything is computed from the arguments and
 * constant tables; no state is kept between calls.
 */
import { type Branch, branchOf, clashOf, type StemBranch } from '@/daily/calendar/ganZhi';
import { godsOf } from '../luck';
import type { NatalPillars, Pillar } from '../natal';
import { pairOf, SAN_HE, ZHI_HE } from '../relations';
import type { DayMasterStrength } from '../strength';
import { groupOf, SPOUSE_GODS, type TenGod } from '../tenGods';

/** What pillars that meet a chart bring to four parts of a life, each from 40 to 95, and in all. */
export type Scores = Record<Dimension | 'score', number>;

/**
 * These keys index the weight table and the result alike. A new member makes both records
 * incomplete for the type checker, but the blend for `score` would not pick it up by itself, and
 * its factors would have to be shared out again so that they still add up to 1.
 */
export type Dimension = 'career' | 'wealth' | 'relationship' | 'health';

/** A chart, and what is good for it. */
export interface Person {
  /**
   * Three things are read from it: the day stem, against which the gods are determined, the
   * branches of its pillars, and the gender in `input`, which selects the spouse group.
   */
  chart: NatalPillars;
  /**
   * Its two lists hold groups of gods, not single gods, so a god has to go through `groupOf`
   * before it is looked up. A group found in neither list is neutral and adds nothing.
   */
  strength: DayMasterStrength;
}

/**
 * Raw points, before any factor. A god on the stem counts 1.4 times and one on the branch 0.8
 * times, and `scoresOf` then multiplies by 1.6. A 7 on the stem is therefore worth 7 × 1.4 × 1.6 =
 * 15.68 points of the final score, and on the branch 7 × 0.8 × 1.6 = 8.96. Changing one number
 * here by 1 moves a score by about two points.
 */
const DIMENSION_WEIGHTS: Record<TenGod, Record<Dimension, number>> = {
  比肩: { career: 1, wealth: -3, relationship: -2, health: 2 },
  劫财: { career: -2, wealth: -5, relationship: -4, health: 1 },
  食神: { career: 2, wealth: 5, relationship: 2, health: 2 },
  伤官: { career: -3, wealth: 4, relationship: -1, health: -2 },
  偏财: { career: 2, wealth: 7, relationship: 3, health: -1 },
  正财: { career: 2, wealth: 7, relationship: 5, health: -1 },
  七杀: { career: 4, wealth: -1, relationship: 1, health: -5 },
  正官: { career: 7, wealth: 1, relationship: 5, health: -2 },
  偏印: { career: 3, wealth: -3, relationship: -1, health: 3 },
  正印: { career: 5, wealth: -2, relationship: 1, health: 4 },
};

/** The pillar that lies behind the first one counts half. */
export function scoresOf(person: Person, primary: StemBranch, secondary?: StemBranch): Scores {
  // Runs the whole calculation for one dimension, so the four results differ only through the
  // weights, the spouse bonus and the heavier clash in health. Liking and harmony are the same in
  // all four.
  const scoreOf = (dimension: Dimension) => {
    // The second pillar goes through the full calculation, with its own harmony and clashes,
    // before it is halved. An effect of 6 adds 3 here and so 4.8 points to the score. Without a
    // second pillar the first one stands alone and is not scaled up to make good the difference.
    const behind = secondary ? 0.5 * effectOf(person, secondary, dimension) : 0;
    // 62 is the score of a pillar with no effect either way. An effect of 10 gives 62 + 16 = 78,
    // and one of −10 gives 46.
    const score = Math.round(62 + 1.6 * (effectOf(person, primary, dimension) + behind));
    // Strong effects can leave the range on both sides: −20 would give 62 − 32 = 30 and is raised
    // to 40. Both bounds are whole numbers and the rounding comes first, so the result is always a
    // whole number.
    return Math.min(95, Math.max(40, score));
  };
  const career = scoreOf('career');
  const wealth = scoreOf('wealth');
  const relationship = scoreOf('relationship');
  const health = scoreOf('health');
  // The factors add up to 1, so the total stays between 40 and 95 without a clamp of its own. It
  // is taken from the rounded and clamped parts, which lets a reader recompute it from the figures
  // shown: 80, 60, 72 and 50 give 24 + 15 + 18 + 10 = 67.
  const score = Math.round(0.3 * career + 0.25 * wealth + 0.25 * relationship + 0.2 * health);
  return { score, career, wealth, relationship, health };
}

/**
 * Averages each key on its own, the total included. The total is the mean of the totals and is not
 * blended again from the averaged parts, so rounding can set it slightly apart from what the blend
 * would give. The list must hold at least one entry: an empty one divides 0 by 0 and yields NaN
 * under every key.
 */
export function meanOf(all: readonly Scores[]): Scores {
  // Rounds once, after the division, so that errors do not pile up over the entries. 61 and 62
  // give 61.5, which becomes 62.
  const mean = (key: keyof Scores) =>
    Math.round(all.reduce((sum, scores) => sum + scores[key], 0) / all.length);
  return {
    score: mean('score'),
    career: mean('career'),
    wealth: mean('wealth'),
    relationship: mean('relationship'),
    health: mean('health'),
  };
}

/** The pillars of a chart whose branch clashes with that of another one. */
export function clashesOf({ pillars }: NatalPillars, pillar: StemBranch): Pillar[] {
  // A branch has exactly one opposite, so a single comparison for each pillar is enough. For 子 it
  // is 午.
  const clashing = clashOf(branchOf(pillar));
  // Keeps the chart's order and returns every match. If both the year and the day stand on 午, a
  // pillar on 子 gets both of them, and `effectOf` takes off the clash penalty twice.
  return pillars.filter(({ zhi }) => zhi === clashing);
}

/**
 * Signed points that one pillar contributes to one dimension, with 0 as neutral. The sum is
 * neither rounded nor bounded here; `scoresOf` does both after it has combined the pillars, so
 * that a weak second pillar is not lost in rounding.
 */
function effectOf({ chart, strength }: Person, pillar: StemBranch, dimension: Dimension): number {
  // Both gods are relative to the day stem of the birth chart, not to any stem of the calendar
  // pillar. The same pillar therefore scores differently for people with different day stems.
  const { shiShen, zhiShiShen } = godsOf(pillar, chart.day.gan);
  const weight = (god: TenGod) => DIMENSION_WEIGHTS[god][dimension];
  // What the chart likes counts regardless of the dimension. The full 2.5 applies to the god of
  // the stem; the sum below takes 0.6 of it for the branch, which makes 1.5.
  const liking = (god: TenGod) => {
    // Tested first, so a group that stood in both lists would count as favourable.
    if (strength.favorable.includes(groupOf(god))) return 2.5;
    return strength.unfavorable.includes(groupOf(god)) ? -2.5 : 0;
  };
  // Only the god of the stem is tested. A spouse god that appears on the branch alone earns no
  // bonus, though its ordinary weight still counts.
  const isSpouse = groupOf(shiShen) === SPOUSE_GODS[chart.input.gender];
  const clashes = clashesOf(chart, pillar).length;
  // Example for relationship: 正财 on the stem gives 5 × 1.4 = 7 and 食神 on the branch 2 × 0.8 = 1.6.
  // A liked stem adds 2.5, a disliked branch takes 1.5, a match with the spouse group adds 3, one
  // triad partner adds 2 and one clash takes 5. That makes 9.6, and as the only pillar it scores
  // 62 + 15.36, rounded to 77.
  return (
    weight(shiShen) * 1.4 +
    weight(zhiShiShen) * 0.8 +
    liking(shiShen) +
    0.6 * liking(zhiShiShen) +
    (dimension === 'relationship' && isSpouse ? 3 : 0) +
    harmonyOf(chart, branchOf(pillar)) -
    (dimension === 'health' ? 7 : 5) * clashes
  );
}

/** Each branch of the chart that joins another counts: 3 in a pair, 2 in a triad. */
function harmonyOf({ pillars }: NatalPillars, branch: Branch): number {
  // Each pillar is judged separately, so repeated branches in the chart count repeatedly. For 子
  // against 丑, 辰, 申 and 子 the points are 3, 2, 2 and 0, together 7.
  const each = pillars.map(({ zhi }): number => {
    // `pairOf` builds the key under which a pair would be stored, and `in` asks only whether that
    // key exists. The pair is tested before the triad, and the early return keeps one pillar from
    // earning both.
    if (pairOf(branch, zhi) in ZHI_HE) return 3;
    const triad = SAN_HE.find(({ chars }) => chars.includes(branch));
    // A triad contains the branch itself, so without the first test an identical branch in the
    // chart would pass as a partner. Two of the three branches are enough; the third need not be
    // in the chart.
    return zhi !== branch && triad?.chars.includes(zhi) ? 2 : 0;
  });
  return each.reduce((sum, points) => sum + points, 0);
}
