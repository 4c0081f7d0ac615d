import { addDays, type DateText, parseDate, parseTime } from '@/base/dates';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { resolveBirthMoment } from '@/daily/birthdays/birth/trueSolarTime';
import { stemOf } from '@/daily/calendar/ganZhi';
import { lunarDaysInMonth } from '@/daily/calendar/lunarLibrary';
import { yearPillar } from '@/lore/pillars/luck';
import { bySolar } from '@/lore/ziwei-engine/astro';
import type { AstrolabeFields, Birth, FunctionalAstrolabe } from '@/lore/ziwei-engine/astrolabe';
import type { TransformedStars } from '@/lore/ziwei-engine/config';
import type { FunctionalHoroscope } from '@/lore/ziwei-engine/horoscope';
import type { HoroscopeLayer } from '@/lore/ziwei-engine/layers';
import { timeToIndex } from '@/lore/ziwei-engine/moment';
import type {
  LayerName,
  MajorStar,
  MinorStar,
  Mutagen,
  PalaceName,
} from '@/lore/ziwei-engine/names';
import type { PalaceFields } from '@/lore/ziwei-engine/palace';
import {
  fixIndex,
  forPalaces,
  type PalaceIndex,
  type Twelve,
} from '@/lore/ziwei-engine/palaceRing';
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

type ZiweiMeta = Pick<
  AstrolabeFields,
  'fiveElementsClass' | 'soul' | 'body' | 'lunarDate' | 'chineseDate' | 'time'
>;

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
  /** "2024-6-5" */
  solarDate: string;
  lunarDate: string;
  /** The year that it lies in, which begins when the school says so. */
  year: number;
  /** Where in the life it lies. A child has no decade yet; the chart ends with the age of 120. */
  stage: 'unborn' | 'child' | 'decades' | 'ended';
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

/** Null without the hour of birth. Throws for a lunar date that its year does not have. */
export function buildZiweiBoard(
  input: ChartInput,
  date: DateText,
  school: ZiweiSchool,
): ZiweiBoard | null {
  if (!input.hourKnown) return null;
  const { own, chart } = cast(input, school);
  const places = placesOf(chart);
  const palaces = forPalaces((index): ZiweiPalace => {
    const palace = chart.palaces[index].toJSON();
    return { ...palace, flies: located(palace.mutagen, places) };
  });
  const { fiveElementsClass, soul, body, config, rawDates } = chart;
  const { lunarDate, chineseDate, time } = own;
  const yearStem = stemOf(rawDates.chineseDate.yearly);
  const horoscope = chart.horoscope(date, NOON);
  const on = dayOf(horoscope, date, date < own.solarDate);
  const { decadal, yearly, monthly, daily } = horoscope;
  return {
    school,
    meta: { fiveElementsClass, soul, body, lunarDate, chineseDate, time },
    palaces,
    named: Object.fromEntries(
      palaces.map((palace) => [palace.name, palace]),
    ) as ZiweiBoard['named'],
    bodyPalace: palaces[chart.palace('身宫').index],
    places,
    mutagens: located(config.mutagens[yearStem], places),
    decadals: decadalsOf(palaces, rawDates.lunarDate.lunarYear),
    on,
    layers: {
      decadal: on.minorLimit === null ? null : layerOf(decadal, places),
      yearly: layerOf(yearly, places),
      monthly: layerOf(monthly, places),
      daily: layerOf(daily, places),
    },
  };
}

/** A palace without major stars borrows those that stand opposite: one of the two always has some. */
export const oppositePalace = ({ palaces }: ZiweiBoard, { index }: ZiweiPalace): ZiweiPalace =>
  palaces[fixIndex(index + 6)];

/** The palaces around one: itself, its two partners with the opposite palace between them. */
export function sanFangSiZheng(index: PalaceIndex): readonly PalaceIndex[] {
  return [index, fixIndex(index + 4), fixIndex(index + 6), fixIndex(index + 8)];
}

/** The chart, and that of the birth's own date where the school counts it to another month. */
function cast(input: ChartInput, school: ZiweiSchool) {
  const { date, time } = resolveBirthMoment(input);
  const config = configOf(school);
  const birth: Birth = {
    solarDate: date,
    timeIndex: timeToIndex(parseTime(time).hour),
    gender: input.gender,
    fixLeap: school.leapMonth !== 'current',
  };
  const own = bySolar(birth, config);
  const { lunarYear, lunarMonth, lunarDay, isLeap } = own.rawDates.lunarDate;
  // The engine itself counts the second half of a leap month to the next.
  if (school.leapMonth !== 'next' || !isLeap || lunarDay > 15) return { own, chart: own };
  const sameDayOfNextMonth = addDays(date, lunarDaysInMonth(lunarYear, lunarMonth, true));
  return { own, chart: bySolar({ ...birth, solarDate: sameDayOfNextMonth }, config) };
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
  { solarDate, lunarDate, age, decadal, yearly }: FunctionalHoroscope,
  date: DateText,
  isBeforeBirth: boolean,
): ZiweiDay {
  const { year } = parseDate(date);
  const hasBegun = yearPillar(year) === yearly.heavenlyStem + yearly.earthlyBranch;
  const day = {
    solarDate,
    lunarDate,
    year: hasBegun ? year : year - 1,
    nominalAge: age.nominalAge,
  };
  if (isBeforeBirth) return { ...day, stage: 'unborn', minorLimit: null };
  if (age.index === -1) return { ...day, stage: 'ended', minorLimit: null };
  return { ...day, stage: decadal.name === '童限' ? 'child' : 'decades', minorLimit: age.index };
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
