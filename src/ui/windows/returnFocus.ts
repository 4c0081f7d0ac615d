/** Phones have no focus to give back. */
export function useReturnFocus(_open: boolean): () => void {
  return () => {};
}
