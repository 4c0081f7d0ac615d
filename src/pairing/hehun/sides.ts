import { ELEMENTS, type Element, GAN_WUXING, ZHI_WUXING } from '@/calendar/ganZhi';
import type { NatalPillars } from '@/pillars/natal';

/** One of two people whose charts are compared, and how the findings call them. */
export interface Side {
  name: '男方' | '女方' | '甲方' | '乙方';
  chart: NatalPillars;
}

export type Sides = readonly [Side, Side];

/** By their genders, unless those are the same. */
export function sidesOf(a: NatalPillars, b: NatalPillars): Sides {
  if (a.input.gender === b.input.gender) {
    return [
      { name: '甲方', chart: a },
      { name: '乙方', chart: b },
    ];
  }
  const nameOf = ({ input }: NatalPillars) => (input.gender === 'male' ? '男方' : '女方');
  return [
    { name: nameOf(a), chart: a },
    { name: nameOf(b), chart: b },
  ];
}

/** How often each element stands in a chart, a branch counted by its main one. */
export function countElements({ pillars }: NatalPillars): Record<Element, number> {
  const counts = { 木: 0, 火: 0, 土: 0, 金: 0, 水: 0 };
  for (const { gan, zhi } of pillars) {
    counts[GAN_WUXING[gan]] += 1;
    counts[ZHI_WUXING[zhi]] += 1;
  }
  return counts;
}

/** The elements that a chart has least and most of. */
export function extremesOf(counts: Record<Element, number>): Record<'least' | 'most', Element[]> {
  const least = Math.min(...Object.values(counts));
  const most = Math.max(...Object.values(counts));
  return {
    least: ELEMENTS.filter((element) => counts[element] === least),
    most: ELEMENTS.filter((element) => counts[element] === most),
  };
}
