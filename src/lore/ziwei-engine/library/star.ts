/*
 * Answers which stars and cycle entries the palaces hold, and at which palace index a single star
 * stands. What depends on a whole birth is read from a chart cast by castFor; what depends on a
 * stem, a branch, a month or an hour alone is asked of the placing rules directly, with ANY
 * filling in the rest. Stems and branches may be given in any language and are turned into Chinese
 * first, since the rules and their results go by Chinese names. Lists of stars and cycles come out
 * in the language set at the time of the call, positions as plain indexes under the fields that
 * named hands out.
 */
import { branchOf, SIXTY, type StemBranch } from '@/daily/calendar/ganZhi';
import type { FunctionalAstrolabe } from '../astrolabe';
import type { TimeIndex } from '../moment';
import type { FiveElementsClass } from '../names';
import type { FunctionalPalace } from '../palaces/palace';
import { fixIndex, forPalaces, type PalaceIndex } from '../palaces/palaceRing';
import * as rules from '../palaces/palaceRules';
import { byBranch } from '../stars/placeTables';
import { FunctionalStar, type Scope } from '../stars/star';
import * as lists from '../stars/starLists';
import {
  adjectivePlaces,
  flowingPlaces,
  minorPlaces,
  nianjiePlace,
  type StarBasis,
} from '../stars/starPlaces';
import { type BirthRecord, castFor } from './astro';
import { branchIn, chineseOf, currentLanguage, kot, shown, stemIn } from './language';
import { getConfig } from './school';
import { type Seen, seenIn } from './view';

/** The stars of each palace, in the present language. */
export type PalaceStarLists = Seen<FunctionalStar>[][];

/** Where stars stand, by the names under which programs ask for them. */
type Places<Field extends string> = Record<Field, PalaceIndex>;

/** What the rules count from where they don't ask for it. */
const ANY: StarBasis = {
  year: '甲子',
  adjectiveYear: '甲子',
  month: 0,
  day: 0,
  hour: 0,
  gender: 'male',
  soul: 0,
  body: 0,
};

/**
 * Builds new lists on each call, so a caller may fill them without touching those of another.
 */
export const initStars = (): PalaceStarLists => [...forPalaces(() => [])];

// The stars of a birth.

export const getMajorStar = (birth: BirthRecord) => starsOf(birth, 'majorStars');

export const getMinorStar = (solarDate: string, timeIndex: TimeIndex, fixLeap?: boolean) =>
  starsOf({ solarDate, timeIndex, fixLeap }, 'minorStars');

export const getAdjectiveStar = (birth: BirthRecord) => starsOf(birth, 'adjectiveStars');

/** The stars that a layer of time brings along; for "origin" they have the names of the birth's own. */
export function getHoroscopeStar(stem: string, branch: string, scope: Scope): PalaceStarLists {
  // "origin" is no layer of its own here: its stars are placed as a month's and renamed below, so
  // the borrowed head is cut off again.
  const layer = scope === 'origin' ? 'monthly' : scope;
  const stars = lists.getHoroscopeStar(stemIn(stem), branchIn(branch), layer);
  // Drops the head and looks up the rest, so 月魁 becomes 魁 and then 天魁. This relies on names of one
  // head character followed by a kind that has a row in ORIGIN_NAMES.
  const own = ({ name, type }: FunctionalStar) =>
    new FunctionalStar({ name: ORIGIN_NAMES[name.slice(1)], type, scope } as never);
  // Renaming has to come before seen, because it cuts the Chinese name and not a translated one.
  return stars.map((each) => each.map((star) => seen(scope === 'origin' ? own(star) : star)));
}

// biome-ignore format: one row
const ORIGIN_NAMES: Readonly<Record<string, string>> = {
  魁: '天魁', 钺: '天钺', 昌: '文昌', 曲: '文曲', 禄: '禄存', 羊: '擎羊', 陀: '陀罗', 马: '天马', 鸾: '命鸾', 喜: '天喜',
};

// The cycles, from 寅 on.

export const getchangsheng12 = (birth: BirthRecord) => cycleOf(birth, 'changsheng12');

/**
 * The caller gives no hour, so the chart is cast for the first one, index 0.
 */
export const getBoShi12 = (solarDate: string, gender: string) =>
  cycleOf({ solarDate, gender, timeIndex: 0 }, 'boshi12');

export function getYearly12(solarDate: string) {
  // Neither hour nor gender is asked for; the hour is filled with 0 and the gender left out.
  const birth: BirthRecord = { solarDate, timeIndex: 0 };
  return {
    suiqian12: cycleOf(birth, 'suiqian12'),
    jiangqian12: cycleOf(birth, 'jiangqian12'),
  };
}

export function getChangesheng12StartIndex(fiveElementsClass: string): PalaceIndex {
  // No start is looked up: the whole cycle is laid out, and the position of 长生 in it is the
  // answer. The class may be given as 'water2nd' or 水二局.
  const cycle = rules.getchangsheng12(chineseOf(fiveElementsClass) as FiveElementsClass, 1);
  return cycle.indexOf('长生') as PalaceIndex;
}

export const getJiangqian12StartIndex = (branch: string) => byBranch('将星', branchIn(branch));

// Where single stars stand.

export function getStartIndex(birth: BirthRecord) {
  return named(placesIn(castFor(birth)), { ziweiIndex: '紫微', tianfuIndex: '天府' });
}

/**
 * The flowing places are keyed by the kind alone, such as 禄, without the head of a layer.
 */
export const getLuYangTuoMaIndex = (stem: string, branch: string) =>
  named(flowingPlaces(stemIn(stem), branchIn(branch)), {
    luIndex: '禄',
    maIndex: '马',
    yangIndex: '羊',
    tuoIndex: '陀',
  });

/**
 * Only the stem counts for these two; 子 merely fills the place of the branch.
 */
export const getKuiYueIndex = (stem: string) =>
  named(flowingPlaces(stemIn(stem), '子'), { kuiIndex: '魁', yueIndex: '钺' });

/** Those of a layer; the birth's own 文昌 and 文曲 follow the hour. */
export const getChangQuIndexByHeavenlyStem = (stem: string) =>
  named(flowingPlaces(stemIn(stem), '子'), { changIndex: '昌', quIndex: '曲' });

/**
 * The reverse case: the branch decides, and 甲 is a filler.
 */
export const getLuanXiIndex = (branch: string) =>
  named(flowingPlaces('甲', branchIn(branch)), { hongluanIndex: '鸾', tianxiIndex: '喜' });

export const getNianjieIndex = (branch: string) => nianjiePlace(branchIn(branch));

/** Months are counted from 1. */
export const getZuoYouIndex = (lunarMonth: number) =>
  named(minorPlaces({ ...ANY, month: fixIndex(lunarMonth - 1) }), {
    zuoIndex: '左辅',
    youIndex: '右弼',
  });

/**
 * There are thirteen hours, as 子 has an early one, 0, and a late one, 12. The remainder lets both
 * count as 0, while 5 stays 5.
 */
export const getChangQuIndex = (timeIndex: TimeIndex) =>
  named(minorPlaces({ ...ANY, hour: timeIndex % 12 }), { changIndex: '文昌', quIndex: '文曲' });

export const getKongJieIndex = (timeIndex: TimeIndex) =>
  named(minorPlaces({ ...ANY, hour: timeIndex % 12 }), { kongIndex: '地空', jieIndex: '地劫' });

/**
 * The rules want a whole year, so yearOn supplies the first pair of the sixty with this branch;
 * its stem has no meaning here.
 */
export const getHuoLingIndex = (branch: string, timeIndex: TimeIndex) =>
  named(minorPlaces({ ...ANY, year: yearOn(branch), hour: timeIndex % 12 }), {
    huoIndex: '火星',
    lingIndex: '铃星',
  });

/** All that hang on the year of a birth, also those that only one school has. */
export function getYearlyStarIndex(birth: BirthRecord) {
  // The order matters: a later spread overwrites an earlier one. Where the charts disagree, the
  // one cast by the present rules wins, and the other two only add stars that it lacks.
  const ofBothSchools = {
    ...placesIn(castFor(birth, { algorithm: 'zhongzhou' })),
    ...placesIn(castFor(birth, { algorithm: 'default' })),
    ...placesIn(castFor(birth)),
  };
  return named(ofBothSchools, {
    xianchiIndex: '咸池',
    huagaiIndex: '华盖',
    guchenIndex: '孤辰',
    guasuIndex: '寡宿',
    tiancaiIndex: '天才',
    tianshouIndex: '天寿',
    tianchuIndex: '天厨',
    posuiIndex: '破碎',
    feilianIndex: '蜚廉',
    longchiIndex: '龙池',
    fenggeIndex: '凤阁',
    tiankuIndex: '天哭',
    tianxuIndex: '天虚',
    tianguanIndex: '天官',
    tianfuIndex: '天福',
    tiandeIndex: '天德',
    yuedeIndex: '月德',
    tiankongIndex: '天空',
    jieluIndex: '截路',
    kongwangIndex: '空亡',
    xunkongIndex: '旬空',
    tianshangIndex: '天伤',
    tianshiIndex: '天使',
    jiekongIndex: '截空',
    jieshaAdjIndex: '劫杀',
    nianjieIndex: '年解',
    dahaoAdjIndex: '大耗',
  });
}

/**
 * The field names don't always follow KEYS: 解神 is yuejieIndex here, but its key is 'jieshen'.
 */
export const getMonthlyStarIndex = (solarDate: string, timeIndex: TimeIndex, fixLeap?: boolean) =>
  named(placesIn(castFor({ solarDate, timeIndex, fixLeap })), {
    yuejieIndex: '解神',
    tianyaoIndex: '天姚',
    tianxingIndex: '天刑',
    yinshaIndex: '阴煞',
    tianyueIndex: '天月',
    tianwuIndex: '天巫',
  });

/**
 * 恩光 is enguangIndex here with one g, though its key is 'engguang', so neither can be derived from
 * the other.
 */
export const getDailyStarIndex = (solarDate: string, timeIndex: TimeIndex, fixLeap?: boolean) =>
  named(placesIn(castFor({ solarDate, timeIndex, fixLeap })), {
    santaiIndex: '三台',
    bazuoIndex: '八座',
    enguangIndex: '恩光',
    tianguiIndex: '天贵',
  });

/**
 * The algorithm is fixed to 'default', so changing it through config has no effect on these
 * places.
 */
export const getTimelyStarIndex = (timeIndex: TimeIndex) =>
  named(adjectivePlaces({ ...ANY, hour: timeIndex % 12 }, 'default'), {
    taifuIndex: '台辅',
    fenggaoIndex: '封诰',
  });

export const getHuagaiXianchiIndex = (branch: string) =>
  named(yearlyPlaces(branch), { huagaiIndex: '华盖', xianchiIndex: '咸池' });

export const getGuGuaIndex = (branch: string) =>
  named(yearlyPlaces(branch), { guchenIndex: '孤辰', guasuIndex: '寡宿' });

export const getJieshaAdjIndex = (branch: string) => byBranch('劫杀', branchIn(branch));

export const getDahaoIndex = (branch: string) => byBranch('大耗', branchIn(branch));

/**
 * Unlike the other lookups by branch, this one follows the algorithm that is set in config. The
 * gender may be 男 or a translation of it, which kot turns into 'male'.
 */
export const getTianshiTianshangIndex = (gender: string, branch: string, soulIndex: number) =>
  named(
    adjectivePlaces(
      {
        ...ANY,
        adjectiveYear: yearOn(branch),
        gender: kot(gender) as StarBasis['gender'],
        soul: fixIndex(soulIndex),
      },
      getConfig().algorithm,
    ),
    { tianshangIndex: '天伤', tianshiIndex: '天使' },
  );

function starsOf(
  birth: BirthRecord,
  kind: 'majorStars' | 'minorStars' | 'adjectiveStars',
): PalaceStarLists {
  // A new chart is cast on each call, so asking for all three kinds casts three.
  return castFor(birth).palaces.map((palace) => palace[kind].map(seen));
}

/**
 * The type admits only fields of a palace whose names end in 12, which are the cycles; each palace
 * holds its own entry.
 */
function cycleOf(birth: BirthRecord, cycle: keyof FunctionalPalace & `${string}12`): string[] {
  return castFor(birth).palaces.map((palace) => shown(palace[cycle]));
}

const seen = (star: FunctionalStar) => seenIn(currentLanguage(), star);

/**
 * Turns the chart inside out, from stars by palace to palace index by star. It reads the engine's
 * own stars and not what seen returns, so the names stay Chinese whatever the language.
 */
const placesIn = ({ palaces }: FunctionalAstrolabe): Record<string, PalaceIndex> =>
  Object.fromEntries(
    palaces.flatMap((palace) => palace.stars().map(({ name }) => [name, palace.index])),
  );

/**
 * Picks and renames: places { 魁: 11, 钺: 5 } with stars { kuiIndex: '魁' } give { kuiIndex: 11 }. A
 * star that is missing from the places yields undefined, which the type doesn't show.
 */
function named<Field extends string>(
  places: Readonly<Record<string, PalaceIndex>>,
  stars: Readonly<Record<Field, string>>,
): Places<Field> {
  return Object.fromEntries(
    Object.entries<string>(stars).map(([field, star]) => [field, places[star]]),
  ) as Places<Field>;
}

/** Some year of a branch. */
const yearOn = (branch: string): StemBranch =>
  SIXTY.find((pair) => branchOf(pair) === branchIn(branch)) ?? ANY.year;

/**
 * Sets adjectiveYear alone and leaves year at that of ANY. A branch that isn't recognised falls
 * back to 甲子 in yearOn and is then placed as 子.
 */
const yearlyPlaces = (branch: string) =>
  adjectivePlaces({ ...ANY, adjectiveYear: yearOn(branch) }, 'default');
