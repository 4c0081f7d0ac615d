import { addDays, type DateText, mondayOf, parseDate } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { fourPillarsOf } from '@/daily/calendar/fourPillars';
import { branchOf, GAN_WUXING, type StemBranch } from '@/daily/calendar/ganZhi';
import { eightCharactersAt } from '@/daily/calendar/lunarLibrary';
import { type LifeStage, stageOn, toldAt } from '../ages';
import { godsOf, type LuckStep, luckDetail, luckStepIn } from '../luck';
import type { NatalPillars } from '../natal';
import { assessDayMasterStrength, type DayMasterStrength } from '../strength';
import { GROUPS, groupElement, type TenGodGroup } from '../tenGods';
import { clashesOf, type Dimension, meanOf, type Person, type Scores, scoresOf } from './scores';
import { CHINESE } from './texts/chinese';
import { ENGLISH } from './texts/english';
import type { FortuneBasis, FortunePeriod, FortuneTexts } from './texts/fortuneTexts';

/** How a period stands for a person, as the tradition reckons it. */
export interface PeriodFortune extends Scores {
  /** The pillar of which the texts speak. */
  ganzhiLabel: StemBranch;
  /** The parts of life that concern the person at that age. */
  parts: readonly { key: Dimension; name: string }[];
  focus: string;
  opportunity: string;
  caution: string;
  action: string;
  /** What all this was worked out from. */
  basis: string;
}

export const TEXTS: Readonly<Record<Lang, FortuneTexts>> = { zh: CHINESE, en: ENGLISH };

/** A child has neither work nor money to mind, and the old have their work behind them. */
const PARTS: Readonly<Record<LifeStage, readonly Dimension[]>> = {
  child: ['relationship', 'health'],
  young: ['career', 'wealth', 'relationship', 'health'],
  grown: ['career', 'wealth', 'relationship', 'health'],
  old: ['wealth', 'relationship', 'health'],
};

/** Null without the hour, on which the strength of the chart rests. */
export function buildFortune(
  chart: NatalPillars,
  period: FortunePeriod,
  date: DateText,
  lang: Lang = 'zh',
): PeriodFortune | null {
  const strength = strengthOf(chart);
  if (!strength) return null;
  const t = TEXTS[lang];
  const luck = luckStepIn(luckDetail(chart), parseDate(date).year);
  const { pillar, scores, from } = reckon({ chart, strength }, period, date, luck);
  const { shiShen } = godsOf(pillar, chart.day.gan);
  const stage = stageOn(chart, date);
  const { theme, action } = t.advice[shiShen];
  const keys = PARTS[stage];
  const { highest, lowest } = extremesOf(scores, keys);
  const [best, worst] = [t.parts[highest], t.parts[lowest]];
  // All branches that clash are the same one, so the first is enough.
  const [clashing] = clashesOf(chart, pillar);
  return {
    ...scores,
    ganzhiLabel: pillar,
    parts: keys.map((key) => ({ key, name: t.parts[key].name })),
    focus: t.focus(period, pillar, shiShen, toldAt(stage, theme)),
    opportunity: t.best(best.name, scores[highest], toldAt(stage, best.best)),
    caution: clashing
      ? t.clash(branchOf(pillar), clashing)
      : t.worst(worst.name, scores[lowest], toldAt(stage, worst.worst)),
    action: t.action(toldAt(stage, action)),
    basis: t.basis({ period, luck, ...from, dayGan: chart.day.gan, strength }),
  };
}

function extremesOf(
  scores: Scores,
  keys: readonly Dimension[],
): Record<'highest' | 'lowest', Dimension> {
  return {
    highest: keys.reduce((most, each) => (scores[each] > scores[most] ? each : most)),
    lowest: keys.reduce((least, each) => (scores[each] <= scores[least] ? each : least)),
  };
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

interface Reckoned {
  pillar: StemBranch;
  scores: Scores;
  from: Pick<FortuneBasis, 'year' | 'month' | 'day'>;
}

/** Scores a period by its pillar and the one that lies behind it; a week by its days. */
function reckon(
  person: Person,
  period: FortunePeriod,
  date: DateText,
  luck: LuckStep | undefined,
): Reckoned {
  const { year, month, day } = pillarsOn(date);
  switch (period) {
    case 'year':
      return { pillar: year, scores: scoresOf(person, year, luck?.ganZhi), from: { year } };
    case 'month':
      return { pillar: month, scores: scoresOf(person, month, year), from: { year, month } };
    case 'day':
      return { pillar: day, scores: scoresOf(person, day, month), from: { year, month, day } };
    case 'week': {
      const monday = mondayOf(date);
      const days = [0, 1, 2, 3, 4, 5, 6].map((place) => pillarsOn(addDays(monday, place)));
      // The days may belong to two months: most of them lie in that of the Thursday.
      const { month: pillar } = pillarsOn(addDays(monday, 3));
      return {
        pillar,
        scores: meanOf(days.map((each) => scoresOf(person, each.day, each.month))),
        from: { year, month: pillar },
      };
    }
  }
}

/** The pillars that hold at noon: on the day of a solar term that may still be the old ones. */
const pillarsOn = (date: DateText) => fourPillarsOf(eightCharactersAt(date, '12:00'));
