/*
 * Sorts what the relation tables say of two branches into good, bad and neutral phrases, from
 * which `verdictOf` makes one verdict. Neutral phrases don't reach it, so a pair with nothing else
 * comes out as 平.
 */
import type { Branch } from '@/calendar/ganZhi';
import {
  pairOf,
  SAN_HE,
  SAN_XING,
  ZHI_CHONG,
  ZHI_HAI,
  ZHI_HE,
  ZHI_PO,
  ZI_XING,
} from '@/pillars/relations';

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
  const isSame = x === y;
  // Looks at x alone, so it means something only together with `isSame`.
  const isSelfPunishing = ZI_XING.includes(x);
  // Two members of a group are enough. A branch beside itself would pass both tests, hence
  // `!isSame`.
  const inBoth = ({ chars }: { chars: readonly Branch[] }): boolean =>
    !isSame && chars.includes(x) && chars.includes(y);
  return {
    good: [
      ...(ZHI_HE[key] ? [`${key}六合`] : []),
      ...SAN_HE.filter(inBoth).map(
        ({ chars, wx }) => `${chars.join('')}三合${wx}局（${x}${y}同局）`,
      ),
    ],
    bad: [
      ...(ZHI_CHONG.includes(key) ? [`${key}相冲`] : []),
      ...SAN_XING.filter(inBoth).map(({ name }) => `${key}相刑（${name}）`),
      ...(key === '子卯' ? ['子卯相刑（无礼之刑）'] : []),
      ...(isSame && isSelfPunishing ? [`${key}自刑`] : []),
      ...(ZHI_HAI.includes(key) ? [`${key}相害`] : []),
    ],
    neutral: [
      ...(ZHI_PO.includes(key) ? [`${key}相破`] : []),
      ...(isSame && !isSelfPunishing ? [`${key}同支（比和）`] : []),
    ],
  };
}

/** Good and bad together cancel each other. */
export function verdictOf({ good, bad }: BranchRelations): Verdict {
  // True when both lists have phrases or neither has: one 六合 with one 相害 gives 平, and so does no
  // finding. How many there are doesn't matter.
  if (good.length > 0 === bad.length > 0) return '平';
  return good.length > 0 ? '吉' : '忌';
}
