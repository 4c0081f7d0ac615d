import type { Branch, Element, Stem } from '@/daily/calendar/ganZhi';
import { groupElement, type Stage, shiShenOf, type TenGodGroup, ZHI_HIDE } from '../tenGods';

/** 年干庚、月干壬; 无 when there is nothing to name. */
export const listed = (items: readonly string[]) => items.join('、') || '无';

/** The stems that a branch hides, with what they are to the person: 己（偏印）、丁（七杀）. */
export function hiddenText(zhi: Branch, dayGan: Stem): string {
  return ZHI_HIDE[zhi].map((gan) => `${gan}（${shiShenOf(dayGan, gan)}）`).join('、');
}

/** Groups of gods with what their elements are to somebody of an element: 印（土）、比劫（金）. */
export function groupsText(groups: readonly TenGodGroup[], me: Element): string {
  return groups.map((group) => `${group}（${groupElement(group, me)}）`).join('、');
}

/** The eighth stage is called 死, which no reading should say to anybody. */
export const stageName = (stage: Stage) => (stage === '死' ? '第八位（收敛之地）' : stage);
