import { type ReactNode, useState } from 'react';
import { TermModal } from './index';
import { useGlossary, useHost } from './store';

/** Draws the one dialog that explains terms, wherever in the app they are tapped. */
export function GlossaryProvider({ children }: { children: ReactNode }) {
  const draws = useHost(100);
  const isOpen = useGlossary(({ open }) => open !== null);
  // The dialog is loaded when it first opens. It stays after that, because a closed dialog still
  // has to fade out.
  const [wanted, setWanted] = useState(isOpen);
  if (isOpen && !wanted) setWanted(true);
  return (
    <>
      {children}
      {draws && wanted && <TermModal />}
    </>
  );
}
