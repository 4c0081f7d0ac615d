import { startTransition, useEffect, useState } from 'react';

/**
 * Follows a value one picture behind, for what may come after the answer to a tap; null in the
 * first picture. React's own deferred value doesn't wait for the picture, which a long piece of
 * work would then hold up. With a wait, it follows once the value has rested for so many milliseconds.
 */
export function useDeferred<Value extends string | number>(value: Value, wait = 0): Value | null {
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
