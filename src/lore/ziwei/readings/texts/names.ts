import type { MinorStar, PalaceName } from '@/lore/ziwei-engine/names';

// biome-ignore format: one row
export const LUCKY_STARS: readonly MinorStar[] = [
  '左辅', '右弼', '文昌', '文曲', '天魁', '天钺', '禄存', '天马',
];
export const SHA_STARS: readonly MinorStar[] = ['擎羊', '陀罗', '火星', '铃星', '地空', '地劫'];

/** How a sentence names a palace. */
export const PALACE_LABEL: Record<PalaceName, string> = {
  命宫: '命宫',
  兄弟: '兄弟宫',
  夫妻: '夫妻宫',
  子女: '子女宫',
  财帛: '财帛宫',
  疾厄: '疾厄宫',
  迁移: '迁移宫',
  仆役: '交友宫',
  官禄: '官禄宫',
  田宅: '田宅宫',
  福德: '福德宫',
  父母: '父母宫',
};
