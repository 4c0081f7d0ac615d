import { addDays, addMonths, type DateText, mondayOf, parseDate } from '@/base/dates';
import { fourPillarsOf } from '@/daily/calendar/fourPillars';
import { GAN_WUXING, type StemBranch } from '@/daily/calendar/ganZhi';
import { eightCharactersAt } from '@/daily/calendar/lunarLibrary';
import { type LuckStep, luckDetail, luckStepOn } from '../luck';
import type { NatalPillars } from '../natal';
import { assessDayMasterStrength, type DayMasterStrength } from '../strength';
import { GROUPS, groupElement, type TenGodGroup } from '../tenGods';
import { meanOf, type Person, type Scores, scoresOf } from './scores';

export type FortunePeriod = 'day' | 'week' | 'month' | 'year';

/** How a period stands for a person, and what that was worked out from. */
export interface Reckoning {
  scores: Scores;
  strength: DayMasterStrength;
  /** None before the first ten years of luck and after the last. */
  luck: LuckStep | undefined;
  /** The pillars that count for the period. */
  year: StemBranch;
  month?: StemBranch;
  day?: StemBranch;
}

/** Null without the hour, on which the strength of the chart rests. */
export function reckon(
  chart: NatalPillars,
  period: FortunePeriod,
  date: DateText,
): Reckoning | null {
  const strength = strengthOf(chart);
  if (!strength) return null;
  const step = luckStepOn(luckDetail(chart), date);
  // In the year of a change the old step still holds for a while.
  const luck = step && { ...step, endYear: Math.max(step.endYear, parseDate(date).year) };
  return { ...scoredBy({ chart, strength }, period, date, luck), strength, luck };
}

/** The day in a period on which all of it is reckoned, so that it reads the same throughout. */
export function middleOf(period: FortunePeriod, date: DateText): DateText {
  if (period === 'day') return date;
  if (period === 'week') return addDays(mondayOf(date), 3);
  const [middle, length] =
    period === 'year' ? [`${date.slice(0, 4)}-08-01`, 12] : [`${date.slice(0, 7)}-20`, 1];
  // Up to spring a day belongs to the year before, and up to its solar term to the month before.
  const isIn = pillarsOn(middle)[period] === pillarsOn(date)[period];
  return isIn ? middle : addMonths(middle, -length);
}

/** The year whose pillar holds on a day. */
export const yearOn = (date: DateText): number => parseDate(middleOf('year', date)).year;

/**
 * The pillar of which a period speaks. A week has none: by its month's it would read like the weeks beside it,
 * so it goes by the Sunday before it, whose stem none of its days has.
 */
export function pillarOf(period: FortunePeriod, date: DateText): StemBranch {
  if (period === 'week') return pillarsOn(addDays(mondayOf(date), -1)).day;
  return pillarsOn(date)[period];
}

/** The strength of a chart. The user's own choice of good elements takes the place of the rule's. */
function strengthOf(chart: NatalPillars): DayMasterStrength | null {
  const strength = assessDayMasterStrength(chart);
  const { customFavorable = [] } = chart.input;
  if (!strength || customFavorable.length === 0) return strength;
  const me = GAN_WUXING[chart.day.gan];
  const isChosen = (group: TenGodGroup) => customFavorable.includes(groupElement(group, me));
  return {
    ...strength,
    favorable: GROUPS.filter(isChosen),
    unfavorable: GROUPS.filter((group) => !isChosen(group)),
  };
}

/** Scores a period by its pillar and the one that lies behind it; a week by its days. */
function scoredBy(
  person: Person,
  period: FortunePeriod,
  date: DateText,
  luck: LuckStep | undefined,
): Omit<Reckoning, 'strength' | 'luck'> {
  const { year, month, day } = pillarsOn(date);
  switch (period) {
    case 'year':
      return { scores: scoresOf(person, year, luck?.ganZhi), year };
    case 'month':
      return { scores: scoresOf(person, month, year), year, month };
    case 'day':
      return { scores: scoresOf(person, day, month), year, month, day };
    case 'week': {
      const monday = mondayOf(date);
      const days = [0, 1, 2, 3, 4, 5, 6].map((place) => pillarsOn(addDays(monday, place)));
      const scores = meanOf(days.map((each) => scoresOf(person, each.day, each.month)));
      return { scores, year, month };
    }
  }
}

/** The pillars that hold at noon: on the day of a solar term that may still be the old ones. */
const pillarsOn = (date: DateText) => fourPillarsOf(eightCharactersAt(date, '12:00'));
