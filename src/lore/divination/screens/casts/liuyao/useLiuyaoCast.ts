import { useState } from 'react';
import type { Moment } from '@/base/dates';
import type { LineValue } from '@/lore/divination/lineValues';
import { tossLine } from '@/lore/divination/liuyao/coins';
import type { LiuyaoCast } from '@/lore/divination/liuyao/history';
import { castMeihua } from '@/lore/divination/meihua/castMeihua';
import { useArrived } from '@/ui/timing/useArrived';
import { LOOK_MS } from '../CastPage';
import { FLIGHT_MS } from './Coins';

const LINES = 6;

interface CastSources {
  now: Moment;
  numbers: readonly number[];
  /** The cast that the screen is opened at. */
  opened: LiuyaoCast | undefined;
}

/** Six lines as they come: from coins one by one, from a moment or from numbers all at once. */
export function useLiuyaoCast({ now, numbers, opened }: CastSources) {
  const [method, setMethod] = useState<LiuyaoCast['method']>(opened?.method ?? 'coins');
  const [moment, setMoment] = useState<Moment | null>(null);
  const [tosses, setTosses] = useState<readonly LineValue[]>([]);
  const [cast, setCast] = useState<LiuyaoCast | null>(opened ?? null);

  const isTossing = method === 'coins';
  const lines = cast?.lines ?? tosses;
  // Coins are in the air for a while.
  const landed = Math.min(useArrived(lines.length, isTossing ? FLIGHT_MS : 0), lines.length);
  const isWhole = landed === LINES;
  const isTold = useArrived(isWhole, LOOK_MS) && isWhole;

  const reset = () => {
    setTosses([]);
    setCast(null);
  };
  const toss = (count: number) => {
    const tossed = [...tosses, ...Array.from({ length: count }, () => tossLine())];
    setTosses(tossed);
    if (tossed.length === LINES) setCast({ lines: tossed, ...now, method: 'coins' });
  };
  const press = () => {
    if (isTold) return reset();
    // Ignores a tap while the last line comes to its place.
    if (cast) return;
    if (isTossing) return toss(1);
    const input = method === 'numbers' ? { ...now, numbers } : (moment ?? now);
    setCast({ lines: castMeihua(input).lines, ...input, method });
  };

  return {
    method,
    changeMethod: (picked: LiuyaoCast['method']) => {
      setMethod(picked);
      reset();
    },
    /** The one to cast from; null while it follows the clock. */
    moment,
    setMoment,
    /** The result of the coins, even while they are still in the air. */
    tosses,
    cast,
    /** The lines that have come to their places. */
    landed: lines.slice(0, landed),
    isWhole,
    /** The whole hexagram has been looked at. */
    isTold,
    /** Casts the next line or all of them; after a cast, begins anew. */
    press,
    /** Null once a line has been cast. */
    tossAll: isTossing && lines.length === 0 ? () => toss(LINES) : null,
  };
}
