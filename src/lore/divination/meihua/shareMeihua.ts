/*
 * Lists the three hexagrams, the matter, 体 and 用 with their verdict, and both summaries of the
 * reading, then hands the lines to finish.
 */
import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import { MATTERS } from '../matters';
import type { MatterReading } from '../reading';
import { withElement } from '../trigrams';
import type { MeihuaCast } from './castMeihua';
import { TI_YONG } from './relationTexts';

export function shareMeihua(
  { basis, ben, hu, bian, ti, yong, tiYong }: MeihuaCast,
  { matter, summary, plainSummary }: MatterReading,
): InBothScripts {
  const { name, verdict } = TI_YONG[tiYong];
  // Unless the cast was made by time, the second entry is false instead of a string.
  return finish([
    `【梅花易数】本卦 ${ben.name} · 互卦 ${hu.name} · 变卦 ${bian.name}`,
    basis.method === 'time' && `起卦时间：${basis.date} ${basis.time}`,
    `所问：${MATTERS[matter].zh}`,
    `体卦 ${withElement(ti)}，用卦 ${withElement(yong)}：${name}（${verdict}）`,
    summary,
    plainSummary,
  ]);
}
