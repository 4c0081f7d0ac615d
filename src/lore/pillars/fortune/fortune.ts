import type { DateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { branchOf, type StemBranch, stemOf } from '@/daily/calendar/ganZhi';
import { type LifeStage, stageOn, toldAt } from '../ages';
import type { NatalPillars } from '../natal';
import { shiShenOf } from '../tenGods';
import { type FortunePeriod, middleOf, pillarOf, reckon } from './reckoning';
import { clashesOf, type Dimension, type Scores } from './scores';
import { CHINESE_PARTS } from './texts/chineseParts';
import { ENGLISH_PARTS } from './texts/englishParts';
import type { PartTexts } from './texts/fortuneTexts';
import { TEXTS } from './texts/texts';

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

const PART_TEXTS: Readonly<Record<Lang, PartTexts>> = { zh: CHINESE_PARTS, en: ENGLISH_PARTS };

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
  const middle = middleOf(period, date);
  const reckoning = reckon(chart, period, middle);
  if (!reckoning) return null;
  const { scores, ...from } = reckoning;
  const t = TEXTS[lang];
  const pillar = pillarOf(period, middle);
  const god = shiShenOf(chart.day.gan, stemOf(pillar));
  const [clashing] = clashesOf(chart, pillar);
  const stage = stageOn(chart, middle);
  const { theme, action } = t.advice[god];
  const keys = PARTS[stage];
  const { highest, lowest } = extremesOf(scores, keys);
  const { best } = PART_TEXTS[lang][highest][god];
  const { worst } = PART_TEXTS[lang][lowest][god];
  // Equal scores are called neither higher nor lower.
  const isAlone = (part: Dimension) =>
    keys.every((key) => key === part || scores[key] !== scores[part]);
  return {
    ...scores,
    ganzhiLabel: pillar,
    parts: keys.map((key) => ({ key, name: t.parts[key] })),
    focus: t.focus(period, pillar, god, toldAt(stage, theme)),
    opportunity: (isAlone(highest) ? t.best : t.even)(
      t.parts[highest],
      scores[highest],
      toldAt(stage, best),
    ),
    caution: clashing
      ? t.clash(branchOf(pillar), clashing, toldAt(stage, t.clashes[clashing.key]))
      : (isAlone(lowest) ? t.worst : t.even)(t.parts[lowest], scores[lowest], toldAt(stage, worst)),
    action: t.action(toldAt(stage, action)),
    basis: t.basis({ ...from, period, dayGan: chart.day.gan }),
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
