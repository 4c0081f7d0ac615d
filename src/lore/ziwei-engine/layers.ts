import {
  type Branch,
  branchOf,
  type Stem,
  type StemBranch,
  stemOf,
  ZHI,
} from '@/daily/calendar/ganZhi';
import type { AstrolabeFields } from './astrolabe';
import type { AstroConfig, TransformedStars } from './config';
import { countedMonth, type LunarDateRecord, type Moment, pillarsOf } from './moment';
import type { FlowingStar, LayerName, PalaceName } from './names';
import { fixIndex, type PalaceIndex, palaceOn, type Twelve } from './palaces/palaceRing';
import { getPalaceNames, getYearly12 } from './palaces/palaceRules';
import { getHoroscopeStar, type LayerScope, type PalaceStarLists } from './stars/starLists';

/** A stretch of time as it lies over a chart. */
interface LayerBasis {
  /**
   * The palace that serves as its life palace. It is -1 for an age before the birth or beyond the
   * last decade, which no palace rules; nothing else in the layer has a meaning then.
   */
  index: PalaceIndex | -1;
  name: LayerName;
  heavenlyStem: Stem;
  earthlyBranch: Branch;
  /** What each palace is called in this layer. */
  palaceNames: Twelve<PalaceName>;
  /** The stars that its stem transforms. */
  mutagen: TransformedStars;
}

export interface HoroscopeLayer extends LayerBasis {
  /** The stars that it brings along. */
  stars: PalaceStarLists<FlowingStar | '年解'>;
}

/** The palace that rules a single year of age. */
interface AgeLayer extends LayerBasis {
  nominalAge: number;
}

interface YearlyLayer extends HoroscopeLayer {
  yearlyDecStar: ReturnType<typeof getYearly12>;
}

export interface Layers {
  decadal: HoroscopeLayer;
  age: AgeLayer;
  yearly: YearlyLayer;
  monthly: HoroscopeLayer;
  daily: HoroscopeLayer;
  hourly: HoroscopeLayer;
}

/** What a layer follows from. */
type Ruler = Pick<LayerBasis, 'index' | 'heavenlyStem' | 'earthlyBranch'>;

/** The palaces that rule a child's years one by one, until the first decade begins. */
const CHILDHOOD: readonly PalaceName[] = ['命宫', '财帛', '疾厄', '夫妻', '福德', '官禄'];
/** Stands in where no palace rules an age. */
const NO_PALACE: Ruler = { index: -1, heavenlyStem: '甲', earthlyBranch: '子' };

/** All layers of a moment. */
export function layersAt(astrolabe: AstrolabeFields, moment: Moment): Layers {
  const { config, palaces, rawDates } = astrolabe;
  const { lunarDate } = moment;
  const { yearly, monthly, daily, hourly } = pillarsOf(moment, config.horoscopeDivide, config);
  const year = palaceOn(branchOf(yearly));
  // The first month lies as many palaces back from the year's as the month of the birth says, and as many
  // on as its hour says.
  const month = fixIndex(
    year -
      countedMonth(rawDates.lunarDate, config) +
      ZHI.indexOf(branchOf(rawDates.chineseDate.hourly)) +
      countedMonth(lunarDate, config),
  );
  const day = fixIndex(month + lunarDate.lunarDay - 1);
  const hour = fixIndex(day + ZHI.indexOf(branchOf(hourly)));

  const age = nominalAgeAt(lunarDate, rawDates.lunarDate, config);
  const ofDecade = palaces.find(
    ({ decadal }) => decadal.range[0] <= age && age <= decadal.range[1],
  );
  const ofChild = palaces.find(({ name }) => name === CHILDHOOD[age - 1]);
  const ofAge = palaces.find(({ ages }) => ages.includes(age));
  return {
    decadal: ofDecade
      ? layerOf('大限', 'decadal', ofDecade, config)
      : layerOf(ofChild ? '童限' : '大限', 'decadal', ofChild ?? NO_PALACE, config),
    age: { ...basisOf('小限', ofAge ?? NO_PALACE, config), nominalAge: age },
    yearly: {
      ...layerOf('流年', 'yearly', rulerOf(year, yearly), config),
      yearlyDecStar: getYearly12(yearly, config),
    },
    monthly: layerOf('流月', 'monthly', rulerOf(month, monthly), config),
    daily: layerOf('流日', 'daily', rulerOf(day, daily), config),
    hourly: layerOf('流时', 'hourly', rulerOf(hour, hourly), config),
  };
}

export function layerOf(
  name: LayerName,
  scope: LayerScope,
  ruler: Ruler,
  config: AstroConfig,
): HoroscopeLayer {
  const stars = getHoroscopeStar(ruler.heavenlyStem, ruler.earthlyBranch, scope);
  return { ...basisOf(name, ruler, config), stars };
}

function basisOf(
  name: LayerName,
  { index, heavenlyStem, earthlyBranch }: Ruler,
  { mutagens }: AstroConfig,
): LayerBasis {
  return {
    index,
    name,
    heavenlyStem,
    earthlyBranch,
    palaceNames: getPalaceNames(fixIndex(index)),
    mutagen: mutagens[heavenlyStem],
  };
}

const rulerOf = (index: PalaceIndex, pair: StemBranch): Ruler => ({
  index,
  heavenlyStem: stemOf(pair),
  earthlyBranch: branchOf(pair),
});

/** Everybody is one year old at birth. */
function nominalAgeAt(
  date: LunarDateRecord,
  birth: LunarDateRecord,
  { ageDivide }: AstroConfig,
): number {
  const years = date.lunarYear - birth.lunarYear;
  if (ageDivide !== 'birthday') return years + 1;
  const months = date.lunarMonth - birth.lunarMonth;
  const isAfterBirthday = months > 0 || (months === 0 && date.lunarDay > birth.lunarDay);
  return isAfterBirthday ? years + 1 : years;
}
