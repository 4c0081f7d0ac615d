/*
 * Looks up which stems to favour for a day stem and a birth month: the day stem picks a row of the
 * table, and the month's place in the row picks a group whose characters become both the list and
 * the note.
 */
import type { Branch, Stem } from '@/daily/calendar/ganZhi';
import { seasonOf } from './seasons';

/** The stems that set a chart's cold and heat right, the chief one first. */
export interface TiaoHouGods {
  gods: readonly [Stem, ...Stem[]];
  note: string;
  source: string;
}

/**
 * The order must match the twelve groups in each row below. For 甲 in 辰, place 2 gives 庚丁壬: 庚
 * leads, 丁 and 壬 follow.
 */
const MONTHS = [...'寅卯辰巳午未申酉戌亥子丑'];

/** By the day's stem, for the months from 寅 to 丑. */
const TIAO_HOU: Readonly<Record<Stem, string>> = {
  甲: '丙癸 庚丙丁戊己 庚丁壬 癸丁庚 癸丁庚 癸丁庚 庚丁壬 庚丁丙 庚甲丁壬癸 庚丁丙戊 丁庚丙 丁庚丙',
  乙: '丙癸 丙癸 癸丙戊 癸 癸丙 癸丙 丙癸己 癸丙丁 癸辛 丙戊 丙 丙',
  丙: '壬庚 壬己 壬甲 壬癸庚 壬庚 壬庚 壬戊 壬癸 甲壬 甲戊庚壬 壬戊己 壬甲',
  丁: '甲庚 庚甲 甲庚 甲庚 壬庚癸 甲壬庚 甲庚丙戊 甲庚丙戊 甲庚戊 甲庚 甲庚 甲庚',
  戊: '丙甲癸 丙甲癸 甲丙癸 甲丙癸 壬甲丙 癸丙甲 丙癸甲 丙癸 甲丙癸 甲丙 丙甲 丙甲',
  己: '丙庚甲 甲癸丙 丙癸甲 癸丙 癸丙 癸丙 丙癸 丙癸 甲丙癸 丙甲戊 丙甲戊 丙甲戊',
  庚: '戊甲壬丙丁 丁甲庚丙 甲丁壬癸 壬戊丙丁 壬癸 丁甲 丁甲 丁甲丙 甲壬 丁丙 丁甲丙 丙丁甲',
  辛: '己壬庚 壬甲 壬甲 壬甲癸 壬己癸 壬庚甲 壬甲戊 壬甲 壬甲 壬丙 丙戊壬甲 丙壬戊己',
  壬: '庚丙戊 戊辛庚 甲庚 壬辛庚癸 癸庚辛 辛甲 戊丁 甲庚 甲丙 戊丙庚 戊丙 丙丁甲',
  癸: '辛丙 庚辛 丙辛甲 辛 庚辛壬癸 庚辛壬癸 丁 辛丙 辛甲壬癸 庚辛戊丁 丙辛 丙丁',
};

const SOURCE = '《穷通宝鉴》调候用神';

export function tiaoHouOf(dayGan: Stem, monthZhi: Branch): TiaoHouGods {
  const months = TIAO_HOU[dayGan].split(' ');
  const gods = [...(months[MONTHS.indexOf(monthZhi)] ?? '')] as [Stem, ...Stem[]];
  const [first, ...rest] = gods;
  const others = rest.length > 0 ? `，${rest.join('、')}次之` : '';
  return {
    gods,
    note: `${dayGan}日生于${monthZhi}月（${seasonOf(monthZhi)}），《穷通宝鉴》取${first}为先${others}`,
    source: SOURCE,
  };
}
