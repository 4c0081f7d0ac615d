import { addDays, type DateText, mondayOf, parseDate } from '@/base/dates';
import { fourPillarsOf } from '@/daily/calendar/fourPillars';
import { branchOf, GAN_WUXING, type StemBranch } from '@/daily/calendar/ganZhi';
import { eightCharactersAt } from '@/daily/calendar/lunarLibrary';
import { stageOn } from '../ages';
import { godsOf, type LuckStep, luckDetail, luckStepIn } from '../luck';
import type { NatalPillars } from '../natal';
import { assessDayMasterStrength, type DayMasterStrength } from '../strength';
import { GROUPS, groupElement, type TenGodGroup } from '../tenGods';
import { adviceFor, CHILD_PARTS, PARTS, type Part } from './advice';
import { clashesOf, meanOf, type Person, type Scores, scoresOf } from './scores';

export type FortunePeriod = 'day' | 'week' | 'month' | 'year';

/** How a period stands for a person, as the tradition reckons it. */
export interface PeriodFortune extends Scores {
  /** The pillar of which the texts speak. */
  ganzhiLabel: StemBranch;
  /** The parts of life that concern the person at that age. */
  parts: readonly Part[];
  focus: string;
  opportunity: string;
  caution: string;
  action: string;
  /** What all this was worked out from. */
  basis: string;
}

/** Null without the hour, on which the strength of the chart rests. */
export function buildFortune(
  chart: NatalPillars,
  period: FortunePeriod,
  date: DateText,
): PeriodFortune | null {
  const strength = strengthOf(chart);
  if (!strength) return null;
  const luck = luckStepIn(luckDetail(chart), parseDate(date).year);
  const { label, pillar, scores, from } = reckon({ chart, strength }, period, date, luck);
  const { shiShen } = godsOf(pillar, chart.day.gan);
  const isChild = stageOn(chart, date) === 'child';
  const { theme, action } = adviceFor(chart, date, shiShen);
  const parts = isChild ? CHILD_PARTS : PARTS;
  const { best, worst } = extremesOf(scores, parts);
  // All branches that clash are the same one, so the first is enough.
  const [clashing] = clashesOf(chart, pillar);
  const likes = strength.favorable.join('、');
  return {
    ...scores,
    ganzhiLabel: pillar,
    parts,
    focus: `${label}${pillar}，天干是日主的${shiShen}：${theme}。`,
    opportunity: isChild ? `孩子还小，只看人际和健康。${best}` : best,
    caution: clashing
      ? `地支${branchOf(pillar)}与原局${clashing}相冲，出门、搬动、跟人商量的事放慢半拍。`
      : worst,
    action: `不妨做一件事：${action}`,
    basis: `测算口径：${from.join('，')}，日主${strength.level}${likes && `（喜${likes}）`}；按流期干支对日主（${chart.day.gan}）的十神、身强弱喜忌与原局地支合冲推算。`,
  };
}

/** What stands highest, and what lowest, with a word on each. */
function extremesOf(scores: Scores, parts: readonly Part[]): Record<'best' | 'worst', string> {
  const highest = parts.reduce((most, each) => (scores[each.key] > scores[most.key] ? each : most));
  const lowest = parts.reduce((least, each) =>
    scores[each.key] <= scores[least.key] ? each : least,
  );
  return {
    best: `${highest.name}（${scores[highest.key]}）高些：${highest.best}`,
    worst: `${lowest.name}（${scores[lowest.key]}）低些：${lowest.worst}`,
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
  label: string;
  pillar: StemBranch;
  scores: Scores;
  from: readonly string[];
}

/** Scores a period by its pillar and the one that lies behind it; a week by its days. */
function reckon(
  person: Person,
  period: FortunePeriod,
  date: DateText,
  luck: LuckStep | undefined,
): Reckoned {
  const { year, month, day } = pillarsOn(date);
  const decade = luck
    ? `大运${luck.ganZhi}（${luck.startYear}-${luck.endYear}）`
    : '未起运或超出大运范围';
  const from = [decade, `流年${year}`];
  switch (period) {
    case 'year':
      return {
        label: '流年',
        pillar: year,
        scores: scoresOf(person, year, luck?.ganZhi),
        from,
      };
    case 'month':
      return {
        label: '流月',
        pillar: month,
        scores: scoresOf(person, month, year),
        from: [...from, `流月${month}`],
      };
    case 'day':
      return {
        label: '流日',
        pillar: day,
        scores: scoresOf(person, day, month),
        from: [...from, `流月${month}`, `流日${day}`],
      };
    case 'week': {
      const monday = mondayOf(date);
      const days = [0, 1, 2, 3, 4, 5, 6].map((place) => pillarsOn(addDays(monday, place)));
      // The days may belong to two months: most of them lie in that of the Thursday.
      const { month: pillar } = pillarsOn(addDays(monday, 3));
      return {
        label: '本周所在流月',
        pillar,
        scores: meanOf(days.map((each) => scoresOf(person, each.day, each.month))),
        from: [...from, `流月${pillar}，按 7 个流日均值`],
      };
    }
  }
}

/** The pillars that hold at noon: on the day of a solar term that may still be the old ones. */
const pillarsOn = (date: DateText) => fourPillarsOf(eightCharactersAt(date, '12:00'));
