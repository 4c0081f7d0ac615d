import {
  type Branch,
  branchAt,
  type Element,
  elementAfter,
  GAN_WUXING,
  isYang,
  type Stem,
  stepsBetween,
  ZHI,
} from '@/daily/calendar/ganZhi';

/** What a stem is to the day's stem, which is the person. The first of each two gods shares its polarity. */
const TEN_GODS = [
  ['比肩', '劫财'],
  ['食神', '伤官'],
  ['偏财', '正财'],
  ['七杀', '正官'],
  ['偏印', '正印'],
] as const;

export type TenGod = (typeof TEN_GODS)[number][number];

/** The five kinds of ten gods: the person's own element, the one that it generates, and so on. */
export const GROUPS = ['比劫', '食伤', '财', '官杀', '印'] as const;

export type TenGodGroup = (typeof GROUPS)[number];

/** In the order in which readings count them. */
export const TEN_GOD_GROUPS: readonly TenGodGroup[] = ['比劫', '印', '食伤', '财', '官杀'];

/** The gods that stand for a man's wife and a woman's husband. */
export const SPOUSE_GODS = { male: '财', female: '官杀' } as const;

/** The stems that each branch hides, the one that rules it first. */
export const ZHI_HIDE: Readonly<Record<Branch, readonly [Stem, ...Stem[]]>> = {
  子: ['癸'],
  丑: ['己', '癸', '辛'],
  寅: ['甲', '丙', '戊'],
  卯: ['乙'],
  辰: ['戊', '乙', '癸'],
  巳: ['丙', '庚', '戊'],
  午: ['丁', '己'],
  未: ['己', '丁', '乙'],
  申: ['庚', '壬', '戊'],
  酉: ['辛'],
  戌: ['戊', '辛', '丁'],
  亥: ['壬', '甲'],
};

/** The twelve stages of a life, which a stem passes through from branch to branch. */
// biome-ignore format: one row of twelve
const CHANG_SHENG = [
  '长生', '沐浴', '冠带', '临官', '帝旺', '衰', '病', '死', '墓', '绝', '胎', '养',
] as const;

export type Stage = (typeof CHANG_SHENG)[number];

/** Where each stem is born. */
const CHANG_SHENG_BIRTH: Readonly<Record<Stem, Branch>> = {
  甲: '亥',
  乙: '午',
  丙: '寅',
  丁: '酉',
  戊: '寅',
  己: '酉',
  庚: '巳',
  辛: '子',
  壬: '申',
  癸: '卯',
};

/** What a stem is to somebody born on a day of the first stem. */
export function shiShenOf(dayGan: Stem, gan: Stem): TenGod {
  const pair = TEN_GODS[stepsBetween(GAN_WUXING[dayGan], GAN_WUXING[gan])] ?? TEN_GODS[0];
  return pair[isYang(dayGan) === isYang(gan) ? 0 : 1];
}

export function groupOf(god: TenGod): TenGodGroup {
  const place = TEN_GODS.findIndex((pair) => pair.some((each) => each === god));
  return GROUPS[place] as TenGodGroup;
}

/** The element of a group for somebody of an element. */
export function groupElement(group: TenGodGroup, me: Element): Element {
  return elementAfter(me, GROUPS.indexOf(group));
}

/** Yin stems pass through the branches backwards. */
export function changShengOf(gan: Stem, zhi: Branch): Stage {
  const steps = ZHI.indexOf(zhi) - ZHI.indexOf(CHANG_SHENG_BIRTH[gan]);
  const place = ZHI.indexOf(branchAt(isYang(gan) ? steps : -steps));
  return CHANG_SHENG[place] as Stage;
}
