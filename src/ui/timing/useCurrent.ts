import { type SetStateAction, useState } from 'react';

/**
 * A state that follows what is current, such as today, until the user picks another: a screen that is left open
 * overnight goes on to the new day. Who picks the current one follows it again.
 */
export function useCurrent<Value extends string | number>(current: Value, first = current) {
  const [picked, setPicked] = useState<Value | null>(first === current ? null : first);
  const pick = (next: SetStateAction<Value>) =>
    setPicked((last) => {
      const value = typeof next === 'function' ? next(last ?? current) : next;
      return value === current ? null : value;
    });
  return [picked ?? current, pick] as const;
}
