import type { ReactNode } from 'react';

/** Stands before a live text. Android and browsers read that out by themselves. */
export function Announced(_: { children: ReactNode }) {
  return null;
}
