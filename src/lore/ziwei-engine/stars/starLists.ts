import { type Branch, type Stem, stemOf } from '@/daily/calendar/ganZhi';
import type { AstroConfig } from '../config';
import {
  type AdjectiveStar,
  type FlowingKind,
  type FlowingStar,
  type MajorStar,
  type MinorStar,
  MUTAGEN,
  type StarName,
} from '../names';
import { forPalaces, type PalaceIndex, type Twelve } from '../palaces/palaceRing';
import { FunctionalStar, type Scope, type StarFields, type StarNamed, type StarType } from './star';
import {
  adjectivePlaces,
  flowingPlaces,
  majorPlaces,
  minorPlaces,
  nianjiePlace,
  type StarBasis,
} from './starPlaces';

/** The stars of each palace. */
export type PalaceStarLists<Star extends StarName> = Twelve<StarNamed<Star>[]>;

/** What a layer of time is called at the head of its stars' names. */
const FLOWING_PREFIX = {
  decadal: '运',
  yearly: '流',
  monthly: '月',
  daily: '日',
  hourly: '时',
} as const satisfies Partial<Record<Scope, string>>;
export type LayerScope = keyof typeof FLOWING_PREFIX;

// biome-ignore format: a kind a row
const MINOR_TYPE: Readonly<Record<MinorStar, StarType>> = {
  左辅: 'soft', 右弼: 'soft', 文昌: 'soft', 文曲: 'soft', 天魁: 'soft', 天钺: 'soft',
  禄存: 'lucun',
  天马: 'tianma',
  地空: 'tough', 地劫: 'tough', 火星: 'tough', 铃星: 'tough', 擎羊: 'tough', 陀罗: 'tough',
};
/** The others are of no special kind. */
// biome-ignore format: a kind a row
const ADJECTIVE_TYPE: Readonly<Partial<Record<AdjectiveStar, StarType>>> = {
  红鸾: 'flower', 天喜: 'flower', 天姚: 'flower', 咸池: 'flower',
  解神: 'helper', 年解: 'helper',
};
// biome-ignore format: a kind a row
const FLOWING_TYPE: Readonly<Record<FlowingKind, StarType>> = {
  魁: 'soft', 钺: 'soft', 昌: 'soft', 曲: 'soft',
  禄: 'lucun',
  羊: 'tough', 陀: 'tough',
  马: 'tianma',
  鸾: 'flower', 喜: 'flower',
};

/** The fourteen major stars around a place of 紫微, as a year's stem transforms them. */
export function getMajorStar(
  ziwei: PalaceIndex,
  year: Stem,
  config: AstroConfig,
): PalaceStarLists<MajorStar> {
  return placed(majorPlaces(ziwei), (name, index) => ({
    ...natalStar(name, index, year, config),
    type: 'major',
  }));
}

export function getMinorStar(basis: StarBasis, config: AstroConfig): PalaceStarLists<MinorStar> {
  return placed(minorPlaces(basis), (name, index) => ({
    ...natalStar(name, index, stemOf(basis.year), config),
    type: MINOR_TYPE[name],
  }));
}

export function getAdjectiveStar(
  basis: StarBasis,
  { algorithm }: AstroConfig,
): PalaceStarLists<AdjectiveStar> {
  return placed(adjectivePlaces(basis, algorithm), (name: AdjectiveStar) => ({
    name,
    type: ADJECTIVE_TYPE[name] ?? 'adjective',
    scope: 'origin',
  }));
}

/** The stars that a layer of time brings along, by its own stem and branch. */
export function getHoroscopeStar(
  stem: Stem,
  branch: Branch,
  scope: LayerScope,
): PalaceStarLists<FlowingStar | '年解'> {
  const lists: PalaceStarLists<FlowingStar | '年解'> = placed(
    flowingPlaces(stem, branch),
    (kind) => ({ name: `${FLOWING_PREFIX[scope]}${kind}`, type: FLOWING_TYPE[kind], scope }),
  );
  if (scope === 'yearly') {
    const nianjie = starOf({ name: '年解', type: 'helper', scope });
    lists[nianjiePlace(branch)].unshift(nianjie);
  }
  return lists;
}

function natalStar<Name extends MajorStar | MinorStar>(
  name: Name,
  index: PalaceIndex,
  year: Stem,
  { brightness, mutagens }: AstroConfig,
) {
  return {
    name,
    scope: 'origin' as const,
    brightness: brightness[name]?.[index] ?? undefined,
    mutagen: MUTAGEN[mutagens[year].indexOf(name)],
  };
}

function placed<Key extends string, Name extends StarName>(
  places: Readonly<Partial<Record<Key, PalaceIndex>>>,
  fields: (key: Key, index: PalaceIndex) => StarFields & { name: Name },
): PalaceStarLists<Name> {
  const lists = forPalaces((): StarNamed<Name>[] => []);
  for (const [key, index] of Object.entries(places) as [Key, PalaceIndex][]) {
    lists[index].push(starOf(fields(key, index)));
  }
  return lists;
}

const starOf = <Name extends StarName>(fields: StarFields & { name: Name }) =>
  new FunctionalStar(fields) as StarNamed<Name>;
