import type { Branch, Stem } from '@/daily/calendar/ganZhi';
import { type Stage, shiShenOf, ZHI_HIDE } from '../tenGods';

/** 年干庚、月干壬; 无 when there is nothing to name. */
export const listed = (items: readonly string[]) => items.join('、') || '无';

/** The stems that a branch hides, with what they are to the person: 己（偏印）、丁（七杀）. */
export function hiddenText(zhi: Branch, dayGan: Stem): string {
  return ZHI_HIDE[zhi].map((gan) => `${gan}（${shiShenOf(dayGan, gan)}）`).join('、');
}

/** The eighth stage is called 死, which no reading should say to anybody. */
export const stageName = (stage: Stage) => (stage === '死' ? '第八位（收敛之地）' : stage);
