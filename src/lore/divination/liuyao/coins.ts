import { drawn, type RandomSource } from '@/base/random';
import type { LineValue } from '../lineValues';
import { areLines } from './history';

const COINS = 3;

/** Three coins thrown for one line. */
export function tossLine(random?: RandomSource): LineValue {
  const backs = Array.from({ length: COINS }, () => drawn(2, random)).filter((side) => side === 0);
  return lineOf(backs.length);
}

/** The lines of six tosses, the lowest first, by how many backs showed in each. @public */
export function linesFromCoins(tosses: readonly number[]): LineValue[] {
  const lines = tosses.map(lineOf);
  if (!areLines(lines)) throw new Error(`no six lines from the backs ${tosses}`);
  return lines;
}

/** Each back that shows adds one to a 6. */
const lineOf = (backs: number) => (6 + backs) as LineValue;
