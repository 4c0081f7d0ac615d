import { type Branch, branchOf, isYang, stemOf } from '@/daily/calendar/ganZhi';
import { animalOf } from '@/daily/calendar/zodiac';
import { type AstrolabeFields, type Birth, FunctionalAstrolabe } from './astrolabe';
import type { AstroConfig } from './config';
import {
  countedMonth,
  type Moment,
  momentAt,
  namesOfDay,
  pairAfterTiger,
  pillarsOf,
  TIME_RANGE,
} from './moment';
import { CHINESE_TIME, type FiveElementsClass, type MajorStar, type MinorStar } from './names';
import { FunctionalPalace } from './palaces/palace';
import {
  branchOfPalace,
  fixIndex,
  forPalaces,
  type PalaceIndex,
  type Twelve,
} from './palaces/palaceRing';
import {
  CLASS_NUMBER,
  decadeRanges,
  getBoShi12,
  getchangsheng12,
  getFiveElementsClass,
  getPalaceNames,
  getYearly12,
  yearlyAges,
} from './palaces/palaceRules';
import { getAdjectiveStar, getMajorStar, getMinorStar } from './stars/starLists';
import { type StarBasis, ziweiPlace } from './stars/starPlaces';

/**
 * Where the app casts its charts. Their classes lead to each other, from a star to its palace and on to the
 * chart; they answer more than the app asks, since the engine is a library as well.
 */

/** By the branch of the life palace, or of the birth year where a school counts so. */
export const SOUL_STAR: Readonly<Record<Branch, MajorStar | MinorStar>> = {
  子: '贪狼',
  丑: '巨门',
  寅: '禄存',
  卯: '文曲',
  辰: '廉贞',
  巳: '武曲',
  午: '破军',
  未: '武曲',
  申: '廉贞',
  酉: '文曲',
  戌: '禄存',
  亥: '巨门',
};

/** By the branch of the birth year. */
export const BODY_STAR: Readonly<Record<Branch, MajorStar | MinorStar>> = {
  子: '火星',
  丑: '天相',
  寅: '天梁',
  卯: '天同',
  辰: '文昌',
  巳: '天机',
  午: '火星',
  未: '天相',
  申: '天梁',
  酉: '天同',
  戌: '文昌',
  亥: '天机',
};

/** The chart of a birth, under a school's rules. */
export function bySolar(birth: Birth, config: AstroConfig): FunctionalAstrolabe {
  return cast(birth, config);
}

/** The same birth, with another palace as that of life: 身宫 for the chart of earth, 福德 for man's. */
export function rearrangeAstrolable({
  astrolable,
  from,
}: {
  astrolable: AstrolabeFields;
  from: FunctionalPalace;
}): FunctionalAstrolabe {
  return cast(astrolable, astrolable.config, from.index);
}

function cast(birth: Birth, config: AstroConfig, from?: PalaceIndex): FunctionalAstrolabe {
  const { solarDate, timeIndex, gender } = birth;
  const moment = momentAt(solarDate, timeIndex, config);
  const { lunarDate } = moment;
  const chineseDate = pillarsOf(moment, config.yearDivide, config);
  const { yearly, monthly, daily, hourly } = chineseDate;
  const yearBranch = branchOf(yearly);

  const natal = basisOf(birth, moment, config);
  const soul = from ?? natal.soul;
  const fiveElementsClass = getFiveElementsClass(pairAfterTiger(stemOf(yearly), soul));
  const ziwei = ziweiPlace(CLASS_NUMBER[fiveElementsClass], lunarDate.lunarDay);
  return new FunctionalAstrolabe({
    solarDate,
    timeIndex,
    gender,
    config,
    ...namesOfDay(solarDate),
    chineseDate: [yearly, monthly, daily, hourly].join(' '),
    rawDates: { lunarDate, chineseDate },
    time: CHINESE_TIME[timeIndex],
    timeRange: TIME_RANGE[timeIndex],
    zodiac: animalOf(yearBranch),
    earthlyBranchOfSoulPalace: branchOfPalace(soul),
    earthlyBranchOfBodyPalace: branchOfPalace(natal.body),
    soul: SOUL_STAR[config.algorithm === 'zhongzhou' ? yearBranch : branchOfPalace(natal.soul)],
    body: BODY_STAR[yearBranch],
    fiveElementsClass,
    palaces: palacesOf({ ...natal, soul }, ziwei, fiveElementsClass, config),
  });
}

/**
 * The hour says how many palaces lie between the month's and those of life and body: life lies before it,
 * body after it.
 */
function basisOf(
  { gender, timeIndex }: Birth,
  { lunarDate, yearBy }: Moment,
  config: AstroConfig,
): StarBasis {
  const hour = timeIndex % 12;
  const month = countedMonth(lunarDate, config);
  return {
    year: yearBy(config.yearDivide),
    adjectiveYear: yearBy(config.horoscopeDivide),
    month: fixIndex(month - 1),
    day: lunarDate.lunarDay - 1,
    hour,
    gender,
    soul: fixIndex(month - 1 - hour),
    body: fixIndex(month - 1 + hour),
  };
}

function palacesOf(
  basis: StarBasis,
  ziwei: PalaceIndex,
  fiveElementsClass: FiveElementsClass,
  config: AstroConfig,
): Twelve<FunctionalPalace> {
  const { year, adjectiveYear, hour, gender, soul } = basis;
  const yearStem = stemOf(year);
  const direction = isYang(yearStem) === (gender === 'male') ? 1 : -1;
  const names = getPalaceNames(soul);
  const body = fixIndex(soul + 2 * hour);
  const majorStars = getMajorStar(ziwei, yearStem, config);
  const minorStars = getMinorStar(basis, config);
  const adjectiveStars = getAdjectiveStar(basis, config);
  const changsheng12 = getchangsheng12(fiveElementsClass, direction);
  const boshi12 = getBoShi12(yearStem, direction);
  const { jiangqian12, suiqian12 } = getYearly12(adjectiveYear, config);
  const decades = decadeRanges(soul, fiveElementsClass, direction);
  const ages = yearlyAges(branchOf(year), gender);
  return forPalaces((index) => {
    const pair = pairAfterTiger(yearStem, index);
    const heavenlyStem = stemOf(pair);
    const earthlyBranch = branchOf(pair);
    return new FunctionalPalace({
      index,
      name: names[index],
      isBodyPalace: index === body,
      // The stems of 寅 and 卯 come again on 子 and 丑, which don't count.
      isOriginalPalace: heavenlyStem === yearStem && index < 10,
      heavenlyStem,
      earthlyBranch,
      mutagen: config.mutagens[heavenlyStem],
      majorStars: majorStars[index],
      minorStars: minorStars[index],
      adjectiveStars: adjectiveStars[index],
      changsheng12: changsheng12[index],
      boshi12: boshi12[index],
      jiangqian12: jiangqian12[index],
      suiqian12: suiqian12[index],
      decadal: { range: decades[index], heavenlyStem, earthlyBranch },
      ages: ages[index],
    });
  });
}
