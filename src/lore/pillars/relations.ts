import {
  type Branch,
  branchOf,
  type Element,
  GAN,
  type Stem,
  type StemBranch,
  stemOf,
  ZHI,
} from '@/daily/calendar/ganZhi';
import type { NatalPillars } from './natal';

/** A pillar among others: of the chart, or of a decade, year or month that meets it. */
export interface LabelledPillar {
  label: string;
  gan: Stem;
  zhi: Branch;
}

/** A decade, year or month outside the chart. */
export interface OuterPillar {
  label: '大运' | '流年' | '流月';
  ganZhi: StemBranch;
}

export type RelationType =
  | '天干五合'
  | '天干相冲'
  | '地支三合'
  | '地支半合'
  | '地支拱合'
  | '地支三会'
  | '地支三刑'
  | '地支六合'
  | '地支六冲'
  | '地支相刑'
  | '地支自刑'
  | '地支六害'
  | '地支六破'
  | '地支暗合';

export interface PillarRelation {
  type: RelationType;
  /** Such as 年干 and 大运支. */
  members: string[];
  /** The stems or branches, in the order of the pillars. */
  chars: string;
  /** The element that it forms. */
  hua?: Element;
  text: string;
}

/** Two stems or branches in the order of their tables: 己 and 甲 are 甲己. */
type Pairs<T> = Readonly<Record<string, T>>;

export const GAN_HE: Pairs<Element> = {
  甲己: '土',
  乙庚: '金',
  丙辛: '水',
  丁壬: '木',
  戊癸: '火',
};
export const GAN_CHONG: readonly string[] = ['甲庚', '乙辛', '丙壬', '丁癸'];

// biome-ignore format: a table of pairs
export const ZHI_HE: Pairs<Element> = {
  子丑: '土', 寅亥: '木', 卯戌: '火', 辰酉: '金', 巳申: '水', 午未: '土',
};
export const ZHI_CHONG: readonly string[] = ['子午', '丑未', '寅申', '卯酉', '辰戌', '巳亥'];
export const ZHI_HAI: readonly string[] = ['子未', '丑午', '寅巳', '卯辰', '申亥', '酉戌'];
export const ZHI_PO: readonly string[] = ['子酉', '卯午', '丑辰', '未戌', '寅亥', '巳申'];
const AN_HE = ['丑寅', '卯申', '午亥'];

/** Three branches that become one element; the middle one leads. */
interface Triad {
  chars: readonly [Branch, Branch, Branch];
  wx: Element;
}

export const SAN_HE: readonly Triad[] = [
  { chars: ['申', '子', '辰'], wx: '水' },
  { chars: ['寅', '午', '戌'], wx: '火' },
  { chars: ['巳', '酉', '丑'], wx: '金' },
  { chars: ['亥', '卯', '未'], wx: '木' },
];

const SAN_HUI: readonly Triad[] = [
  { chars: ['寅', '卯', '辰'], wx: '木' },
  { chars: ['巳', '午', '未'], wx: '火' },
  { chars: ['申', '酉', '戌'], wx: '金' },
  { chars: ['亥', '子', '丑'], wx: '水' },
];

const SAN_XING: readonly { chars: readonly Branch[]; name: string }[] = [
  { chars: ['寅', '巳', '申'], name: '无恩之刑' },
  { chars: ['丑', '戌', '未'], name: '恃势之刑' },
];

/** The branches that punish one another. */
export const XING: typeof SAN_XING = [...SAN_XING, { chars: ['子', '卯'], name: '无礼之刑' }];

/** The branches that punish themselves. */
export const ZI_XING: readonly Branch[] = ['辰', '午', '酉', '亥'];

/** The key of two branches in the tables of pairs. */
export function pairOf(one: Branch, other: Branch): string {
  return ZHI.indexOf(one) <= ZHI.indexOf(other) ? one + other : other + one;
}

export function stemPairOf(one: Stem, other: Stem): string {
  return GAN.indexOf(one) <= GAN.indexOf(other) ? one + other : other + one;
}

/**
 * How two branches punish each other, or how a branch that comes twice punishes itself; null if they don't.
 */
export function punishmentBetween(one: Branch, other: Branch): string | null {
  if (one === other) return ZI_XING.includes(one) ? '自刑' : null;
  const group = XING.find(({ chars }) => chars.includes(one) && chars.includes(other));
  return group ? `相刑（${group.name}）` : null;
}

/** How the pillars of a chart stand to each other, and to those that meet it. */
export function relationsFull(
  { pillars }: NatalPillars,
  extra: readonly OuterPillar[] = [],
): PillarRelation[] {
  return relationsAmong([
    ...pillars.map(({ key, gan, zhi }) => ({ label: key, gan, zhi })),
    ...extra.map(({ label, ganZhi }) => ({
      label,
      gan: stemOf(ganZhi),
      zhi: branchOf(ganZhi),
    })),
  ]);
}

/** Stems first, then threes of branches, then their pairs. */
export function relationsAmong(list: readonly LabelledPillar[]): PillarRelation[] {
  const pairs = list.flatMap((one, index) =>
    list.slice(index + 1).map((other): Two => [one, other]),
  );
  const complete = SAN_XING.filter(({ chars }) => countHeld(list, chars) === 3);
  const found = [
    ...pairs.flatMap(relationsOfStems),
    ...SAN_HE.flatMap((triad) => harmonyOf(list, triad)),
    ...SAN_HUI.filter(({ chars }) => countHeld(list, chars) === 3).map(({ chars, wx }) =>
      among(list, chars, { type: '地支三会', hua: wx, ends: ` 三会${wx}方` }),
    ),
    ...complete.map(({ chars, name }) =>
      among(list, chars, { type: '地支三刑', ends: ` 三刑（${name}）` }),
    ),
    ...pairs.flatMap((pair) => relationsOfBranches(pair, complete)),
  ];
  const texts = new Set<string>();
  return found.filter(({ type, text }) => {
    const isNew = !texts.has(type + text);
    texts.add(type + text);
    return isNew;
  });
}

type Two = [LabelledPillar, LabelledPillar];

const stemText = ({ label, gan }: LabelledPillar) => `${label}干${gan}`;
const branchText = ({ label, zhi }: LabelledPillar) => `${label}支${zhi}`;

function relationsOfStems([one, other]: Two): PillarRelation[] {
  const key = stemPairOf(one.gan, other.gan);
  const members = [`${one.label}干`, `${other.label}干`];
  const chars = one.gan + other.gan;
  const both = `${stemText(one)} 与 ${stemText(other)}`;
  const hua = GAN_HE[key];
  if (hua) {
    return [{ type: '天干五合', members, chars, hua, text: `${both} 相合（${key}合化${hua}）` }];
  }
  return GAN_CHONG.includes(key)
    ? [{ type: '天干相冲', members, chars, text: `${both} 相冲` }]
    : [];
}

/** All three branches of a triad, or two of them. */
function harmonyOf(list: readonly LabelledPillar[], { chars, wx }: Triad): PillarRelation[] {
  const held = countHeld(list, chars);
  if (held === 3) {
    return [among(list, chars, { type: '地支三合', hua: wx, ends: ` 三合${wx}局` })];
  }
  if (held < 2) return [];
  const [, peak] = chars;
  return [
    list.some(({ zhi }) => zhi === peak)
      ? among(list, chars, { type: '地支半合', hua: wx, ends: ` 半合${wx}局` })
      : among(list, chars, { type: '地支拱合', hua: wx, ends: ` 拱合${wx}局（缺${peak}）` }),
  ];
}

function relationsOfBranches(
  [one, other]: Two,
  complete: readonly { name: string }[],
): PillarRelation[] {
  const key = pairOf(one.zhi, other.zhi);
  const both = `${branchText(one)} 与 ${branchText(other)}`;
  const relation = (type: RelationType, ends: string, hua?: Element): PillarRelation => ({
    type,
    members: [`${one.label}支`, `${other.label}支`],
    chars: one.zhi + other.zhi,
    ...(hua && { hua }),
    text: `${both} ${ends}`,
  });
  const hua = ZHI_HE[key];
  const punishment = punishmentBetween(one.zhi, other.zhi);
  // A complete triad has been named already.
  const isNamed = complete.some(({ name }) => punishment?.includes(name));
  return [
    hua && relation('地支六合', `六合（化${hua}）`, hua),
    ZHI_CHONG.includes(key) && relation('地支六冲', '相冲'),
    punishment && !isNamed && relation(one.zhi === other.zhi ? '地支自刑' : '地支相刑', punishment),
    ZHI_HAI.includes(key) && relation('地支六害', '相害'),
    ZHI_PO.includes(key) && relation('地支六破', '相破'),
    AN_HE.includes(key) && relation('地支暗合', '暗合'),
  ].filter((found): found is PillarRelation => Boolean(found));
}

/** How many of the given branches the pillars hold, each counted once. */
function countHeld(list: readonly LabelledPillar[], chars: readonly Branch[]): number {
  return chars.filter((branch) => list.some(({ zhi }) => zhi === branch)).length;
}

/** A relation among all pillars that hold one of the given branches. */
function among(
  list: readonly LabelledPillar[],
  chars: readonly Branch[],
  { type, hua, ends }: { type: RelationType; hua?: Element; ends: string },
): PillarRelation {
  const holders = list.filter(({ zhi }) => chars.includes(zhi));
  return {
    type,
    members: holders.map(({ label }) => `${label}支`),
    chars: holders.map(({ zhi }) => zhi).join(''),
    ...(hua && { hua }),
    text: holders.map(branchText).join(holders.length === 2 ? ' 与 ' : '、') + ends,
  };
}
