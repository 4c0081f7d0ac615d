/*
 * Puts a finished count into words: one point on the method, then one each for month, day and
 * hour. Each step is told as starting where the one before it ended.
 */
import { LUNAR_DAY_NAMES, lunarMonthName } from '@/daily/calendar/lunarMonths';
import type { CastReading } from '../reading';
import type { XiaoLiuRenCount } from './xiaoLiuRen';

/**
 * Days count from 1 but their names from 0, so the 15th takes entry 14.
 */
export function readXiaoLiuRen({ basis, month, day, hour }: XiaoLiuRenCount): CastReading {
  return {
    points: [
      {
        text: '六个位置围成一圈：大安、留连、速喜、赤口、小吉、空亡。先数月，再数日，再数时辰，停在哪儿就看哪儿。',
        basis: '小六壬（马前课）通行掐法',
      },
      {
        text: `农历${lunarMonthName(basis.month, basis.isLeapMonth)}：从大安起正月，数到${month.name}。`,
        basis: `月上起 → ${month.name}`,
      },
      {
        text: `${LUNAR_DAY_NAMES[basis.day - 1]}这天：从${month.name}起初一，数到${day.name}。`,
        basis: `日上起 → ${day.name}`,
      },
      {
        text: `${basis.hourBranch}时：从${day.name}起子时，数到${hour.name}，就停在这里。`,
        basis: `时上落 → ${hour.name}`,
      },
    ],
    summary: `${month.name} → ${day.name} → ${hour.name}，落宫${hour.name}（${hour.verdict}）。`,
    plainSummary: `数到「${hour.name}」。${hour.plain}`,
  };
}
