import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import { MATTERS } from '@/lore/divination/matters';
import type { QimenChart } from './castQimen';
import type { QimenReading } from './readings/readQimen';

/** What is shared of a plate: when and how it was cast, and what it says to the question. */
export function shareQimen(
  { input, siZhu, juName, yuan, zhiFu, zhiShi }: QimenChart,
  { matter, summary, plainSummary }: QimenReading,
): InBothScripts {
  return finish([
    `【奇门遁甲】${juName} · ${yuan}`,
    `起卦时间：${input.date} ${input.time}`,
    `四柱：${siZhu.year} ${siZhu.month} ${siZhu.day} ${siZhu.hour}`,
    `值符 ${zhiFu.star} · 值使 ${zhiShi.door}`,
    `所问：${MATTERS[matter].zh}`,
    summary,
    plainSummary,
  ]);
}
