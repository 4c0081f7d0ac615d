import { type Element, stepsBetween } from '@/daily/calendar/ganZhi';

const RELATIONS = ['same', 'iGenerate', 'iControl', 'controlsMe', 'generatesMe'] as const;

/** How one element stands to another. */
export type Relation = (typeof RELATIONS)[number];

/** As the first element sees it: 水 to 木 is "iGenerate". */
export function elementRelation(mine: Element, other: Element): Relation {
  return RELATIONS[stepsBetween(mine, other)] ?? 'same';
}
