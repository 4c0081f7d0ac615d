import { type Moment, parseDate } from '@/base/dates';
import { type FourPillars, fourPillarsOf } from '@/daily/calendar/fourPillars';
import { pillarAt, SIXTY, type StemBranch } from '@/daily/calendar/ganZhi';
import { lunarHourOf } from '@/daily/calendar/hours/lunarHour';
import { eightCharactersAt, type JieQiEntry, termsAround } from '@/daily/calendar/lunarLibrary';
import { withoutLunarYear } from '@/daily/calendar/lunarMonths';
import { dayOf, juOf, type TermBlock, termBlockAt, YUAN, type Yuan } from './ju';
import { buildPlate, type Dun, type QimenPlate } from './plate';

/** 拆补 takes the solar term of the moment; 置闰 gives each term whole blocks of fifteen days. */
export type QimenMethod = 'chaibu' | 'zhirun';

export interface QimenInput extends Moment {
  method: QimenMethod;
}

export interface QimenChart extends QimenPlate {
  input: QimenInput;
  /** 八月十五; like the pillar of the day, it changes at eleven in the evening. */
  lunarDate: string;
  siZhu: FourPillars;
  /** The term that governs the plate. */
  jieQi: JieQiEntry;
  dun: Dun;
  /** 阳遁三局. */
  juName: string;
  yuan: Yuan;
  /** Only under 置闰: how the term's block lies to it, and the pair of its head. */
  zhirun: (TermBlock & { fuTou: StemBranch }) | null;
}

/** The plate of a moment. Throws for a date that does not exist. */
export function castQimen(input: QimenInput): QimenChart {
  const { date, time, method } = input;
  const characters = eightCharactersAt(date, time);
  const siZhu = fourPillarsOf(characters);
  const place = SIXTY.indexOf(siZhu.day);
  const yuan = YUAN[Math.floor((place % 15) / 5)] as Yuan;
  const zhirun = method === 'zhirun' ? blockOf(input, place) : null;
  const jieQi = zhirun?.term ?? termsAround(characters.getLunar()).prev;
  const { dun, ju } = juOf(jieQi.name, yuan);
  return {
    input,
    lunarDate: withoutLunarYear(lunarHourOf(date, time).lunarDate),
    siZhu,
    jieQi,
    dun,
    juName: `${dun}${NUMERALS[ju]}局`,
    yuan,
    zhirun,
    ...buildPlate({ dun, ju, hour: siZhu.hour }),
  };
}

const NUMERALS = '〇一二三四五六七八九';

/** The block of a moment whose day pillar has this place among the sixty. */
function blockOf(moment: Moment, place: number) {
  const sinceHead = place % 15;
  const fuTou = pillarAt(place - sinceHead);
  return { ...termBlockAt(dayOf(moment) - sinceHead, parseDate(moment.date).year), fuTou };
}
