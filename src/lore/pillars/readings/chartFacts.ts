import type { DateText } from '@/base/dates';
import { type Element, GAN_WUXING } from '@/daily/calendar/ganZhi';
import { type LifeStage, stageOn, type Told, toldAt } from '../ages';
import { type TiaoHouGods, tiaoHouOf } from '../climate';
import { elementWeights } from '../elementProfile';
import type { NatalPillars, Pillar } from '../natal';
import { type PillarDetail, pillarDetails } from '../pillarDetails';
import { type PillarRelation, relationsFull } from '../relations';
import { type StarName, shenShaFull } from '../stars';
import {
  assessDayMasterStrength,
  type DayMasterStrength,
  getPattern,
  type Pattern,
} from '../strength';
import type { TenGodGroup } from '../tenGods';
import { combinationsOf, type TenGodCombination } from './combinations';
import { type FavorableElements, favorableElements } from './favorable';
import { type ChartGods, chartGods, countGroups } from './gods';
import { type PatternVerdict, patternVerdict } from './patternVerdict';

/** All that the sections of a reading draw on, reckoned once for them. */
export interface ChartFacts extends ChartGods {
  natal: NatalPillars;
  /** How old the person is when the reading is read… */
  stage: LifeStage;
  /** …and what a text says to them then. */
  told: (text: Told) => string;
  /** The person's element. */
  me: Element;
  details: readonly PillarDetail[];
  groupCount: Readonly<Record<TenGodGroup, number>>;
  weights: Readonly<Record<Element, number>>;
  /** Null without the hour. */
  strength: DayMasterStrength | null;
  /** Null without the hour, unless the user has chosen them. */
  favorable: FavorableElements | null;
  pattern: Pattern;
  /** Null without the hour. */
  verdict: PatternVerdict | null;
  combinations: readonly TenGodCombination[];
  climate: TiaoHouGods;
  relations: readonly PillarRelation[];
  stars: readonly { pillar: Pillar; stars: readonly StarName[] }[];
}

export function chartFacts(natal: NatalPillars, on: DateText): ChartFacts {
  const stage = stageOn(natal, on);
  const gods = chartGods(natal);
  const details = pillarDetails(natal);
  const strength = assessDayMasterStrength(natal);
  const pattern = getPattern(natal);
  const relations = relationsFull(natal);
  return {
    ...gods,
    natal,
    stage,
    told: (text) => toldAt(stage, text),
    me: GAN_WUXING[natal.day.gan],
    details,
    groupCount: countGroups(gods),
    weights: elementWeights(natal),
    strength,
    favorable: favorableElements(natal),
    pattern,
    verdict: strength && patternVerdict(pattern, gods, strength, relations),
    combinations: combinationsOf(natal, gods, strength),
    climate: tiaoHouOf(natal.day.gan, natal.month.zhi),
    relations,
    stars: shenShaFull(natal),
  };
}
