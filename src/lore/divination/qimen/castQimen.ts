import { type Moment, parseDate } from '@/base/dates';
import { type FourPillars, fourPillarsOf } from '@/daily/calendar/fourPillars';
import { type Branch, pillarAt, SIXTY, type StemBranch, xunKongOf } from '@/daily/calendar/ganZhi';
import type { DayBoundary } from '@/daily/calendar/hours/dayBoundary';
import { lunarHourOf } from '@/daily/calendar/hours/lunarHour';
import { eightCharactersAt, type JieQiEntry, termsAround } from '@/daily/calendar/lunarLibrary';
import { withoutLunarYear } from '@/daily/calendar/lunarMonths';
import { dayNumberAt, juOf, type TermBlock, termBlockAt, YUAN, type Yuan } from './ju';
import type { PalaceNumber } from './palaces';
import { buildPlate, type Dun, type GodsNaming, type QimenPlate } from './plate';

/** 拆补 takes the solar term of the moment; 置闰 gives each term whole blocks of fifteen days. */
export type QimenMethod = 'chaibu' | 'zhirun';

export interface QimenInput extends Moment {
  method: QimenMethod;
}

/** What schools do otherwise. */
export interface QimenOptions {
  dayBoundary?: DayBoundary;
  godsNaming?: GodsNaming;
}

export interface QimenChart extends QimenPlate {
  input: QimenInput;
  /** 八月十五; it changes with the pillar of the day. */
  lunarDate: string;
  siZhu: FourPillars;
  /** The term that governs the plate, and the one that has last begun: "2024-06-21 04:51". */
  jieQi: JieQiEntry & { actual: string; actualTime: string };
  dun: Dun;
  ju: PalaceNumber;
  /** 阳遁三局. */
  juName: string;
  yuan: Yuan;
  /** The pair that heads the five days of the 元; its stem is 甲 or 己. */
  fuTou: StemBranch;
  /** The branches that have no stem in the ten hours, and in the ten days, of the moment. */
  xunKong: Readonly<Record<'hour' | 'day', readonly [Branch, Branch]>>;
  /** Only under 置闰: how the term's block lies to it, and the pair that heads its fifteen days. */
  zhirun: (TermBlock & { fuTou: StemBranch }) | null;
}

/**
 * The plate of a moment. The day changes at eleven in the evening and the gods have their modern names,
 * unless told otherwise. Throws for a date that does not exist.
 */
export function castQimen(
  input: QimenInput,
  { dayBoundary = '23', godsNaming }: QimenOptions = {},
): QimenChart {
  const { date, time, method } = input;
  const characters = eightCharactersAt(date, time, dayBoundary);
  const siZhu = fourPillarsOf(characters);
  const place = SIXTY.indexOf(siZhu.day);
  const yuan = YUAN[Math.floor((place % 15) / 5)] as Yuan;
  const zhirun = method === 'zhirun' ? blockOf(input, place, dayBoundary) : null;
  const { prev: actual } = termsAround(characters.getLunar());
  const term = zhirun?.term ?? actual;
  const { dun, ju } = juOf(term.name, yuan);
  return {
    input,
    lunarDate: withoutLunarYear(lunarHourOf(date, time, dayBoundary).lunarDate),
    siZhu,
    jieQi: { ...term, actual: actual.name, actualTime: `${actual.date} ${actual.time}` },
    dun,
    ju,
    juName: `${dun}${NUMERALS[ju]}局`,
    yuan,
    fuTou: pillarAt(place - (place % 5)),
    xunKong: { hour: xunKongOf(siZhu.hour), day: xunKongOf(siZhu.day) },
    zhirun,
    ...buildPlate({ dun, ju, hour: siZhu.hour, godsNaming }),
  };
}

const NUMERALS = '〇一二三四五六七八九';

/** The block of a moment whose day pillar has this place among the sixty. */
function blockOf(moment: Moment, place: number, dayBoundary: DayBoundary) {
  const sinceHead = place % 15;
  const head = dayNumberAt(moment, dayBoundary) - sinceHead;
  const fuTou = pillarAt(place - sinceHead);
  return { ...termBlockAt(head, parseDate(moment.date).year, dayBoundary), fuTou };
}
