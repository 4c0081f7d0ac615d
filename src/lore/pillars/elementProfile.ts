import { ELEMENTS, type Element, GAN_WUXING } from '@/daily/calendar/ganZhi';
import type { NatalPillars } from './natal';
import { ZHI_HIDE } from './tenGods';

/** What a chart is made of. */
export interface ElementProfile {
  /** Whole percentages; each is rounded on its own, so that they may miss 100. */
  ratio: Readonly<Record<Element, number>>;
  primary: Element;
  weak: Element;
  /** The chart in a few words, and in a sentence. */
  archetype: string;
  axis: string;
}

const ELEMENT_TONE: Record<Element, string> = {
  木: '生发、规划与关系协调',
  火: '表达、曝光与行动热度',
  土: '承载、稳定与资源整合',
  金: '规则、判断与专业切割',
  水: '流动、学习与信息敏感度',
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

/** Null without the hour, which is a quarter of the chart. */
export function elementProfile(chart: NatalPillars): ElementProfile | null {
  if (!chart.hour) return null;
  const weights = elementWeights(chart);
  const total = ELEMENTS.reduce((sum, element) => sum + weights[element], 0);
  const share = (element: Element) => Math.round((100 * weights[element]) / total);
  // Of equal ones the earlier leads, and the later is the weakest.
  const byWeight = [...ELEMENTS].sort((one, other) => weights[other] - weights[one]);
  const [primary, secondary, , , weak] = byWeight as [Element, Element, Element, Element, Element];
  return {
    ratio: { 木: share('木'), 火: share('火'), 土: share('土'), 金: share('金'), 水: share('水') },
    primary,
    weak,
    archetype: `${primary}为主、${secondary}辅成的命盘结构`,
    axis: `此盘以${ELEMENT_TONE[primary]}为主轴，${weak}为相对短板，整体宜围绕强项放大、弱项补足、阶段节奏三方面把握。`,
  };
}
