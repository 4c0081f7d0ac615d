import type { ReactNode } from 'react';

/** Android alone lays the keyboard over the window; elsewhere scroll views make room themselves. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  return children;
}
