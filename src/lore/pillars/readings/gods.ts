import { type Branch, type Element, GAN_WUXING, type Stem } from '@/daily/calendar/ganZhi';
import type { NatalPillars, Pillar, Position } from '../natal';
import {
  groupOf,
  shiShenOf,
  TEN_GOD_GROUPS,
  type TenGod,
  type TenGodGroup,
  ZHI_HIDE,
} from '../tenGods';

/** A ten god in its place: on a stem, or ruling a branch. */
interface PlacedGod<Sign extends Stem | Branch = Stem | Branch> {
  position: Position;
  /** The stem itself, or the branch. */
  sign: Sign;
  gan: Stem;
  shiShen: TenGod;
}

/** The ten gods that count in a chart. Those that the branches hide beside their ruler don't. */
export interface ChartGods {
  /** On the stems, the day's left out: that one is the person. */
  stems: readonly PlacedGod<Stem>[];
  /** Ruling the branches. */
  mains: readonly PlacedGod<Branch>[];
  /** The one of them that rules the month, and so the pattern… */
  ruler: PlacedGod<Branch>;
  /** …and the one in the place of the spouse, under the person. */
  partner: PlacedGod<Branch>;
}

export function chartGods({ pillars, month, day }: NatalPillars): ChartGods {
  const ruling = ({ key, zhi }: Pillar): PlacedGod<Branch> => {
    const [gan] = ZHI_HIDE[zhi];
    return { position: `${key}支`, sign: zhi, gan, shiShen: shiShenOf(day.gan, gan) };
  };
  return {
    stems: pillars.flatMap(({ key, gan }) =>
      key === '日'
        ? []
        : [{ position: `${key}干`, sign: gan, gan, shiShen: shiShenOf(day.gan, gan) }],
    ),
    mains: pillars.map(ruling),
    ruler: ruling(month),
    partner: ruling(day),
  };
}

/** Where some gods, or groups of them, stand on a stem (透). */
export function shownAt({ stems }: ChartGods, ...asked: (TenGod | TenGodGroup)[]): string[] {
  return placesOf(stems, asked);
}

/** Where they stand on a stem or rule a branch (见). */
export function seenAt({ stems, mains }: ChartGods, ...asked: (TenGod | TenGodGroup)[]): string[] {
  return [...placesOf(stems, asked), ...placesOf(mains, asked)];
}

/** The branches that hide one of some stems, such as 年支午. */
export function branchesHiding(
  { pillars }: NatalPillars,
  isMeant: (gan: Stem) => boolean,
): string[] {
  return pillars
    .filter(({ zhi }) => ZHI_HIDE[zhi].some(isMeant))
    .map(({ key, zhi }) => `${key}支${zhi}`);
}

/** Picks the stems of an element. */
export const ofElement = (element: Element) => (gan: Stem) => GAN_WUXING[gan] === element;

/** 年干庚（劫财） */
export const placeOf = ({ position, sign, shiShen }: PlacedGod) =>
  `${position}${sign}（${shiShen}）`;

export function countGroups({ stems, mains }: ChartGods): Record<TenGodGroup, number> {
  const gods = [...stems, ...mains].map(({ shiShen }) => groupOf(shiShen));
  const counts = TEN_GOD_GROUPS.map((group) => [group, gods.filter((god) => god === group).length]);
  return Object.fromEntries(counts);
}

/** The kind of which a chart has most; on a tie the earlier one. */
export const mostOf = <Group extends TenGodGroup>(
  counts: Readonly<Record<TenGodGroup, number>>,
  groups: readonly Group[],
): Group => groups.reduce((most, each) => (counts[each] > counts[most] ? each : most));

function placesOf(gods: readonly PlacedGod[], asked: readonly (TenGod | TenGodGroup)[]): string[] {
  return gods
    .filter(({ shiShen }) => asked.includes(shiShen) || asked.includes(groupOf(shiShen)))
    .map(placeOf);
}
