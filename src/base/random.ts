/** Gives numbers from 0 to just below 1. A test hands in its own, and so knows what is drawn. */
export type RandomSource = () => number;

/** One of so many places, counted from 0, each as likely as the others. */
export function drawn(count: number, random: RandomSource = Math.random): number {
  return Math.floor(random() * count);
}
