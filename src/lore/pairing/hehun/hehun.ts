/*
 * Turns two birth inputs into a complete comparison. It casts both charts, names the sides, runs
 * the aspects that the known hours allow, and then derives the score and the summary from their
 * verdicts. Aspects that can't be compared are reported with a reason and take no part in the
 * score.
 */
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { natal } from '@/lore/pillars/natal';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { Verdict } from '../branchRelation';
import { ASPECTS } from './aspects';
import { type Side, type Sides, sidesOf } from './sides';

/** One comparison, and the parts of the charts that its rule was applied to. */
export interface HehunItem extends ReadingParagraph {
  aspect: (typeof ASPECTS)[number]['aspect'];
  verdict: Verdict;
}

/** Two charts compared by the rules for marriages. */
export interface HehunResult {
  items: HehunItem[];
  skipped: { aspect: string; reason: string }[];
  /** Of 100. */
  score: number;
  summary: string;
  /** Whose pillars were compared; three without the hour. */
  charts: { label: Side['name']; pillars: string[] }[];
}

/**
 * A 忌 still earns something, so the score runs from 20 to 100, and nothing but 平 makes 60.
 */
const WORTH: Readonly<Record<Verdict, number>> = { 吉: 1, 平: 0.6, 忌: 0.2 };

/** Throws for a date that doesn't exist. */
export function hehun(a: ChartInput, b: ChartInput): HehunResult {
  const sides = sidesOf(natal(a), natal(b));
  const hourless = sides.filter(({ chart }) => !chart.hour);
  // One missing hour on either side is enough to leave out an aspect that needs the hours.
  const compared = ASPECTS.filter((each) => hourless.length === 0 || !('needsHours' in each));
  const items = compared.map(({ aspect, compare }) => ({ aspect, ...compare(sides) }));
  const skipped = ASPECTS.filter((each) => !compared.includes(each)).map(({ aspect }) => {
    // Read only for aspects that were left out, and those exist only when at least one side is
    // hourless, so a name is there.
    const who = hourless.length === 2 ? '双方' : hourless[0]?.name;
    return { aspect, reason: `${who}时辰不详，八个字缺了两个，没法比` };
  });
  const verdicts = items.map(({ verdict }) => verdict);
  // The verdicts were built from the same list in the same order, so the index joins each weight
  // to its own verdict.
  const score = scoreOf(compared.map(({ weight }, index) => [weight, verdicts[index] as Verdict]));
  return {
    items,
    skipped,
    score,
    summary: summaryOf(verdicts, score, skipped),
    charts: chartsOf(sides),
  };
}

function chartsOf(sides: Sides): HehunResult['charts'] {
  return sides.map(({ name, chart }) => ({
    label: name,
    pillars: chart.pillars.map(({ ganZhi }) => ganZhi),
  }));
}

export function scoreOf(weighed: readonly (readonly [weight: number, verdict: Verdict])[]): number {
  const sum = weighed.reduce((total, [weight, verdict]) => total + weight * WORTH[verdict], 0);
  // Only the weights that took part: without 五行互补 the full sum is 76 and not 90, so a missing hour
  // doesn't lower the score by itself.
  const full = weighed.reduce((total, [weight]) => total + weight, 0);
  return Math.round((sum / full) * 100);
}

function summaryOf(
  verdicts: readonly Verdict[],
  score: number,
  skipped: HehunResult['skipped'],
): string {
  const [good, even, bad] = (['吉', '平', '忌'] as const).map(
    (verdict) => verdicts.filter((each) => each === verdict).length,
  ) as [number, number, number];
  const missing = skipped.map(({ aspect }) => `时辰不详，${aspect}没有算进去。`).join('');
  return `${wholeOf(good, bad)}。对照了 ${verdicts.length} 项：吉 ${good}、平 ${even}、忌 ${bad}，折算 ${score} 分。${missing}`;
}

/**
 * Counts verdicts and ignores weights, so it can lean another way than the score. A lead of two is
 * needed for a clear answer: 3 good and 1 bad match, while 1 good and 2 bad are still called
 * middling.
 */
export function wholeOf(good: number, bad: number): string {
  if (good >= bad + 2) return '按旧法看，两人相合';
  if (bad >= good + 2) return '按旧法看，忌的多些';
  return bad > good ? '忌比吉多一点，大体中平' : '吉和忌差不多，算中平';
}
