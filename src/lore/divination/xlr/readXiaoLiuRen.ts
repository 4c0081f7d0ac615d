import type { CastReading } from '../reading';
import type { XiaoLiuRenCount } from './xiaoLiuRen';

export function readXiaoLiuRen({ basis, month, day, hour }: XiaoLiuRenCount): CastReading {
  return {
    points: [
      {
        text: '小六壬把六个位置（大安、留连、速喜、赤口、小吉、空亡）排成一圈，按农历的月、日、时辰依次数下去，简单说就是「数到哪儿算哪儿」，最后落在哪一宫就看哪一宫。',
        basis: '小六壬（马前课）通行掐法',
      },
      {
        text: `月上起：从「大安」起正月，顺数到农历${basis.month}月，落在「${month.name}」。`,
        basis: `月上起 → ${month.name}`,
      },
      {
        text: `日上起：从「${month.name}」起初一，顺数到${basis.day}日，落在「${day.name}」。也就是说前两步只是数数，不单独断事。`,
        basis: `日上起 → ${day.name}`,
      },
      {
        text: `时上落：从「${day.name}」起子时，顺数到${basis.hourBranch}时，落在「${hour.name}」，这就是结果。`,
        basis: `时上落 → ${hour.name}`,
      },
    ],
    summary: `${month.name} → ${day.name} → ${hour.name}，落宫${hour.name}（${hour.verdict}）。`,
    plainSummary: `简单说：这一刻数到了「${hour.name}」。${hour.plain}小六壬是快速起课的小方法，常被当作当下心境的提醒，只作参考。`,
  };
}
