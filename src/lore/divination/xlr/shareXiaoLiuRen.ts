/*
 * Lays out a count as lines of text and leaves it to `finish` to make the shared text. The answer
 * in plain words goes last.
 */
import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import type { CastReading } from '../reading';
import type { XiaoLiuRenCount } from './xiaoLiuRen';

/**
 * Of the reading only `plainSummary` is used.
 */
export function shareXiaoLiuRen(
  { basis, month, day, hour }: XiaoLiuRenCount,
  { plainSummary }: CastReading,
): InBothScripts {
  return finish([
    `【小六壬】${hour.name}（${hour.verdict}）`,
    `${basis.lunarDate} ${basis.hourBranch}时`,
    `月上起${month.name} → 日上起${day.name} → 时上落${hour.name}`,
    hour.verse,
    plainSummary,
  ]);
}
