/** The ten stems and twelve branches, by which the old calendar counts years, months, days and hours. */

type YangStem = '甲' | '丙' | '戊' | '庚' | '壬';
type YinStem = '乙' | '丁' | '己' | '辛' | '癸';
type YangBranch = '子' | '寅' | '辰' | '午' | '申' | '戌';
type YinBranch = '丑' | '卯' | '巳' | '未' | '酉' | '亥';

export type Stem = YangStem | YinStem;
export type Branch = YangBranch | YinBranch;
/** Yang goes with yang and yin with yin, which leaves sixty pairs. */
export type StemBranch = `${YangStem}${YangBranch}` | `${YinStem}${YinBranch}`;

export type Element = '木' | '火' | '土' | '金' | '水';

export const GAN: readonly Stem[] = ['甲', '乙', '丙', '丁', '戊', '己', '庚', '辛', '壬', '癸'];
// biome-ignore format: one row of twelve
export const ZHI: readonly Branch[] = ['子', '丑', '寅', '卯', '辰', '巳', '午', '未', '申', '酉', '戌', '亥'];

/** Each generates the next, and controls the one after that. */
export const ELEMENTS: readonly Element[] = ['木', '火', '土', '金', '水'];

// biome-ignore format: a table of pairs
export const GAN_WUXING: Readonly<Record<Stem, Element>> = {
  甲: '木', 乙: '木', 丙: '火', 丁: '火', 戊: '土', 己: '土', 庚: '金', 辛: '金', 壬: '水', 癸: '水',
};

// biome-ignore format: a table of pairs
export const ZHI_WUXING: Readonly<Record<Branch, Element>> = {
  子: '水', 丑: '土', 寅: '木', 卯: '木', 辰: '土', 巳: '火',
  午: '火', 未: '土', 申: '金', 酉: '金', 戌: '土', 亥: '水',
};

/** The sixty pairs in their order, from 甲子 to 癸亥. */
export const SIXTY: readonly StemBranch[] = Array.from({ length: 60 }, (_, place) =>
  pillarAt(place),
);

/** The image that each two neighbours of the sixty share; it ends with its element. */
// biome-ignore format: ten names a row
const NA_YIN = [
  '海中金', '炉中火', '大林木', '路旁土', '剑锋金', '山头火', '涧下水', '城头土', '白蜡金', '杨柳木',
  '泉中水', '屋上土', '霹雳火', '松柏木', '长流水', '沙中金', '山下火', '平地木', '壁上土', '金箔金',
  '覆灯火', '天河水', '大驿土', '钗钏金', '桑柘木', '大溪水', '沙中土', '天上火', '石榴木', '大海水',
] as const;

export type NaYin = (typeof NA_YIN)[number];

/** The stem so many places from 甲, which follows 癸 again. */
export function stemAt(place: number): Stem {
  return GAN[((place % 10) + 10) % 10] as Stem;
}

/** The branch so many places from 子, which follows 亥 again. */
export function branchAt(place: number): Branch {
  return ZHI[((place % 12) + 12) % 12] as Branch;
}

/** The pair so many places from 甲子, which follows 癸亥 again. */
export function pillarAt(place: number): StemBranch {
  return `${stemAt(place)}${branchAt(place)}` as StemBranch;
}

/** The pillars of the months that a year's stem opens, from 寅 on. */
export function monthPillarsFor(yearGan: Stem): StemBranch[] {
  const first = (GAN.indexOf(yearGan) % 5) * 12 + 2;
  return ZHI.map((_, month) => pillarAt(first + month));
}

/** The pillars of the hours that a day's stem opens, from 子 on. */
export function hourPillarsFor(dayGan: Stem): StemBranch[] {
  const first = (GAN.indexOf(dayGan) % 5) * 12;
  return ZHI.map((_, hour) => pillarAt(first + hour));
}

export const stemOf = (pair: StemBranch) => pair.charAt(0) as Stem;
export const branchOf = (pair: StemBranch) => pair.charAt(1) as Branch;

/** The branch across the circle, which it clashes with: 子 and 午. */
export const clashOf = (branch: Branch): Branch => branchAt(ZHI.indexOf(branch) + 6);

export const isYang = (stem: Stem): boolean => GAN.indexOf(stem) % 2 === 0;

/** How many steps of the generating cycle lead from one element to another, 0 to 4. */
export function stepsBetween(from: Element, to: Element): number {
  return (ELEMENTS.indexOf(to) - ELEMENTS.indexOf(from) + 5) % 5;
}

/** What one element does to another; between two of a kind it is nothing. */
export interface Bond {
  kind: 'same' | 'generate' | 'control';
  from: Element;
  to: Element;
}

export function bondBetween(one: Element, other: Element): Bond {
  const steps = stepsBetween(one, other);
  if (steps === 0) return { kind: 'same', from: one, to: other };
  const kind = steps === 1 || steps === 4 ? 'generate' : 'control';
  return steps < 3 ? { kind, from: one, to: other } : { kind, from: other, to: one };
}

/** The element so many steps on in the generating cycle. */
export function elementAfter(element: Element, steps: number): Element {
  return ELEMENTS[(ELEMENTS.indexOf(element) + steps) % 5] as Element;
}

export function isStemBranch(text: unknown): text is StemBranch {
  return SIXTY.some((pair) => pair === text);
}

export function naYinOf(pair: StemBranch): NaYin {
  return NA_YIN[Math.floor(SIXTY.indexOf(pair) / 2)] as NaYin;
}

export const elementOfNaYin = (image: NaYin) => image.slice(-1) as Element;

/** The two branches that find no stem in the ten pairs to which this one belongs. */
export function xunKongOf(pair: StemBranch): [Branch, Branch] {
  const first = ZHI.indexOf(branchOf(pair)) - GAN.indexOf(stemOf(pair));
  return [branchAt(first + 10), branchAt(first + 11)];
}
