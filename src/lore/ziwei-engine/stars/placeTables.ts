import { type Branch, GAN, type Stem, ZHI } from '@/daily/calendar/ganZhi';
import { type PalaceIndex, palaceOn, type Twelve } from '../palaces/palaceRing';

type Ten<T> = readonly [T, T, T, T, T, T, T, T, T, T];

/** On which branch a star stands under each stem. */
const BY_STEM = {
  //      甲    乙    丙    丁    戊    己    庚    辛    壬    癸
  禄存: ['寅', '卯', '巳', '午', '巳', '午', '申', '酉', '亥', '子'],
  天魁: ['丑', '子', '亥', '亥', '丑', '子', '丑', '午', '卯', '卯'],
  天钺: ['未', '申', '酉', '酉', '未', '申', '未', '寅', '巳', '巳'],
  // Those of a layer: the birth has its own 文昌 and 文曲, which follow the hour.
  流昌: ['巳', '午', '申', '酉', '申', '酉', '亥', '子', '寅', '卯'],
  流曲: ['酉', '申', '午', '巳', '午', '巳', '卯', '寅', '子', '亥'],
  天厨: ['巳', '午', '子', '巳', '午', '申', '寅', '午', '酉', '亥'],
  天官: ['未', '辰', '巳', '寅', '卯', '酉', '亥', '酉', '戌', '午'],
  天福: ['酉', '申', '子', '亥', '卯', '寅', '午', '巳', '午', '巳'],
  截路: ['申', '午', '辰', '寅', '子', '申', '午', '辰', '寅', '子'],
  空亡: ['酉', '未', '巳', '卯', '丑', '酉', '未', '巳', '卯', '丑'],
} satisfies Record<string, Ten<Branch>>;

/** On which branch a star stands, or is counted from, under each branch. */
const BY_BRANCH = {
  //      子    丑    寅    卯    辰    巳    午    未    申    酉    戌    亥
  天马: ['寅', '亥', '申', '巳', '寅', '亥', '申', '巳', '寅', '亥', '申', '巳'],
  火星: ['寅', '卯', '丑', '酉', '寅', '卯', '丑', '酉', '寅', '卯', '丑', '酉'],
  铃星: ['戌', '戌', '卯', '戌', '戌', '戌', '卯', '戌', '戌', '戌', '卯', '戌'],
  将星: ['子', '酉', '午', '卯', '子', '酉', '午', '卯', '子', '酉', '午', '卯'],
  华盖: ['辰', '丑', '戌', '未', '辰', '丑', '戌', '未', '辰', '丑', '戌', '未'],
  咸池: ['酉', '午', '卯', '子', '酉', '午', '卯', '子', '酉', '午', '卯', '子'],
  劫杀: ['巳', '寅', '亥', '申', '巳', '寅', '亥', '申', '巳', '寅', '亥', '申'],
  小限: ['戌', '未', '辰', '丑', '戌', '未', '辰', '丑', '戌', '未', '辰', '丑'],
  破碎: ['巳', '丑', '酉', '巳', '丑', '酉', '巳', '丑', '酉', '巳', '丑', '酉'],
  孤辰: ['寅', '寅', '巳', '巳', '巳', '申', '申', '申', '亥', '亥', '亥', '寅'],
  寡宿: ['戌', '戌', '丑', '丑', '丑', '辰', '辰', '辰', '未', '未', '未', '戌'],
  蜚廉: ['申', '酉', '戌', '巳', '午', '未', '寅', '卯', '辰', '亥', '子', '丑'],
  大耗: ['未', '午', '酉', '申', '亥', '戌', '丑', '子', '卯', '寅', '巳', '辰'],
} satisfies Record<string, Twelve<Branch>>;

/** On which branch a star stands in each lunar month. */
const BY_MONTH = {
  //      正    二    三    四    五    六    七    八    九    十    冬    腊
  解神: ['申', '申', '戌', '戌', '子', '子', '寅', '寅', '辰', '辰', '午', '午'],
  天巫: ['巳', '申', '寅', '亥', '巳', '申', '寅', '亥', '巳', '申', '寅', '亥'],
  天月: ['戌', '巳', '辰', '寅', '未', '卯', '亥', '未', '寅', '午', '戌', '寅'],
  阴煞: ['寅', '子', '戌', '申', '午', '辰', '寅', '子', '戌', '申', '午', '辰'],
} satisfies Record<string, Twelve<Branch>>;

export function byStem(star: keyof typeof BY_STEM, stem: Stem): PalaceIndex {
  return palaceOn(BY_STEM[star][GAN.indexOf(stem)] as Branch);
}

/** Some stars go on from there, as many palaces as the hour says. */
export function byBranch(star: keyof typeof BY_BRANCH, branch: Branch, steps = 0): PalaceIndex {
  return palaceOn(BY_BRANCH[star][ZHI.indexOf(branch)] as Branch, steps);
}

/** Months are counted from 0. */
export function byMonth(star: keyof typeof BY_MONTH, month: PalaceIndex): PalaceIndex {
  return palaceOn(BY_MONTH[star][month]);
}
