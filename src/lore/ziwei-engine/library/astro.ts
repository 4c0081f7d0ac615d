import { branchOf, type StemBranch } from '@/daily/calendar/ganZhi';
import { animalOf } from '@/daily/calendar/zodiac';
import * as engine from '../astro';
import type { Birth, FunctionalAstrolabe } from '../astrolabe';
import type { AstroConfig } from '../config';
import { momentAt, namesOfDay, type TimeIndex } from '../moment';
import { fixIndex, palaceOn } from '../palaces/palaceRing';
import * as rules from '../palaces/palaceRules';
import { readDate, solarDateFrom } from './dates';
import {
  branchIn,
  currentLanguage,
  kot,
  type Language,
  setLanguage,
  shown,
  stemIn,
} from './language';
import { engineConfig, type School, config as setConfig } from './school';
import { originalOf, type Seen, seenIn } from './view';

export { config, getConfig } from './school';

/** A chart in the language in which it was cast. */
export type Chart = Seen<FunctionalAstrolabe>;
/** Works on each new chart, to which it may add what it likes. */
export type Plugin = (this: Chart) => void;

/** The stem and the branch of a palace that serves as the life palace, in any language. */
export interface From {
  heavenlyStem: string;
  earthlyBranch: string;
}

export interface BirthRecord {
  solarDate: string;
  timeIndex: TimeIndex;
  /** Only some rules ask for it. */
  gender?: string;
  /** Whether the second half of a leap month counts to the next month. */
  fixLeap?: boolean;
  from?: From;
}

interface Options extends Omit<BirthRecord, 'solarDate' | 'from'> {
  /** Whose calendar the date belongs to. */
  type?: 'solar' | 'lunar';
  dateStr: string;
  gender: string;
  isLeapMonth?: boolean;
  language?: Language;
  /** The chart of earth has 身宫 for its life palace, that of man has 福德. */
  astroType?: 'heaven' | 'earth' | 'human';
  config?: Partial<School>;
}

const plugins: Plugin[] = [];

export function loadPlugin(plugin: Plugin): void {
  plugins.push(plugin);
}

export function loadPlugins(more: readonly Plugin[]): void {
  plugins.push(...more);
}

/**
 * The chart of a birth under the present rules, with the present plugins. A language that is given stays for
 * all later calls.
 */
export function bySolar(
  solarDate: string,
  timeIndex: TimeIndex,
  gender: string,
  fixLeap = true,
  language = currentLanguage(),
): Chart {
  setLanguage(language);
  const cast = castFor({ solarDate, timeIndex, gender, fixLeap });
  const chart = seenIn(language, Object.assign(cast, { solarDate }));
  for (const plugin of plugins) chart.use(plugin);
  return chart;
}

export function byLunar(
  lunarDate: string,
  timeIndex: TimeIndex,
  gender: string,
  isLeapMonth = false,
  fixLeap = true,
  language = currentLanguage(),
): Chart {
  const solarDate = solarDateFrom(lunarDate, isLeapMonth);
  return bySolar(solarDate, timeIndex, gender, fixLeap, language);
}

/** What the two were called at first. */
export { byLunar as astrolabeByLunarDate, bySolar as astrolabeBySolarDate };

export function withOptions(options: Options): Chart {
  const { type = 'solar', dateStr, timeIndex, gender, isLeapMonth, fixLeap, language } = options;
  if (options.config) setConfig(options.config);
  const chart =
    type === 'solar'
      ? bySolar(dateStr, timeIndex, gender, fixLeap, language)
      : byLunar(dateStr, timeIndex, gender, isLeapMonth, fixLeap, language);
  if (options.astroType === 'earth') return rearranged(chart, '身宫');
  if (options.astroType === 'human') return rearranged(chart, '福德');
  return chart;
}

/**
 * Gives a chart another palace as that of life. It is the chart itself that changes; what plugins have added to
 * it stays. The name is misspelled on purpose: those who call this library know it so.
 */
export function rearrangeAstrolable({
  from,
  astrolable,
}: {
  from: From;
  astrolable: Chart;
}): Chart {
  const chart = originalOf(astrolable) as FunctionalAstrolabe;
  const { palaces, fiveElementsClass, earthlyBranchOfSoulPalace } = rearrangedFrom(chart, from);
  for (const palace of palaces) Object.assign(chart.palaces[palace.index], palace);
  Object.assign(chart, { fiveElementsClass, earthlyBranchOfSoulPalace }).linkPalaces();
  return astrolable;
}

const rearranged = (astrolable: Chart, palace: string) =>
  rearrangeAstrolable({ from: astrolable.palace(palace), astrolable });

/** The engine's own chart of a birth under the present rules. */
export function castFor(
  { solarDate, timeIndex, gender = 'male', fixLeap, from }: BirthRecord,
  school: Partial<AstroConfig> = {},
): FunctionalAstrolabe {
  const birth = { solarDate: readDate(solarDate).date, timeIndex, gender: kot(gender) } as Birth;
  const chart = engine.bySolar(birth, { ...engineConfig(fixLeap), ...school });
  return from ? rearrangedFrom(chart, from) : chart;
}

function rearrangedFrom(chart: FunctionalAstrolabe, { earthlyBranch }: From): FunctionalAstrolabe {
  const index = palaceOn(branchIn(earthlyBranch));
  const astrolable = { ...chart, solarDate: readDate(chart.solarDate).date };
  return engine.rearrangeAstrolable({ astrolable, from: chart.palaces[index] });
}

/** Where the palaces of life and body lie. */
export function getSoulAndBody(birth: BirthRecord) {
  const { palaces } = castFor(birth);
  const soul = palaces.find(({ name }) => name === '命宫') ?? palaces[0];
  return {
    soulIndex: soul.index,
    bodyIndex: palaces.findIndex(({ isBodyPalace }) => isBodyPalace),
    heavenlyStemOfSoul: shown(soul.heavenlyStem),
    earthlyBranchOfSoul: shown(soul.earthlyBranch),
  };
}

/** The class that the stem and the branch of a life palace give. */
export function getFiveElementsClass(stem: string, branch: string): string {
  const pair = `${stemIn(stem)}${branchIn(branch)}` as StemBranch;
  return shown(rules.getFiveElementsClass(pair));
}

export function getPalaceNames(soulIndex: number): string[] {
  return rules.getPalaceNames(fixIndex(soulIndex)).map(shown);
}

/** The decade and the single years of age that each palace rules. */
export function getHoroscope(birth: BirthRecord) {
  const { palaces } = castFor(birth);
  return {
    decadals: palaces.map(({ decadal: { range, heavenlyStem, earthlyBranch } }) => ({
      range,
      heavenlyStem: shown(heavenlyStem),
      earthlyBranch: shown(earthlyBranch),
    })),
    ages: palaces.map(({ ages }) => ages),
  };
}

/** The animal of a date's year, which begins as the present rules say. */
export function getZodiacBySolarDate(solarDate: string, language = currentLanguage()): string {
  setLanguage(language);
  const school = engineConfig();
  const { yearBy } = momentAt(readDate(solarDate).date, 0, school);
  return shown(animalOf(branchOf(yearBy(school.yearDivide))));
}

/** The sun sign, which has its Chinese name in every language. */
export function getSignBySolarDate(solarDate: string, language = currentLanguage()): string {
  setLanguage(language);
  return namesOfDay(readDate(solarDate).date).sign;
}

export function getSignByLunarDate(
  lunarDate: string,
  isLeapMonth = false,
  language = currentLanguage(),
): string {
  return getSignBySolarDate(solarDateFrom(lunarDate, isLeapMonth), language);
}

/** The major stars of the life palace; those of the palace opposite where it has none. */
export function getMajorStarBySolarDate(
  solarDate: string,
  timeIndex: TimeIndex,
  fixLeap = true,
  language = currentLanguage(),
): string {
  setLanguage(language);
  const { target, opposite } = castFor({ solarDate, timeIndex, fixLeap }).surroundedPalaces('命宫');
  const { majorStars } = target.isEmpty() ? opposite : target;
  return majorStars.map(({ name }) => shown(name)).join(',');
}

export function getMajorStarByLunarDate(
  lunarDate: string,
  timeIndex: TimeIndex,
  isLeapMonth = false,
  fixLeap = true,
  language = currentLanguage(),
): string {
  const solarDate = solarDateFrom(lunarDate, isLeapMonth);
  return getMajorStarBySolarDate(solarDate, timeIndex, fixLeap, language);
}
