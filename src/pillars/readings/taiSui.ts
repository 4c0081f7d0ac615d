import type { Branch } from '@/calendar/ganZhi';
import { pairOf, SAN_XING, ZHI_CHONG, ZHI_HAI, ZHI_HE, ZHI_PO, ZI_XING } from '../relations';
import type { TAI_SUI_TEXT } from './texts/relations';

export type TaiSui = Exclude<keyof typeof TAI_SUI_TEXT, '无'>;

/** How the branch of a year stands to that of the year of birth, by the names of custom. */
export function taiSuiOf(birthBranch: Branch, yearBranch: Branch): TaiSui[] {
  const pair = pairOf(birthBranch, yearBranch);
  const isSame = birthBranch === yearBranch;
  const isPunished = isSame
    ? ZI_XING.includes(yearBranch)
    : pair === '子卯' ||
      SAN_XING.some(({ chars }) => chars.includes(birthBranch) && chars.includes(yearBranch));
  const holds: Record<TaiSui, boolean> = {
    值太岁: isSame,
    冲太岁: ZHI_CHONG.includes(pair),
    刑太岁: isPunished,
    害太岁: ZHI_HAI.includes(pair),
    破太岁: ZHI_PO.includes(pair),
    合太岁: pair in ZHI_HE,
  };
  return (Object.keys(holds) as TaiSui[]).filter((name) => holds[name]);
}
