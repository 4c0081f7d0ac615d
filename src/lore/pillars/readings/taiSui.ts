import { type Branch, ZHI } from '@/daily/calendar/ganZhi';
import { type Animal, animalOf } from '@/daily/calendar/zodiac';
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

/** The animals that offend the year, as custom has it, and how: its own first, then the one it clashes with. */
export function offendersOf(yearBranch: Branch): { animal: Animal; offences: TaiSui[] }[] {
  const found = ZHI.map((branch) => ({
    animal: animalOf(branch),
    offences: taiSuiOf(branch, yearBranch).filter((name) => OFFENCES.includes(name)),
  }));
  return OFFENCES.flatMap((name) => found.filter(({ offences }) => offences[0] === name));
}

/** The weightiest first; 合太岁 is none of them. */
const OFFENCES: readonly TaiSui[] = ['值太岁', '冲太岁', '刑太岁', '害太岁', '破太岁'];
