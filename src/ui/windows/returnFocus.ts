/** Phones have no focus to give back. */
export function useReturnFocus(_open: boolean): () => void {
  return () => {};
}

/** A phone's window shuts out by itself what lies behind it. */
export function useStillPage(_open: boolean): void {}
