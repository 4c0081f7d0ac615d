import { type DateText, dateText, parseDate } from '@/base/dates';
import { type Branch, branchOf, ZHI } from '@/daily/calendar/ganZhi';
import { lunarDaysInMonth, solarDateOf } from '@/daily/calendar/lunarLibrary';
import { lunarMonthsOfYear } from '@/daily/calendar/lunarMonths';
import type { AstroConfig } from './config';
import { Fields } from './fields';
import { FunctionalHoroscope } from './horoscope';
import { type HoroscopeLayer, layerOf, layersAt } from './layers';
import {
  type GanZhiDate,
  type LunarDateRecord,
  momentAt,
  namesOfDay,
  type TimeIndex,
  timeToIndex,
} from './moment';
import type {
  ChineseTime,
  FiveElementsClass,
  MajorStar,
  MinorStar,
  PalaceName,
  StarName,
} from './names';
import type { FunctionalPalace, PalaceKey } from './palaces/palace';
import { FunctionalFlankingPalaces, FunctionalSurpalaces } from './palaces/palaceGroups';
import { fixIndex, type Twelve } from './palaces/palaceRing';
import type { FunctionalStar } from './stars/star';

export interface Birth {
  /** By the sun over the birthplace, as `resolveBirthMoment` gives it. */
  solarDate: DateText;
  timeIndex: TimeIndex;
  gender: 'male' | 'female';
}

export interface AstrolabeFields extends Birth {
  /** The school under which it was cast. Its layers follow it, too. */
  config: AstroConfig;
  /** That of the birth itself, "二〇二三年闰二月初一", whatever day its last hour counts to. */
  lunarDate: string;
  /** "癸卯 乙卯 辛巳 甲午" */
  chineseDate: string;
  /** The day that the chart is cast for. */
  rawDates: { lunarDate: LunarDateRecord; chineseDate: GanZhiDate };
  time: ChineseTime;
  /** "11:00~13:00" */
  timeRange: string;
  /** The sun sign, "双鱼座". */
  sign: string;
  /** The animal of the birth year, "兔". */
  zodiac: string;
  earthlyBranchOfBodyPalace: Branch;
  earthlyBranchOfSoulPalace: Branch;
  /** 命主 and 身主. */
  soul: MajorStar | MinorStar;
  body: MajorStar | MinorStar;
  fiveElementsClass: FiveElementsClass;
  palaces: Twelve<FunctionalPalace>;
}

/** The first and the last of a row of numbers. */
type Range = readonly [number, number];

interface DecadalEntry extends HoroscopeLayer {
  palaceName: PalaceName;
  ageRange: Range;
  /** Lunar years. */
  yearRange: Range;
}

interface YearlyEntry extends HoroscopeLayer {
  age: number;
  /** The lunar year. */
  year: number;
}

interface MonthlyEntry extends YearlyEntry {
  month: number;
  isLeapMonth: boolean;
  /** The halves of a leap month belong to different months of the chart. */
  part: 'normal' | 'first' | 'second';
  dayRange: Range;
}

/** Works on a chart that it is used with. */
type Plugin = (this: FunctionalAstrolabe) => void;

/** A chart: the twelve palaces of a birth. */
export class FunctionalAstrolabe extends Fields<AstrolabeFields> {
  readonly plugins: Plugin[] = [];

  constructor(fields: AstrolabeFields) {
    super(fields);
    this.linkPalaces();
  }

  /** Tells palaces and stars where they belong. */
  linkPalaces(): void {
    for (const palace of this.palaces) {
      palace.setAstrolabe(this);
      for (const star of palace.stars()) {
        star.setPalace(palace);
        star.setAstrolabe(this);
      }
    }
  }

  star(name: StarName): FunctionalStar {
    const stars = this.palaces.flatMap((palace) => palace.stars());
    const star = stars.find((each) => each.name === name);
    if (!star) throw new Error('invalid star name.');
    return star;
  }

  /** The chart at a moment, whose hour may be given by number. A date alone means its first hour. */
  horoscope(at: Date | DateText = new Date(), timeIndex?: TimeIndex): FunctionalHoroscope {
    const [date, hour] = typeof at === 'string' ? [at, 0] : [dateText(at), at.getHours()];
    const moment = momentAt(date, timeIndex ?? timeToIndex(hour), this.config);
    const { year, month, day } = parseDate(date);
    return new FunctionalHoroscope({
      ...layersAt(this, moment),
      solarDate: `${year}-${month}-${day}`,
      lunarDate: namesOfDay(date).lunarDate,
      astrolabe: this,
    });
  }

  /** The decades of the life, in their order. */
  decadalList(): DecadalEntry[] {
    return this.palaces
      .map((palace) => {
        const [first, last] = palace.decadal.range;
        return {
          ...layerOf('大限', 'decadal', palace, this.config),
          palaceName: palace.name,
          ageRange: palace.decadal.range,
          yearRange: [this.#yearOfAge(first), this.#yearOfAge(last)] as const,
        };
      })
      .sort((one, other) => one.ageRange[0] - other.ageRange[0]);
  }

  /** The years of a decade, which is given by its place among the decades or by its palace. */
  yearlyList(indexOrName: number | PalaceName): YearlyEntry[] {
    const decade = this.decadalList().find(
      ({ palaceName }, place) => palaceName === indexOrName || place === indexOrName,
    );
    if (!decade) throw new RangeError('invalid decadal index or palace name.');
    const [first, last] = decade.ageRange;
    return Array.from({ length: last - first + 1 }, (_, step) => {
      const age = first + step;
      const year = this.#yearOfAge(age);
      // Any day in the middle of the lunar year lies in the same year by the solar terms.
      const { yearly } = this.horoscope(solarDateOf(year, 6, 1), this.#birthHour());
      return { ...yearly, age, year };
    });
  }

  /** The months of a lunar year. A leap month comes in two halves, unless it is to stay whole. */
  monthlyList(year: number, splitLeap = this.config.leapMonth === 'split'): MonthlyEntry[] {
    if (!Number.isInteger(year)) throw new RangeError('invalid year.');
    const age = year - this.rawDates.lunarDate.lunarYear + 1;
    return lunarMonthsOfYear(year).flatMap(({ month, leap }) => {
      const days = lunarDaysInMonth(year, month, leap);
      const entry = (part: MonthlyEntry['part'], first: number, last: number): MonthlyEntry => {
        const date = solarDateOf(year, month, first, leap);
        const { monthly } = this.horoscope(date, this.#birthHour());
        return { ...monthly, age, year, month, isLeapMonth: leap, part, dayRange: [first, last] };
      };
      return leap && splitLeap
        ? [entry('first', 1, 15), entry('second', 16, days)]
        : [entry('normal', 1, days)];
    });
  }

  palace(indexOrName: PalaceKey): FunctionalPalace {
    const found = this.palaces.find(
      ({ index, name, isBodyPalace, isOriginalPalace }) =>
        index === indexOrName ||
        name === indexOrName ||
        (indexOrName === '身宫' && isBodyPalace) ||
        (indexOrName === '来因宫' && isOriginalPalace),
    );
    if (!found) throw new RangeError('invalid palace index.');
    return found;
  }

  surroundedPalaces(indexOrName: PalaceKey): FunctionalSurpalaces {
    const target = this.palace(indexOrName);
    const on = (steps: number) => this.palaces[fixIndex(target.index + steps)];
    return new FunctionalSurpalaces(target, on(6), on(8), on(4));
  }

  flankingPalaces(indexOrName: PalaceKey): FunctionalFlankingPalaces {
    const { index } = this.palace(indexOrName);
    return new FunctionalFlankingPalaces(
      this.palaces[fixIndex(index - 1)],
      this.palaces[fixIndex(index + 1)],
    );
  }

  isSurrounded(indexOrName: PalaceKey, names: readonly StarName[]): boolean {
    return this.surroundedPalaces(indexOrName).have(names);
  }

  isSurroundedOneOf(indexOrName: PalaceKey, names: readonly StarName[]): boolean {
    return this.surroundedPalaces(indexOrName).haveOneOf(names);
  }

  notSurrounded(indexOrName: PalaceKey, names: readonly StarName[]): boolean {
    return this.surroundedPalaces(indexOrName).notHave(names);
  }

  use(plugin: Plugin): void {
    this.plugins.push(plugin);
    plugin.call(this);
  }

  #yearOfAge(age: number): number {
    return this.rawDates.lunarDate.lunarYear + age - 1;
  }

  #birthHour(): TimeIndex {
    return ZHI.indexOf(branchOf(this.rawDates.chineseDate.hourly)) as TimeIndex;
  }
}
