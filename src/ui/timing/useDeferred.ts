import { type ReactNode, startTransition, useEffect, useState } from 'react';

/**
 * Follows a value one picture behind, so that a tap is answered before long work begins. It is null
 * in the first picture. React's own deferred value doesn't wait for the picture, so the work would
 * hold the answer up. With `wait`, the value also has to rest for so many milliseconds first.
 */
export function useDeferred<Value extends ReactNode>(value: Value, wait = 0): Value | null {
  const [late, setLate] = useState<Value | null>(null);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => startTransition(() => setLate(value)), wait);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [value, wait]);
  return late;
}
