/** The words in which a chart is described; the tables of texts are keyed by them. */

type YangStem = '甲' | '丙' | '戊' | '庚' | '壬';
type YinStem = '乙' | '丁' | '己' | '辛' | '癸';
type YangBranch = '子' | '寅' | '辰' | '午' | '申' | '戌';
type YinBranch = '丑' | '卯' | '巳' | '未' | '酉' | '亥';

export type Stem = YangStem | YinStem;
export type Branch = YangBranch | YinBranch;
/** Yang goes with yang and yin with yin, which leaves sixty pairs. */
export type StemBranch = `${YangStem}${YangBranch}` | `${YinStem}${YinBranch}`;

export type Element = '木' | '火' | '土' | '金' | '水';

export type TenGod =
  '比肩' | '劫财' | '食神' | '伤官' | '偏财' | '正财' | '七杀' | '正官' | '偏印' | '正印';

export type PillarName = '年' | '月' | '日' | '时';
/** A place in the chart that holds a ten god; the day stem is the person and holds none. */
export type Position = '年干' | '月干' | '时干' | '年支' | '月支' | '日支' | '时支';
