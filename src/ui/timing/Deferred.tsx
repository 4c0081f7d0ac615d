import { memo, type ReactNode } from 'react';
import { useDeferred } from './useDeferred';

interface DeferredProps {
  /** Names all the values that the content depends on. */
  of: string;
  /** How many milliseconds these have to rest first, where the user types them. */
  wait?: number;
  children: ReactNode;
}

/**
 * Lets its content follow a tap one picture behind. Until then the content stays as it was, so that
 * it doesn't delay the answer to the tap.
 */
export function Deferred({ of, wait, children }: DeferredProps) {
  const late = useDeferred(of, wait);
  return late !== null && <Held of={late}>{children}</Held>;
}

const Held = memo(
  ({ children }: DeferredProps) => children,
  (before, after) => before.of === after.of,
);
