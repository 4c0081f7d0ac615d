import type { Branch } from '@/daily/calendar/ganZhi';
import {
  pairOf,
  punishmentBetween,
  SAN_HE,
  ZHI_CHONG,
  ZHI_HAI,
  ZHI_HE,
  ZHI_PO,
} from '@/lore/pillars/relations';

/** What stands between two branches, in words. */
interface BranchRelations {
  good: string[];
  bad: string[];
  /** Counts neither way. */
  neutral: string[];
}

export type Verdict = '吉' | '平' | '忌';

export function branchRelation(x: Branch, y: Branch): BranchRelations {
  const key = pairOf(x, y);
  /** In quotes, as 未 also means not: 丑未相冲 would be taken for the opposite. */
  const named = `「${key}」`;
  const isSame = x === y;
  const punishment = punishmentBetween(x, y);
  return {
    good: [
      ...(ZHI_HE[key] ? [`${named}六合`] : []),
      ...SAN_HE.filter(({ chars }) => !isSame && chars.includes(x) && chars.includes(y)).map(
        ({ chars, wx }) => `「${chars.join('')}」三合${wx}局（「${x}${y}」同局）`,
      ),
    ],
    bad: [
      ...(ZHI_CHONG.includes(key) ? [`${named}相冲`] : []),
      ...(punishment ? [named + punishment] : []),
      ...(ZHI_HAI.includes(key) ? [`${named}相害`] : []),
    ],
    neutral: [
      ...(ZHI_PO.includes(key) ? [`${named}相破`] : []),
      ...(isSame && !punishment ? [`${named}同支（比和）`] : []),
    ],
  };
}

/** Good and bad together cancel each other. */
export function verdictOf({ good, bad }: BranchRelations): Verdict {
  if (good.length > 0 === bad.length > 0) return '平';
  return good.length > 0 ? '吉' : '忌';
}
