import { memo, type ReactNode } from 'react';
import { useLate } from './useLate';

interface LateProps {
  /** Names all that the content follows. */
  of: string;
  children: ReactNode;
}

/**
 * Lets its content follow a tap one picture behind. Until then it stays as it was, which costs the
 * answer to the tap nothing.
 */
export function Late({ of, children }: LateProps) {
  const late = useLate(of);
  return late !== null && <Held of={late}>{children}</Held>;
}

const Held = memo(
  ({ children }: LateProps) => children,
  (before, after) => before.of === after.of,
);
