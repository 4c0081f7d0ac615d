import type { DateText } from '@/base/dates';
import { branchOf, type Stem, type StemBranch, stemOf } from '@/daily/calendar/ganZhi';
import type { NatalPillars, Pillar } from '../natal';
import { shiShenOf, type TenGod, ZHI_HIDE } from '../tenGods';
import { type FortunePeriod, pillarOf } from './reckoning';
import { clashesOf } from './scores';

/** What the texts of a period speak of. */
export interface Voice {
  pillar: StemBranch;
  god: TenGod;
  /** Whether the branch hides the god; otherwise it is the stem's. */
  isHidden: boolean;
  /** The pillar of the chart with which this one clashes. */
  clashing: Pillar | undefined;
}

/**
 * The periods of a date are read beside each other, and every god has its own texts. So that a week, month or year
 * doesn't repeat the day, each leaves to those before it what they speak of.
 */
export function voicesOn(chart: NatalPillars, date: DateText): Record<FortunePeriod, Voice> {
  const after = (before: readonly Voice[], period: FortunePeriod) =>
    voiceAfter(before, chart, pillarOf(period, date));
  const day = after([], 'day');
  const year = after([day], 'year');
  const month = after([day, year], 'month');
  // It has the month's pillar, so it comes last.
  const week = after([day, year, month], 'week');
  return { day, week, month, year };
}

function voiceAfter(before: readonly Voice[], chart: NatalPillars, pillar: StemBranch): Voice {
  const branch = branchOf(pillar);
  const godOf = (stem: Stem) => shiShenOf(chart.day.gan, stem);
  const own = godOf(stemOf(pillar));
  const god = freshest([own, ...ZHI_HIDE[branch].map(godOf)], before);
  const isTold = before.some((voice) => branchOf(voice.pillar) === branch);
  return {
    pillar,
    god,
    isHidden: god !== own,
    clashing: isTold ? undefined : clashesOf(chart, pillar)[0],
  };
}

/** The first god that hasn't spoken yet. A branch may hide a single one: then the one that spoke last. */
function freshest(gods: readonly [TenGod, ...TenGod[]], before: readonly Voice[]): TenGod {
  const spoken = before.map(({ god }) => god);
  return (
    gods.find((god) => !spoken.includes(god)) ??
    spoken.findLast((god) => gods.includes(god)) ??
    gods[0]
  );
}
