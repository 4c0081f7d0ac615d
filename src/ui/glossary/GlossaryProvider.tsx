import { lazy, type ReactNode, Suspense, useState } from 'react';
import type { Palette } from '../palette';
import { useGlossary, useHost } from './store';

// The glossary's texts come with the dialog, when the first term is opened.
const TermModal = lazy(() => import('./TermModal'));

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
  return (
    <Suspense fallback={null}>
      <TermModal fallbackPalette={palette} />
    </Suspense>
  );
}
