import { useEffect, useState } from 'react';
import { wantsStillness } from '@/platform/stillness';

/**
 * Follows a value after the time that something on the screen takes to arrive. Another change in the
 * meantime brings the first one at once; without motion nothing waits.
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
