import { type LateModule, lateModule } from '@/base/lateModule';
import type { LotSetTexts } from './lot';

export interface LotSet {
  /** The history stores its lots under this id. */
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
export const LOT_SETS: readonly [LotSet, ...LotSet[]] = [
  guandi,
  {
    id: 'jiangdong',
    title: '江东王灵签',
    total: 100,
    texts: lateModule(() => import('../canon/jiangdong').then((file) => file.jiangdong)),
  },
  {
    id: 'sisheng',
    title: '四圣真君灵签',
    total: 49,
    texts: lateModule(() => import('../canon/sisheng').then((file) => file.sisheng)),
  },
  {
    id: 'xuanzhen',
    title: '玄真灵应宝签',
    total: 365,
    texts: lateModule(() => import('../canon/xuanzhen').then((file) => file.xuanzhen)),
  },
  {
    id: 'weifang',
    title: '卫房圣母灵应宝签',
    total: 99,
    texts: lateModule(() => import('../canon/weifang').then((file) => file.weifang)),
  },
  {
    id: 'hongen',
    title: '洪恩灵济真君灵签',
    total: 53,
    texts: lateModule(() => import('../canon/hongen').then((file) => file.hongen)),
  },
  {
    id: 'zhusheng',
    title: '注生堂灵签',
    total: 64,
    texts: lateModule(() => import('../canon/zhusheng').then((file) => file.zhusheng)),
  },
  {
    id: 'ruyi',
    title: '如意灵签',
    total: 120,
    texts: lateModule(() => import('../canon/ruyi').then((file) => file.ruyi)),
  },
];

/** The set with this id, or the first one if none is given; undefined if there is no such set. */
export function lotSetOf(id: unknown = guandi.id): LotSet | undefined {
  return LOT_SETS.find((set) => set.id === id);
}
