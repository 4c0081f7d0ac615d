import { useEffect, useInsertionEffect, useRef } from 'react';

/**
 * Remembers what has the focus when a window opens. It gets the focus back once the window is gone:
 * call the result when the window has faded out; one that vanishes at once needs no call. The
 * platform's own way notes the place down too late, when the window has already taken the focus.
 */
export function useReturnFocus(open: boolean): () => void {
  const before = useRef<Element>(null);
  useInsertionEffect(() => {
    if (open) before.current = document.activeElement;
  }, [open]);
  useEffect(() => () => focusSoon(before.current), []);
  return () => focusSoon(before.current);
}

let windows = 0;

/** While a window is open, no screen reader gets to the page behind it either. */
export function useStillPage(open: boolean): void {
  useEffect(() => {
    if (!open) return;
    const page = document.getElementById('root');
    windows += 1;
    page?.toggleAttribute('inert', true);
    return () => {
      windows -= 1;
      page?.toggleAttribute('inert', windows > 0);
    };
  }, [open]);
}

/** The closing window lets go of the focus a moment later. */
function focusSoon(element: Element | null): void {
  setTimeout(() => element instanceof HTMLElement && element.focus({ preventScroll: true }));
}
