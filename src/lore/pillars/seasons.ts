import { type Branch, ZHI } from '@/daily/calendar/ganZhi';

export type Season = '春' | '夏' | '秋' | '冬';

const SEASONS: readonly Season[] = ['冬', '春', '夏', '秋'];

/** The season of a month: spring has 寅, 卯 and 辰. */
export function seasonOf(monthZhi: Branch): Season {
  return SEASONS[Math.floor(((ZHI.indexOf(monthZhi) + 1) % 12) / 3)] as Season;
}
