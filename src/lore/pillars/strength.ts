import { type Element, GAN_WUXING, type Stem, stepsBetween } from '@/daily/calendar/ganZhi';
import type { NatalPillars } from './natal';
import { shiShenOf, type TenGod, type TenGodGroup, ZHI_HIDE } from './tenGods';

export type StrengthLevel = '旺' | '偏强' | '中和' | '偏弱' | '弱';

/** How strong the day's stem is in its chart, and which groups of gods are good for it therefore. */
export interface DayMasterStrength {
  /** 0 to 88. */
  score: number;
  level: StrengthLevel;
  /** How the month treats it. */
  seasonLabel: SeasonLabel;
  /** Branches that help it: by a root of its own kind, or by what generates it. */
  rootCount: number;
  /** Stems that help it. */
  helpCount: number;
  /** Both are empty where it is balanced. */
  favorable: readonly TenGodGroup[];
  unfavorable: readonly TenGodGroup[];
}

type SeasonLabel = '旺' | '相' | '休' | '囚' | '死';

/** By the steps that lead from the person's element to that of the month. */
const SEASONS = [
  { seasonLabel: '旺', score: 40 },
  { seasonLabel: '休', score: 12 },
  { seasonLabel: '囚', score: 6 },
  { seasonLabel: '死', score: 0 },
  { seasonLabel: '相', score: 30 },
] as const;

const LEVELS = [
  { from: 70, level: '旺' },
  { from: 55, level: '偏强' },
  { from: 45, level: '中和' },
  { from: 35, level: '偏弱' },
] as const;

const DRAINS: readonly TenGodGroup[] = ['官杀', '食伤', '财'];
const HELPS: readonly TenGodGroup[] = ['印', '比劫'];

/** Null without the hour, which can turn the result round. */
export function assessDayMasterStrength({
  pillars,
  month,
  day,
  hour,
}: NatalPillars): DayMasterStrength | null {
  if (!hour) return null;
  const me = GAN_WUXING[day.gan];
  const season = SEASONS[stepsBetween(me, GAN_WUXING[ZHI_HIDE[month.zhi][0]])] ?? SEASONS[0];
  const rootCount = pillars.filter(({ zhi }) => ZHI_HIDE[zhi].some((gan) => supports(gan, me)));
  const others = pillars.filter((pillar) => pillar !== day).map(({ gan }) => gan);
  const helpers = others.filter((gan) => supports(gan, me));
  const help = helpers.map((gan) => (GAN_WUXING[gan] === me ? 8 : 6));
  const score = season.score + 6 * rootCount.length + help.reduce((sum, each) => sum + each, 0);
  const level = LEVELS.find(({ from }) => score >= from)?.level ?? '弱';
  const [favorable, unfavorable] = likesOf(level);
  return {
    score,
    level,
    seasonLabel: season.seasonLabel,
    rootCount: rootCount.length,
    helpCount: helpers.length,
    favorable,
    unfavorable,
  };
}

/** Whether the chart can carry more than it has. */
export const isStrong = (strength: DayMasterStrength | null) => (strength?.score ?? 0) >= 55;
export const isWeak = (strength: DayMasterStrength | null) => (strength?.score ?? 100) < 45;

export type Pattern = `${Exclude<TenGod, '比肩' | '劫财'>}格` | '建禄格' | '羊刃格' | '月劫格';

/** The pattern that the stem which rules the month gives to the chart. */
export function getPattern({ month, day }: NatalPillars): Pattern {
  const god = shiShenOf(day.gan, ZHI_HIDE[month.zhi][0]);
  if (god === '比肩') return '建禄格';
  // Only these four hold a blade: 戊 meets its own element in 丑 and 未 too, but its blade is 午.
  if (god === '劫财') return '子午卯酉'.includes(month.zhi) ? '羊刃格' : '月劫格';
  return `${god}格`;
}

function likesOf(level: StrengthLevel): [readonly TenGodGroup[], readonly TenGodGroup[]] {
  if (level === '中和') return [[], []];
  return level === '旺' || level === '偏强' ? [DRAINS, HELPS] : [HELPS, DRAINS];
}

/** A stem of one's own element, or of the one that generates it. */
function supports(gan: Stem, me: Element): boolean {
  return stepsBetween(GAN_WUXING[gan], me) <= 1;
}
