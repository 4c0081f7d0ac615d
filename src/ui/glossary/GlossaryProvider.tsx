import { lazy, type ReactNode, Suspense } from 'react';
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
  if (!draws || !isOpen) return null;
  return (
    <Suspense fallback={null}>
      <TermModal fallbackPalette={palette} />
    </Suspense>
  );
}
