/*
 * Checks that start carries on past reactions that throw.
 */
import { expect, test, vi } from 'vitest';
import { type AppState, setApp } from '@/core/state';
import { start } from './reaction';

test('a reaction that fails is logged, and stops neither the others nor the change', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const watches = ({ now }: AppState) => [now];
  const fails = () => {
    throw new TypeError();
  };
  const follows = vi.fn();
  const end = start([
    { watches: fails, does: follows },
    { watches, does: fails },
    { watches, does: follows },
  ]);
  setApp({ now: new Date(0) });
  end();
  // Once at the start and once after setApp; the first reaction throws before reaching it.
  expect(follows).toHaveBeenCalledTimes(2);
  // Two failing reactions, each run twice: 2 × 2 = 4.
  expect(log).toHaveBeenCalledTimes(4);
});
