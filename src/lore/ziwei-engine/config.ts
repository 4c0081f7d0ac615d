import type { Stem } from '@/daily/calendar/ganZhi';
import type { Brightness, MajorStar, MinorStar } from './names';
import type { Twelve } from './palaces/palaceRing';

/** Where the schools differ. Each cast is given all of it, and nothing is remembered. */
export interface AstroConfig {
  /** The birth year begins with the lunar new year, or with the day of 立春. */
  yearDivide: 'normal' | 'exact';
  /**
   * The same for a year that is looked at, and for the adjective stars and the yearly cycles of the
   * birth. Months go with it: they are those of the lunar calendar, or of the solar terms.
   */
  horoscopeDivide: 'normal' | 'exact';
  /** People grow a year older at the lunar new year, or on the day after their lunar birthday. */
  ageDivide: 'normal' | 'birthday';
  /** From eleven in the evening it is the next day, or still the same. */
  dayDivide: 'forward' | 'current';
  /** The second half of a leap month counts to the next month, or all of it goes one way. */
  leapMonth: 'split' | 'current' | 'next';
  /** One school has some adjective stars of its own, and takes 命主 from the birth year. */
  algorithm: 'default' | 'zhongzhou';
  mutagens: Readonly<Record<Stem, TransformedStars>>;
  brightness: BrightnessTable;
}

/** The stars that a stem turns into 禄, 权, 科 and 忌. */
export type TransformedStars = readonly [NatalStar, NatalStar, NatalStar, NatalStar];
type NatalStar = MajorStar | MinorStar;

/** From 寅 to 丑. Some minor stars have none, or none in the palaces where they never stand. */
export type BrightnessTable = Readonly<
  Record<MajorStar, Twelve<Brightness>> & Partial<Record<MinorStar, Twelve<Brightness | null>>>
>;

const MUTAGENS: AstroConfig['mutagens'] = {
  甲: ['廉贞', '破军', '武曲', '太阳'],
  乙: ['天机', '天梁', '紫微', '太阴'],
  丙: ['天同', '天机', '文昌', '廉贞'],
  丁: ['太阴', '天同', '天机', '巨门'],
  戊: ['贪狼', '太阴', '右弼', '天机'],
  己: ['武曲', '贪狼', '天梁', '文曲'],
  庚: ['太阳', '武曲', '太阴', '天同'],
  辛: ['巨门', '太阳', '文曲', '文昌'],
  壬: ['天梁', '紫微', '左辅', '武曲'],
  癸: ['破军', '巨门', '太阴', '贪狼'],
};

const BRIGHTNESS: BrightnessTable = {
  //      寅    卯    辰    巳    午    未    申    酉    戌    亥    子    丑
  紫微: ['旺', '旺', '得', '旺', '庙', '庙', '旺', '旺', '得', '旺', '平', '庙'],
  天机: ['得', '旺', '利', '平', '庙', '陷', '得', '旺', '利', '平', '庙', '陷'],
  太阳: ['旺', '庙', '旺', '旺', '旺', '得', '得', '平', '不', '陷', '陷', '不'],
  武曲: ['得', '利', '庙', '平', '旺', '庙', '得', '利', '庙', '平', '旺', '庙'],
  天同: ['利', '平', '平', '庙', '陷', '不', '旺', '平', '平', '庙', '旺', '不'],
  廉贞: ['庙', '平', '利', '陷', '平', '利', '庙', '平', '利', '陷', '平', '利'],
  天府: ['庙', '得', '庙', '得', '旺', '庙', '得', '旺', '庙', '得', '庙', '庙'],
  太阴: ['旺', '陷', '陷', '陷', '不', '不', '利', '旺', '旺', '庙', '庙', '庙'],
  贪狼: ['平', '利', '庙', '陷', '旺', '庙', '平', '利', '庙', '陷', '旺', '庙'],
  巨门: ['庙', '庙', '陷', '旺', '旺', '不', '庙', '庙', '陷', '旺', '旺', '不'],
  天相: ['庙', '陷', '得', '得', '庙', '得', '庙', '陷', '得', '得', '庙', '庙'],
  天梁: ['庙', '庙', '庙', '陷', '庙', '旺', '陷', '得', '庙', '陷', '庙', '旺'],
  七杀: ['庙', '旺', '庙', '平', '旺', '庙', '庙', '旺', '庙', '平', '旺', '庙'],
  破军: ['得', '陷', '旺', '平', '庙', '旺', '得', '陷', '旺', '平', '庙', '旺'],
  文昌: ['陷', '利', '得', '庙', '陷', '利', '得', '庙', '陷', '利', '得', '庙'],
  文曲: ['平', '旺', '得', '庙', '陷', '旺', '得', '庙', '陷', '旺', '得', '庙'],
  火星: ['庙', '利', '陷', '得', '庙', '利', '陷', '得', '庙', '利', '陷', '得'],
  铃星: ['庙', '利', '陷', '得', '庙', '利', '陷', '得', '庙', '利', '陷', '得'],
  擎羊: [null, '陷', '庙', null, '陷', '庙', null, '陷', '庙', null, '陷', '庙'],
  陀罗: ['陷', null, '庙', '陷', null, '庙', '陷', null, '庙', '陷', null, '庙'],
};

/** What most schools hold. */
export const DEFAULT_CONFIG: AstroConfig = {
  yearDivide: 'normal',
  horoscopeDivide: 'normal',
  ageDivide: 'normal',
  dayDivide: 'forward',
  leapMonth: 'split',
  algorithm: 'default',
  mutagens: MUTAGENS,
  brightness: BRIGHTNESS,
};
