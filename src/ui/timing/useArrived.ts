import { useEffect, useState } from 'react';
import { wantsStillness } from '@/platform/stillness';

/**
 * Follows a value once something on the screen has had the time to arrive. If the value changes
 * again in the meantime, the first change comes at once. Without motion nothing waits.
 */
export function useArrived<Value extends string | number | boolean>(
  value: Value,
  milliseconds: number,
): Value {
  const [late, setLate] = useState(value);
  const [last, setLast] = useState(value);
  if (value !== last) {
    setLast(value);
    setLate(last);
  }
  useEffect(() => {
    if (late === value) return;
    const timer = setTimeout(() => setLate(value), wantsStillness() ? 0 : milliseconds);
    return () => clearTimeout(timer);
  }, [late, value, milliseconds]);
  return late;
}
