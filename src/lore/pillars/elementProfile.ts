import { ELEMENTS, type Element, GAN_WUXING } from '@/daily/calendar/ganZhi';
import type { NatalPillars } from './natal';
import { ZHI_HIDE } from './tenGods';

/** What a chart is made of. */
export interface ElementProfile {
  /** Whole percentages; each is rounded on its own, so that they may miss 100. */
  ratio: Readonly<Record<Element, number>>;
  /** Several where they tie. */
  most: readonly Element[];
  least: readonly Element[];
  /** The chart in a few words, and in a sentence. */
  archetype: string;
  axis: string;
}

const ELEMENT_TONE: Record<Element, string> = {
  木: '肯上进，有打算，待人宽厚',
  火: '热心，会表达，说做就做',
  土: '稳重，守信，担得住事',
  金: '讲规矩，有决断，手上有准头',
  水: '灵活，好学，消息灵通',
};

/** In tenths, so that sums are exact: a stem, and those that a branch hides by their order. */
const STEM_WEIGHT = 10;
const HIDDEN_WEIGHTS = [10, 5, 3];

/** How much of each element the pillars hold; a stem counts as one. */
export function elementWeights({
  pillars,
}: Pick<NatalPillars, 'pillars'>): Record<Element, number> {
  const tenths = { 木: 0, 火: 0, 土: 0, 金: 0, 水: 0 };
  for (const { gan, zhi } of pillars) {
    tenths[GAN_WUXING[gan]] += STEM_WEIGHT;
    for (const [order, hidden] of ZHI_HIDE[zhi].entries()) {
      tenths[GAN_WUXING[hidden]] += HIDDEN_WEIGHTS[order] ?? 0;
    }
  }
  const { 木, 火, 土, 金, 水 } = tenths;
  return { 木: 木 / 10, 火: 火 / 10, 土: 土 / 10, 金: 金 / 10, 水: 水 / 10 };
}

/** The elements of which there is most, and those of which there is least. */
export function extremesOf(
  weights: Readonly<Record<Element, number>>,
): Record<'most' | 'least', Element[]> {
  const having = (weight: number) => ELEMENTS.filter((element) => weights[element] === weight);
  const all = Object.values(weights);
  return { most: having(Math.max(...all)), least: having(Math.min(...all)) };
}

/** Null without the hour, which is a quarter of the chart. */
export function elementProfile(chart: NatalPillars): ElementProfile | null {
  if (!chart.hour) return null;
  const weights = elementWeights(chart);
  const total = ELEMENTS.reduce((sum, element) => sum + weights[element], 0);
  const share = (element: Element) => Math.round((100 * weights[element]) / total);
  // Of equal ones the earlier leads.
  const byWeight = [...ELEMENTS].sort((one, other) => weights[other] - weights[one]);
  const [primary, secondary] = byWeight as [Element, Element];
  const { most, least } = extremesOf(weights);
  return {
    ratio: { 木: share('木'), 火: share('火'), 土: share('土'), 金: share('金'), 水: share('水') },
    most,
    least,
    archetype: `${primary}为主、${secondary}辅成的命盘结构`,
    axis: `${primary}多，旧说${ELEMENT_TONE[primary]}；${least.join('、')}少。多了不一定好，少了也不一定要补，看下面的喜忌。`,
  };
}
