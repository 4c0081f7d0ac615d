import type { Branch } from '@/daily/calendar/ganZhi';
import { pairOf, punishmentBetween, ZHI_CHONG, ZHI_HAI, ZHI_HE, ZHI_PO } from '../relations';
import type { TAI_SUI_TEXT } from './texts/relations';

export type TaiSui = Exclude<keyof typeof TAI_SUI_TEXT, '无'>;

/** How the branch of a year stands to that of somebody's animal, by the names of custom. */
export function taiSuiOf(animalBranch: Branch, yearBranch: Branch): TaiSui[] {
  const pair = pairOf(animalBranch, yearBranch);
  const holds: Record<TaiSui, boolean> = {
    值太岁: animalBranch === yearBranch,
    冲太岁: ZHI_CHONG.includes(pair),
    刑太岁: punishmentBetween(animalBranch, yearBranch) !== null,
    害太岁: ZHI_HAI.includes(pair),
    破太岁: ZHI_PO.includes(pair),
    合太岁: pair in ZHI_HE,
  };
  return (Object.keys(holds) as TaiSui[]).filter((name) => holds[name]);
}
