import { useEffect, useEffectEvent } from 'react';

const closers: (() => void)[] = [];

/** Notes a window while it is open, so that the browser's way back closes it before anything else. */
export function useOpenWindow(isOpen: boolean, close: () => void): void {
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    const closer = () => closeNow();
    closers.push(closer);
    return () => void closers.splice(closers.indexOf(closer), 1);
  }, [isOpen]);
}

export const isWindowOpen = (): boolean => closers.length > 0;

/** Closes the window that lies on top, if any is open. */
export function closeTopWindow(): boolean {
  const close = closers.at(-1);
  close?.();
  return close !== undefined;
}
