import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { ELEMENTS, type Element, GAN_WUXING, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import { extremesOf } from '@/lore/pillars/elementProfile';
import type { NatalPillars } from '@/lore/pillars/natal';

/** One of two people whose charts are compared, and how the findings call them. */
export interface Side {
  name: '男方' | '女方' | '甲方' | '乙方';
  chart: NatalPillars;
}

export type Sides = readonly [Side, Side];

export function sidesOf(a: NatalPillars, b: NatalPillars): Sides {
  const [one, other] = sideNamesOf(a.input, b.input);
  return [
    { name: one, chart: a },
    { name: other, chart: b },
  ];
}

/** By their genders, unless those are the same. */
export function sideNamesOf(a: Gendered, b: Gendered): readonly [Side['name'], Side['name']] {
  if (a.gender === b.gender) return ['甲方', '乙方'];
  return a.gender === 'male' ? ['男方', '女方'] : ['女方', '男方'];
}

type Gendered = Pick<ChartInput, 'gender'>;

/** How often each element stands in a chart, a branch counted by its main one. */
export function countElements({ pillars }: NatalPillars): Record<Element, number> {
  const counts = { 木: 0, 火: 0, 土: 0, 金: 0, 水: 0 };
  for (const { gan, zhi } of pillars) {
    counts[GAN_WUXING[gan]] += 1;
    counts[ZHI_WUXING[zhi]] += 1;
  }
  return counts;
}

/** The weakest elements of a chart, and the strongest. Where four of the five tie, none is strong. */
export function standingOut(counts: Record<Element, number>): Record<'least' | 'most', Element[]> {
  const { least, most } = extremesOf(counts);
  return { least, most: most.length < ELEMENTS.length - 1 ? most : [] };
}
