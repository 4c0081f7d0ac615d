import { memo, type ReactNode } from 'react';
import { useDeferred } from './useDeferred';

interface DeferredProps {
  /** Names all that the content follows. */
  of: string;
  /** For how many milliseconds that has to rest, where it is typed. */
  wait?: number;
  children: ReactNode;
}

/**
 * Lets its content follow a tap one picture behind. Until then it stays as it was, which costs the
 * answer to the tap nothing.
 */
export function Deferred({ of, wait, children }: DeferredProps) {
  const late = useDeferred(of, wait);
  return late !== null && <Held of={late}>{children}</Held>;
}

const Held = memo(
  ({ children }: DeferredProps) => children,
  (before, after) => before.of === after.of,
);
