import { drawn, type RandomSource } from '@/base/random';
import type { LineValue } from '../lineValues';

const COINS = 3;

/** Three coins thrown for one line; each back that shows adds one to a 6. */
export function tossLine(random?: RandomSource): LineValue {
  const backs = Array.from({ length: COINS }, () => drawn(2, random)).filter((side) => side === 0);
  return (6 + backs.length) as LineValue;
}
