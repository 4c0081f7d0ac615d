import { memo, type ReactNode } from 'react';
import { useLate } from './useLate';

interface LateProps {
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
export function Late({ of, wait, children }: LateProps) {
  const late = useLate(of, wait);
  return late !== null && <Held of={late}>{children}</Held>;
}

const Held = memo(
  ({ children }: LateProps) => children,
  (before, after) => before.of === after.of,
);
