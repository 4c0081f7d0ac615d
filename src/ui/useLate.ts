import { startTransition, useEffect, useState } from 'react';

/**
 * Follows a value one picture behind, for what may come after the answer to a tap. React's own
 * deferred value doesn't wait for the picture: a long piece of work could still hold it up.
 */
export function useLate<Value extends string | number>(value: Value): Value {
  const [late, setLate] = useState(value);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => startTransition(() => setLate(value)));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [value]);
  return late;
}
