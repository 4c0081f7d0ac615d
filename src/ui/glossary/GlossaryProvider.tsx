import { type ReactNode, useState } from 'react';
import type { Palette } from '../theme/palette';
import { TermModal } from './index';
import { useGlossary, useHost } from './store';

/** Draws the one dialog that explains terms, wherever in the app they are tapped. */
export function GlossaryProvider({ children, palette }: { children: ReactNode; palette: Palette }) {
  return (
    <>
      {children}
      <TermDialog priority={100} palette={palette} />
    </>
  );
}

/** The dialog, drawn by whichever mounted host comes first. */
export function TermDialog({ priority, palette }: { priority: number; palette: Palette }) {
  const draws = useHost(priority);
  const isOpen = useGlossary(({ open }) => open !== null);
  // Once opened it stays, for a closed dialog has yet to fade out.
  const [wanted, setWanted] = useState(isOpen);
  if (isOpen && !wanted) setWanted(true);
  if (!draws || !wanted) return null;
  return <TermModal fallbackPalette={palette} />;
}
