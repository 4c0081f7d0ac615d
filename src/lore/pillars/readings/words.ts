import type { Branch, Element, Stem } from '@/daily/calendar/ganZhi';
import type { NatalPillars } from '../natal';
import { groupElement, type Stage, shiShenOf, type TenGodGroup, ZHI_HIDE } from '../tenGods';

/** 年干庚、月干壬; 无 when there is nothing to name. */
export const listed = (items: readonly string[]) => items.join('、') || '无';

/**
 * What a chart lacks is only told of a whole one. Without the hour, a sentence names what the three pillars don't
 * show, and nothing follows from it.
 */
export const ifLacking = ({ hour }: NatalPillars, missing: string, ofWhole: string) =>
  hour ? ofWhole : `年、月、日三柱里不见${missing}。`;

const HOUR_LEFT_OUT = '时柱未知，不计';

/** Follows what was counted in a chart, in brackets… */
export const hourNote = ({ hour }: NatalPillars) => (hour ? '' : `（${HOUR_LEFT_OUT}）`);

/** …or as a clause of its own. */
export const hourClause = ({ hour }: NatalPillars) => (hour ? '' : `；${HOUR_LEFT_OUT}`);

/** The stems that a branch hides, with what they are to the person: 己（偏印）、丁（七杀）. */
export function hiddenText(zhi: Branch, dayGan: Stem): string {
  return ZHI_HIDE[zhi].map((gan) => `${gan}（${shiShenOf(dayGan, gan)}）`).join('、');
}

/** Groups of gods with what their elements are to somebody of an element: 印（土）、比劫（金）. */
export function groupsText(groups: readonly TenGodGroup[], me: Element): string {
  return groups.map((group) => `${group}（${groupElement(group, me)}）`).join('、');
}

/** Stages by names that can be said to anybody: some are called after death, and mean that strength is gathered in. */
const GENTLE_NAMES: Partial<Record<Stage, string>> = {
  死: '第八位（收敛之地）',
  墓: '库',
  绝: '第十位（交替之地）',
};

export const stageName = (stage: Stage): string => GENTLE_NAMES[stage] ?? stage;
