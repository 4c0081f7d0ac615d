import type { ReactNode } from 'react';

/** Draws what `notify` says where the platform has no alert of its own; phones have one. */
export function DialogHost(): ReactNode {
  return null;
}
