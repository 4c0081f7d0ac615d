import { addMonths, type DateText, dayNumber, daysInMonth, later, ymd } from '@/base/dates';
import { minutesBehindTerms } from '@/daily/birthdays/birth/solarTerms';
import {
  type Branch,
  branchOf,
  monthPillarsFor,
  pillarAt,
  SIXTY,
  type Stem,
  type StemBranch,
  stemOf,
  xunKongOf,
} from '@/daily/calendar/ganZhi';
import { type JieQiEntry, jieQiTable, SOLAR_TERMS } from '@/daily/calendar/lunarLibrary';
import { LUNAR_MONTH_NAMES } from '@/daily/calendar/lunarMonths';
import { nominalAgesOf } from './ages';
import type { NatalPillars } from './natal';
import { type StarName, shenShaOf } from './stars';
import { changShengOf, type Stage, shiShenOf, type TenGod, ZHI_HIDE } from './tenGods';

/** How the age at which the luck begins is counted: three days for a year, or to the hour. */
export type StartAgeMethod = 1 | 2;

/** A life in steps of ten years. */
export interface LuckDetail {
  /** The steps go forward through the sixty pairs, from the pillar of the month. */
  forward: boolean;
  method: StartAgeMethod;
  /** From the birth to the first step. */
  start: { years: number; months: number; days: number; hours: number };
  /** When the first step begins, by the standard time of the birthplace: "1997-11-25 09:30". */
  jiaoYun: string;
  /** The years before that, from the year of birth; null where it lies in the same one. */
  childhood: LuckSpan | null;
  /** The pillars that they have of their own; none without the hour. */
  xiaoYun: LuckYear[];
  steps: LuckStep[];
}

interface LuckSpan {
  startYear: number;
  endYear: number;
  /** As the Chinese count: a year more with each lunar new year. */
  startAge: number;
  endAge: number;
}

export interface LuckStep extends LuckSpan, OuterGods {
  /** The day in its first year from which on it holds. */
  begins: DateText;
  ganZhi: StemBranch;
  /** The stage of the person's stem on the step's branch, and of the step's own stem. */
  diShi: Stage;
  ziZuo: Stage;
  xunKong: [Branch, Branch];
  shenSha: StarName[];
}

export interface LuckYear {
  year: number;
  age: number;
  ganZhi: StemBranch;
  shiShen: TenGod;
}

/** What a pillar from outside the chart is to the person. */
interface OuterGods {
  shiShen: TenGod;
  /** Of the stem that rules the branch. */
  zhiShiShen: TenGod;
}

/** A month of the year that begins with spring. */
export interface LiuYueMonth extends OuterGods {
  ganZhi: StemBranch;
  yearGanZhi: StemBranch;
  monthName: string;
  /** The solar term that opens it, and when. */
  term: JieQiEntry;
}

export interface LiuRiDay extends OuterGods {
  date: DateText;
  ganZhi: StemBranch;
}

const MOST_STEPS = 10;
/** The year 4 and the day 1970-01-01 stand here among the sixty. */
const FIRST_CYCLE_YEAR = 4;
const FIRST_DAY_PLACE = 17;

export function luckDetail(natal: NatalPillars, method: StartAgeMethod = 1): LuckDetail {
  const { input, day, hour, characters } = natal;
  const luck = characters.getYun(input.gender === 'female' ? 0 : 1, method);
  // The first entry is the time before the steps: it has no pillar, and half of its answers fail.
  const [before, ...decades] = luck.getDaYun(MOST_STEPS + 1);
  const [date = '', time = ''] = luck.getStartSolar().toYmdHms().slice(0, 16).split(' ');
  const begins = later({ date, time }, -minutesBehindTerms(input));
  const forward = luck.isForward();
  const ageIn = nominalAgesOf(natal);
  const spanOf = (part: (typeof decades)[number]): LuckSpan => {
    const [startYear, endYear] = [part.getStartYear(), part.getEndYear()];
    return { startYear, endYear, startAge: ageIn(startYear), endAge: ageIn(endYear) };
  };
  return {
    forward,
    method,
    start: {
      years: luck.getStartYear(),
      months: luck.getStartMonth(),
      days: luck.getStartDay(),
      hours: luck.getStartHour(),
    },
    jiaoYun: `${begins.date} ${begins.time}`,
    childhood: before && before.getStartYear() <= before.getEndYear() ? spanOf(before) : null,
    xiaoYun:
      hour && before
        ? before.getXiaoYun().map((year, index) => {
            const steps = forward ? index + 1 : -index - 1;
            const ganZhi = pillarAt(SIXTY.indexOf(hour.ganZhi) + steps);
            const shiShen = shiShenOf(day.gan, stemOf(ganZhi));
            return { year: year.getYear(), age: ageIn(year.getYear()), ganZhi, shiShen };
          })
        : [],
    steps: decades.map((decade, place) => {
      const ganZhi = decade.getGanZhi() as StemBranch;
      return {
        ganZhi,
        ...spanOf(decade),
        begins: addMonths(begins.date, 120 * place),
        ...godsOf(ganZhi, day.gan),
        diShi: changShengOf(day.gan, branchOf(ganZhi)),
        ziZuo: changShengOf(stemOf(ganZhi), branchOf(ganZhi)),
        xunKong: xunKongOf(ganZhi),
        shenSha: shenShaOf(natal, ganZhi),
      };
    }),
  };
}

/** The step that holds on a day; none before the first. */
export function luckStepOn({ steps }: LuckDetail, date: DateText): LuckStep | undefined {
  return steps.findLast(({ begins }) => begins <= date && date <= addMonths(begins, 120));
}

/** The pillar of the year that begins with the spring of a Gregorian one. */
export function yearPillar(year: number): StemBranch {
  return pillarAt(year - FIRST_CYCLE_YEAR);
}

export function dayPillar(date: DateText): StemBranch {
  return pillarAt(dayNumber(date) + FIRST_DAY_PLACE);
}

/** The twelve months of the year that begins with the spring of a Gregorian one. */
export function liuYue(dayGan: Stem, year: number): LiuYueMonth[] {
  const yearGanZhi = yearPillar(year);
  return monthPillarsFor(stemOf(yearGanZhi)).map((ganZhi, index) => ({
    ganZhi,
    yearGanZhi,
    monthName: LUNAR_MONTH_NAMES[index] ?? '',
    term: monthTerm(year, index),
    ...godsOf(ganZhi, dayGan),
  }));
}

/** The days of a Gregorian month. */
export function liuRi(dayGan: Stem, year: number, month: number): LiuRiDay[] {
  return Array.from({ length: daysInMonth(year, month) }, (_, index) => {
    const date = ymd(year, month, index + 1);
    const ganZhi = dayPillar(date);
    return { date, ganZhi, ...godsOf(ganZhi, dayGan) };
  });
}

/** What a pillar is to somebody born on a day of a stem. */
export function godsOf(ganZhi: StemBranch, dayGan: Stem): OuterGods {
  return {
    shiShen: shiShenOf(dayGan, stemOf(ganZhi)),
    zhiShiShen: shiShenOf(dayGan, ZHI_HIDE[branchOf(ganZhi)][0]),
  };
}

/** The term that opens a month: every second one, from 立春 to the 小寒 of the next January. */
export function monthTerm(year: number, index: number): JieQiEntry {
  const isNextYear = index === LUNAR_MONTH_NAMES.length - 1;
  const name = SOLAR_TERMS[isNextYear ? 0 : 2 * index + 2];
  const term = jieQiTable(isNextYear ? year + 1 : year).find((each) => each.name === name);
  if (!term) throw new RangeError(`no solar terms for ${year}`);
  return term;
}
