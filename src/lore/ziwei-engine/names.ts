/**
 * Everything that a chart names. No two things share a name, so that a name alone identifies a thing. A
 * table that forgets one does not compile.
 */

import type { Branch, Stem } from '@/daily/calendar/ganZhi';

/** In the order in which they follow the life palace, from branch to branch. */
// biome-ignore format: two rows of six
export const PALACES = [
  '命宫', '父母', '福德', '田宅', '官禄', '仆役',
  '迁移', '疾厄', '财帛', '子女', '夫妻', '兄弟',
] as const;
export type PalaceName = (typeof PALACES)[number];
/** What one of the twelve is called beside its own name. */
export type PalaceMark = '身宫' | '来因宫';

/** What a stem does to four of the stars, in the order in which they are always listed. */
export const MUTAGEN = ['禄', '权', '科', '忌'] as const;
export type Mutagen = (typeof MUTAGEN)[number];

/** From the brightest to the dimmest. */
export type Brightness = '庙' | '旺' | '得' | '利' | '平' | '不' | '陷';

/** The series that 紫微 leads, then that of 天府. A pair of stars is written in this order. */
// biome-ignore format: a row for each
export const MAJOR_STARS = [
  '紫微', '天机', '太阳', '武曲', '天同', '廉贞',
  '天府', '太阴', '贪狼', '巨门', '天相', '天梁', '七杀', '破军',
] as const;
export type MajorStar = (typeof MAJOR_STARS)[number];

// biome-ignore format: the lucky ones, then the malefic ones
export type MinorStar =
  | '左辅' | '右弼' | '文昌' | '文曲' | '天魁' | '天钺' | '禄存' | '天马'
  | '地空' | '地劫' | '火星' | '铃星' | '擎羊' | '陀罗';

// biome-ignore format: by what they hang on
export type AdjectiveStar =
  // The year's stem.
  | '天官' | '天福' | '天厨' | '截路' | '空亡' | '截空' | '旬空'
  // The year's branch.
  | '红鸾' | '天喜' | '咸池' | '华盖' | '孤辰' | '寡宿' | '龙池' | '凤阁' | '天哭' | '天虚' | '天德'
  | '月德' | '天空' | '蜚廉' | '破碎' | '年解' | '劫杀' | '大耗' | '龙德'
  // The life and the body palace.
  | '天才' | '天寿' | '天使' | '天伤'
  // The month, the day and the hour.
  | '天姚' | '天刑' | '解神' | '天巫' | '天月' | '阴煞'
  | '三台' | '八座' | '恩光' | '天贵'
  | '台辅' | '封诰';

/** The stars that a decade, a year, a month, a day and an hour bring along. */
export type FlowingStar = `${'运' | '流' | '月' | '日' | '时'}${FlowingKind}`;
export type FlowingKind = '魁' | '钺' | '昌' | '曲' | '禄' | '羊' | '陀' | '马' | '鸾' | '喜';

export type StarName = MajorStar | MinorStar | AdjectiveStar | FlowingStar;

/** The four cycles, of which each palace holds one name. */
// biome-ignore format: a cycle a row
export const CHANGSHENG = [
  '长生', '沐浴', '冠带', '临官', '帝旺', '衰', '病', '死', '墓', '绝', '胎', '养',
] as const;
// biome-ignore format: a cycle a row
export const BOSHI = [
  '博士', '力士', '青龙', '小耗', '将军', '奏书', '飞廉', '喜神', '病符', '大耗', '伏兵', '官府',
] as const;
// biome-ignore format: a cycle a row
export const SUIQIAN = [
  '岁建', '晦气', '丧门', '贯索', '官符', '小耗', '大耗', '龙德', '白虎', '天德', '吊客', '病符',
] as const;
// biome-ignore format: a cycle a row
export const JIANGQIAN = [
  '将星', '攀鞍', '岁驿', '息神', '华盖', '劫煞', '灾煞', '天煞', '指背', '咸池', '月煞', '亡神',
] as const;

export type Changsheng = (typeof CHANGSHENG)[number];
export type Boshi = (typeof BOSHI)[number];
/** Some schools call the palace opposite the year's branch 岁破. */
export type Suiqian = (typeof SUIQIAN)[number] | '岁破';
export type Jiangqian = (typeof JIANGQIAN)[number];

export type FiveElementsClass = '水二局' | '木三局' | '金四局' | '土五局' | '火六局';

/** The hours of a day, which begins and ends with half of 子时. */
// biome-ignore format: a row for each half of the day
export const CHINESE_TIME = [
  '早子时', '丑时', '寅时', '卯时', '辰时', '巳时',
  '午时', '未时', '申时', '酉时', '戌时', '亥时', '晚子时',
] as const;
export type ChineseTime = (typeof CHINESE_TIME)[number];

export type LayerName = '大限' | '童限' | '小限' | '流年' | '流月' | '流日' | '流时';

export type ChartName =
  | Stem
  | Branch
  | PalaceName
  | PalaceMark
  | Mutagen
  | Brightness
  | StarName
  | Changsheng
  | Boshi
  | Suiqian
  | Jiangqian
  | FiveElementsClass
  | ChineseTime
  | LayerName;
