import { type DateText, parseDate, parseTime } from '@/base/dates';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { resolveBirthMoment } from '@/daily/birthdays/birth/trueSolarTime';
import { type StemBranch, stemOf } from '@/daily/calendar/ganZhi';
import { withoutLunarYear } from '@/daily/calendar/lunarMonths';
import { yearPillar } from '@/lore/pillars/luck';
import { natal } from '@/lore/pillars/natal';
import { bySolar } from '@/lore/ziwei-engine/astro';
import type { AstrolabeFields, FunctionalAstrolabe } from '@/lore/ziwei-engine/astrolabe';
import type { TransformedStars } from '@/lore/ziwei-engine/config';
import type { FunctionalHoroscope } from '@/lore/ziwei-engine/horoscope';
import type { HoroscopeLayer } from '@/lore/ziwei-engine/layers';
import { momentAt, pillarsOf, timeToIndex } from '@/lore/ziwei-engine/moment';
import type {
  LayerName,
  MajorStar,
  MinorStar,
  Mutagen,
  PalaceName,
} from '@/lore/ziwei-engine/names';
import type { PalaceFields } from '@/lore/ziwei-engine/palaces/palace';
import {
  fixIndex,
  forPalaces,
  type PalaceIndex,
  type Twelve,
} from '@/lore/ziwei-engine/palaces/palaceRing';
import { configOf, type ZiweiSchool } from './schools';

/** A chart with the layers of a day, as screens and readings see it. */
export interface ZiweiBoard {
  school: ZiweiSchool;
  meta: ZiweiMeta;
  /** From 寅 to 丑, so that each stands at its own index. */
  palaces: Twelve<ZiweiPalace>;
  named: Readonly<Record<PalaceName, ZiweiPalace>>;
  /** The one that is the palace of the body besides. */
  bodyPalace: ZiweiPalace;
  /** Where each star stands. */
  places: Readonly<Record<NatalStar, PalaceIndex>>;
  /** What the birth year transforms. */
  mutagens: ZiweiMutagens;
  /** In their order. */
  decadals: readonly ZiweiDecadal[];
  on: ZiweiDay;
  layers: ZiweiLayers;
}

/** The stars that a stem can transform. All of them stand on every board. */
export type NatalStar = MajorStar | MinorStar;

interface ZiweiMeta
  extends Pick<
    AstrolabeFields,
    'gender' | 'fiveElementsClass' | 'soul' | 'body' | 'solarDate' | 'lunarDate' | 'timeRange'
  > {
  /** The year of age one. For most schools, a birth late on New Year's Eve has the next one already. */
  birthLunarYear: number;
  /** The four pillars. Year and month change with the solar terms, as in every chart of the app. */
  chineseDate: string;
  /** The year whose stem and branch the board goes by. */
  year: StemBranch;
  /** The hour, 午时. It names that year, too, where the pillars have another. */
  time: string;
}

export interface ZiweiPalace extends PalaceFields {
  /** The stars that its own stem transforms. If one of them sits in this palace, that is 自化. */
  flies: ZiweiMutagens;
}

/** What a stem transforms. */
export type ZiweiMutagens = readonly [
  禄: ZiweiMutagen,
  权: ZiweiMutagen,
  科: ZiweiMutagen,
  忌: ZiweiMutagen,
];

/** A star that a stem transforms, and where it stands. */
export interface ZiweiMutagen {
  mutagen: Mutagen;
  star: NatalStar;
  palaceIndex: PalaceIndex;
}

/** Ten years of a life, which a palace rules. */
export interface ZiweiDecadal {
  palace: ZiweiPalace;
  /** As the Chinese count, who are one year old at birth. */
  startAge: number;
  endAge: number;
  /** A lunar year. */
  startYear: number;
}

/** The day that is looked at. */
export interface ZiweiDay {
  solarDate: DateText;
  /** "四月廿九" */
  lunarDate: string;
  /** The year that it lies in, which begins when the school says so. */
  year: number;
  /** Where in the life it lies: its first decade begins at two to six, and the chart ends with the age of 120. */
  stage: 'unborn' | 'beforeDecades' | 'decades' | 'ended';
  nominalAge: number;
  /** The palace that rules this year of age; none outside the life. */
  minorLimit: PalaceIndex | null;
}

interface ZiweiLayers {
  /** A child's is its 童限. None outside the life. */
  decadal: ZiweiLayer | null;
  yearly: ZiweiLayer;
  monthly: ZiweiLayer;
  daily: ZiweiLayer;
}

export type ZiweiScope = keyof ZiweiLayers;

/** A stretch of time as it lies over the board. */
export interface ZiweiLayer {
  name: LayerName;
  /** The palace that serves as its life palace. */
  index: PalaceIndex;
  ganZhi: string;
  /** What each palace is called in it. */
  palaceNames: Twelve<PalaceName>;
  mutagens: ZiweiMutagens;
  /** The stars that it brings into each palace. */
  stars: Twelve<readonly FlowingName[]>;
}

/** A star that comes with a layer. Its last character says what it brings. */
export type FlowingName = HoroscopeLayer['stars'][number][number]['name'];

/** A day is looked at as it is at noon. */
const NOON = timeToIndex(12);

/** The stem and branch of the 流月 that a day lies in. */
export function monthPillarOn(date: DateText, school: ZiweiSchool): StemBranch {
  const config = configOf(school);
  return pillarsOf(momentAt(date, NOON, config), config.horoscopeDivide, config).monthly;
}

/** Null without the hour of birth. Throws for a lunar date that its year does not have. */
export function buildZiweiBoard(
  input: ChartInput,
  date: DateText,
  school: ZiweiSchool,
): ZiweiBoard | null {
  return castBirth(input, school)?.(date) ?? null;
}

/**
 * Casts a birth once, for all the days on which its board is looked at: what it gives tells the board of a
 * day. Null and throws as above.
 */
export function castBirth(
  input: ChartInput,
  school: ZiweiSchool,
): ((date: DateText) => ZiweiBoard) | null {
  if (!input.hourKnown) return null;
  const chart = cast(input, school);
  const places = placesOf(chart);
  const palaces = forPalaces((index): ZiweiPalace => {
    const palace = chart.palaces[index].toJSON();
    return { ...palace, flies: located(palace.mutagen, places) };
  });
  const { config, rawDates } = chart;
  const yearStem = stemOf(rawDates.chineseDate.yearly);
  const natal = {
    school,
    meta: metaOf(chart, input),
    palaces,
    named: Object.fromEntries(
      palaces.map((palace) => [palace.name, palace]),
    ) as ZiweiBoard['named'],
    bodyPalace: palaces[chart.palace('身宫').index],
    places,
    mutagens: located(config.mutagens[yearStem], places),
    decadals: decadalsOf(palaces, rawDates.lunarDate.lunarYear),
  };
  return (date) => {
    const horoscope = chart.horoscope(date, NOON);
    const on = dayOf(horoscope, date, date < chart.solarDate);
    const { decadal, yearly, monthly, daily } = horoscope;
    return {
      ...natal,
      on,
      layers: {
        decadal: on.minorLimit === null ? null : layerOf(decadal, places),
        yearly: layerOf(yearly, places),
        monthly: layerOf(monthly, places),
        daily: layerOf(daily, places),
      },
    };
  };
}

/** A palace without major stars borrows those that stand opposite: one of the two always has some. */
export const oppositePalace = ({ palaces }: ZiweiBoard, { index }: ZiweiPalace): ZiweiPalace =>
  palaces[fixIndex(index + 6)];

/** The palaces around one: itself, its two partners with the opposite palace between them. */
export function sanFangSiZheng(index: PalaceIndex): readonly PalaceIndex[] {
  return [index, fixIndex(index + 4), fixIndex(index + 6), fixIndex(index + 8)];
}

function cast(input: ChartInput, school: ZiweiSchool): FunctionalAstrolabe {
  const { date, time } = resolveBirthMoment(input);
  const timeIndex = timeToIndex(parseTime(time).hour);
  return bySolar({ solarDate: date, timeIndex, gender: input.gender }, configOf(school));
}

function metaOf(chart: FunctionalAstrolabe, input: ChartInput): ZiweiMeta {
  const { gender, fiveElementsClass, soul, body, solarDate, lunarDate, time, timeRange, rawDates } =
    chart;
  const { yearly, daily, hourly } = rawDates.chineseDate;
  const { year, month } = natal(input);
  return {
    gender,
    fiveElementsClass,
    soul,
    body,
    solarDate,
    lunarDate,
    timeRange,
    birthLunarYear: rawDates.lunarDate.lunarYear,
    chineseDate: [year.ganZhi, month.ganZhi, daily, hourly].join(' '),
    year: yearly,
    time: year.ganZhi === yearly ? time : `${time}（按${yearly}年排盘）`,
  };
}

function placesOf({ palaces }: FunctionalAstrolabe): ZiweiBoard['places'] {
  const entries = palaces.flatMap(({ index, majorStars, minorStars }) =>
    [...majorStars, ...minorStars].map(({ name }) => [name, index]),
  );
  return Object.fromEntries(entries);
}

function decadalsOf(palaces: readonly ZiweiPalace[], birthYear: number): ZiweiDecadal[] {
  return palaces
    .map((palace) => {
      const [startAge, endAge] = palace.decadal.range;
      return { palace, startAge, endAge, startYear: birthYear + startAge - 1 };
    })
    .sort((one, other) => one.startAge - other.startAge);
}

function dayOf(
  { lunarDate, age, decadal, yearly }: FunctionalHoroscope,
  date: DateText,
  isBeforeBirth: boolean,
): ZiweiDay {
  const { year } = parseDate(date);
  const hasBegun = yearPillar(year) === yearly.heavenlyStem + yearly.earthlyBranch;
  const day = {
    solarDate: date,
    lunarDate: withoutLunarYear(lunarDate),
    year: hasBegun ? year : year - 1,
    nominalAge: age.nominalAge,
  };
  // The last hour before a new year counts to that year, so that its own day comes before it.
  if (isBeforeBirth || age.nominalAge < 1) return { ...day, stage: 'unborn', minorLimit: null };
  if (age.index === -1) return { ...day, stage: 'ended', minorLimit: null };
  return {
    ...day,
    stage: decadal.name === '童限' ? 'beforeDecades' : 'decades',
    minorLimit: age.index,
  };
}

function layerOf(layer: HoroscopeLayer, places: ZiweiBoard['places']): ZiweiLayer {
  const { name, index, heavenlyStem, earthlyBranch, palaceNames, mutagen, stars } = layer;
  return {
    name,
    index: fixIndex(index),
    ganZhi: heavenlyStem + earthlyBranch,
    palaceNames,
    mutagens: located(mutagen, places),
    stars: forPalaces((palace) => stars[palace].map((star) => star.name)),
  };
}

function located(
  [lu, quan, ke, ji]: TransformedStars,
  places: ZiweiBoard['places'],
): ZiweiMutagens {
  const at = (mutagen: Mutagen, star: NatalStar) => ({ mutagen, star, palaceIndex: places[star] });
  return [at('禄', lu), at('权', quan), at('科', ke), at('忌', ji)];
}
