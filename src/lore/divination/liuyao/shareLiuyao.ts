/*
 * Builds the text for sharing a Liuyao reading, from the cast to the plain answer, and passes it
 * to finish. The judgement of the hexagram is the one entry handed over in both scripts.
 */
import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import type { HexagramText } from '../bookOfChanges/hexagramText';
import { MATTERS } from '../matters';
import type { MatterReading } from '../reading';
import type { LiuyaoChart } from './castLiuyao';

export function shareLiuyao(
  { calendar, ben, bian, lines }: LiuyaoChart,
  { matter, summary, plainSummary }: MatterReading,
  { guaCi }: HexagramText,
): InBothScripts {
  // Positions of the moving lines, in the order of the chart.
  const moving = lines.filter(({ change }) => change).map(({ position }) => position);
  return finish([
    `【六爻】${ben.name}${bian ? ` 之 ${bian.name}` : ''}`,
    `起卦时间：${calendar.date} ${calendar.time}`,
    `所问：${MATTERS[matter].zh}`,
    `动爻：${moving.length > 0 ? `第${moving.join('、')}爻` : '无（静卦）'}`,
    { hans: `卦辞：${guaCi.hans}`, trad: `卦辭：${guaCi.trad}` },
    summary,
    plainSummary,
  ]);
}
