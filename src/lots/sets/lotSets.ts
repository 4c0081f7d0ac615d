import { type LateModule, lateModule } from '@/ui/lateModule';
import type { LotSetTexts } from './lot';

export interface LotSet {
  /** The history knows its lots by this. */
  id: string;
  title: string;
  /** How many lots it has: lots are numbered from 1. */
  total: number;
  /** Some are large, so each is loaded when its lots are asked for. */
  texts: LateModule<LotSetTexts>;
}

const guandi: LotSet = {
  id: 'guandi',
  title: '关帝灵签',
  total: 100,
  texts: lateModule(() => import('../guandi/lots').then((file) => file.guandiLots)),
};

/** The temples' sets, in the order in which they are offered. */
export const LOT_SETS: readonly LotSet[] = [guandi];

/** The set of this name, or the one that everybody begins with; nothing where there is no such set. */
export function lotSetOf(id: unknown = guandi.id): LotSet | undefined {
  return LOT_SETS.find((set) => set.id === id);
}
